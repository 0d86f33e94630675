import net from 'node:net'
import { fail, run } from './run.mjs'

export const demoPort = Number(process.env.PORT || 4000)
export const demoAddress = `http://localhost:${demoPort}`

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = net.createServer()
    probe.once('error', () => resolve(false))
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)))
  })

export async function checkPort(port = demoPort) {
  if (!(await isFree(port)))
    fail(`Port ${port} is in use: stop the program that uses it, or choose another port with PORT=${port + 1}.`)
}

/** Runs the demo newspaper until it is stopped. */
export const runDemo = (env = process.env) =>
  run(process.execPath, ['--import', 'tsx', 'demo/main.ts'], { env: { ...env, PORT: String(demoPort) } })
