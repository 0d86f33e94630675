import { createHash } from 'node:crypto'
import type { PictureName } from './names'

/** The canvas of a scene. */
export const W = 1200
export const H = 800

export type Point = [x: number, y: number]

/** Gradients and filters, by the id that a drawing refers to. Ids come from the content, so a drawing is always the same text. */
const definitions = new Map<string, string>()

function define(markup: string) {
  const id = `d${createHash('md5').update(markup).digest('hex').slice(0, 8)}`
  definitions.set(id, markup.replace(/^<\w+/, `$& id="${id}"`))
  return `url(#${id})`
}

export const round = (n: number) => Math.round(n * 10) / 10

/** A repeatable source of numbers from 0 to 1. */
export function dice(seed: number) {
  let state = seed * 2654435761
  return (from = 0, to = 1) => {
    state = (state + 0x6d2b79f5) | 0
    let t = Math.imul(state ^ (state >>> 15), 1 | state)
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
    return from + (((t ^ (t >>> 14)) >>> 0) / 4294967296) * (to - from)
  }
}

export const many = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('')

/** Picks by index, going round. */
export const pick = <T>(list: readonly T[], i: number): T =>
  list[((Math.floor(i) % list.length) + list.length) % list.length]!

// ——— Paint ———

/** A colour with more light (positive) or less. */
export function tone(colour: string, amount: number) {
  const target = amount > 0 ? [255, 244, 226] : [18, 14, 34]
  const parts = [1, 3, 5].map((at, i) => {
    const value = parseInt(colour.slice(at, at + 2), 16)
    return Math.round(value + (target[i]! - value) * Math.abs(amount))
  })
  return `#${parts.map((value) => value.toString(16).padStart(2, '0')).join('')}${colour.slice(7)}`
}

const stops = (colours: string[]) =>
  colours.map((c, i) => `<stop offset="${round((i / (colours.length - 1)) * 100)}%" stop-color="${c}"/>`).join('')

/** Gradients: from top to bottom, from left to right, from the centre outwards. */
export const down = (...colours: string[]) => define(`<linearGradient x2="0" y2="1">${stops(colours)}</linearGradient>`)
export const across = (...colours: string[]) => define(`<linearGradient>${stops(colours)}</linearGradient>`)
export const outwards = (...colours: string[]) => define(`<radialGradient>${stops(colours)}</radialGradient>`)

const wide = 'x="-50%" y="-50%" width="200%" height="200%" color-interpolation-filters="sRGB"'

export const blur = (x: number, y = x) =>
  `filter="${define(`<filter ${wide}><feGaussianBlur stdDeviation="${x} ${y}"/></filter>`)}"`

/** Breaks a shape's paint into clouds, foam, foliage or plaster: low frequencies for big patches. */
export const mottle = (seed: number, fx: number, fy = fx, gain = 5, cut = 2.3, octaves = 4) =>
  `filter="${define(
    `<filter x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">` +
      `<feTurbulence type="fractalNoise" baseFrequency="${fx} ${fy}" numOctaves="${octaves}" seed="${seed}"/>` +
      `<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 ${gain} 0 0 0 ${-cut}" result="m"/>` +
      `<feComposite in="SourceGraphic" in2="m" operator="in"/></filter>`,
  )}"`

/** Keeps only thin bright veins of a shape's paint, as light makes under water or marble has. */
export const veins = (seed: number, fx: number, fy = fx, width = 7) =>
  `filter="${define(
    `<filter x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">` +
      `<feTurbulence type="turbulence" baseFrequency="${fx} ${fy}" numOctaves="2" seed="${seed}"/>` +
      `<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 ${-width} 0 0 0 1" result="m"/>` +
      `<feComposite in="SourceGraphic" in2="m" operator="in"/></filter>`,
  )}"`

