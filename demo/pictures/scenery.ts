import {
  across,
  at,
  blur,
  dice,
  disc,
  down,
  glow,
  group,
  H,
  many,
  mottle,
  oval,
  path,
  pick,
  rect,
  round,
  shape,
  stroke,
  tone,
  W,
  wobble,
  type Point,
} from './draw'

export const sky = (...colours: string[]) => rect(0, 0, W, H, down(...colours))

export const sun = (x: number, y: number, r: number, colour: string, core = '#fffaf0') =>
  glow(x, y, r * 9, colour, 0.75) + glow(x, y, r * 3, colour, 0.9) + disc(x, y, r, core)

/** A band of cloud, densest in its middle. */
export const clouds = (seed: number, y: number, height: number, colour: string, density = 1, stretch = 3) =>
  rect(
    0,
    y,
    W,
    height,
    down(`${colour}00`, `${colour}ff`, `${colour}dd`, `${colour}00`),
    mottle(seed, 0.0045, 0.0045 * stretch, 4.6, 2.9 - density * 0.6, 5),
  )

export const haze = (y: number, height: number, colour: string, strength = 0.8) =>
  rect(0, y - height / 2, W, height, down(`${colour}00`, `${colour}ff`, `${colour}00`), `opacity="${strength}"`)

export function stars(seed: number, count: number, depth = H) {
  const roll = dice(seed)
  return many(count, () =>
    disc(roll(0, W), roll(0, 1) ** 1.3 * depth, roll() ** 5 * 2.2 + 0.5, '#fff', `opacity="${round(roll(0.25, 1))}"`),
  )
}

/** The outline of hills from left to right: `rough` from 0 (dunes) to 1 (crags). */
export function ridge(seed: number, y: number, height: number, rough = 0.5, from = -20, to = W + 20): Point[] {
  const roll = dice(seed)
  const lattice = Array.from({ length: 512 }, () => roll())
  const noise = (t: number) => {
    const [i, f] = [Math.floor(t), t - Math.floor(t)]
    const ease = f * f * (3 - 2 * f)
    return lattice[i % 512]! * (1 - ease) + lattice[(i + 1) % 512]! * ease
  }
  return Array.from({ length: 241 }, (_, i) => {
    const x = from + ((to - from) * i) / 240
    let rise = 0
    for (let octave = 0; octave < 6; octave++) {
      const n = noise((x + 400) * 0.0042 * 2 ** octave + octave * 61)
      // Folding the noise turns round tops into crests.
      const crest = 1 - Math.abs(2 * n - 1)
      rise += (n * (1 - rough) + crest * rough) * (0.3 + rough * 0.16) ** octave
    }
    return [x, y - height * (rise * 1.5 - 0.6)]
  })
}

/** Hills that fade into the air at their feet. */
export function hills(seed: number, y: number, height: number, top: string, foot: string, rough = 0.5, texture = 0.25) {
  const line = ridge(seed, y, height, rough)
  const outline: Point[] = [...line, [W + 20, H], [-20, H]]
  return (
    shape(outline, down(top, foot, foot)) +
    (texture
      ? shape(
          outline,
          down('#00000088', '#00000000', '#00000000'),
          `${mottle(seed, 0.02, 0.035, 5, 2.4, 5)} opacity="${texture}"`,
        )
      : '')
  )
}

export const ground = (y: number, ...colours: string[]) => rect(-10, y, W + 20, H - y + 10, down(...colours))

/** Marks on a surface seen at a slant: grass, waves, gravel, wet stone. */
export const surface = (
  seed: number,
  y: number,
  height: number,
  colour: string,
  strength = 0.4,
  fx = 0.01,
  fy = 0.08,
) => rect(0, y, W, height, colour, `${mottle(seed, fx, fy, 3.6, 1.6, 4)} opacity="${strength}"`)

/** The scene above the line `y` again, upside down and stirred. */
export const reflection = (y: number, strength: number, smear: number, ...parts: string[]) =>
  `<g opacity="${strength}" ${blur(smear * 0.35, smear)}><g transform="translate(0 ${y * 2}) scale(1 -1)">${parts.join('')}</g></g>`

