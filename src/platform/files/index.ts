import { Directory, File, FileMode, Paths } from 'expo-file-system'
import type { Files } from './types'

const fileAt = (path: string) => new File(Paths.document, path)
const folderAt = (path: string) => new Directory(Paths.document, path)

export const files: Files = {
  isSupported: true,
  addressOf: (path) => fileAt(path).uri,
  sizeOf(path) {
    const file = fileAt(path)
    return file.exists ? file.size : 0
  },
  createFolder: (path) => folderAt(path).create({ intermediates: true, idempotent: true }),
  list(path) {
    const folder = folderAt(path)
    const entries = folder.exists ? folder.list() : []
    return {
      folders: entries.filter((entry) => entry instanceof Directory).map(({ name }) => name),
      files: entries.filter((entry) => entry instanceof File).map(({ name }) => name),
    }
  },
  remove(path) {
    for (const entry of [fileAt(path), folderAt(path)]) if (entry.exists) entry.delete()
  },
  async download(address, path) {
    // Without a signal the library writes the file on the one thread that all requests need.
    const { signal } = new AbortController()
    const file = await File.downloadFileAsync(address, fileAt(path), { idempotent: true, signal })
    if (isWebPage(file)) throw new Error(`A web page came in place of ${address}`)
  },
  move: (path, target) => fileAt(path).move(fileAt(target), { overwrite: true }),
}

/** A network that wants a login first answers every request with its own page, and calls it a success. */
function isWebPage(file: File) {
  const handle = file.open(FileMode.ReadOnly)
  try {
    return String.fromCharCode(...handle.readBytes(1)) === '<'
  } finally {
    handle.close()
  }
}
