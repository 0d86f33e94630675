import { join } from 'node:path'
import { clockFrom } from './clock'
import { notas } from './content'
import { PORTADA } from './content/colecciones'
import { renderPicture } from './pictures'
import { createDemoServer } from './server'

const port = Number(process.env.PORT || 4000)

/** The first drawing of a picture takes about two seconds, so it happens before a reader asks: the front page's first. */
async function drawPictures() {
  for (const { foto } of [...PORTADA, ...notas]) {
    if (foto) await renderPicture(foto, 400)
  }
}

async function main() {
  const server = createDemoServer({ dist: join(__dirname, '../dist'), now: clockFrom(), token: process.env.CSRF_TOKEN })
  await server.listen({ port, host: '127.0.0.1' })
  console.log(`El Trevandal: http://localhost:${port}`)
  drawPictures().catch(console.error)
}

main().catch((error: NodeJS.ErrnoException) => {
  const busy = error.code === 'EADDRINUSE'
  console.error(
    busy ? `Port ${port} is in use: stop the other program, or choose another port: PORT=4100 npm start` : error,
  )
  process.exit(1)
})
