/** An article is filed under its id and under its path, so that it is found whichever way the reader comes. */
export const notaQueryKeys = {
  all: ['nota'],
  id: (id: string) => ['nota', 'id', id],
  url: (path: string) => ['nota', 'url', path],
} as const