/** A leafy tree standing at x, y: dark leaves below, the light ones towards the sun. */
export function tree(
  x: number,
  y: number,
  h: number,
  leaves: [dark: string, middle: string, light: string],
  seed = x,
  sunSide = -1,
) {
  const roll = dice(Math.round(seed) + 11)
  const leavesOf = (count: number, colour: string, spread: number, dx: number, dy: number, size: number) =>
    many(count, () => {
      const turn = roll(0, Math.PI * 2)
      const far = Math.sqrt(roll()) * spread
      return oval(
        dx * sunSide + Math.cos(turn) * far * 32,
        dy - 64 + Math.sin(turn) * far * 27,
        size * roll(0.6, 1.3),
        size * roll(0.5, 1),
        colour,
      )
    })
  return at(
    x,
    y,
    h / 100,
    path('M-3.5 0 Q-2 -25 -3 -50 L3 -50 Q2 -22 4.5 0 Z', '#2c211d'),
    stroke('M0 -32 L-14 -56 M1 -38 L15 -60', '#2c211d', 2.4),
    // Torn edges turn the ovals into leaves.
    group(
      wobble(Math.round(seed) % 40, 12, 0.09),
      leavesOf(34, leaves[0], 1, 0, 3, 9),
      leavesOf(60, leaves[1], 0.92, 3, -3, 5),
      leavesOf(80, leaves[2], 0.76, 9, -9, 2.7),
    ),
  )
}

export function pine(x: number, y: number, h: number, colour: string, seed = x) {
  const roll = dice(Math.round(seed) + 5)
  const side = (dir: number) =>
    Array.from({ length: 9 }, (_, i) => {
      const t = (dir > 0 ? i : 8 - i) / 8
      const reach = (4 + t * 17) * roll(0.75, 1.1) * dir
      const low = -100 + t * 92
      const inner = `${round(reach * 0.4)} ${round(low - 2)}`
      return dir > 0 ? `L${round(reach)} ${round(low + 3)} L${inner}` : `L${inner} L${round(reach)} ${round(low + 3)}`
    }).join('')
  return at(x, y, h / 100, rect(-1.5, -10, 3, 10, colour), path(`M0 -104 ${side(1)} ${side(-1)} Z`, colour))
}

export function palm(x: number, y: number, h: number, trunk: string, leaf: string, lean = 10, seed = x) {
  const roll = dice(Math.round(seed) + 3)
  const fronds = many(13, (i) => {
    const turn = (-200 + i * 18 + roll(-5, 5)) * (Math.PI / 180)
    const [ex, ey] = [Math.cos(turn) * 40, Math.sin(turn) * 24 + 12]
    const [mx, my] = [Math.cos(turn) * 24, Math.sin(turn) * 30 - 4]
    return path(
      `M0 0 Q${round(mx)} ${round(my - 3)} ${round(ex)} ${round(ey)} Q${round(mx * 0.9)} ${round(my + 6)} 0 0 Z`,
      tone(leaf, i % 3 ? 0 : 0.14),
    )
  })
  return at(
    x,
    y,
    h / 100,
    stroke(`M0 0 Q${lean * 0.1} -50 ${lean} -92`, trunk, 3.4),
    `<g transform="translate(${lean} -92)">${fronds}</g>`,
  )
}

interface Facade {
  lit?: string
  /** Share of windows with light. */
  share?: number
  gap?: number
  side?: string
}

/** A block with rows of windows, standing on y. */
export function block(
  x: number,
  y: number,
  w: number,
  h: number,
  colour: string,
  { lit = '#ffd98a', share = 0.35, gap = 16, side }: Facade = {},
) {
  const roll = dice(Math.round(x * 7 + w + h))
  const [columns, rows] = [Math.floor((w - gap * 0.6) / gap), Math.floor((h - gap) / (gap * 1.3))]
  return (
    rect(x, y - h, w, h, colour) +
    (side ? rect(x + w * 0.72, y - h, w * 0.28, h, side) : '') +
    many(Math.max(0, columns * rows), (i) =>
      rect(
        x + gap * 0.6 + (i % columns) * gap,
        y - h + gap * 0.7 + Math.floor(i / columns) * gap * 1.3,
        gap * 0.5,
        gap * 0.75,
        roll() < share ? lit : '#00000038',
        `opacity="${round(roll(0.5, 1))}"`,
      ),
    )
  )
}

