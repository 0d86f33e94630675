import type { PictureName } from '../pictures/names'

interface Opciones {
  descuento?: string
  /** "" for a benefit whose code has run out. */
  cupon?: string
  reservacion?: boolean
  sinLogo?: boolean
  sinFoto?: boolean
  /** Its page answers with an error. */
  falla?: boolean
  descripcion?: string
}

const logo = (marca: string) => `/img/logos/${encodeURIComponent(marca.toLowerCase().replace(/\s+/g, '-'))}.svg`

function beneficio(
  id: number,
  marca: string,
  texto: string,
  largo: string,
  foto: PictureName,
  { descuento = '', cupon, reservacion = false, sinLogo, sinFoto, falla = false, descripcion }: Opciones = {},
) {
  const enLista = {
    id: String(id),
    beneficio: texto,
    marca,
    logomarca: sinLogo ? '' : logo(marca),
    imagen: sinFoto ? '' : `/img/fotos/${foto}.jpg`,
    descuento,
  }
  const detalle = {
    ...enLista,
    id,
    name_long: largo,
    brand: { name: marca, icon: logo(marca) },
    has_promo_code: cupon !== undefined,
    has_qr_code: id % 2 === 0,
    has_reservation: reservacion,
    description:
      descripcion ??
      `<p>En <strong>${marca}</strong> los socios del Club disfrutan este beneficio todo el año.</p><p>Para hacerlo válido:</p><ul><li>Menciona que eres socio antes de pedir la cuenta.</li><li>Muestra tu código o tu tarjeta de beneficios.</li></ul>`,
    terms_conditions: [
      'Un beneficio por persona y por visita.',
      'No es acumulable con otras promociones.',
      'No aplica en días festivos.',
    ],
    coupon_code: null,
    show_club_card: false,
  }
  return { enLista, detalle, cupon: cupon ?? '', falla }
}

export const beneficios = [
  beneficio(12, 'Café Luna', '2x1 en postres de lunes a jueves', 'Dos postres al precio de uno', 'pan-dulce', {
    descuento: '2x1',
    cupon: 'TREVA-LUNA',
    reservacion: true,
    descripcion:
      '<p><font color="#333">Válido en <strong>todas</strong> las sucursales, también en la terraza.</font></p><p>&nbsp;</p><p> </p><p>Pregunta por el postre de la semana: lo hornean cada mañana.</p><span></span> <span></span>',
  }),
  beneficio(
    13,
    'La Cazuela de Meche',
    '15% en el total de tu cuenta',
    'Mole, tortillas a mano y 15% menos',
    'cocina-mole',
    {
      descuento: '15%',
      cupon: 'MOLE15',
      reservacion: true,
    },
  ),
  beneficio(14, 'Cafetal Sierra Norte', 'Un café de olla en tu desayuno', 'El café corre por nuestra cuenta', 'cafe', {
    descuento: 'Gratis',
  }),
  beneficio(15, 'Mercado Jacaranda', '10% en fruta y verdura', 'La despensa de la semana, más barata', 'mercado', {
    descuento: '10%',
    cupon: '',
    sinLogo: true,
  }),
  beneficio(21, 'Teatro del Arco', '2x1 en funciones de jueves', 'Dos butacas por el precio de una', 'teatro-telon', {
    descuento: '2x1',
    cupon: 'ARCO2X1',
    reservacion: true,
  }),
  beneficio(
    22,
    'Cine Lucerna',
    'Boleto a $45 de lunes a miércoles',
    'Cine entre semana a precio de socio',
    'cine-sala',
    {
      descuento: '$45',
      cupon: 'BUTACA45',
    },
  ),
  beneficio(23, 'Museo del Barrio', 'Entrada libre con un acompañante', 'Los murales te esperan', 'museo-mural'),
  beneficio(24, 'Foro Alameda', '20% en conciertos seleccionados', 'Música en vivo todos los viernes', 'concierto', {
    descuento: '20%',
    falla: true,
  }),
  beneficio(31, 'Posada Tamarindo', 'Tercera noche gratis', 'Quédate un día más frente al mar', 'playa', {
    descuento: '3x2',
    cupon: 'MAR3X2',
    reservacion: true,
  }),
  beneficio(32, 'Trenes del Cañón', '25% en vagón panorámico', 'La barranca desde la ventana', 'barranca-tren', {
    descuento: '25%',
    reservacion: true,
  }),
  beneficio(33, 'Cenotes Ik', 'Equipo de esnórquel incluido', 'Nada en agua dulce y transparente', 'cenote'),
  beneficio(41, 'Librería Farol', '15% en todos los libros', 'Un libro más para el buró', 'libreria', {
    descuento: '15%',
    cupon: 'FAROL15',
  }),
  beneficio(42, 'Escuela de Danza Ixtle', 'Inscripción sin costo', 'Tu primer paso es gratis', 'danza-folclorica', {
    sinFoto: true,
  }),
  beneficio(51, 'Club Nado Azul', 'Primer mes a mitad de precio', 'Carriles libres desde las seis', 'natacion', {
    descuento: '50%',
    cupon: 'NADA50',
  }),
  beneficio(52, 'Ruta Ciclista', 'Renta de bicicleta 2x1', 'Dos bicicletas para el domingo', 'ciclovia', {
    descuento: '2x1',
  }),
  beneficio(61, 'Taller Bordado', '20% en vestidos y rebozos', 'Hecho a mano, puntada por puntada', 'moda', {
    descuento: '20%',
  }),
  beneficio(62, 'Relojería Andrade', 'Revisión gratuita de tu reloj', 'Que vuelva a dar la hora', 'relojeria'),
]

const categoria = (id: number, nombre: string, ids: number[]) => ({
  id,
  categoria: nombre,
  icon_path: logo(nombre),
  beneficios: beneficios.filter(({ detalle }) => ids.includes(detalle.id)).map(({ enLista }) => enLista),
})

export const categorias = [
  categoria(3, 'Restaurantes', [12, 13, 14, 15]),
  categoria(4, 'Entretenimiento', [21, 22, 23, 24]),
  categoria(5, 'Viajes', [31, 32, 33]),
  categoria(6, 'Educación', [41, 42, 23]),
  categoria(7, 'Bienestar', [51, 52]),
  categoria(8, 'Moda', [61, 62]),
]

const portada = (id: number, url: string, foto: PictureName, audience_type = 'public') => ({
  id,
  url,
  audience_type,
  desktop_image: { image_path: `/img/fotos/${foto}.jpg` },
  mobile_image: { image_path: `/img/fotos/${foto}.jpg` },
})

export const portadas = [
  portada(1, '/promociones/verano', 'playa'),
  portada(2, '/promociones/teatro', 'teatro-telon'),
  portada(3, '/promociones/empleados', 'fabrica', 'employee'),
  portada(4, '', 'pan-dulce', 'private'),
]

export const beneficioPorId = (id: string) => beneficios.find(({ detalle }) => String(detalle.id) === id)
