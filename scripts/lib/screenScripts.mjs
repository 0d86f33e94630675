import { createHash } from 'node:crypto'
import fs from 'node:fs'
import path from 'node:path'

const SCRIPTS = '_expo/static/js/web'

/**
 * Gives the script of each screen all that it needs beyond the first one. The bundler puts what two screens share into
 * one more script that every page loads before anything shows, so that each new screen would slow the front page down.
 * A module that arrives twice counts once.
 */
export function completeScreenScripts(folder) {
  const scripts = path.join(folder, SCRIPTS)
  const names = fs.readdirSync(scripts).filter((name) => name.endsWith('.js'))
  const commonName = names.find((name) => name.startsWith('__common-'))
  if (!commonName) return

  const common = new Map(readModules(path.join(scripts, commonName)).map((module) => [module.id, module]))
  for (const name of names.filter((name) => !name.startsWith('__'))) {
    const file = path.join(scripts, name)
    const needed = new Set()
    const addNeeds = ({ needs }) => {
      for (const id of needs) {
        const module = common.get(id)
        if (!module || needed.has(module)) continue
        needed.add(module)
        addNeeds(module)
      }
    }
    readModules(file).forEach(addNeeds)
    // Before the script's own modules, because the first script runs its last line.
    fs.writeFileSync(file, [...needed].map(({ code }) => `${code}\n`).join('') + fs.readFileSync(file, 'utf8'))
  }
  fs.rmSync(path.join(scripts, commonName))
  renameScripts(folder, commonName)
}

/** The modules of a script: `__d(function…, id, needs);`, one after the other. */
function readModules(file) {
  const parts = fs.readFileSync(file, 'utf8').split(/\n(?=__d\()/)
  return parts
    .filter((part) => part.startsWith('__d('))
    .map((part) => {
      const [, code, id, list] = part.match(/^([^]*,(\d+),(\[[\d,]*\]|\{.*\})\);)/) ?? []
      if (!code) throw new Error(`The bundler writes its modules in another form now: …${part.slice(-100)}`)
      // With scripts to load among them, the needs are a record, and its "paths" name what comes by itself.
      const { paths = {}, ...needs } = JSON.parse(list)
      return { id: Number(id), needs: Object.values(needs).filter((need) => !(need in paths)), code }
    })
}

/** Browsers keep a script for as long as its address stays, and the scripts' contents no longer fit their names. */
function renameScripts(folder, commonName) {
  const scripts = path.join(folder, SCRIPTS)
  const files = fs.readdirSync(scripts).map((name) => path.join(scripts, name))
  const hash = createHash('sha256')
  for (const file of files) hash.update(fs.readFileSync(file))
  const place = `_expo/static/js/${hash.digest('hex').slice(0, 16)}`

  for (const file of [...files, path.join(folder, 'index.html')]) {
    const text = fs.readFileSync(file, 'utf8')
    fs.writeFileSync(
      file,
      text.replace(`<script src="/${SCRIPTS}/${commonName}" defer></script>`, '').replaceAll(SCRIPTS, place),
    )
  }
  fs.renameSync(scripts, path.join(folder, place))
}
