import type { ComponentType } from 'react'
import type { LookName } from '@/domain/entities/frame'
import type { RouteName } from '@/domain/entities/routes'
import type { PresetName } from '@/presentation/layout/presets'

// Each screen reads its own route, so the stack hands all of them the same loosely typed inputs.
export type Screen = ComponentType<any>

export type Params = Record<string, unknown>
/** What a link's path and query hold, as text. */
export type Query = Record<string, string>

interface LinkPattern {
  /** Below the app's address; ":name" takes one segment. */
  path: string
  /** What the screen reads of path and query, or nothing when they do not suffice. Without it, the path's own values. */
  read?: (values: Query) => Params | undefined
}

/** One place of the app: everything that its frame, its links and the ways to it need to know. */
export interface RouteRow {
  name: RouteName
  /** Names the screen in the log and in its error boundary, where that is not the route's name. */
  screenName?: string
  /** Fetches the screen's code. The front page alone comes with the app's first script. */
  load?: () => Promise<{ default: Screen }>
  /** Its code is fetched in the first idle moments after the start, so that it also opens without a connection. */
  soon?: boolean
  /** Readers usually come from there: its code is fetched in the first idle moments after that place opens. */
  after?: RouteName
  /** Which bars stand around it; "default" unless told. */
  preset?: PresetName
  /** What the browser's tab says until the screen itself names what it shows. */
  title?: string | ((params: Params) => string | undefined)
  /** Its colours until the screen itself says otherwise. */
  look?: LookName
  /** What callers of `handleNavigate` may call it besides its name, in lower case. */
  aliases?: string[]
  /** One of the four main places of the bottom bar. */
  tabRoute?: boolean
  /** Does not open by name alone. */
  requiresParams?: boolean
  /** Other names, which open it only together with parameters. */
  aliasesWithParams?: string[]
  isEnabled?: () => boolean
  /** Links that open it. The first one is also its own address, filled with the route's parameters. */
  links?: (string | LinkPattern)[]
  /** Stands in its own address where a parameter is missing. */
  none?: string
  /** Its own address, where a pattern cannot say it. */
  address?: (params: Params) => string
}

/** "12" of "12abc", as links are read. */
export const wholeNumber = (text = '') => Number.parseInt(text, 10)

export const encode = (value: unknown) => encodeURIComponent(String(value))
