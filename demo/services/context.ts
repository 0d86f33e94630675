import type { FastifyInstance, FastifyRequest } from 'fastify'
import { renderPicture } from '../pictures'
import { imprimir } from '../prensa'
import type { Cuenta } from './cuenta/cuentas'

const HOUR = 60 * 60_000

export interface AppVersion {
  min_version: number
  latest_version: number
  update_mode: 'none' | 'optional' | 'soft' | 'forced' | 'force'
  store_url: string
  message: string
}

const APP_VERSION: AppVersion = {
  min_version: 1,
  latest_version: 1,
  update_mode: 'none',
  store_url: 'https://tienda.trevandal.example/app',
  message: '',
}

/** What every service is handed. The control address changes it while the server runs. */
export interface Demo {
  token: string
  renderPicture: typeof renderPicture
  imprimir: typeof imprimir
  appVersion: AppVersion
  cuentas: Cuenta[]
  now: () => number
  /** When something filed `minutes` ago was published. */
  minutesAgo: (minutes: number) => number
  setNow: (time: number) => void
  /** A service that remembers something says here how it forgets it again. */
  onReset: (forget: () => void) => void
  reset: () => void
}

/** A service registers its routes below its own path prefix. */
export type Service = (app: FastifyInstance, demo: Demo) => void

/** The newspaper as its makers set it up. */
export interface DemoOptions {
  now?: () => number
  /** Bearer token that the app back end expects. */
  token?: string
  /** Stands in for the drawing of pictures, which takes seconds for each. */
  renderPicture?: Demo['renderPicture']
  /** Stands in for the press, which needs as long for each page. */
  imprimir?: Demo['imprimir']
}

export function createDemo({ now = Date.now, token = 'demo', ...options }: DemoOptions = {}): Demo {
  let offset = 0
  let edition: number | undefined
  const services: (() => void)[] = []

  const demo: Demo = {
    token,
    renderPicture,
    imprimir,
    ...options,
    appVersion: APP_VERSION,
    cuentas: [],
    now: () => now() + offset,
    // Dates stay the same from one request to the next, or each refresh would look like forty changed notes. An
    // edition that has grown old, or that the clock has left behind, makes room for a new one.
    minutesAgo: (minutes) => {
      const time = demo.now()
      if (edition === undefined || time < edition || time - edition > 6 * HOUR) edition = time - (time % 60_000)
      return edition - minutes * 60_000
    },
    setNow: (time) => {
      offset = time - now()
      edition = undefined
    },
    onReset: (forget) => services.push(forget),
    reset: () => {
      services.forEach((forget) => forget())
      offset = 0
      edition = undefined
      demo.appVersion = APP_VERSION
    },
  }
  return demo
}

export const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`
