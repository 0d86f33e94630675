import { parseImpreso } from '@/shared/utils/parsers/parseImpreso'
import { setting } from '@/shared/config/settings'
import { decodeJson, readRecord, readText } from '@/shared/utils/read'
import { ApiError, createClient, readReply } from './client'
import { createServiceToken } from './serviceToken'

const service = { base: 'CRM_BASE_URL', root: '/ServicesEdicionDigital' } as const

const login = createClient({ ...service, timeout: 15_000 })

async function authenticate() {
  const json = { username: setting('CRM_EMAIL'), password: setting('CRM_PASSWORD') }
  const response = await login.send('/authenticate', { method: 'POST', json })
  const token = response.ok && readText(readRecord(await readReply(response)).accessToken)
  if (!token) throw new ApiError('Error al autenticar Impreso', response.status)
  return token
}

export const impresoToken = createServiceToken('impreso_token_data', authenticate)

const pages = createClient({ ...service, token: impresoToken, timeout: 30_000 })

/** The pages of the edition with this date, such as "20260305". */
export async function fetchFromApi(impresoDate: string) {
  const response = await pages.send(`/Services/Edicion/Paginas/1/${impresoDate}`, {
    headers: { 'Content-Type': 'application/json' },
  })
  const reply = response.ok && decodeJson(await response.text())
  if (!Array.isArray(reply)) throw new ApiError('Error al obtener Impreso', response.status)
  return parseImpreso(reply)
}
