import { lazy } from 'react'

/**
 * Opinion pieces read like any other article until they have a screen of their own. Fetched apart: what two lazy
 * screens import directly ends up in the browser's first script.
 */
export default lazy(() => import('@/presentation/nota/NotaScreenA'))
