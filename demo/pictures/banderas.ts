/** Flags, simplified, on a field of 36 by 24. Their names are those of the media server's files. */

const W = 36
/**
 * Many paths below have 36 and 24 written into them, so a change of W or H alone would stretch the
 * bands and leave those drawings at their old size.
 */
const H = 24
/**
 * Two decimals at most, and no trailing zeros because the result is a number again: a thirteenth
 * of 24 is written 1.85, and 8.00 is written 8.
 */
const number = (n: number) => Number(n.toFixed(2))

/**
 * Rounds here, at the last moment, so callers can go on adding with full precision.
 */
const box = (x: number, y: number, width: number, height: number, fill: string) =>
  `<rect x="${number(x)}" y="${number(y)}" width="${number(width)}" height="${number(height)}" fill="${fill}"/>`
const field = (fill: string) => box(0, 0, W, H, fill)
/**
 * Unlike box, it writes its numbers as given; moon rounds its own before it calls this.
 */
const disc = (x: number, y: number, r: number, fill: string) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`
const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`
const line = (d: string, stroke: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}"/>`

/** Bands one after the other, each a colour or a colour and its weight. */
function bands(colours: (string | [string, number])[], isVertical: boolean) {
  // A plain colour gets weight 1, so the steps below deal with pairs alone.
  const parts = colours.map((entry) => (typeof entry === 'string' ? ([entry, 1] as const) : entry))
  // Weights are shares and need not add up to anything in particular. The flag "es" has 1, 2 and
  // 1: the unit is 24 / 4 = 6, and its rows are 6, 12 and 6 high.
  const unit = (isVertical ? W : H) / parts.reduce((sum, [, weight]) => sum + weight, 0)
  let at = 0
  return parts
    .map(([colour, weight]) => {
      const size = weight * unit
      const band = isVertical ? box(at, 0, size, H, colour) : box(0, at, W, size, colour)
      // Moves the edge only after the band is drawn, since the next band starts where this one
      // ends. The sum stays unrounded, so thirteen stripes still end at 24 without a growing gap.
      at += size
      return band
    })
    .join('')
}
/**
 * First colour at the top; in columns the first one is at the left, by the pole.
 */
const rows = (...colours: (string | [string, number])[]) => bands(colours, false)
const columns = (...colours: (string | [string, number])[]) => bands(colours, true)

/**
 * Gives a star `points` tips at distance r, with notches between them at r * inner. A higher inner
 * makes a blunter star: 0.4 for the usual five tips, 0.55 or 0.6 for the suns with twelve or
 * sixteen.
 */
function star(x: number, y: number, r: number, fill: string, points = 5, inner = 0.4, turn = 0) {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    // In SVG y grows downwards, so minus a quarter turn puts the first tip at the top and a
    // positive turn goes clockwise. Five points give ten corners, 36 degrees apart. A turn of
    // -π/10 is 18 degrees back, which brings one tip to point straight left, towards the moon
    // beside it.
    const angle = (Math.PI * i) / points - Math.PI / 2 + turn
    // Even corners are tips and odd ones notches, which is why there are twice as many corners as
    // points.
    const radius = i % 2 ? r * inner : r
    return `${number(x + radius * Math.cos(angle))},${number(y + radius * Math.sin(angle))}`
  })
  return `<polygon points="${corners.join(' ')}" fill="${fill}"/>`
}

/**
 * A crescent made of two discs: the second, in the ground's colour, has 0.8 of the radius and lies
 * to the right, so the horns point right. With r 5.4 and shift 0.3 it has radius 4.32 and its
 * middle is 1.62 further on. It reaches 0.54 beyond the first disc, so its colour has to match the
 * surroundings on that side too.
 */
const moon = (x: number, y: number, r: number, fill: string, ground: string, shift = 0.3) =>
  disc(x, y, r, fill) + disc(number(x + r * shift), y, number(r * 0.8), ground)

/** A cross whose upright stands left of the middle. */
const nordic = (ground: string, cross: string, inner?: string) =>
  field(ground) +
  box(10, 0, 5, H, cross) +
  box(0, 9.5, W, 5, cross) +
  (inner ? box(11.25, 0, 2.5, H, inner) + box(0, 10.75, W, 2.5, inner) : '')

/** In the upper corner at the pole; the ground covers what sticks out of it. */
const union = (ground: string) =>
  `<g transform="scale(.5)">` +
  field('#012169') +
  line('M0 0L36 24M36 0L0 24', '#fff', 5) +
  line('M0 0L36 24M36 0L0 24', '#c8102e', 1.8) +
  line('M18 0V24M0 12H36', '#fff', 8) +
  line('M18 0V24M0 12H36', '#c8102e', 4.6) +
  '</g>' +
  shape('M18 0H36V24H0V12H18z', ground)

