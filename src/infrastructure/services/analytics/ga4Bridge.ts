export type GA4EventParams = Record<string, string | number | boolean | undefined>

export interface GA4Service {
  logEvent(name: string, params?: GA4EventParams): void
  logScreenView(params: GA4EventParams): void
  /** null forgets the reader. */
  setUserId(id: string | null): void
  setUserProperty(name: string, value: string): void
}

let service: GA4Service | undefined
const waiting: ((target: GA4Service) => void)[] = []

const call = (action: (target: GA4Service) => void) => {
  if (service) action(service)
  else waiting.push(action)
}

/** The one entry for analytics events; calls made before a service is there run once it is. */
export const ga4Bridge = {
  logEvent: (name: string, params?: GA4EventParams) => call((target) => target.logEvent(name, params)),
  logScreenView: (params: GA4EventParams) => call((target) => target.logScreenView(params)),
  setUserId: (id: string | null) => call((target) => target.setUserId(id)),
  setUserProperty: (name: string, value: string) => call((target) => target.setUserProperty(name, value)),
  logLogin: ({ method }: { method: string }) => call((target) => target.logEvent('login', { method })),
  logLogout: () => call((target) => target.logEvent('logout')),
}

export function configureGA4Bridge(target: GA4Service) {
  service = target
  waiting.splice(0).forEach((action) => action(target))
}
