import { SOCIAL_ACCOUNTS } from './socialAccounts'

// Without the declaration Android says that no such app is installed, and the website opens instead.
it.each(Object.entries(SOCIAL_ACCOUNTS))('the Android build declares the scheme of %s', (_, { app }) => {
  const { SCHEMES } = jest.requireActual('../../../config/withSocialApps')
  expect(SCHEMES).toContain(app.split(':')[0])
})
