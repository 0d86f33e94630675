/** Names of developer screens, which this app does not register: a move to one changes nothing. */
export const DEV_ROUTES: { screenName: string; aliases: string[] }[] = [
  { screenName: 'SimpleLoginTest', aliases: ['simple-login-test', 'simple-login'] },
  { screenName: 'SyncCenterScreen', aliases: ['sync-center', 'sync', 'sync-center-screen'] },
  { screenName: 'IframeSocialMediaTest', aliases: ['iframe-test', 'social-media-test', 'iframe-social-media'] },
  { screenName: 'SessionExpiryTest', aliases: ['session-expiry-test', 'session-expired-test', 'expire-session'] },
  { screenName: 'RefreshSessionTest', aliases: ['refresh-session-test', 'refresh-token-test', 'refresh-session'] },
  { screenName: 'MundialMatchCenterDev', aliases: ['mundial-match-center-dev', 'mundial-dev-match-center'] },
  { screenName: 'MundialHoyDev', aliases: ['mundial-hoy-dev', 'mundial-dev-hoy'] },
]
