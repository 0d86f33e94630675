import { createHash } from 'node:crypto'
import fs from 'node:fs'
import path from 'node:path'
import { settingsText } from './environment.mjs'
import { root } from './run.mjs'

/** Every file below some files and folders of `base`, sorted. */
export function filesOf(base, names) {
  return names.flatMap((name) => {
    const place = path.resolve(base, name)
    if (!fs.existsSync(place)) return []
    if (!fs.statSync(place).isDirectory()) return [place]
    return filesOf(place, fs.readdirSync(place).sort())
  })
}

/** Changes with the sources and settings of a build, to tell whether one that lies ready is still true. */
export function hashSources(names, env) {
  const hash = createHash('sha256').update(process.version).update(settingsText(env))
  for (const file of filesOf(root, names)) {
    if (!/\.test\.tsx?$/.test(file)) hash.update(path.relative(root, file)).update(fs.readFileSync(file))
  }
  return hash.digest('hex')
}
