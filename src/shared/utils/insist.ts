const PAUSE_MS = 5000

/** The action's outcome once it succeeds, however often it has to be tried. */
export async function insist<Value>(action: () => Promise<Value>): Promise<Value> {
  try {
    return await action()
  } catch {
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS))
    return insist(action)
  }
}
