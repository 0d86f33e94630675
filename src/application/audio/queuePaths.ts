export const HOME_QUEUE = '__home__'

/** Begins the path of the queue of one article. */
const NOTA_QUEUE = '__nota_'

export const notaQueueOf = (id: string) => `${NOTA_QUEUE}${id}__`
export const isNotaQueue = (path: string) => path.startsWith(NOTA_QUEUE)