/** Moves edges about: a trembling hand with small values, ripples on water with a flat frequency. */
export const wobble = (seed: number, scale: number, fx = 0.03, fy = fx) =>
  `filter="${define(
    `<filter x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB">` +
      `<feTurbulence type="fractalNoise" baseFrequency="${fx} ${fy}" numOctaves="2" seed="${seed}" result="n"/>` +
      `<feDisplacementMap in="SourceGraphic" in2="n" scale="${scale}" xChannelSelector="R" yChannelSelector="G"/></filter>`,
  )}"`

// ——— Shapes ———

export const rect = (x: number, y: number, w: number, h: number, fill: string, more = '') =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(w)}" height="${round(h)}" fill="${fill}" ${more}/>`
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="${fill}" ${more}/>`
export const disc = (x: number, y: number, r: number, fill: string, more = '') => oval(x, y, r, r, fill, more)
export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`
export const shape = (points: Point[], fill: string, more = '') =>
  `<polygon points="${points.map(([x, y]) => `${round(x)},${round(y)}`).join(' ')}" fill="${fill}" ${more}/>`
export const stroke = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`
export const group = (more: string, ...parts: string[]) => `<g ${more}>${parts.join('')}</g>`
export const at = (x: number, y: number, scale: number, ...parts: string[]) =>
  group(`transform="translate(${round(x)} ${round(y)}) scale(${scale})"`, ...parts)
export const mirrored = (axis: number, ...parts: string[]) =>
  group(`transform="translate(${axis * 2} 0) scale(-1 1)"`, ...parts)

export const glow = (x: number, y: number, r: number, colour: string, strength = 1, ry = r) =>
  oval(x, y, r, ry, outwards(`${colour}ff`, `${colour}66`, `${colour}1c`, `${colour}00`), `opacity="${strength}"`)

// ——— The finished sheet ———

interface Finish {
  width?: number
  height?: number
  grain?: number
  vignette?: number
}

/** Closes a drawing with darker corners and grain. */
export function sheet(body: string, { width = W, height = H, grain = 0.16, vignette = 0.4 }: Finish = {}) {
  const noise = define(
    `<filter x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">` +
      `<feTurbulence type="fractalNoise" baseFrequency="0.55" numOctaves="2" seed="3"/>` +
      `<feColorMatrix values="1.6 0 0 0 -0.3 1.6 0 0 0 -0.3 1.6 0 0 0 -0.3 0 0 0 0 1"/></filter>`,
  )
  const corners = outwards('#0a081000', '#0a081000', '#0a081030', '#0a0810cc')
  const drawn =
    body +
    oval(width / 2, height / 2, width * 0.76, height * 0.78, corners, `opacity="${vignette}"`) +
    rect(0, 0, width, height, '#888', `filter="${noise}" opacity="${grain}" style="mix-blend-mode:soft-light"`)
  const used = new Set(drawn.match(/(?<=url\(#)\w+/g))
  const defs = [...used].map((id) => definitions.get(id)).join('')
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
    `<defs>${defs}</defs>${drawn}</svg>`
  )
}

export type Drawings = Partial<Record<PictureName, () => string>>

/** Points on the lines that run from the foreground to one vanishing point: t from 0 (here) to 1 (there). */
export const vanishing =
  (vx: number, vy: number) =>
  (x: number, y: number, t: number): Point => [x + (vx - x) * t, y + (vy - y) * t]

/** Lays light or shadow over what is already drawn. */
export const wash = (
  mode: 'screen' | 'multiply' | 'overlay' | 'soft-light',
  fill: string,
  strength = 1,
  y = 0,
  h = H,
) => rect(0, y, W, h, fill, `opacity="${strength}" style="mix-blend-mode:${mode}"`)

/** A gradient for something round, lit from above on the left. */
export const sphere = (light: string, middle: string, dark: string) =>
  define(
    `<radialGradient cx="0.38" cy="0.32" r="0.72"><stop stop-color="${light}"/><stop offset="0.45" stop-color="${middle}"/>` +
      `<stop offset="1" stop-color="${dark}"/></radialGradient>`,
  )