export function skyline(seed: number, y: number, height: number, colours: readonly string[], facade: Facade = {}) {
  const roll = dice(seed)
  let x = -30
  let drawn = ''
  while (x < W) {
    const w = roll(45, 120)
    const h = height * (0.35 + roll() ** 2 * 0.75)
    drawn += block(x, y, w, h, pick(colours, roll(0, 99)), facade)
    if (roll() < 0.25) drawn += rect(x + w / 2, y - h - 24, 2.5, 26, pick(colours, 0))
    x += w + roll(-10, 8)
  }
  return drawn
}

/** A cloth in the wind, from its pole at x to the right. */
export function flag(x: number, y: number, w: number, h: number, colours: string[], sag = 0.12, emblem = '') {
  const edge = (t: number, dy: number) =>
    [x + w * t, y + dy + Math.sin(t * 7.5) * h * 0.07 * (0.4 + t) + t * t * h * sag] as Point
  const band = (from: number, to: number, fill: string) => {
    const steps = Array.from({ length: 13 }, (_, i) => from + ((to - from) * i) / 12)
    return shape([...steps.map((t) => edge(t, 0)), ...steps.reverse().map((t) => edge(t, h))], fill)
  }
  const n = colours.length
  return (
    colours.map((c, i) => band(i / n, (i + 1) / n + (i < n - 1 ? 0.004 : 0), c)).join('') +
    (emblem
      ? disc(
          edge(0.5, 0)[0],
          edge(0.5, h / 2)[1],
          h * 0.13,
          'none',
          `stroke="${emblem}" stroke-width="${round(h * 0.05)}" stroke-dasharray="${round(h * 0.5)} ${round(h * 0.08)}"`,
        ) + oval(edge(0.5, 0)[0], edge(0.5, h / 2)[1] - h * 0.02, h * 0.06, h * 0.08, '#6b4a2b')
      : '') +
    band(0, 1, across('#00000055', '#ffffff33', '#00000044', '#00000055', '#ffffff40', '#00000010', '#00000055'))
  )
}

/** A colonial church front with two bell towers, centred on x and standing on y. */
export function cathedral(x: number, y: number, h: number, wall: string, shade: string, dome = shade) {
  const tower = (dx: number) =>
    rect(dx - 13, -66, 26, 66, wall) +
    rect(dx + 5, -66, 8, 66, shade) +
    rect(dx - 15, -68, 30, 3, shade) +
    rect(dx - 11, -84, 22, 17, wall) +
    rect(dx - 5, -82, 4, 13, shade) +
    rect(dx + 2, -82, 4, 13, shade) +
    rect(dx - 13, -86, 26, 2.5, shade) +
    path(`M${dx - 9} -86 Q${dx - 9} -97 ${dx} -98 Q${dx + 9} -97 ${dx + 9} -86 Z`, dome) +
    rect(dx - 0.7, -104, 1.4, 7, shade) +
    path(`M${dx - 4} -30 v-12 a4 4 0 0 1 8 0 v12 Z`, shade)
  return at(
    x,
    y,
    h / 100,
    path('M-16 -62 Q-16 -88 0 -90 Q16 -88 16 -62 Z', dome) +
      rect(-3, -97, 6, 8, wall) +
      rect(-0.7, -103, 1.4, 8, shade),
    rect(-30, -56, 60, 56, wall),
    path('M-31 -56 L0 -68 L31 -56 Z', wall) + path('M-31 -56 L0 -66 L31 -56 Z', shade, 'opacity="0.35"'),
    many(3, (i) => path(`M${-22 + i * 18} 0 v-17 a4.5 4.5 0 0 1 9 0 v17 Z`, '#1b1715')),
    many(4, (i) => rect(-27 + i * 17.4, -52, 2, 52, shade, 'opacity="0.6"')),
    disc(0, -44, 5, shade),
    rect(-30, -31, 60, 1.8, shade),
    tower(-40),
    tower(40),
  )
}

