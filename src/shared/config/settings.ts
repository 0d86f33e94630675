import { appConfig } from '@/platform/appConfig'
import type { SettingKey } from '../../../config/settings'

/** A setting of the build, read at each call; "" when the build has none. */
export const setting = (key: SettingKey) => appConfig.settings[key] ?? ''

export const appVersion = appConfig.version

/** Scheme, host and port of the newspaper's website, without a trailing "/". */
export const WEBSITE_ORIGIN = setting('WEBSITE_ORIGIN').replace(/\/$/, '')
