import type { Gallery } from './types'

const SCALE = 3

const asDataUrl = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(reader.error ?? new Error('The picture could not be read'))
    reader.readAsDataURL(blob)
  })

const embedded = async (address: string) =>
  address.startsWith('data:') ? address : asDataUrl(await (await fetch(address)).blob())

/** A drawing of a page may load nothing, so each picture has to lie in it. */
async function embedPicture(image: HTMLImageElement) {
  image.src = await embedded(image.src)
}

async function embedBackground({ style }: HTMLElement) {
  const [, address] = /^url\("(.+)"\)$/.exec(style.backgroundImage) ?? []
  if (address) style.backgroundImage = `url("${await embedded(address)}")`
}

/** So has each typeface. */
async function embedFonts(element: HTMLElement) {
  const families = Array.from(element.querySelectorAll('*'), (child) => getComputedStyle(child).fontFamily).join()
  const faces = Array.from(document.styleSheets, ({ cssRules }) => Array.from(cssRules))
    .flat()
    .filter((rule) => rule instanceof CSSFontFaceRule)
    .map(({ style }) => ({
      family: style.getPropertyValue('font-family').replace(/["']/g, ''),
      address: /url\(["']?([^"')]+)/.exec(style.getPropertyValue('src'))?.[1],
    }))
    .filter(({ family, address }) => address && families.includes(family))
  const rules = faces.map(
    async ({ family, address }) => `@font-face{font-family:"${family}";src:url(${await embedded(address!)})}`,
  )
  return `<style>${(await Promise.all(rules)).join('')}</style>`
}

/** The page's style sheets don't reach into the drawing either. */
function copyStyles(from: Element, to: Element) {
  const style = getComputedStyle(from)
  const text = Array.from(style, (name) => `${name}:${style.getPropertyValue(name)}`).join(';')
  to.setAttribute('style', text)
  Array.from(from.children).forEach((child, i) => copyStyles(child, to.children[i]!))
}

async function draw(element: HTMLElement) {
  const { offsetWidth: width, offsetHeight: height } = element
  const copy = element.cloneNode(true) as HTMLElement
  copyStyles(element, copy)
  copy.style.margin = '0'
  await Promise.all(Array.from(copy.querySelectorAll('img'), embedPicture))
  await Promise.all(Array.from(copy.querySelectorAll<HTMLElement>('div'), embedBackground))
  const page = new XMLSerializer().serializeToString(copy)
  const fonts = await embedFonts(element)
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${fonts}<foreignObject width="100%" height="100%">${page}</foreignObject></svg>`

  const picture = new Image()
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(drawing)}`
  await picture.decode()
  const canvas = document.createElement('canvas')
  canvas.width = width * SCALE
  canvas.height = height * SCALE
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return canvas.toDataURL('image/png')
}

/** A browser has no gallery: the reader gets the picture as a download. */
export const gallery: Gallery = {
  async capture(view) {
    if (!view.current) throw new Error('There is nothing to draw')
    return draw(view.current as unknown as HTMLElement)
  },
  requestAccess: async () => true,
  async add(uri) {
    const link = document.createElement('a')
    link.href = uri
    link.download = 'tarjeta-club.png'
    link.click()
    return link.download
  },
}
