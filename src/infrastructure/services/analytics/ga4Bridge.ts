export type GA4EventParams = Record<string, string | number | boolean | undefined>

export interface GA4Service {
  logEvent(name: string, params?: GA4EventParams): void
  logScreenView(params: GA4EventParams): void
}

let service: GA4Service | undefined
const waiting: ((target: GA4Service) => void)[] = []

const call = (action: (target: GA4Service) => void) => {
  if (service) action(service)
  else waiting.push(action)
}

/** The one entry for analytics events; calls made before a service is there run once it is. */
export const ga4Bridge: GA4Service = {
  logEvent: (name, params) => call((target) => target.logEvent(name, params)),
  logScreenView: (params) => call((target) => target.logScreenView(params)),
}

export function configureGA4Bridge(target: GA4Service) {
  service = target
  waiting.splice(0).forEach((action) => action(target))
}
