import type { WatchBody } from './types'

/** Without a further piece. */
export const BODY_TIMEOUT_MS = 40_000

export const watchBody: WatchBody = (response, onPiece) => {
  const pieces = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(piece, body) {
      onPiece()
      body.enqueue(piece)
    },
  })
  return new Response(response.body?.pipeThrough(pieces))
}
