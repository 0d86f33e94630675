import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'

type Event = Exclude<Extract<keyof typeof ga4Bridge, `log${string}`>, 'logAdTelemetry' | 'logLogout'>

const event =
  <Name extends Event>(name: Name, eventName: string) =>
  (params: Parameters<(typeof ga4Bridge)[Name]>[0]): void => {
    const send = ga4Bridge[name] as (given: typeof params) => Promise<void>
    send(params).catch((error: unknown) =>
      log.warn('[useGA4Events] failed to emit GA4 event', { eventName, error: errorText(error) }),
    )
  }

const events = {
  logSignUp: event('logSignUp', 'sign_up'),
  logShare: event('logShare', 'share'),
  logSearch: event('logSearch', 'search'),
  logSelectContent: event('logSelectContent', 'select_content'),
  logNotificationOpen: event('logNotificationOpen', 'push_notification_open'),
  logHemerotecaEditionResult: event('logHemerotecaEditionResult', 'hemeroteca_edition_result'),
  logHemerotecaReaderEngagement: event('logHemerotecaReaderEngagement', 'hemeroteca_reader_engagement'),
}

/** What analytics hears of the reader's choices. The functions stay the same ones, and never fail. */
export const useGA4Events = () => events
