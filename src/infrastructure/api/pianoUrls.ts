import { setting } from '@/shared/config/settings'
import { PIANO_ROUTES } from './pianoRoutes'

export const PIANO_BASE_URL = setting('API_BASE_PIANO')

/** The whole address of a route. One that is not in the table is a mistake of the caller. */
export function buildPianoUrl(group: string, name: string, query: Record<string, string> = {}) {
  const routes: Partial<Record<string, Partial<Record<string, string>>>> = PIANO_ROUTES
  const path = Object.hasOwn(routes, group) && Object.hasOwn(routes[group]!, name) ? routes[group]![name] : undefined
  if (!path) throw new Error(`Piano route not found: ${group}.${name}`)
  const search = Object.entries(query).map((pair) => pair.map(encodeURIComponent).join('='))
  return PIANO_BASE_URL + path + (search.length ? `?${search.join('&')}` : '')
}

/** Of the login, although it is named like the setting with the address of them all. */
export const API_BASE_PIANO = buildPianoUrl('auth', 'login')
export const REGISTER_ENDPOINT = buildPianoUrl('auth', 'register')
export const TOKEN_ENDPOINT = buildPianoUrl('auth', 'token')
export const RESET_PASSWORD_ENDPOINT = buildPianoUrl('auth', 'reset')
export const DELETE_ACCOUNT_ENDPOINT = buildPianoUrl('user', 'delete')
export const UPDATE_PROFILE_ENDPOINT = buildPianoUrl('user', 'update')
