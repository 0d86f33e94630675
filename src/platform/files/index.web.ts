import type { Files } from './types'

/** A browser keeps what it fetches by itself. */
export const files: Files = {
  isSupported: false,
  addressOf: () => '',
  sizeOf: () => 0,
  createFolder: () => {},
  list: () => ({ folders: [], files: [] }),
  remove: () => {},
  download: () => Promise.reject(new Error('A browser has no files')),
  move: () => Promise.reject(new Error('A browser has no files')),
}
