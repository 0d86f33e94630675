import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import fastifyStatic from '@fastify/static'
import type { Service } from './context'

const MEDIA = join(__dirname, '../media')

/** Recordings and cover videos, also in parts: a player seeks by asking for a part. */
export const media: Service = (app) => {
  app.register(fastifyStatic, { root: MEDIA, decorateReply: false, maxAge: '7d' })
}

/** How long a recording takes, in seconds: its last page says so. */
export function durationOf(path: string) {
  const file = readFileSync(join(MEDIA, path))
  const samples = file.readBigInt64LE(file.lastIndexOf('OggS') + 6)
  return Math.round(Number(samples) / 48_000)
}
