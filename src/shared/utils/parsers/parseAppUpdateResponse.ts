export interface AppUpdateInfo {
  /** "soft" may be put off, "force" may not. */
  updateMode: 'none' | 'soft' | 'force'
  minVersion: number
  latestVersion: number
  /** The version that was asked about. */
  currentVersion: number
  forceUpdate: boolean
  message: string
  /** The app's page in the store. */
  storeUrl: string
}

const MODES = new Map<unknown, AppUpdateInfo['updateMode']>([
  ['none', 'none'],
  ['optional', 'soft'],
  ['soft', 'soft'],
  ['forced', 'force'],
  ['force', 'force'],
])

const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '')

/** Every platform has the same answer. */
export function parseAppUpdateResponse(body: unknown, currentVersion: number, _platform = 'android'): AppUpdateInfo {
  const fail = (problem: string) => new Error(`[parseAppUpdateResponse] ${problem}`)
  if (typeof body !== 'object' || body === null) throw fail('Invalid update response: not an object')

  const { min_version, latest_version, update_mode, message, store_url } = body as Record<string, unknown>
  if (typeof min_version !== 'number') throw fail('Missing required field: min_version')
  if (typeof latest_version !== 'number') throw fail('Missing required field: latest_version')
  const updateMode = MODES.get(update_mode)
  if (!updateMode) throw fail(`Invalid update_mode: "${update_mode}"`)

  return {
    updateMode,
    minVersion: min_version,
    latestVersion: latest_version,
    currentVersion,
    forceUpdate: updateMode === 'force',
    message: textOf(message),
    storeUrl: textOf(store_url),
  }
}

export { parseAppUpdateResponse as parseAppUpdateResponseAuto }
