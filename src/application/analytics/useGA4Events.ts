import { ga4Bridge, type GA4EventParams } from '@/infrastructure/services/analytics/ga4Bridge'

const events = {
  logSelectContent: ({ content_type, content_id, section }: Record<string, string>) =>
    ga4Bridge.logEvent('select_content', { content_type, content_id, item_id: content_id, section }),
  logSignUp: ({ method }: { method: string }) => ga4Bridge.logEvent('sign_up', { method }),
  logSearch: (params: GA4EventParams) => ga4Bridge.logEvent('search', params),
  logShare: (params: { method: string; content_type: string; item_id: string }) => ga4Bridge.logEvent('share', params),
}

/** What analytics hears of the reader's choices. */
export const useGA4Events = () => events
