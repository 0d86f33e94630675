import { ga4Bridge } from './ga4Bridge'

interface ScreenView {
  routeName: string
  routeParams?: object
}

export async function trackGA4ScreenView({ routeName, routeParams }: ScreenView): Promise<void> {
  const name = routeName.trim()
  if (!name) return
  const section = name === 'Seccion' ? (routeParams as { section?: string } | undefined)?.section?.trim() : undefined
  ga4Bridge.logScreenView({ screen_name: name, screen_class: name, section })
}