/**
 * Five by five squares, coloured by whether i is even. This gives a chessboard only because a row
 * has an odd number of squares: square 4 ends the first row in red and square 5 begins the next in
 * white. With an even number per row the colours would line up as stripes.
 */
const checks = (x: number, y: number, side: number) =>
  Array.from({ length: 25 }, (_, i) =>
    box(x + (i % 5) * side, y + Math.floor(i / 5) * side, side, side, i % 2 ? '#fff' : '#d80027'),
  ).join('')

/**
 * Takes a drawing function and not a finished star, so that one place can hold several shapes:
 * "nz" puts a smaller red star on a white one at each.
 */
const dots = (places: [number, number][], draw: (x: number, y: number) => string) =>
  places.map(([x, y]) => draw(x, y)).join('')

/**
 * Each value is finished SVG markup, put together once when the module loads, so the helpers it
 * uses must be defined above it. The order of the + is the order of painting: ground first, then
 * whatever lies on it. Swapping two terms can hide a shape.
 */
const FLAGS: Record<string, string> = {
  be: columns('#000', '#fdda24', '#ef3340'),
  fr: columns('#0055a4', '#fff', '#ef4135'),
  hr:
    rows('#e2001a', '#fff', '#171796') +
    checks(14, 7, 1.6) +
    shape('M14 7l1.6-2 1.6 1 .8-1.4.8 1.4 1.6-1 1.6 2z', '#3a7ecb'),
  se: nordic('#006aa7', '#fecc02'),
  es:
    rows('#aa151b', ['#f1bf00', 2], '#aa151b') +
    shape('M9 9h5v5a2.5 2.5 0 0 1-5 0z', '#aa151b') +
    shape('M9 8.5h5l-.5-1.5h-4z', '#c9a227') +
    box(7.3, 9.5, 1, 6.5, '#e8e8e8') +
    box(14.7, 9.5, 1, 6.5, '#e8e8e8'),
  'gb-eng': field('#fff') + box(15.5, 0, 5, H, '#ce1124') + box(0, 9.5, W, 5, '#ce1124'),
  'gb-sct': field('#0065bd') + line('M0 0L36 24M36 0L0 24', '#fff', 4.6),
  ch: field('#da291c') + box(15.8, 5, 4.4, 14, '#fff') + box(11, 9.8, 14, 4.4, '#fff'),
  de: rows('#000', '#dd0000', '#ffce00'),
  pt:
    columns(['#046a38', 2], ['#da291c', 3]) +
    disc(14.4, 12, 4.6, '#ffe900') +
    shape('M11.9 9.2h5v4a2.5 2.5 0 0 1-5 0z', '#da291c') +
    shape('M12.9 10h3v3a1.5 1.5 0 0 1-3 0z', '#fff'),
  cz: rows('#fff', '#d7141a') + shape('M0 0l18 12L0 24z', '#11457e'),
  at: rows('#ed2939', '#fff', '#ed2939'),
  tr: field('#e30a17') + moon(13, 12, 5.4, '#fff', '#e30a17') + star(20.5, 12, 2.7, '#fff', 5, 0.38, -Math.PI / 10),
  no: nordic('#ba0c2f', '#fff', '#00205b'),
  ba:
    field('#002395') +
    shape('M11 0h18v24z', '#fecb00') +
    Array.from({ length: 8 }, (_, i) => star(8 + i * 2.57, i * 3.43, 1.5, '#fff')).join(''),
  nl: rows('#ae1c28', '#fff', '#21468b'),
  br:
    field('#009c3b') +
    shape('M18 2.5L33 12 18 21.5 3 12z', '#ffdf00') +
    disc(18, 12, 5.2, '#002776') +
    line('M13 11.2Q18 10 22.8 13.6', '#fff', 1),
  uy:
    rows('#fff', '#0038a8', '#fff', '#0038a8', '#fff', '#0038a8', '#fff', '#0038a8', '#fff') +
    box(0, 0, 13.3, 13.3, '#fff') +
    star(6.6, 6.6, 5, '#fcd116', 12, 0.55) +
    disc(6.6, 6.6, 2.5, '#fcd116'),
  co: rows(['#fcd116', 2], '#003893', '#ce1126'),
  ar: rows('#74acdf', '#fff', '#74acdf') + star(18, 12, 3.4, '#f6b40e', 16, 0.6) + disc(18, 12, 1.9, '#f6b40e'),
  py:
    rows('#d52b1e', '#fff', '#0038a8') +
    disc(18, 12, 3, '#009b3a') +
    disc(18, 12, 2.2, '#fff') +
    star(18, 12, 1.4, '#fedf00'),
  ec:
    rows(['#ffdd00', 2], '#034ea2', '#ed1c24') +
    disc(18, 12.5, 3.8, '#8fc5e8') +
    shape('M15 14.5l3-3.5 3 3.5z', '#5b7a3a') +
    shape('M12.5 8.5q5.5-3.5 11 0l-5.5 1.2z', '#5a3b1c'),
  pa:
    box(0, 0, 18, 12, '#fff') +
    box(18, 0, 18, 12, '#d21034') +
    box(0, 12, 18, 12, '#005293') +
    box(18, 12, 18, 12, '#fff') +
    star(9, 6, 3, '#005293') +
    star(27, 18, 3, '#d21034'),
  mx:
    columns('#006847', '#fff', '#ce1126') +
    line('M14.6 13.5a3.6 3.6 0 0 0 6.8 0', '#4f7f3a', 1) +
    shape('M16.2 12.8q-.6-3.8 2-4.6l1.5.8-.9.8q1.8 1.4.4 3.6z', '#7a4a1e') +
    disc(18, 14, 0.8, '#3a9ad9'),
  us:
    rows(...Array.from({ length: 13 }, (_, i) => (i % 2 ? '#fff' : '#b22234'))) +
    box(0, 0, 15, 12.92, '#3c3b6e') +
    Array.from({ length: 20 }, (_, i) => disc(1.8 + (i % 5) * 2.85, 1.9 + Math.floor(i / 5) * 3, 0.62, '#fff')).join(
      '',
    ),
  ht:
    rows('#00209f', '#d21034') + box(13.5, 8, 9, 8, '#fff') + shape('M18 9.2l2.6 3h-1.6v2.6h-2v-2.6h-1.6z', '#3b8c3b'),
  ca:
    columns('#d80621', ['#fff', 2], '#d80621') +
    shape(
      'M18 4.5l1.5 2.9 1.9-.9-.7 4.2 2.2-2 .5 1.3 2.4-.3-.9 2.4 1.2.8-4.2 3.2.5 1.6-3.9-.5v3.3h-1v-3.3l-3.9.5.5-1.6-4.2-3.2 1.2-.8-.9-2.4 2.4.3.5-1.3 2.2 2-.7-4.2 1.9.9z',
      '#d80621',
    ),
  cw: rows(['#002b7f', 5], ['#f9e814', 1], ['#002b7f', 2]) + star(6, 5, 1.9, '#fff') + star(10.5, 8.5, 2.6, '#fff'),
  sn: columns('#00853f', '#fdef42', '#e31b23') + star(18, 12, 3.4, '#00853f'),
  tn:
    field('#e70013') +
    disc(18, 12, 6.2, '#fff') +
    moon(17.6, 12, 4.4, '#e70013', '#fff') +
    star(19.4, 12, 2.2, '#e70013', 5, 0.4, -Math.PI / 10),
  ma:
    field('#c1272d') +
    `<g fill="none" stroke="#006233" stroke-width="1">${star(18, 12, 5, 'none').replace(' fill="none"', '')}</g>`,
  eg: rows('#ce1126', '#fff', '#000') + shape('M16 9.5l2 1 2-1v4l-2 1.5-2-1.5z', '#c09300'),
  ci: columns('#ff8200', '#fff', '#009a44'),
  gh: rows('#ce1126', '#fcd116', '#006b3f') + star(18, 12, 4, '#000'),
  cd:
    field('#007fff') +
    line('M0 24L36 0', '#f7d618', 8) +
    line('M0 24L36 0', '#ce1021', 5.6) +
    star(6, 5.5, 3.6, '#f7d618'),
  za:
    rows('#e03c31', '#001489') +
    line('M0 0L16 12H36M0 24L16 12', '#fff', 8) +
    line('M0 0L16 12H36M0 24L16 12', '#007749', 4.8) +
    shape('M0 4.5L10 12 0 19.5z', '#ffb81c') +
    shape('M0 6.5L7.3 12 0 17.5z', '#000'),
  dz:
    columns('#006633', '#fff') +
    moon(18, 12, 5.4, '#d21034', '#fff', 0.32) +
    star(20.4, 12, 2.6, '#d21034', 5, 0.4, -Math.PI / 10),
  cv:
    rows(['#003893', 6], ['#fff', 1], ['#cf2027', 1], ['#fff', 1], ['#003893', 3]) +
    Array.from({ length: 10 }, (_, i) => {
      // Ten stars stand 36 degrees apart on a ring of radius 4.6. Sine for x and minus cosine for
      // y start it at the top and go clockwise: the first star is at 13.5, 10.4. The middle, y 15,
      // is that of the red band, which runs from 14 to 16.
      const angle = (Math.PI * 2 * i) / 10
      return star(number(13.5 + 4.6 * Math.sin(angle)), number(15 - 4.6 * Math.cos(angle)), 1.1, '#f7d116')
    }).join(''),
  jp: field('#fff') + disc(18, 12, 7.2, '#bc002d'),
  kr:
    field('#fff') +
    disc(18, 12, 5.6, '#0047a0') +
    shape('M12.4 12a5.6 5.6 0 0 1 11.2 0a2.8 2.8 0 0 1-5.6 0a2.8 2.8 0 0 0-5.6 0z', '#cd2e3a') +
    line(
      'M6 6.5l2.5-3.2M7.2 7.5l2.5-3.2M27.5 19.5l2.5-3.2M26.3 20.5l0 0M28.8 20.5l2.3-3M6 17.5l2.5 3.2M7.2 16.5l2.5 3.2M27.5 4.5l2.5 3.2M28.8 3.5l2.4 3.1',
      '#000',
      0.9,
    ),
  au:
    union('#00008b') +
    star(9, 18, 2.8, '#fff', 7, 0.45) +
    dots(
      [
        [27, 4.5],
        [23, 10.5],
        [31, 9],
        [27, 19.5],
      ],
      (x, y) => star(x, y, 1.5, '#fff', 7, 0.45),
    ),
  ir: rows('#239f40', '#fff', '#da0000') + line('M15.8 10.5q-1 3 2.2 3.6q3.2-.6 2.2-3.6M18 9.6v5', '#da0000', 0.9),
  sa:
    field('#006c35') +
    line('M9 9.5q1.5-3 3 0t3 0 3 0 3 0 3 0 3 0M10 7h4M17 6.5h5M24 7h2.5', '#fff', 1.1) +
    line('M10 16.5h15M24 15.5v2', '#fff', 1),
  jo: rows('#000', '#fff', '#007a3d') + shape('M0 0l18 12L0 24z', '#ce1126') + star(6, 12, 1.9, '#fff', 7, 0.5),
  iq: rows('#ce1126', '#fff', '#000') + line('M11.5 12.5h3M16 10.5v2.5h3.5M21 10.5v2.5h3.5M17 11h1.5', '#007a3d', 1),
  uz:
    rows(['#0099b5', 5], ['#ce1126', 0.4], ['#fff', 5], ['#ce1126', 0.4], ['#1eb53a', 5]) +
    moon(6.5, 3.9, 2.8, '#fff', '#0099b5', 0.35) +
    dots(
      [
        [12, 2],
        [12, 4],
        [12, 6],
        [14.5, 2],
        [14.5, 4],
        [14.5, 6],
        [17, 2],
        [17, 4],
        [17, 6],
      ],
      (x, y) => star(x, y, 0.8, '#fff'),
    ),
  qa: field('#8a1538') + shape(`M0 0h11${'l4 1.333-4 1.333'.repeat(9)}H0z`, '#fff'),
  nz:
    union('#00247d') +
    dots(
      [
        [27, 4.5],
        [23.5, 10],
        [31, 9],
        [27, 18.5],
      ],
      (x, y) => star(x, y, 2, '#fff') + star(x, y, 1.4, '#cc142b'),
    ),
}

