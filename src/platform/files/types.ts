/** Files below the app's document folder. Paths have no slash at either end. */
export interface Files {
  /** Without files nothing is ever found, and callers leave things where they are. */
  isSupported: boolean
  /** Its address, which pictures can be shown from. */
  addressOf(path: string): string
  /** In bytes; 0 when there is no such file. */
  sizeOf(path: string): number
  /** With the folders above it. */
  createFolder(path: string): void
  /** The names of what lies in a folder; none when there is no such folder. */
  list(path: string): { folders: string[]; files: string[] }
  /** A file, or a folder with everything in it. */
  remove(path: string): void
  /** Rejects what the server refuses, and a web page in place of the file. What fails may leave a part behind. */
  download(address: string, path: string): Promise<void>
  /** Takes the place of a file that is there. */
  move(path: string, target: string): Promise<void>
}
