/** Runs the move that a tapped notification left waiting; gives whether it moved. No notification is taken yet. */
export function processPendingNavigation(): boolean {
  return false
}
