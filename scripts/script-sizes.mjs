// Holds the browser build's scripts to their size: what arrives before the front page shows, and each that comes later.
// With --all it lists every one, the largest first.
import fs from 'node:fs'
import path from 'node:path'
import { root } from './lib/run.mjs'

/** KB, compressed. A reader on a poor connection waits about a second for each 100. */
const BEFORE_THE_FRONT_PAGE = 300
const ANY_OTHER_SCRIPT = 60
/** The reader of printed pages brings the libraries for gestures and animations, once its screen stands. */
const PAGE_READER = 160

const dist = path.join(root, 'dist')
const page = fs.readFileSync(path.join(dist, 'index.html'), 'utf8')
const first = [...page.matchAll(/<script src="\/([^"]+)"/g)].map(([, file]) => path.join(dist, file))
const folder = path.dirname(first[0])
const later = fs
  .readdirSync(folder)
  .filter((name) => name.endsWith('.js'))
  .map((name) => path.join(folder, name))
  .filter((file) => !first.includes(file))

const sizeOf = (file) => fs.statSync(`${file}.br`).size / 1000
const sizes = [
  ['before the front page', first.reduce((sum, file) => sum + sizeOf(file), 0), BEFORE_THE_FRONT_PAGE],
  ...later.map((file) => {
    const name = path.basename(file).replace(/-\w{32}/, '')
    return [name, sizeOf(file), /Flipbook/.test(name) ? PAGE_READER : ANY_OTHER_SCRIPT]
  }),
]

for (const [name, size, limit] of sizes.sort(([, a], [, b]) => b - a)) {
  const isTooLarge = size > limit
  if (isTooLarge) process.exitCode = 1
  if (isTooLarge || process.argv.includes('--all')) {
    console.log(`${size.toFixed(1).padStart(6)} KB ${name}${isTooLarge ? `, at most ${limit}` : ''}`)
  }
}
