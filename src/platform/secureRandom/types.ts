export interface SecureRandom {
  /** Bytes that nobody can guess, as for a password. */
  getBytes(count: number): Uint8Array
}
