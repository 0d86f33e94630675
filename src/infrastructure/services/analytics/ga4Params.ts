/** The parameters of one event: flat, named in lower snake case. */
export type GA4EventParams = Record<string, string | number | boolean | null | undefined>

const MAX_NAME_LENGTH = 40
const MAX_TEXT_LENGTH = 100

export const truncateGA4String = (text: string, maxLength = MAX_TEXT_LENGTH) => text.slice(0, maxLength)

const isEmpty = (value: unknown) =>
  value === undefined || value === null || (typeof value === 'string' && value.trim() === '')

/** Within the limits of the analytics service, which drops the whole event otherwise. */
export const sanitizeGA4Params = (params: GA4EventParams): GA4EventParams =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => !isEmpty(value))
      .map(([name, value]) => [
        name.slice(0, MAX_NAME_LENGTH),
        typeof value === 'string' ? truncateGA4String(value) : value,
      ]),
  )
