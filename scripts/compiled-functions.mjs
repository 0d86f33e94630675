// Finds the components and hooks that the React Compiler leaves as they are. They work, yet are drawn more often than
// the others, which nobody notices. One that cannot be written otherwise says 'use no memo', with its reason beside it.
import { createHash } from 'node:crypto'
import fs from 'node:fs'
import { createRequire } from 'node:module'
import path from 'node:path'
import { transformSync } from '@babel/core'
import { root } from './lib/run.mjs'

const src = path.join(root, 'src')
const require = createRequire(import.meta.url)
const compiler = require('babel-plugin-react-compiler')
const { version } = require('babel-plugin-react-compiler/package.json')

function findUncompiled(file, code) {
  const found = []
  const lines = code.split('\n')
  const logEvent = (_file, { kind, fnLoc, detail }) => {
    if (kind !== 'CompileError' || !fnLoc) return
    const { start, end } = fnLoc
    if (lines.slice(start.line - 1, end.line).some((line) => line.trim() === "'use no memo'")) return
    found.push(`${start.line}: ${detail.reason ?? detail.options?.reason}`)
  }
  transformSync(code, {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [[compiler, { panicThreshold: 'none', logger: { logEvent } }]],
  })
  return found
}

// Compiling them all takes a while, so what is known of a text is kept.
const notes = path.join(root, '.cache', 'compiled-functions.json')
const known = fs.existsSync(notes) ? JSON.parse(fs.readFileSync(notes, 'utf8')) : {}
const seen = {}

for (const name of fs.readdirSync(src, { recursive: true }).filter((name) => /(?<!\.test|\.d)\.tsx?$/.test(name))) {
  const code = fs.readFileSync(path.join(src, name), 'utf8')
  if (!/\buse[A-Z]|<[A-Z]/.test(code)) continue
  const key = createHash('sha256').update(version).update(code).digest('hex')
  seen[key] = known[key] ?? findUncompiled(path.join(src, name), code)
  for (const place of seen[key]) {
    console.log(`src/${name}:${place}`)
    process.exitCode = 1
  }
}

fs.mkdirSync(path.dirname(notes), { recursive: true })
fs.writeFileSync(notes, JSON.stringify(seen))
