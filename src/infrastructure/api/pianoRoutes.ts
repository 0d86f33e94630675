/** The account back end's paths, below its address. */
export const PIANO_ROUTES = {
  auth: { login: '/user/login/', register: '/user/register/', token: '/user/token/', reset: '/user/reset/' },
  user: { delete: '/user/delete/', update: '/user/update/' },
  app: { version: '/app/version/' },
} as const
