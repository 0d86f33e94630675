// Finds modules of the app that import each other in a circle: whichever runs first sees the other half empty.
// The phone and the browser each have files of their own, so each build is searched apart.
import fs from 'node:fs'
import path from 'node:path'
import ts from 'typescript'
import { root } from './lib/run.mjs'

const src = path.join(root, 'src')
// Types alone vanish from the build, and `import()` waits for its module: neither closes a circle.
const IMPORT = /^(?:import|export)\s+(?!type\b)(?:[^'"]*?\sfrom\s+)?['"]((?:\.|@\/)[^'"]*)['"]/gm

function findCycles(suffix) {
  const options = {
    paths: { '@/*': [`${src}/*`] },
    module: ts.ModuleKind.ESNext,
    moduleResolution: ts.ModuleResolutionKind.Bundler,
    moduleSuffixes: [suffix, ''],
  }
  const importsOf = (file) =>
    [...fs.readFileSync(file, 'utf8').matchAll(IMPORT)]
      .map(([, name]) => ts.resolveModuleName(name, file, options, ts.sys).resolvedModule?.resolvedFileName)
      .filter((found) => found?.startsWith(src))

  const cycles = []
  const seen = new Map()
  const visit = (file, way) => {
    if (seen.get(file) === 'done') return
    if (seen.get(file) === 'open') {
      cycles.push([...way.slice(way.indexOf(file)), file])
      return
    }
    seen.set(file, 'open')
    for (const next of importsOf(file)) visit(next, [...way, file])
    seen.set(file, 'done')
  }
  const files = fs.readdirSync(src, { recursive: true }).filter((name) => /(?<!\.test|\.d)\.tsx?$/.test(name))
  for (const name of files) visit(path.join(src, name), [])
  return cycles
}

for (const suffix of ['.android', '.web']) {
  for (const cycle of findCycles(suffix)) {
    console.log(`${suffix.slice(1)}: ${cycle.map((file) => path.relative(src, file)).join(' → ')}`)
    process.exitCode = 1
  }
}
