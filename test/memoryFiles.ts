import type { Files } from '@/platform/files/types'

/** A device's files, each by its size. What `served` gives for an address is downloaded; without a size it fails. */
export function createMemoryFiles(served: (address: string) => number | undefined) {
  const held = new Map<string, number>()
  const below = (folder: string) => [...held.keys()].filter((path) => path.startsWith(`${folder}/`))
  const files: Files = {
    isSupported: true,
    addressOf: (path) => `file:///${path}`,
    sizeOf: (path) => held.get(path) ?? 0,
    createFolder: () => {},
    list(folder) {
      const rest = below(folder).map((path) => path.slice(folder.length + 1).split('/'))
      return {
        folders: [...new Set(rest.filter((parts) => parts.length > 1).map(([name]) => name!))],
        files: rest.filter((parts) => parts.length === 1).map(([name]) => name!),
      }
    },
    remove(path) {
      held.delete(path)
      below(path).forEach((inside) => held.delete(inside))
    },
    async download(address, path) {
      const size = served(address)
      // A connection that breaks off leaves half a file.
      held.set(path, size ?? 1)
      if (size === undefined) throw new Error('Network request failed')
    },
    async move(path, target) {
      held.set(target, held.get(path)!)
      held.delete(path)
    },
  }
  return { files, held }
}
