import { WEBSITE_ORIGIN } from '../config/settings'
import { fetchWithTimeout } from './fetchWithTimeout'

/** Whether the newspaper's own website answers. No outside address is asked. */
export const checkNetworkConnection = () =>
  fetchWithTimeout(WEBSITE_ORIGIN, { method: 'HEAD', timeout: 5000 }).then(
    ({ ok }) => ok,
    () => false,
  )
