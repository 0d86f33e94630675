import fs from 'node:fs'
import path from 'node:path'
import { root } from './run.mjs'

/** KB, compressed. A reader on a poor connection waits about a second for each 100. */
const BEFORE_THE_FRONT_PAGE = 300
const ANY_OTHER_SCRIPT = 60

/** Holds the browser build's scripts to their size: those that arrive before the front page, and each that comes later. */
export function checkScriptSizes(dist = path.join(root, 'dist')) {
  const first = [...fs.readFileSync(path.join(dist, 'index.html'), 'utf8').matchAll(/<script src="\/([^"]+)"/g)]
    .map(([, file]) => file)
    .map((file) => path.join(dist, file))
  const folder = path.dirname(first[0])
  const later = fs
    .readdirSync(folder)
    .filter((name) => name.endsWith('.js'))
    .map((name) => path.join(folder, name))
    .filter((file) => !first.includes(file))

  const size = (file) => fs.statSync(`${file}.br`).size / 1000
  const sizes = [
    ['Before the front page', first.reduce((sum, file) => sum + size(file), 0), BEFORE_THE_FRONT_PAGE],
    ...later.map((file) => [path.basename(file).replace(/-\w{32}/, ''), size(file), ANY_OTHER_SCRIPT]),
  ]
  const tooLarge = sizes.filter(([, kilobytes, limit]) => kilobytes > limit)
  const output = tooLarge.map(([name, kilobytes, limit]) => `${name}: ${kilobytes.toFixed(1)} KB, at most ${limit}`)
  return { ok: tooLarge.length === 0, output: output.join('\n'), sizes }
}
