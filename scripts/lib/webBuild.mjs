import fs from 'node:fs'
import path from 'node:path'
import util from 'node:util'
import zlib from 'node:zlib'
import { root, run } from './run.mjs'
import { completeScreenScripts } from './screenScripts.mjs'
import { filesOf, hashSources } from './sources.mjs'

const dist = path.join(root, 'dist')
const noteOfSources = '.sources'

const SOURCES = [
  'src',
  'assets',
  'config',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package-lock.json',
  'scripts/lib/screenScripts.mjs',
  'scripts/lib/webBuild.mjs',
]

const brotli = util.promisify(zlib.brotliCompress)
const gzip = util.promisify(zlib.gzip)

/** Compressed once here, at the best quality, instead of at each request. */
async function compress(folder) {
  const texts = filesOf(folder, fs.readdirSync(folder)).filter((file) => /\.(js|css|html|json|svg|ttf)$/.test(file))
  await Promise.all(
    texts.map(async (file) => {
      const text = fs.readFileSync(file)
      const [br, gz] = await Promise.all([brotli(text), gzip(text, { level: 9 })])
      fs.writeFileSync(`${file}.br`, br)
      fs.writeFileSync(`${file}.gz`, gz)
    }),
  )
}

/** Lets the page ask for its letters together with its scripts: the app waits for them before it draws. */
function preloadFonts(folder) {
  const links = filesOf(folder, ['assets'])
    .filter((file) => file.endsWith('.ttf'))
    .map((file) => `/${path.relative(folder, file).split(path.sep).join('/')}`)
    .map((url) => `<link rel="preload" as="font" crossorigin href="${url}" />`)
  const page = path.join(folder, 'index.html')
  fs.writeFileSync(page, fs.readFileSync(page, 'utf8').replace('</head>', `${links.join('\n  ')}</head>`))
}

/** Builds the browser app into dist/ unless it is there already, made from the same sources and settings. */
export async function buildWeb(env) {
  const sources = hashSources(SOURCES, env)
  const note = path.join(dist, noteOfSources)
  if (fs.existsSync(note) && fs.readFileSync(note, 'utf8') === sources) return { ok: true, output: 'Up to date.' }

  // Built beside dist/ and moved there when complete: an interrupted build leaves nothing half done.
  fs.mkdirSync(path.join(root, '.cache'), { recursive: true })
  const fresh = fs.mkdtempSync(path.join(root, '.cache', 'dist-'))
  try {
    const result = await run('expo', ['export', '--platform', 'web', '--output-dir', fresh], { env, quiet: true })
    if (!result.ok) return result
    completeScreenScripts(fresh)
    preloadFonts(fresh)
    await compress(fresh)
    fs.writeFileSync(path.join(fresh, noteOfSources), sources)
    fs.rmSync(dist, { recursive: true, force: true })
    fs.renameSync(fresh, dist)
    return result
  } finally {
    fs.rmSync(fresh, { recursive: true, force: true })
  }
}