/** A palace with arcades and two rows of windows, from x to x + w. */
export function palace(x: number, y: number, w: number, h: number, wall: string, shade: string, lit: string) {
  const bay = h * 0.42
  const count = Math.floor(w / bay)
  return (
    rect(x, y - h, w, h, wall) +
    rect(x - 4, y - h - h * 0.05, w + 8, h * 0.06, shade) +
    rect(x, y - h * 0.48, w, h * 0.03, shade) +
    many(count, (i) => {
      const cx = x + (i + 0.5) * (w / count)
      return (
        rect(cx - bay * 0.15, y - h * 0.84, bay * 0.3, h * 0.28, lit) +
        rect(cx - bay * 0.22, y - h * 0.56, bay * 0.44, h * 0.025, shade) +
        path(
          `M${round(cx - bay * 0.3)} ${y} v${round(-h * 0.24)} a${round(bay * 0.3)} ${round(bay * 0.3)} 0 0 1 ${round(bay * 0.6)} 0 v${round(h * 0.24)} Z`,
          shade,
        ) +
        path(
          `M${round(cx - bay * 0.22)} ${y} v${round(-h * 0.22)} a${round(bay * 0.22)} ${round(bay * 0.22)} 0 0 1 ${round(bay * 0.44)} 0 v${round(h * 0.22)} Z`,
          lit,
          'opacity="0.35"',
        )
      )
    })
  )
}

/** A snow-capped cone whose top is at x, y. */
export function volcano(
  x: number,
  y: number,
  w: number,
  h: number,
  rock: string,
  foot: string,
  snow: string,
  seed = 1,
  snowline = 0.34,
) {
  const roll = dice(seed)
  const slope = (t: number): [number, number] => [0.04 + t ** 1.22 * 0.46, t]
  const left = Array.from({ length: 25 }, (_, i) => slope(i / 24)).map(
    ([dx, t]) => [x - dx * w, y + t * h + roll(-1, 1) * h * 0.006] as Point,
  )
  const right = Array.from({ length: 25 }, (_, i) => slope(i / 24)).map(
    ([dx, t]) => [x + dx * w, y + t * h + roll(-1, 1) * h * 0.006] as Point,
  )
  const outline = [
    ...left.slice().reverse(),
    [x - w * 0.012, y + h * 0.014] as Point,
    [x + w * 0.01, y + h * 0.008] as Point,
    ...right,
  ]
  // Snow runs down the gullies and never past the flanks.
  const tongues = 27
  const cap: Point[] = [
    ...left.slice(0, Math.ceil(snowline * 24)).reverse(),
    [x - w * 0.012, y + h * 0.014],
    ...right.slice(0, Math.ceil(snowline * 24)),
    ...Array.from({ length: tongues }, (_, i) => {
      const across = 0.94 - (i / (tongues - 1)) * 1.88
      const t = snowline * (i % 2 ? roll(0.95, 1.7 - Math.abs(across) * 0.5) : roll(0.5, 0.95))
      return [x + across * slope(t)[0] * w, y + h * t] as Point
    }),
  ]
  const shade = [[x, y], ...right, [x + w * 0.1, y + h], [x + w * 0.02, y + h * 0.5]] as Point[]
  return (
    shape(outline, down(rock, rock, foot)) +
    shape(cap, snow, wobble(seed, h * 0.05, 0.02)) +
    shape(shade, down('#1a204844', '#1a204833', '#1a204800')) +
    shape(outline, down('#10142e77', '#10142e44', '#10142e00'), mottle(seed, 0.03, 0.008, 6, 3, 4))
  )
}

