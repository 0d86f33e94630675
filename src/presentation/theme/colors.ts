/**
 * Each name stays a name of its own, also where two share a value today, so that one can change without the other.
 */
export const colors = {
  // Brand blue
  azulTrevandal: '#00639b',
  azulTrevandalBg: 'rgba(0, 99, 155, 0.08)',
  azulTrevandalIcon: 'rgba(0, 99, 155, 0.8)',
  azulLoading: '#DFEEF6',

  // Black, white and clear
  white: '#ffffff',
  black: '#000000',
  shadowBlack: '#000000',
  negroSuave: '#111',
  transparent: 'transparent',

  // Grey scale
  gris05: '#F2F2F2',
  gris08: '#E6E6E6',
  gris10: '#e9ecef',
  gris15: '#e0e0e0',
  gris20: '#CCCCCC',
  gris30: '#d0d0d0',
  gris40: '#999999',
  gris45: '#A0A0A0',
  gris50: '#7A7A7A',
  gris55: '#666666',
  gris60: '#626262',
  gris70: '#555555',
  gris80: '#333333',
  gris90: '#1a1a1a',
  grisbase: '#D9D9D9',

  // Lines and shadows
  borderLine: '#BFBFBF',
  borderSutil: '#E5E5E5',
  border: '#ccc',
  borderDark: '#333',
  shadow: '#DDDDDD',

  // Text
  textPrimary: '#333',
  textSecondary: '#555',
  textPlaceholder: '#999',
  textMuted: '#888',

  // Light backgrounds
  background: '#f9f9f9',
  light: '#f8f9fa',
  lightAlt: '#f5f5f5',
  lightWarm: '#f7f7f7',
  lightBlue: '#F0F7FF',
  lightBlueAlt: '#E3F2FD',
  lightYellow: '#FFF9E6',
  lightYellowAlt: '#fff3cd',
  lightGreen: '#f0f7ff',
  lightPink: '#ffe6e6',
  skeletonBase: '#E1E9EE',

  // Scrims and veils
  overlayDark: 'rgba(0,0,0,0.6)',
  overlayDark70: 'rgba(0,0,0,0.7)',
  overlayMedium: 'rgba(0,0,0,0.5)',
  overlayLight: 'rgba(0,0,0,0.3)',
  overlayDarkStrong: 'rgba(0,0,0,0.8)',
  overlayWhite60: 'rgba(255, 255, 255, 0.6)',
  overlayWhite20: 'rgba(255,255,255,0.2)',
  blanco80: 'rgba(255, 255, 255, 0.8)',

  // Premium section dark variant
  kestramo: '#FEAF00',
  kestramoBg: '#1a1a2e',
  kestramoCardBg: '#2d2d44',
  oscuroMain: '#121212',
  oscuroGris: '#595959',

  // Live feed and opinion
  rojoMinuto: '#DD0011',
  rojoMinutoBg: 'rgba(221, 0, 17, 0.08)',
  rojoOpinion: '#DD0011',
  tituloOpinion: '#0AB6FF',

  // Blues of controls and links
  primary: '#007bff',
  azulPrincipal: '#007bff',
  azulClaro: '#007ACD',
  azulOscuro: '#002a41',
  azulLink: '#0066cc',
  azulNavy: '#003E6B',
  azulInfo: '#1E88E5',
  azulIOS: '#007AFF',
  azulAccion: '#0673FF',
  azulAccionLight: '#4DA3FF',
  azulMaterial: '#2196F3',

  // States
  secondary: '#6c757d',
  success: '#28a745',
  successDark: '#2E7D32',
  successBg: '#E8F5E8',
  danger: '#dc3545',
  dangerDark: '#C62828',
  dangerAlt: '#d32f2f',
  errorRed: '#ff6b6b',
  rojoSalida: '#ff4444',
  warning: '#ffc107',
  warningDark: '#856404',
  warningBg: '#FFF3E0',
  warningBorder: '#FFE0B2',
  warningText: '#E65100',
  info: '#17a2b8',
  dark: '#343a40',
  iosOrange: '#FF9500',
  iosGreen: '#34C759',

  // Stale-data banner
  staleBannerBg: '#FFF3CD',
  staleBannerBorder: '#FFDDA0',
  staleBannerText: '#7D5A00',

  // Other accents
  verdeProgreso: '#1ffe01',
  verde: '#4CAF50',
  verdeBg: 'rgba(76, 175, 80, 0.08)',
  naranja: '#FF6B35',
  naranjaAlt: '#fd7e14',
  dorado: '#D4AF37',
  mexicoGreen: '#006847',
  morado: '#6A1B9A',

  // Members' club
  clubMain: '#00629B',
  clubSecondaryBlue: '#298FC2',
  clubAccentGold: '#F5B11A',
  clubAccentGoldDark: '#E5A226',

  // Social embeds
  twitterPrimary: '#1DA1F2',
  twitterDarkBg: '#15202b',
  twitterMuted: '#8b98a5',
  instagramPrimary: '#E4405F',
  instagramBg: '#FAFAFA',
  instagramMuted: '#8E8E8E',
  facebookPrimary: '#1877F2',
  facebookBg: '#f0f2f5',
  facebookMuted: '#65676b',

  // World Cup and pool
  mundialBrandBlue: '#002f6c',
  mundialBrandBlueLight: '#00469c',
  mundialBrandBlueDark: '#0a3d7a',
  mundialAccentGold: '#ffc300',
  mundialNavBg: '#e6eef7',
  podiumBackground: '#1a1a2e',
  medalGold: '#FFD700',
  medalSilver: '#C0C0C0',
  medalBronze: '#CD7F32',

  // Podcast shows, by a short form of their titles
  podcastLaMesa: '#00639b',
  podcastDineroClaro: '#0B7A55',
  podcastTiempoExtra: '#C4420F',
  podcastSobremesa: '#8A4B1F',
  podcastCronicaNocturna: '#4A3580',
  podcastPantallaAbierta: '#A61E4D',
} as const

/** Gradient stops. `main` runs from top to bottom behind text on pictures, `opinion` from left to right. */
export const overlay = {
  main: ['rgba(0, 99, 155, 0)', 'rgba(0, 99, 155, 1)', '#002A43'],
  opinion: ['#000B2E', '#005383', '#000B2E'],
} as const
