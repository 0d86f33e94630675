/** An answer with the same body, which calls `onPiece` whenever more of its body has come. */
export type WatchBody = (response: Response, onPiece: () => void) => Response