/** A saloon car seen from the side, 440 wide at scale 1, wheels on y. */
export function car(x: number, y: number, scale: number, colour: string, glass = '#26364a', wheels = true) {
  return at(
    x,
    y,
    scale,
    path(
      'M4 -44 Q2 -78 44 -86 L112 -94 Q160 -142 226 -144 Q300 -144 344 -98 L404 -86 Q434 -80 436 -52 L434 -30 L6 -30 Z',
      down(tone(colour, 0.35), colour, tone(colour, -0.45)),
    ),
    path('M128 -94 Q166 -132 218 -134 L222 -94 Z', glass) +
      path('M232 -134 Q290 -132 328 -96 L232 -94 Z', glass) +
      path('M150 -98 L186 -128 L204 -131 L172 -97 Z', '#ffffff44'),
    stroke('M226 -92 L224 -36 M118 -90 L124 -36', tone(colour, -0.4), 2) +
      stroke('M14 -66 Q220 -84 428 -64', tone(colour, 0.55), 2.5) +
      rect(240, -78, 22, 4, tone(colour, -0.35)),
    path('M412 -78 L434 -70 L434 -60 L404 -64 Z', '#fff8df') + path('M6 -72 L28 -76 L26 -62 L4 -58 Z', '#e2423c'),
    wheels
      ? [92, 350]
          .map(
            (cx) =>
              disc(cx, -32, 36, '#101219') +
              disc(cx, -32, 24, '#b9c0ca') +
              many(5, (i) =>
                shape(
                  [
                    [cx, -32],
                    [cx + Math.cos(i * 1.257) * 22, -32 + Math.sin(i * 1.257) * 22],
                    [cx + Math.cos(i * 1.257 + 0.5) * 22, -32 + Math.sin(i * 1.257 + 0.5) * 22],
                  ],
                  '#4d545f',
                ),
              ) +
              disc(cx, -32, 5, '#e3e7ec'),
          )
          .join('')
      : [92, 350].map((cx) => disc(cx, -32, 38, '#0d1016')).join(''),
  )
}

/** A string of cut paper between two points. */
export function paperCuts(from: Point, to: Point, sag: number, count: number, colours: readonly string[], size = 1) {
  const on = (t: number): Point => [
    from[0] + (to[0] - from[0]) * t,
    from[1] + (to[1] - from[1]) * t + Math.sin(t * Math.PI) * sag,
  ]
  const w = ((to[0] - from[0]) / count) * 0.9
  return (
    stroke(
      `M${from.join(' ')} Q${(from[0] + to[0]) / 2} ${(from[1] + to[1]) / 2 + sag * 2} ${to.join(' ')}`,
      '#f4e7cc',
      1.5,
    ) +
    many(count, (i) => {
      const [x, y] = on((i + 0.5) / count)
      const tilt = Math.atan2(on((i + 1) / count)[1] - on(i / count)[1], (to[0] - from[0]) / count) * 57
      const h = w * 0.82 * size
      const holes =
        many(
          5,
          (j) =>
            `M${round(-w * 0.36 + j * w * 0.18)} ${round(h * 0.13)} l${round(w * 0.045)} ${round(h * 0.08)} l${round(-w * 0.045)} ${round(h * 0.08)} l${round(-w * 0.045)} ${round(-h * 0.08)} Z`,
        ) +
        many(8, (j) => {
          const a = (j * Math.PI) / 4
          const [px, py, d] = [Math.cos(a) * w * 0.18, h * 0.55 + Math.sin(a) * w * 0.18, w * 0.05]
          return `M${round(px - d)} ${round(py)} a${round(d)} ${round(d)} 0 1 0 ${round(d * 2)} 0 a${round(d)} ${round(d)} 0 1 0 ${round(-d * 2)} 0 Z`
        }) +
        `M${round(-w * 0.06)} ${round(h * 0.55)} a${round(w * 0.06)} ${round(w * 0.06)} 0 1 0 ${round(w * 0.12)} 0 a${round(w * 0.06)} ${round(w * 0.06)} 0 1 0 ${round(-w * 0.12)} 0 Z`
      const fringe = many(6, () => `q${round(-w / 12)} ${round(h * 0.14)} ${round(-w / 6)} 0`)
      return `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(tilt)})">${path(`M${round(-w / 2)} 0 H${round(w / 2)} V${round(h)} ${fringe} Z ${holes}`, pick(colours, i), 'fill-rule="evenodd" opacity="0.93"')}</g>`
    })
  )
}