/** The flag as an SVG document, with an edge so that white ones stand out on white. */
export function drawFlag(name: string) {
  // A plain lookup would also find what every object inherits, so a name such as "toString" would
  // return a function in place of a drawing.
  const drawing = Object.hasOwn(FLAGS, name) ? FLAGS[name] : undefined
  // An unknown name yields undefined and no blank flag, so the caller has to deal with it.
  if (!drawing) return undefined
  // The edge is painted last, over the flag. Its line is half a unit wide and centred a quarter
  // unit inside, so it fills exactly the outermost half unit and none of it is cut off by the view
  // box.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${W} ${H}">${drawing}` +
    `<rect x=".25" y=".25" width="${W - 0.5}" height="${H - 0.5}" fill="none" stroke="#000" stroke-opacity=".18" stroke-width=".5"/></svg>`
  )
}

const CREST_COLOURS = ['#00639b', '#9b2c2c', '#2f6f4f', '#5b3f8c', '#b7791f', '#2d3748']

/** A crest for a team without a flag. */
export function drawCrest(id: number) {
  // The same team gets the same colour each time, and ids six apart share one: 7 and 13 both take
  // the second. The id has to be a whole number from 0 up, since the ! only silences the compiler
  // about an index outside the list.
  const colour = CREST_COLOURS[id % CREST_COLOURS.length]!
  // The white shield lies inside the coloured one and leaves it showing as a border. This drawing
  // has a square view box of its own, 24 by 24, so the W and H of the flags play no part.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 24 24">` +
    shape('M4 3h16v9c0 5-4 8-8 10-4-2-8-5-8-10z', colour) +
    shape('M6 5h12v7c0 3.7-3 6-6 7.6-3-1.6-6-3.9-6-7.6z', '#fff') +
    star(12, 11.5, 4, colour) +
    '</svg>'
  )
}
