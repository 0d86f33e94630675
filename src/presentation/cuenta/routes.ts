import { encode, type RouteRow } from '../navigation/RouteRow'

export const cuentaRoutes: RouteRow[] = [
  {
    name: 'MiCuenta',
    screenName: 'CuentaScreen',
    load: () => import('./CuentaScreen'),
    preset: 'account',
    aliases: ['micuenta', 'mi-cuenta', 'cuenta'],
    links: ['micuenta'],
  },
  {
    name: 'LoginScreen',
    load: () => import('./LoginScreen'),
    preset: 'auth',
    aliases: ['login', 'iniciar-sesion'],
    links: [{ path: 'login', read: ({ returnTo = '' }) => ({ returnTo }) }],
    address: ({ returnTo }) => (returnTo ? `login?returnTo=${encode(returnTo)}` : 'login'),
  },
  {
    name: 'Register',
    screenName: 'RegisterScreen',
    load: () => import('./RegisterScreen'),
    preset: 'auth',
    aliases: ['register', 'registro', 'registrarse'],
    links: ['registro'],
  },
  {
    name: 'ForgotPassword',
    screenName: 'ForgotPasswordScreen',
    load: () => import('./ForgotPasswordScreen'),
    preset: 'auth',
    aliases: ['forgotpassword', 'forgot-password', 'olvide-contraseña'],
    links: ['recuperar-password'],
  },
  {
    name: 'MiPerfilScreen',
    load: () => import('./MiPerfilScreen'),
    aliases: ['mi-perfil', 'perfil'],
    links: ['perfil'],
  },
  {
    name: 'LoginSeguridadScreen',
    load: () => import('./LoginSeguridadScreen'),
    aliases: ['login-seguridad', 'seguridad'],
    links: ['seguridad'],
  },
  { name: 'BorrarCuentaScreen', load: () => import('./BorrarCuentaScreen'), links: ['borrar-cuenta'] },
  { name: 'NewslettersScreen', load: () => import('./NewslettersScreen'), links: ['newsletters'] },
]
