import type { PromptAction, PromptButtonStyle } from '@/domain/entities/prompt'

export interface PromptTemplate {
  title: string
  /** Names between double braces are filled by the caller. */
  message: string
  /** From top to bottom. */
  actions: PromptAction[]
}

const CERRAR: PromptAction = { label: 'Cerrar', action: { type: 'close' } }
const OK: PromptAction = { label: 'OK', action: { type: 'close' } }
const CANCELAR: PromptAction = { label: 'Cancelar', action: { type: 'close' }, style: 'cancel' }

const trigger = (label: string, id: string, style?: PromptButtonStyle): PromptAction => ({
  label,
  action: { type: 'trigger', id },
  style,
})

/** Every short message and question of the app, by its type. */
export const promptCatalog = {
  'auth.missingEmail': {
    title: 'Error de validación',
    message: 'Por favor ingresa tu correo electrónico',
    actions: [CERRAR],
  },
  'auth.invalidEmail': {
    title: 'Error de validación',
    message: 'Por favor ingresa un correo electrónico válido',
    actions: [CERRAR],
  },
  'auth.missingFirstName': {
    title: 'Error de validación',
    message: 'Por favor ingresa tu nombre',
    actions: [CERRAR],
  },
  'auth.missingPassword': {
    title: 'Error de validación',
    message: 'Por favor ingresa una contraseña',
    actions: [CERRAR],
  },
  'auth.confirmPasswordRequired': {
    title: 'Error de validación',
    message: 'Por favor confirma tu contraseña',
    actions: [CERRAR],
  },
  'auth.passwordPolicy': {
    title: 'Error de validación',
    message: 'La contraseña debe tener al menos 8 caracteres',
    actions: [CERRAR],
  },
  'auth.passwordMismatch': {
    title: 'Error de validación',
    message: 'Las contraseñas no coinciden',
    actions: [CERRAR],
  },
  'auth.loginSuccess': {
    title: 'Inicio de sesión exitoso',
    message: 'Has iniciado sesión correctamente.',
    actions: [trigger('OK', 'confirm')],
  },
  'auth.success': {
    title: '¡Registro exitoso!',
    message: 'Tu cuenta ha sido creada correctamente.',
    actions: [OK],
  },
  'auth.accountExists': {
    title: 'Cuenta existente',
    message: 'Ya existe una cuenta con este correo electrónico.',
    actions: [{ label: 'Ir a Login', action: { type: 'navigate.login' } }, CANCELAR],
  },
  'auth.accountNotFound': {
    title: 'Correo no registrado',
    message: 'No encontramos ninguna cuenta asociada a este correo electrónico.',
    actions: [OK],
  },
  'auth.genericError': {
    title: 'Error',
    message: 'Ocurrió un problema. Intenta nuevamente.',
    actions: [CERRAR],
  },
  'auth.forgotPasswordSuccess': {
    title: 'Enlace Enviado',
    message: 'Te hemos enviado un enlace para restablecer tu contraseña a tu correo electrónico.',
    actions: [OK],
  },
  'article.shareSuccess': {
    title: 'Enlace copiado',
    message: 'El enlace se copió al portapapeles.',
    actions: [OK],
  },
  'article.shareError': {
    title: 'No se pudo compartir',
    message: 'Ocurrió un problema al intentar compartir. Intenta nuevamente.',
    actions: [CERRAR],
  },
  'share.copySuccess': {
    title: 'Enlace copiado',
    message: 'Copiamos el enlace en tu portapapeles.',
    actions: [OK],
  },
  'share.copyError': {
    title: 'No se pudo copiar',
    message: 'No logramos copiar el enlace. Intenta nuevamente.',
    actions: [CERRAR],
  },
  'share.nativeUnavailable': {
    title: 'Compartir no disponible',
    message: 'No pudimos abrir el panel de compartir en este dispositivo.',
    actions: [OK],
  },
  'general.info': {
    title: 'Información',
    message: 'Mostrando información.',
    actions: [OK],
  },
  'general.confirm': {
    title: 'Confirmar acción',
    message: '¿Deseas continuar?',
    actions: [CANCELAR, trigger('Aceptar', 'confirm')],
  },
  'video.playbackError': {
    title: 'Error de reproducción',
    message: 'No se pudo controlar la reproducción del video.',
    actions: [CERRAR],
  },
  'sync.conflictDetected': {
    title: 'Conflicto detectado',
    message: 'Detectamos diferencias entre tus datos locales y la nube. ¿Quieres resolverlo ahora?',
    actions: [trigger('Resolver ahora', 'resolveNow'), CANCELAR],
  },
  'sync.resolveConfirm': {
    title: 'Sincronización lista',
    message: 'Tus datos quedarán sincronizados con la nube. Confirma para continuar.',
    actions: [trigger('Confirmar', 'confirmResolve'), CANCELAR],
  },
  'sync.resolveError': {
    title: 'No se pudo sincronizar',
    message: 'Ocurrió un error al resolver el conflicto. Intenta nuevamente.',
    actions: [CERRAR],
  },
  'sync.testMutationAdded': {
    title: 'Mutación agregada',
    message: 'Mutación de prueba agregada exitosamente: {{mutationId}}.',
    actions: [OK],
  },
  'sync.testMutationError': {
    title: 'Error',
    message: 'Falló al agregar la mutación de prueba.',
    actions: [CERRAR],
  },
  'sync.manualSuccess': {
    title: 'Sincronización completada',
    message: 'Finalizamos la sincronización manual correctamente.',
    actions: [OK],
  },
  'sync.manualEmpty': {
    title: 'Sin datos pendientes',
    message: 'No hay elementos para sincronizar en este momento.',
    actions: [OK],
  },
  'sync.manualError': {
    title: 'Error de sincronización',
    message: 'Falló la sincronización manual: {{errorMessage}}',
    actions: [CERRAR],
  },
  'sync.clearConfirm': {
    title: 'Limpiar cola de sincronización',
    message: '¿Estás seguro de que deseas limpiar la cola de sincronización?',
    actions: [CANCELAR, trigger('Limpiar', 'confirmClear', 'destructive')],
  },
  'sync.clearSuccess': {
    title: 'Cola limpiada',
    message: 'La cola de sincronización se limpió correctamente.',
    actions: [OK],
  },
  'sync.clearError': {
    title: 'Error',
    message: 'No pudimos limpiar la cola: {{errorMessage}}',
    actions: [CERRAR],
  },
  'test.loginSuccess': {
    title: 'Test Exitoso',
    message: 'El login de prueba funcionó correctamente.',
    actions: [OK],
  },
  'test.loginFailure': {
    title: 'Test Fallido',
    message: '{{errorMessage}}',
    actions: [CERRAR],
  },
  'test.loginError': {
    title: 'Test Error',
    message: 'Ocurrió un error inesperado al ejecutar el login de prueba.',
    actions: [CERRAR],
  },
  'test.launcher': {
    title: 'Centro de pruebas',
    message: 'Selecciona la pantalla de prueba que quieres abrir.',
    actions: [CERRAR],
  },
  'accountDeletion.missingCredentials': {
    title: 'Datos incompletos',
    message: 'Por favor ingresa tu correo y contraseña para continuar.',
    actions: [CERRAR],
  },
  'accountDeletion.success': {
    title: 'Cuenta eliminada',
    message: 'Tu cuenta se eliminó correctamente.',
    actions: [trigger('Aceptar', 'confirm')],
  },
  'accountDeletion.failure': {
    title: 'No fue posible eliminar la cuenta',
    message: 'Las credenciales no coinciden. Verifica tus datos e intenta de nuevo.',
    actions: [{ label: 'Intentar de nuevo', action: { type: 'close' } }],
  },
  'session.logoutConfirm': {
    title: 'Cerrar sesión',
    message: '¿Estás seguro de que deseas cerrar sesión?',
    actions: [CANCELAR, trigger('Cerrar sesión', 'confirmLogout', 'destructive')],
  },
  'session.logoutSuccess': {
    title: 'Sesión cerrada',
    message: 'Has cerrado sesión correctamente.',
    actions: [trigger('OK', 'confirmClose')],
  },
  'session.logoutError': {
    title: 'Error al cerrar sesión',
    message: 'Hubo un problema al cerrar la sesión. Intenta nuevamente.',
    actions: [CERRAR],
  },
  'navigation.externalLinkConfirm': {
    title: 'Salir de la aplicación',
    message: 'Abriremos este enlace en tu navegador. ¿Deseas continuar?',
    actions: [CANCELAR, trigger('Abrir enlace', 'confirmNavigation')],
  },
  'navigation.clubExternalConfirm': {
    title: 'Salir de la aplicación',
    message: 'Estás a punto de abrir Club El Trevandal en tu navegador. ¿Deseas continuar?',
    actions: [CANCELAR, trigger('Continuar', 'confirmNavigation')],
  },
  'screenAutor.slugRequired': {
    title: 'Error',
    message: 'Por favor ingresa un slug válido.',
    actions: [CERRAR],
  },
  'screenAutor.refreshError': {
    title: 'Error',
    message: 'No se pudo refrescar los datos del autor.',
    actions: [CERRAR],
  },
  'screenAutor.refreshRequiresAuthor': {
    title: 'Info',
    message: 'Primero busca un autor para poder refrescarlo.',
    actions: [OK],
  },
  'screenAutor.testRequiresAuthor': {
    title: 'Info',
    message: 'Primero busca un autor para probar los endpoints.',
    actions: [OK],
  },
  'screenAutor.endpointsInfo': {
    title: 'Test de Endpoints',
    message: 'Slug: {{slug}}\n\nAutor URL: {{autorUrl}}\n\nNotas URL: {{notasUrl}}',
    actions: [OK],
  },
  'screenAutor.flowRequiresAuthor': {
    title: 'Info',
    message: 'Primero busca un autor para probar el flujo ScreenAutor.',
    actions: [OK],
  },
  'screenAutor.flowSuccess': {
    title: 'Test Flujo ScreenAutor ✅',
    message:
      'Flujo completado exitosamente para: {{slug}}\n\n✅ 1. Notas obtenidas primero\n✅ 2. Información del autor obtenida después\n✅ 3. Todo en una sola llamada unificada\n\nResultado: {{notesCount}} notas encontradas',
    actions: [OK],
  },
  'screenAutor.flowError': {
    title: 'Error',
    message: 'Error en flujo ScreenAutor: {{error}}',
    actions: [CERRAR],
  },
  'screenAutor.navigationRequiresAuthor': {
    title: 'Info',
    message: 'Primero busca un autor para probar la navegación.',
    actions: [OK],
  },
  'screenAutor.navigationError': {
    title: 'Error',
    message: 'Error en navegación: {{error}}',
    actions: [CERRAR],
  },
  'newsletters.loadError': {
    title: 'Error',
    message: 'No se pudieron cargar los newsletters. Intenta de nuevo más tarde.',
    actions: [CERRAR],
  },
  'newsletters.loginRequired': {
    title: 'Iniciar sesión requerido',
    message: 'Debes iniciar sesión para gestionar tus newsletters.',
    actions: [CANCELAR, trigger('Iniciar sesión', 'goLogin')],
  },
  'newsletters.toggleSuccess': {
    title: '¡Listo!',
    message: 'Actualizamos tu suscripción al newsletter.',
    actions: [OK],
  },
  'newsletters.toggleError': {
    title: 'Error',
    message: 'No se pudo cambiar la suscripción. Intenta de nuevo.',
    actions: [CERRAR],
  },
  'session.loginRequired': {
    title: 'Iniciar sesión requerido',
    message: 'Debes iniciar sesión para realizar esta acción.',
    actions: [CANCELAR, trigger('Iniciar sesión', 'confirmLogin')],
  },
  'notification.permissionDenied': {
    title: 'Notificaciones desactivadas',
    message: 'Para recibir notificaciones, debes habilitarlas en la configuración de tu dispositivo.',
    actions: [CANCELAR, trigger('Ir a Configuración', 'confirmGoToSettings')],
  },
  'notification.enableError': {
    title: 'Error',
    message: 'No se pudieron activar las notificaciones. Intenta de nuevo.',
    actions: [CERRAR],
  },
} satisfies Record<string, PromptTemplate>

export type PromptType = keyof typeof promptCatalog
