/** Keeps the last result, so that all cards of a screen share one style sheet. */
export function rememberLast<Args extends unknown[], Result>(make: (...args: Args) => Result) {
  let last: { args: Args; result: Result } | undefined
  return (...args: Args): Result => {
    const isSame = last?.args.length === args.length && args.every((arg, i) => arg === last?.args[i])
    if (!last || !isSame) last = { args, result: make(...args) }
    return last.result
  }
}
