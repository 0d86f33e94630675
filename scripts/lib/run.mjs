import { spawn } from 'node:child_process'
import path from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('../..', import.meta.url))

const isWindows = process.platform === 'win32'
const running = new Set()

/** On Windows a shell starts the tools, and takes a path with a space in it for two words. */
const word = (text) => (isWindows && text.includes(' ') ? `"${text}"` : text)

/**
 * Runs a command, one of the project's own tools included. Its output goes to the terminal, or comes back as text
 * when `quiet`.
 */
export function run(command, args, { env = process.env, cwd = root, quiet = false } = {}) {
  return new Promise((resolve) => {
    // Windows calls it Path, which only `process.env` itself finds by this name.
    const PATH = [path.join(root, 'node_modules', '.bin'), process.env.PATH].join(path.delimiter)
    const stdio = quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit'
    const child = spawn(word(command), args.map(word), { cwd, env: { ...env, PATH }, stdio, shell: isWindows })
    running.add(child)
    let output = ''
    for (const stream of [child.stdout, child.stderr]) {
      stream?.setEncoding('utf8').on('data', (text) => (output += text))
    }
    const end = (code, message = '') => {
      running.delete(child)
      resolve({ ok: code === 0, code, output: output + message })
    }
    child.on('error', (error) => end(1, error.message))
    child.on('close', (code) => end(code ?? 1))
  })
}

export function fail(message) {
  console.error(message)
  process.exit(1)
}

export const seconds = (since) => `${((performance.now() - since) / 1000).toFixed(1)} s`

process.on('exit', () => {
  for (const child of running) child.kill()
})
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => process.exit(signal === 'SIGINT' ? 130 : 143))
}
