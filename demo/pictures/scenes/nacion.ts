/*
 * Draws nine scenes as SVG markup and exports them as a table of functions keyed by picture name.
 * A scene function first prepares its fills, figures and layouts, then hands sheet one long
 * concatenation whose order is the painting order, background first and foreground over it. Parts
 * that also show up mirrored in water or wet ground are built once and passed both to the scene
 * and to reflection. Scenes share only constant colour lists and helpers, and those with random
 * placement make their own dice inside the function. Coordinates are written for a sheet 1200 wide
 * and 800 high.
 */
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
  mirrored,
  mottle,
  oval,
  outwards,
  path,
  pick,
  rect,
  round,
  shape,
  sheet,
  sphere,
  stroke,
  vanishing,
  W,
  wash,
  wobble,
  type Drawings,
} from '../draw'
import { cyclist, person, reach, sheltered, STAND, WALK, type Look } from '../figures'
import {
  cathedral,
  clouds,
  flag,
  ground,
  haze,
  hills,
  palace,
  paperCuts,
  reflection,
  sky,
  skyline,
  sun,
  surface,
  tree,
} from '../scenery'

/**
 * Indices given to pick often run past the end of these lists (the zocalo walkers alone can number
 * 26), so callers count on pick to bring an index back into range.
 */
const COATS = ['#2b3550', '#5a2f3a', '#3d4a3f', '#6b5136', '#27303a', '#7a3e2c']
const SKINS = ['#a46f4d', '#8a5638', '#c08a64', '#76482f']

/**
 * Everything that recedes goes through to, with a depth t that is 0 at the picture plane and
 * approaches 1 at the point (800, 430). Whatever is not a polygon, such as a line width, a person
 * or a lamp glow, has to be scaled by hand with 1 - t to stay in proportion.
 */
function trenLigero() {
  const to = vanishing(800, 430)
  // Builds a panel on the train's flank: w is its height on the sheet at depth 0, and from and
  // until are depths. The corners go round the outline (near top, far top, far bottom, near
  // bottom); swapping two would make the polygon cross itself. Calls use x = 600, about where the
  // right edge of the train's face lies, so flank and face meet.
  const side = (x: number, y: number, w: number, from: number, until: number, fill: string, more = '') =>
    shape([to(x, y, from), to(x, y, until), to(x, y + w, until), to(x, y + w, from)], fill, more)
  // Turns an even count of steps into a perspective depth: 0 gives 0, 1 gives about 0.25, 3 about
  // 0.50 and 6 about 0.67. Equal steps therefore bunch up with distance, and for steps from 0
  // upwards the result stays below 1, so nothing reaches the vanishing point.
  const depth = (i: number) => 1 - 1 / (1 + i * 0.34)
  // The far end stops at 0.99 and keeps a small width, so the rail tapers to a sliver instead of
  // collapsing into a point.
  const rail = (x: number) =>
    shape(
      [[x - 7, 800], [x + 7, 800], to(x + 1, 800, 0.99), to(x - 1, 800, 0.99)],
      down('#ffe9c9', '#a98b84', '#5d5870'),
    )
  const lamps = many(7, (i) => {
    // A lamp is a strip between two depths 0.03 apart. Its glow shrinks with 1 - depth but keeps a
    // floor of 10: the first has radius 100, the seventh about 40.
    const [a, b] = [to(1010, 70, depth(i)), to(1130, 70, depth(i))]
    return (
      shape([a, b, to(1130, 70, depth(i) + 0.03), to(1010, 70, depth(i) + 0.03)], '#fff3d6') +
      glow(a[0] + 20, a[1] + 4, 90 * (1 - depth(i)) + 10, '#ffd9a0', 0.55)
    )
  })
  // Each row holds depth, x at depth 0, pose and coat colour. Rows run from far (0.66) to near
  // (0.06) because they are painted in this order and nearer people must cover farther ones. The
  // const assertion keeps every row a typed tuple; without it, destructuring would give each value
  // a union of all the column types.
  const waiting = [
    [0.66, 930, WALK, '#4a3f55'],
    [0.6, 1040, STAND, '#39415c'],
    [0.5, 960, STAND, '#5c3a44'],
    [0.4, 1110, WALK, '#2d3a4f'],
    [0.22, 985, STAND, '#7b3a3a'],
    [0.06, 1130, STAND, '#27304a'],
  ] as const
  // The flank's posts and lit windows share a pitch of 0.9 steps: a post covers 0.35 to 0.42 and
  // the window after it 0.5 to 1.1, so changing one pitch alone would make them drift into each
  // other. The last ones end near depth 0.74, inside the flank's end at 0.9. The driver is painted
  // after the windscreen but before the red lower front, which hides the body below the glass.
  return sheet(
    sky('#2b3a67', '#5f6a9b', '#d99a94', '#ffcf9a', '#ffe3b3') +
      clouds(4, 20, 330, '#ffc9ae', 0.85, 4) +
      sun(812, 392, 22, '#ffc27a') +
      group('opacity="0.5"', skyline(5, 452, 200, ['#9a7f9a', '#8a7796', '#a88a9c'], { share: 0.1 })) +
      group('opacity="0.92"', skyline(12, 470, 120, ['#5d5678', '#6b5f80', '#544e70'], { share: 0.22 })) +
      haze(440, 150, '#ffd3a6', 0.85) +
      ground(452, '#9b7f86', '#4e4860', '#28273a') +
      surface(7, 470, 330, '#16151f', 0.3, 0.05, 0.2) +
      many(16, (i) =>
        shape(
          [
            to(-140, 800, depth(i * 0.8)),
            to(860, 800, depth(i * 0.8)),
            to(860, 800, depth(i * 0.8 + 0.25)),
            to(-140, 800, depth(i * 0.8 + 0.25)),
          ],
          '#1d1b2b',
          'opacity="0.55"',
        ),
      ) +
      rail(-60) +
      rail(130) +
      rail(330) +
      rail(620) +
      many(6, (i) => {
        // Foot, top and arm tip of a mast use one t, so the mast stays upright and its arm lies in
        // a single plane of depth. The stroke width falls with 1 - t, and the added 1 keeps
        // distant masts visible.
        const t = depth(i * 1.3 + 0.1)
        const [x, y] = to(-130, 800, t)
        const [top, arm] = [to(-130, -220, t), to(180, -150, t)]
        return stroke(
          `M${round(x)} ${round(y)} L${round(top[0])} ${round(top[1])} M${round(top[0])} ${round(top[1] + 20 * (1 - t))} L${round(arm[0])} ${round(arm[1])}`,
          '#2c2a40',
          round(13 * (1 - t)) + 1,
        )
      }) +
      stroke('M60 -10 L800 428 M300 -10 L800 428 M-20 60 L800 429', '#2c2a40', 1.6) +
      // The train: its side runs to the vanishing point, its face looks at us.
      side(600, 214, 410, 0, 0.9, across('#c9d0de', '#e8c7b4', '#ffd9ad')) +
      side(600, 214, 24, 0, 0.9, across('#8f98ad', '#e9c0a4')) +
      side(600, 300, 130, 0.02, 0.9, across('#1d2440', '#5c4a63', '#c98f7d')) +
      side(600, 478, 62, 0, 0.9, across('#c2403c', '#e0705a', '#f3a27e')) +
      many(10, (i) => side(600, 284, 330, depth(i * 0.9 + 0.35), depth(i * 0.9 + 0.42), '#6b6f86')) +
      many(9, (i) => side(600, 318, 92, depth(i * 0.9 + 0.5), depth(i * 0.9 + 1.1), '#ffdf9c', 'opacity="0.75"')) +
      side(600, 610, 36, 0, 0.9, '#211f30') +
      path(
        'M232 300 Q236 214 320 208 L520 208 Q596 212 600 296 L604 600 Q600 632 566 636 L268 636 Q232 632 230 600 Z',
        across('#f4f1ee', '#dfe1ea', '#a9afc4'),
      ) +
      path(
        'M252 318 Q258 250 326 246 L510 246 Q576 250 580 318 L578 452 Q416 474 254 452 Z',
        down('#2b3560', '#141a33', '#0d1124'),
      ) +
      path('M262 322 Q268 258 330 254 L420 254 L330 458 Q290 456 262 448 Z', '#8ea0d0', 'opacity="0.2"') +
      rect(340, 262, 152, 26, '#ffb347', 'rx="4"') +
      glow(416, 275, 90, '#ffb347', 0.5, 34) +
      person(356, 660, 330, STAND, { top: '#27365e', turn: 1, skin: '#9a6647', face: true }) +
      path(
        'M230 446 Q416 480 603 446 L604 600 Q600 632 566 636 L268 636 Q232 632 230 600 Z',
        across('#d64a42', '#c8403c', '#98303a'),
      ) +
      path('M231 470 Q416 503 603 470 L603 482 Q416 516 231 482 Z', '#f6efe6') +
      rect(262, 622, 310, 34, '#1d1c2b', 'rx="10"') +
      [282, 548]
        .map(
          (x) =>
            oval(x, 556, 30, 15, '#fffbe8') +
            glow(x, 556, 170, '#ffedc0', 0.9) +
            glow(x, 690, 130, '#ffe3b0', 0.35, 70),
        )
        .join('') +
      stroke('M360 208 L400 168 L460 190 M392 166 L470 166', '#232238', 6) +
      // The platform with its roof.
      shape(
        [[690, 800], [1210, 800], [1210, 560], to(1210, 560, 0.97), to(690, 800, 0.97)],
        down('#e8c3a6', '#8d7684', '#4a4560'),
      ) +
      shape(
        [[690, 800], [1210, 800], [1210, 560], to(1210, 560, 0.97), to(690, 800, 0.97)],
        '#fff0d8',
        `${mottle(3, 0.008, 0.05, 3.6, 1.6)} opacity="0.25"`,
      ) +
      shape([[690, 800], [730, 800], to(730, 800, 0.97), to(690, 800, 0.97)], '#f2c14e') +
      shape([[676, 800], [690, 800], to(690, 800, 0.97), to(676, 800, 0.97)], '#2a2740') +
      shape(
        [[900, -10], [1210, -10], [1210, 110], to(1210, 110, 0.95), to(900, -10, 0.95)],
        across('#3d3b5c', '#2a2945', '#1c1b30'),
      ) +
      lamps +
      many(5, (i) => {
        // Counting down from 4.6 paints the farthest column first, at t of about 0.61, and the
        // nearest last, at about 0.17, so near columns overlap far ones.
        const t = depth(4.6 - i)
        // Both points start from x 1230 at the same t and so share their x, which is why the
        // second one is dropped and a plain rect can serve as the column.
        const [[x, foot], [, top]] = [to(1230, 800, t), to(1230, 20, t)]
        return rect(x - 9 * (1 - t), top, 18 * (1 - t) + 1, foot - top, across('#c99a8c', '#34314e', '#25233c'))
      }) +
      waiting
        .map(([t, x, pose, top], i) => {
          const [px, py] = to(x, 810, t)
          // Height follows depth: 410 * (1 - t) gives about 139 for the farthest person and 385
          // for the nearest. The shadow is measured in fractions of h, so it shrinks along with
          // its owner.
          const h = 410 * (1 - t)
          return (
            shape(
              [
                [px - h * 0.05, py],
                [px + h * 0.05, py],
                [px + h * 0.24, py + h * 0.34],
                [px + h * 0.1, py + h * 0.34],
              ],
              '#1b1930',
              'opacity="0.35"',
            ) +
            person(px, py, h, pose, {
              bag: pick(['#c88a3c', '', '#2f6f7c', '#8a3a4a'], i),
              top,
              legs: '#211f35',
              skin: pick(SKINS, i),
              rim: '#ffd0a0',
              back: i % 2 === 0,
              longHair: i % 3 === 1,
              turn: 0.6,
            })
          )
        })
        .join('') +
      wash('screen', outwards('#ffb36b', '#ffb36b00'), 0.3),
    { vignette: 0.5 },
  )
}

/**
 * The horizon is at y = 470, and sizes in the square grow with y - 470. Moving the horizon means
 * changing that number in the ground, the reflection, the paving lines and the walkers' formulas
 * together.
 */
function zocalo() {
  // Kept as one string because it is painted twice: as the buildings themselves and again inside a
  // reflection along the line y = 470.
  const far =
    palace(-60, 470, 520, 120, '#6f6672', '#4b4553', '#f6c987') +
    palace(860, 470, 420, 112, '#6b6370', '#494452', '#f6c987') +
    cathedral(660, 472, 270, '#887d84', '#57505e', '#6d6470')
  // One sequence serves the whole scene. The 26 walkers use two rolls each before any are filtered
  // out, then come the raindrops and the splashes. Changing the count of 26 therefore moves all
  // the rain, while changing the filter does not.
  const roll = dice(31)
  // For a roll between 0 and 1, the power 1.6 crowds people towards the far end: a roll of 0.5
  // gives 0.33 * 150, so y is about 535 rather than 561. The filter removes anyone at y 560 or
  // lower on the sheet who stands within 60 of the flagpole at x = 600. Sorting by y paints the
  // nearest last, and has to happen here because the index chosen afterwards decides the colours.
  const walkers = Array.from({ length: 26 }, () => ({ x: roll(-20, W + 20), y: 486 + roll() ** 1.6 * 150 }))
    .filter(({ x, y }) => y < 560 || Math.abs(x - 600) > 60)
    .sort((a, b) => a.y - b.y)
  const umbrellas = ['#b8323a', '#1f2c44', '#d9a441', '#2e6f73', '#20222e', '#c8573c', '#39518a', '#e8e2d8']
  // Height is 26 at the horizon and grows by 0.78 for every unit below it, so a walker at y = 486
  // is about 38 tall and one at y = 636 about 156. The umbrella uses the same index into the same
  // sorted list as the coloured smear on the wet ground, so each reflection matches its owner's
  // umbrella.
  const people = walkers.map(({ x, y }, i) =>
    sheltered(x, y, 26 + (y - 470) * 0.78, pick(umbrellas, i), i % 4 ? WALK : STAND, {
      top: pick(COATS, i),
      legs: '#1d2029',
      skin: pick(SKINS, i),
    }),
  )
  // These three are placed by hand in front of the crowd. The last is flipped about x = 1010,
  // which is also its own x; the two numbers must stay equal or the figure would shift sideways as
  // well as turn.
  const near = [
    sheltered(218, 775, 330, '#c5303a', WALK, {
      top: '#28324a',
      legs: '#171b26',
      bag: '#d9a441',
      skin: '#9a6645',
      longHair: true,
      rim: '#b9c6d6',
    }),
    sheltered(372, 790, 318, '#e2ab45', WALK, { top: '#6a3340', legs: '#1c2130', skin: '#8a5638', rim: '#b9c6d6' }),
    mirrored(
      1010,
      sheltered(1010, 760, 300, '#2f7478', WALK, { top: '#3a4136', legs: '#191c25', skin: '#a87350', rim: '#b9c6d6' }),
    ),
  ].join('')
  // The pole runs from y 40 to 520, which ends inside the lower base block (512 to 528). It is
  // painted after both blocks, and the banner begins at x = 604, just under the pole's right edge
  // at 605, so no gap shows.
  const pole = rect(596, 40, 9, 480, across('#d7dbe2', '#7d8593', '#4f5766')) + disc(600, 38, 8, '#e6c980')
  const banner = flag(604, 54, 380, 214, ['#12694a', '#ece9e2', '#b3202f'], 0.3, '#5c7a45')
  // The reflections come after the ground, which would otherwise cover them, and before the
  // ripples and people that lie over them. Paving lines fan out from 60 apart at the horizon to
  // 420 apart at the bottom. The cross lines sit at 474 + 5.4 * i * i, so their gaps widen towards
  // the viewer: 474, 479.4, 495.6 and on to 738.6.
  return sheet(
    sky('#39465c', '#5b6a80', '#8e9aa8', '#b9bcbd') +
      clouds(9, -90, 420, '#26303f', 1.05, 2.4) +
      clouds(17, 60, 360, '#dfe3e4', 0.7, 3) +
      haze(420, 220, '#c7c9c8', 0.75) +
      far +
      haze(470, 130, '#aeb5ba', 0.75) +
      ground(470, '#8f989f', '#5d6874', '#333d4b', '#232b38') +
      reflection(470, 0.5, 12, far) +
      reflection(486, 0.75, 9, pole, banner) +
      many(15, (i) =>
        stroke(`M${600 + (i - 7) * 60} 470 L${600 + (i - 7) * 420} 800`, '#1c2430', 1.4, 'opacity="0.35"'),
      ) +
      many(8, (i) => stroke(`M0 ${round(474 + i * i * 5.4)} H1200`, '#1c2430', 1.3, 'opacity="0.3"')) +
      surface(12, 480, 330, '#e6edf2', 0.5, 0.006, 0.06) +
      surface(15, 480, 330, '#1a2230', 0.4, 0.008, 0.05) +
      walkers
        .map(({ x, y }, i) =>
          oval(
            x,
            y + 20 + (y - 470) * 0.3,
            7 + (y - 470) * 0.12,
            18 + (y - 470) * 0.4,
            pick(umbrellas, i),
            `opacity="0.3" ${blur(5)}`,
          ),
        )
        .join('') +
      rect(570, 512, 60, 16, '#626b78') +
      rect(582, 498, 36, 16, '#7b8491') +
      pole +
      banner +
      people.join('') +
      oval(225, 784, 120, 14, '#0f141d', `opacity="0.5" ${blur(8)}`) +
      oval(385, 796, 120, 12, '#0f141d', `opacity="0.5" ${blur(8)}`) +
      oval(1000, 768, 110, 12, '#0f141d', `opacity="0.5" ${blur(8)}`) +
      near +
      many(420, () => {
        // The length l also sets the slant, a fifth of l to the left, and the stroke width, l /
        // 34. All drops fall at one angle, while long ones are thicker (about 1.8 for 60 against
        // 0.4 for 14) and look closer. Starting up to 40 outside the sides keeps the edges from
        // looking empty.
        const [x, y, l] = [roll(-40, W + 40), roll(-20, H), roll(14, 60)]
        return `<path d="M${round(x)} ${round(y)} l${round(-l * 0.2)} ${round(l)}" stroke="#e8f0f6" stroke-width="${round(l / 34)}" opacity="${round(roll(0.1, 0.55))}"/>`
      }) +
      many(70, () =>
        oval(
          roll(0, W),
          roll(560, 798),
          roll(4, 11),
          roll(1, 3),
          'none',
          'stroke="#e8f0f6" stroke-width="1.2" opacity="0.5"',
        ),
      ),
    { vignette: 0.55 },
  )
}

/**
 * The street is stacked by depth: houses standing on y = 560, trees at 575, a strip of grass, then
 * the cycle lane from 600 down. The cyclists are painted in order of growing y and size, so the
 * front one overlaps those behind.
 */
function ciclovia() {
  const jacaranda: [string, string, string] = ['#5c4585', '#8a6cb8', '#bfa2e0']
  const green: [string, string, string] = ['#2f4a35', '#557a45', '#9dba62']
  const houses = ['#d98e5f', '#e8c27a', '#7fa6a0', '#c96f5e', '#f0dcc0', '#8fb0c4']
  // Used only for the fallen petals. Houses and trees take their variation from remainders of i,
  // so changing the petals leaves them as they are.
  const roll = dice(4)
  return sheet(
    sky('#7fb2d6', '#b8d7e3', '#f7ead0') +
      clouds(3, -20, 330, '#ffffff', 0.9) +
      glow(1010, 120, 520, '#fff0c4', 0.8) +
      group('opacity="0.55"', skyline(3, 470, 210, ['#a9bccb', '#9cb1c4', '#b9c8d2'], { share: 0 })) +
      haze(420, 200, '#f7ead0', 0.6) +
      many(9, (i) => {
        // The width of 142 against a step of 140 makes neighbours overlap by 2, which hides seams.
        // The remainder gives uneven roof lines without dice: the first three heights are 120, 157
        // and 124. Walls are drawn from 560 - h downwards, so every house shares a base line
        // whatever its height.
        const [x, w, h] = [i * 140 - 30, 142, 120 + ((i * 37) % 70)]
        const wall = pick(houses, i * 5 + 2)
        return (
          rect(x, 560 - h, w, h, wall) +
          rect(x, 560 - h, w, 9, '#ffffff55') +
          rect(x + w - 12, 560 - h, 12, h, '#00000022') +
          many(
            2,
            (j) =>
              rect(x + 20 + j * 62, 560 - h + 32, 30, 42, '#34485a') +
              rect(x + 16 + j * 62, 560 - h + 74, 38, 5, '#00000033'),
          ) +
          rect(x + 54, 505, 30, 56, '#5a3d30')
        )
      }) +
      haze(560, 120, '#f7ead0', 0.35) +
      many(9, (i) => tree(i * 150 + 20, 575, 235 + ((i * 53) % 60), i % 3 === 1 ? green : jacaranda, i * 7 + 3, 1)) +
      ground(566, '#b9b3a0', '#9b968a') +
      rect(0, 574, W, 26, '#5d7a45') +
      surface(5, 572, 30, '#a9c070', 0.8, 0.03, 0.1) +
      rect(0, 600, W, 200, down('#4f8d67', '#3c7a58', '#2c6048')) +
      surface(8, 600, 200, '#dff0d0', 0.2, 0.01, 0.2) +
      rect(0, 600, W, 7, '#e9e4d4') +
      many(9, (i) => rect(i * 150 - (i % 2) * 6, 690, 84, 7, '#e9e4d4')) +
      many(60, () =>
        oval(roll(0, W), roll(604, 796), roll(3, 8), roll(1.5, 3), '#c9aeea', `opacity="${round(roll(0.5, 1))}"`),
      ) +
      group(
        'opacity="0.3"',
        oval(240, 620, 220, 14, '#12301f') + oval(700, 660, 260, 18, '#12301f') + oval(1080, 720, 260, 20, '#12301f'),
      ) +
      cyclist(
        900,
        668,
        240,
        {
          top: '#f1ead8',
          legs: '#38465e',
          skin: '#a87350',
          shorts: true,
          sleeves: false,
          rim: '#fff0c4',
          rimRight: true,
        },
        '#1f5f78',
      ) +
      cyclist(
        160,
        686,
        262,
        { top: '#e0a63e', legs: '#33364a', skin: '#8a5638', rim: '#fff0c4', rimRight: true, longHair: true },
        '#b7392f',
      ) +
      cyclist(
        520,
        768,
        340,
        { top: '#c8452f', legs: '#25314a', skin: '#9a6546', rim: '#fff0c4', rimRight: true, sleeves: false },
        '#f2ede0',
      ) +
      wash('soft-light', across('#1b2a5a00', '#ffe2a0'), 0.5),
    { vignette: 0.3 },
  )
}

/** A pyramid of fruit on a crate. */
function pile(x: number, y: number, r: number, rows: number, [light, middle, dark]: [string, string, string]) {
  // One fill serves all the fruit of a pile.
  const fruit = sphere(light, middle, dark)
  return many(rows, (line) =>
    many(rows - line + 2, (i) => {
      // The point (x, y) is the centre of the bottom row, not the foot of the pile. Subtracting
      // half the row's span centres every row on x. Steps of 1.9 radii across and 1.55 up are
      // under a full diameter, so the fruits overlap as if packed. For x = 112, r = 26 and 5 rows,
      // the bottom centres run from about -36 to 260 and the top row sits about 161 above.
      const [cx, cy] = [x + (i - (rows - line + 1) / 2) * r * 1.9, y - line * r * 1.55]
      return disc(cx, cy, r * 1.04, '#00000055') + disc(cx, cy, r, fruit)
    }),
  )
}

/**
 * Order hides what should not be seen: the counter covers the stallholder and apron below y = 500,
 * and crates come after the piles they hold so their top edge cuts off the lowest fruit. The mango
 * pile reaches down to 526, for example, and its crate starts at 522.
 */
function mercado() {
  // All rolls go into the blurred aisle: 26 boxes take five each, then 34 lights take five each.
  // Adding a box therefore rearranges every light.
  const roll = dice(9)
  // The second string of paper cuts uses a reversed copy, because reverse works in place and would
  // otherwise change this list itself.
  const paper = ['#e2367e', '#f2a51f', '#17989b', '#7b3fa0', '#e8502f', '#4fa34a']
  // The three uprights are 12 wide and placed at multiples of w / 2 - 6, which puts them flush
  // left, centred and flush right. For w = 262 they start at 0, 125 and 250, and the last ends
  // exactly at 262.
  const crate = (x: number, y: number, w: number, h: number) =>
    rect(x, y, w, h, down('#b07a45', '#6e4526')) +
    many(2, (i) => rect(x, y + (h / 3) * (i + 1) - 3, w, 5, '#3b2314')) +
    rect(x, y, w, 4, '#dba766') +
    many(3, (i) => rect(x + (w / 2 - 6) * i, y, 12, h, '#8a5a31'))
  // The tuple annotation on these palettes is needed by pile, which takes exactly three colours
  // from light to dark; a bare array literal stored in a constant would be inferred as string[]
  // and rejected.
  const orange: [string, string, string] = ['#ffd27a', '#f08a1c', '#9c4208']
  const mango: [string, string, string] = ['#ffe07a', '#eda021', '#b03c1c']
  const lime: [string, string, string] = ['#dcf08a', '#7cab2c', '#2c5216']
  const tomato: [string, string, string] = ['#ff9a7a', '#d63524', '#6e0f12']
  const guava: [string, string, string] = ['#ffd6b0', '#e88f7a', '#9c4038']
  const plum: [string, string, string] = ['#c99ad0', '#7b3572', '#2f1033']
  return sheet(
    rect(0, 0, W, H, down('#3a2430', '#7a4636', '#a8683f', '#4a2a22')) +
      // The aisle behind, out of focus.
      group(
        blur(9),
        glow(640, 330, 460, '#ffd08a', 1),
        many(26, () =>
          rect(
            roll(-20, W),
            roll(60, 320),
            roll(50, 140),
            roll(40, 130),
            pick(['#a6453a', '#d98b3c', '#3f6b63', '#7a3b52', '#c7a057', '#51395a'], roll(0, 99)),
            'opacity="0.6"',
          ),
        ),
        many(8, (i) =>
          person(330 + i * 82, 520 + (i % 3) * 10, 210 + ((i * 31) % 50), i % 2 ? WALK : STAND, {
            top: pick(['#7a2f3a', '#3c5a6b', '#c08a3c', '#e0d0b8'], i),
            legs: '#2b2230',
            back: true,
            turn: 0.8,
          }),
        ),
        many(34, () =>
          disc(
            roll(0, W),
            roll(60, 360),
            roll(7, 19),
            pick(['#ffe2a0', '#ffc36b', '#fff1cc'], roll(0, 9)),
            `opacity="${round(roll(0.25, 0.8))}"`,
          ),
        ),
      ) +
      shape(
        [
          [-10, -10],
          [1210, -10],
          [1210, 70],
          [-10, 70],
        ],
        '#7e2431',
      ) +
      many(
        13,
        (i) =>
          path(`M${i * 100 - 50} -10 h50 v86 q-25 26 -50 0 Z`, down('#f3e3c4', '#d9b98a')) +
          path(`M${i * 100} -10 h50 v86 q-25 26 -50 0 Z`, down('#8e1f2f', '#c43a3a')),
      ) +
      rect(0, 60, W, 40, '#00000022', blur(10)) +
      paperCuts([-30, 130], [640, 120], 46, 7, paper) +
      paperCuts([560, 124], [1240, 140], 50, 7, [...paper].reverse()) +
      // The stallholder behind the fruit.
      person(
        745,
        800,
        560,
        {
          lean: 3,
          head: -4,
          arms: [
            [14, 66],
            [26, 96],
          ],
        },
        {
          top: '#3a6e74',
          skin: '#9c6442',
          turn: 0.9,
          sleeves: false,
          rim: '#ffd694',
          longHair: true,
          hat: '#e8cf9c',
          face: true,
        },
      ) +
      shape(
        [
          [700, 420],
          [792, 420],
          [806, 700],
          [686, 700],
        ],
        '#f0dfc2',
      ) +
      [250, 640, 1020]
        .map(
          (x) =>
            stroke(`M${x} 60 V206`, '#1d1114', 3) + disc(x, 220, 15, '#fff6d8') + glow(x, 220, 250, '#ffcf7a', 0.85),
        )
        .join('') +
      rect(0, 500, W, 300, down('#5a3421', '#2b1712')) +
      pile(112, 500, 26, 5, mango) +
      pile(378, 505, 24, 5, lime) +
      pile(960, 500, 27, 5, guava) +
      pile(1160, 508, 25, 5, plum) +
      crate(-20, 522, 262, 70) +
      crate(262, 526, 232, 66) +
      crate(838, 522, 240, 70) +
      crate(1090, 526, 160, 66) +
      pile(205, 690, 35, 5, orange) +
      pile(610, 694, 34, 6, tomato) +
      pile(1015, 690, 36, 5, ['#fff0a0', '#f2c52e', '#a3700c']) +
      crate(-20, 722, 420, 100) +
      crate(420, 726, 380, 100) +
      crate(820, 722, 400, 100) +
      wash('soft-light', outwards('#ffdf9a', '#ffb04a55', '#2a0f3a'), 0.75),
    { vignette: 0.6 },
  )
}

/**
 * Light comes from the glow at the upper right, so the pupils' shadows run down and to the left.
 * The pupils are listed by growing y and height, from 120 to 262, so those nearer the viewer are
 * painted over those closer to the door.
 */
function escuela() {
  const uniform: Look[] = [
    { top: '#f4f1ea', legs: '#27406b', skirt: '#27406b', skin: '#a87350', longHair: true, sleeves: false },
    { top: '#b23a3a', legs: '#2c3552', skin: '#8a5638' },
    { top: '#f4f1ea', legs: '#2c3552', skin: '#9c6442', sleeves: false },
    { top: '#27406b', legs: '#27406b', skirt: '#5b6f94', skin: '#c08a64', longHair: true },
  ]
  // Paints shadow, pupil, schoolbag and pocket in that order. The pupils show their backs, so the
  // bag has to lie on top of the figure. All offsets are fractions of h, which lets one routine
  // serve every distance.
  const pupil = (x: number, y: number, h: number, i: number) => {
    // Spreading into a new object leaves the shared uniform entry as it was.
    const look = { ...pick(uniform, i), back: true, turn: 0.85, rim: '#ffe9b8' }
    // Finds the body points the bag hangs from. It must get the same position, height, pose and
    // turn (0.85) as the person drawn below, or the bag would slide off the back. The bag is 0.17
    // h wide, centred on the shoulder, and covers 78 percent of the way from shoulder to hip.
    const { shoulder, hip } = reach(x, y, h, WALK, 0.85)
    return (
      shape(
        [
          [x - h * 0.07, y],
          [x + h * 0.07, y],
          [x - h * 0.4, y + h * 0.5],
          [x - h * 0.58, y + h * 0.5],
        ],
        '#2b2340',
        'opacity="0.28"',
      ) +
      person(x, y, h, WALK, look) +
      rect(
        shoulder[0] - h * 0.085,
        shoulder[1] + h * 0.03,
        h * 0.17,
        (hip[1] - shoulder[1]) * 0.78,
        pick(['#e0772f', '#2f8a86', '#d9b13c', '#7a4a96'], i),
        `rx="${round(h * 0.04)}"`,
      ) +
      rect(shoulder[0] - h * 0.06, shoulder[1] + h * 0.13, h * 0.12, h * 0.07, '#00000030', `rx="${round(h * 0.02)}"`)
    )
  }
  // Eighteen wedges around the origin: 0.349 radians is a full turn divided by 18, and each wedge
  // is 0.17 wide, so about half of every step stays open. They are drawn about (0, 0) and the
  // mural moves them into place with a translate.
  const rays = many(18, (i) =>
    shape(
      [
        [0, 0],
        [Math.cos(i * 0.349) * 190, Math.sin(i * 0.349) * 190],
        [Math.cos(i * 0.349 + 0.17) * 190, Math.sin(i * 0.349 + 0.17) * 190],
      ],
      i % 2 ? '#f2b33d' : '#e8773a',
    ),
  )
  // The mural is a nested svg whose viewBox equals its size, so its units match the sheet's while
  // its origin is its own corner. A nested svg also clips by default, which trims the hills that
  // run from -10 to 570 and the rays that reach beyond the top. The mottled rect follows the mural
  // but precedes the windows, so the wall's texture covers the painting and not the glass.
  return sheet(
    sky('#6ba6cf', '#b5d6df', '#fbe6bd') +
      clouds(21, -30, 260, '#ffffff', 0.85) +
      glow(1130, 90, 560, '#ffe9b0', 0.9) +
      hills(8, 330, 70, '#7f9cb0', '#c8d3c8', 0.4) +
      rect(40, 170, 900, 400, '#f1dfc0') +
      rect(30, 156, 920, 24, '#a8482f') +
      // The mural: sun, hills, a bird and an open book.
      `<svg x="70" y="200" width="560" height="350" viewBox="0 0 560 350">${rect(0, 0, 560, 350, down('#1f5d7a', '#3fa0a0'))}<g transform="translate(370 180)">${rays}${disc(0, 0, 66, '#ffd45a')}${disc(0, 0, 48, '#f7b23c')}</g>${path('M-10 260 Q90 150 200 240 T420 230 T570 250 V360 H-10 Z', '#3c7f4f')}${path('M-10 310 Q140 220 290 300 T570 290 V360 H-10 Z', '#c9402f')}${path('M180 330 Q250 270 320 320 Q390 270 460 330 L460 352 Q390 300 320 346 Q250 300 180 352 Z', '#fbf3df')}${path('M60 120 Q120 40 190 104 Q150 104 150 150 Q100 190 74 150 Q100 138 60 120 Z', '#e8d24a')}${path('M150 108 Q230 60 260 130 Q200 120 160 150 Z', '#d9487a')}${disc(92, 108, 5, '#13283a')}${many(6, (i) => disc(40 + i * 96, 30 + (i % 2) * 26, 7, '#f7f1dd'))}</svg>` +
      rect(40, 170, 900, 400, 'none', mottle(4, 0.02)) +
      many(
        3,
        (i) => rect(664 + i * 92, 214, 64, 92, down('#3d5f78', '#8fb6c0')) + rect(660 + i * 92, 306, 72, 8, '#a8482f'),
      ) +
      rect(664, 350, 250, 220, '#3b2a26') +
      rect(664, 350, 250, 220, down('#ffce7a55', '#00000000')) +
      rect(654, 338, 270, 16, '#a8482f') +
      many(2, (i) => rect(640 + i * 256, 330, 28, 240, across('#f7e9cf', '#c9ac84'))) +
      rect(940, 380, 280, 190, '#e3c79c') +
      rect(940, 368, 280, 16, '#a8482f') +
      tree(1060, 580, 400, ['#2f4f38', '#5c8a4a', '#b7cf6e'], 5, 1) +
      ground(566, '#d9c4a0', '#b99b7c', '#8c7468') +
      surface(2, 570, 230, '#fff3d6', 0.3, 0.01, 0.06) +
      shape(
        [
          [664, 566],
          [914, 566],
          [1120, 800],
          [330, 800],
        ],
        '#efdcb6',
        'opacity="0.6"',
      ) +
      [
        [812, 596, 120],
        [756, 604, 128],
        [868, 628, 140],
        [700, 650, 158],
        [812, 694, 190],
        [590, 742, 222],
        [930, 762, 236],
        [728, 792, 262],
      ]
        .map(([x, y, h], i) => pupil(x!, y!, h!, i))
        .join('') +
      wash('soft-light', across('#23306a', '#ffd98a'), 0.4),
    { vignette: 0.35 },
  )
}

function hospital() {
  const lit = across('#ffeab8', '#fff7de', '#ffe3a6')
  // Painted directly and again in a reflection along y = 556, so it is built once. The 26 panes of
  // a floor end at 186 + 25 * 40 + 34 = 1220, exactly the wall's right edge. A pane is lit when
  // (7i + 5j) % 9 is below 4, which scatters four lit panes over any nine in a row; on the top
  // floor the pattern starts lit, dark, lit, dark, lit. The teal tower comes later and covers the
  // leftmost panes.
  const front =
    rect(180, 120, 1040, 420, down('#e2e7ee', '#b7c1d2')) +
    many(
      5,
      (i) =>
        rect(180, 142 + i * 66, 1040, 40, down('#2c4468', '#4c6c92')) +
        many(26, (j) =>
          rect(
            186 + j * 40,
            145 + i * 66,
            34,
            34,
            (i * 7 + j * 5) % 9 < 4 ? '#ffe2a2' : '#3d5c86',
            `opacity="${(i * j) % 3 ? 0.9 : 0.5}"`,
          ),
        ),
    ) +
    rect(150, 60, 150, 480, across('#2f8f93', '#1c6470')) +
    rect(209, 104, 32, 92, '#f5f8f8') +
    rect(179, 134, 92, 32, '#f5f8f8') +
    rect(420, 470, 480, 90, lit) +
    many(7, (i) => rect(420 + i * 79, 470, 6, 90, '#6d7d94')) +
    rect(370, 438, 590, 34, across('#f4f6f8', '#b9c5d4')) +
    rect(370, 470, 590, 5, '#fff2c8') +
    [392, 930].map((x) => rect(x, 470, 10, 96, '#8a98ac')).join('')
  // Drawn in its own coordinates, with the road near y = 0, height going negative and the rear at
  // x = 0. That lets the same string be placed at any spot and scale, here once for the vehicle
  // and once for its reflection.
  const ambulance =
    path(
      'M0 -196 Q0 -214 20 -214 L330 -214 Q352 -212 366 -190 L414 -116 L456 -100 Q472 -94 472 -74 L472 -34 L0 -34 Z',
      down('#ffffff', '#e6ebf0', '#aebac8'),
    ) +
    path('M346 -190 L394 -118 L300 -118 L300 -190 Z', down('#24395a', '#5a7ea0')) +
    path('M356 -176 L380 -138 L330 -118 L312 -118 Z', '#ffffff30') +
    rect(0, -106, 472, 24, '#d8442f') +
    many(12, (i) =>
      shape(
        [
          [i * 40, -82],
          [i * 40 + 20, -82],
          [i * 40 + 8, -66],
          [i * 40 - 12, -66],
        ],
        '#f2b632',
      ),
    ) +
    rect(130, -190, 34, 68, '#2f8f93') +
    rect(113, -173, 68, 34, '#2f8f93') +
    rect(224, -176, 54, 48, '#2f4a6c') +
    rect(0, -50, 472, 18, '#38414f') +
    [96, 378]
      .map((x) => disc(x, -34, 37, '#171b24') + disc(x, -34, 20, '#aab4c0') + disc(x, -34, 7, '#3a4250'))
      .join('') +
    rect(210, -230, 96, 17, '#23304a', 'rx="6"') +
    rect(214, -228, 40, 13, '#ff5a4a', 'rx="5"') +
    rect(262, -228, 40, 13, '#5ab4ff', 'rx="5"') +
    rect(452, -92, 20, 16, '#fff6d0')
  // The lights' glows are in sheet coordinates and do not follow the ambulance. With an offset of
  // (120, 748) and a scale of 1.18, the centre of the red light at (234, -221.5) lands near (396,
  // 487), where the first glow sits, and the blue one near (453, 487). Moving or resizing the
  // ambulance means working out the beacon and headlight glows again, and changing both placements
  // of the vehicle alike.
  return sheet(
    sky('#5f9cc8', '#a9cfdf', '#f6ecd8') +
      clouds(6, -20, 380, '#ffffff', 1, 3) +
      front +
      glow(1100, 60, 560, '#fff3cf', 0.8) +
      tree(70, 574, 330, ['#2a4a38', '#4f7a4c', '#a9c46a'], 3, 1) +
      ground(556, '#c3c8cc', '#97a2b0', '#667488') +
      reflection(556, 0.4, 12, front) +
      surface(4, 560, 240, '#ffffff', 0.3, 0.006, 0.06) +
      surface(6, 560, 240, '#3f4c62', 0.4, 0.01, 0.06) +
      glow(660, 570, 420, '#fff3d0', 0.4, 60) +
      person(700, 600, 150, WALK, { top: '#5fb0a8', legs: '#5fb0a8', skin: '#8a5638', rim: '#ffe9b8' }) +
      person(790, 604, 154, STAND, {
        top: '#f2f5f7',
        legs: '#3b4a68',
        skin: '#b07a55',
        longHair: true,
        rim: '#ffe9b8',
      }) +
      person(1050, 612, 150, WALK, { top: '#7a3e4c', legs: '#242a44', back: true }) +
      reflection(748, 0.35, 8, at(120, 748, 1.18, ambulance)) +
      oval(400, 750, 300, 16, '#0b0e1c', `opacity="0.6" ${blur(7)}`) +
      at(120, 748, 1.18, ambulance) +
      glow(396, 488, 210, '#ff4a3a', 0.6) +
      glow(454, 488, 230, '#4aa0ff', 0.65) +
      glow(690, 650, 150, '#fff6dc', 0.5, 50),
    { vignette: 0.35 },
  )
}

/**
 * The hall is built around one centre, (600, 235): rows of seats are half ellipses opening towards
 * the rostrum, flattened to 0.58 of their width. The speakers are painted between the rostrum's
 * back and front panels, so the front hides their lower bodies.
 */
function congreso() {
  const [cx, cy] = [600, 235]
  // Rolls are spent seat by seat: three for an empty seat and four for a taken one, because hair
  // colour is rolled only when someone sits there. Changing the odds or a row's seat count
  // therefore reshuffles every later seat.
  const roll = dice(12)
  const seats = many(10, (line) => {
    const r = 175 + line ** 1.34 * 38
    const size = 9 + line * 3.5
    const count = Math.round((r * 2.7) / (size * 2.5))
    // Strokes a band along the same ellipse the seats stand on. The ends at 0.985 of the radius
    // lie on that ellipse only because the matching height is 0.58 * sqrt(1 - 0.985 * 0.985),
    // which is about 0.1. Changing the 0.58, the 0.985 or the 0.1 alone would pull desks and seats
    // apart. With both arc flags at 0 the curve runs through the bottom.
    const arc = (rr: number, dy: number, fill: string, width: number) =>
      `<path d="M${round(cx - rr * 0.985)} ${round(cy + 30 + dy + rr * 0.1)} A${round(rr)} ${round(rr * 0.58)} 0 0 0 ${round(cx + rr * 0.985)} ${round(cy + 30 + dy + rr * 0.1)}" fill="none" stroke="${fill}" stroke-width="${round(width)}"/>`
    return (
      arc(r + size * 0.5, 0, line % 2 ? '#5b2430' : '#64293a', size * 3.1) +
      arc(r - size * 1.7, -size * 0.2, '#3a1c16', size * 0.9) +
      arc(r - size * 1.75, -size * 0.75, '#b9814a', size * 0.75) +
      arc(r - size * 1.8, -size * 1.1, '#e6b878', size * 0.14) +
      many(count, (i) => {
        // Angles stay 0.1 radians clear of both ends, and the added half puts each seat in the
        // middle of its share, so the row is symmetrical.
        const a = 0.1 + ((i + 0.5) / count) * (Math.PI - 0.2)
        // Leaves three aisles open: one in the middle and one at 0.95 radians from either end.
        // Being angles, the gaps widen with the radius and read as radiating paths. A skipped seat
        // returns before any roll is spent.
        if (Math.abs(a - Math.PI / 2) < 0.07 || Math.abs(a - 0.95) < 0.05 || Math.abs(a - Math.PI + 0.95) < 0.05)
          return ''
        const [x, y] = [cx + Math.cos(a) * r, cy + 30 + Math.sin(a) * r * 0.58]
        // The result is in degrees, as SVG's rotate expects: 0 in the middle and up to about 35
        // either way at the ends of a row.
        const turn = (Math.PI / 2 - a) * 24
        const taken = roll() < 0.5
        const coat = pick(['#232b40', '#2f3648', '#6b2f3c', '#e4ddd0', '#3b4a5e', '#4a3a50'], roll(0, 99))
        const sitter = taken
          ? path('M-8 2 Q-9 -9 0 -10 Q9 -9 8 2 Z', coat) +
            oval(0, -14.5, 4.3, 5.4, pick(['#17110f', '#241813', '#5e5a58', '#33211a'], roll(0, 99)))
          : ''
        // A screen rises by 5 when the seat is taken, so that it shows above the sitter's head
        // instead of being covered by it.
        const screen = roll() < 0.5 ? rect(-4, -19 - (taken ? 5 : 0), 8, 4.6, '#a9dcf0', 'opacity="0.85"') : ''
        // Seats are drawn about 18 units wide around the origin and scaled with the row. Dividing
        // by 10 after rounding keeps one more digit than rounding the scale itself. The screen
        // comes first, the sitter over it and the chair back last, hiding the sitter's lower edge.
        return `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${round(size / 1.05) / 10})">${screen}${sitter}${rect(-9, -4, 18, 17, down('#a13a45', '#5c1a28'), 'rx="4"')}${rect(-9, -4, 18, 3, '#d8737a', 'rx="1.5"')}</g>`
      })
    )
  })
  const wall =
    rect(0, 0, W, 300, across('#3a1f18', '#8f5a35', '#c58a52', '#8f5a35', '#3a1f18')) +
    many(41, (i) => rect(i * 30, 0, 3, 300, '#2a130e', 'opacity="0.45"')) +
    rect(0, 40, W, 6, '#e0ae6c', 'opacity="0.5"')
  return sheet(
    wall +
      rect(450, 0, 300, 190, '#1f6a4c') +
      rect(550, 0, 100, 190, '#f0ebe0') +
      rect(650, 0, 100, 190, '#a92432') +
      rect(
        450,
        0,
        300,
        190,
        across('#00000055', '#ffffff22', '#00000044', '#ffffff22', '#00000033', '#ffffff18', '#00000055'),
      ) +
      disc(600, 78, 26, 'none', 'stroke="#6c7f45" stroke-width="8" stroke-dasharray="120 30"') +
      oval(600, 74, 11, 15, '#6b4a2b') +
      [330, 870]
        .map((x) => rect(x - 46, 30, 92, 130, '#0f2638') + rect(x - 40, 36, 80, 118, down('#7fc2d8', '#2d6a8c')))
        .join('') +
      oval(600, 636, 1000, 480, '#41161f') +
      oval(600, 262, 190, 82, '#7a2f36') +
      oval(600, 256, 176, 72, '#8e3a3e') +
      seats +
      // The rostrum.
      path('M440 226 Q600 276 760 226 L760 186 Q600 232 440 186 Z', down('#c98d52', '#6e3f24')) +
      path('M440 186 Q600 232 760 186 L756 178 Q600 222 444 178 Z', '#f0c488') +
      many(5, (i) =>
        person(492 + i * 54, 262 - Math.abs(i - 2) * 9, 130, STAND, {
          top: pick(['#232b40', '#6b2f3c', '#20283a', '#e8e2d4', '#3b4a5e'], i),
          turn: 1,
          skin: pick(SKINS, i),
          longHair: i === 3,
        }),
      ) +
      path('M436 232 Q600 284 764 232 L764 200 Q600 250 436 200 Z', down('#b97c45', '#5e341f')) +
      path('M436 200 Q600 250 764 200 L760 193 Q600 242 440 193 Z', '#f3c98e') +
      path('M560 292 L640 292 L632 246 L568 246 Z', down('#d79c5c', '#7a4828')) +
      rect(560, 242, 80, 7, '#f6d29a') +
      many(3, (i) =>
        shape(
          [
            [420 + i * 150, -10],
            [480 + i * 150, -10],
            [620 + (i - 1) * 420 + 130, 700],
            [620 + (i - 1) * 420 - 170, 700],
          ],
          down('#ffe6b466', '#ffe6b400'),
          blur(14),
        ),
      ) +
      glow(600, 210, 460, '#ffdc9a', 0.5, 260) +
      wash('soft-light', outwards('#ffe0a8', '#ffb87033', '#1a1040'), 0.7),
    { vignette: 0.7 },
  )
}

function parque() {
  const greens: [string, string, string][] = [
    ['#21402f', '#3f6b3c', '#8fae4e'],
    ['#2c4a2c', '#5f8440', '#bfc65a'],
    ['#3a4a26', '#8a8a38', '#e0b84e'],
    ['#1d3b36', '#35604a', '#74a06a'],
  ]
  // The far bank is one string because it is painted as is and again, mirrored along the water
  // line at y = 426. The water must be painted between the two uses, or it would cover the
  // reflection.
  const shore =
    group('opacity="0.75"', skyline(14, 400, 290, ['#8ea3b8', '#9fb2c2', '#7d94ac'], { share: 0.12, lit: '#fff3cf' })) +
    haze(370, 200, '#fbe8c4', 0.75) +
    many(17, (i) => tree(i * 78 - 20, 418 + (i % 2) * 6, 130 + ((i * 47) % 80), pick(greens, i * 3), i * 13, 1)) +
    rect(0, 410, W, 18, '#4d6a3a')
  // The point (x, y) is the boat's place on the water and s its scale; tops holds the rower's
  // colour first, then the passenger's. Only the hull is mirrored, along the same y. Oars and
  // people come before the hull, which hides their legs. The passenger is flipped about x = -36,
  // the figure's own position, so the two face each other.
  const boat = (x: number, y: number, s: number, colour: string, tops: [string, string]) =>
    reflection(y, 0.35, 5, at(x, y, s, path('M-92 -26 Q0 -8 92 -28 Q74 6 40 8 L-48 8 Q-78 6 -92 -26 Z', colour))) +
    at(
      x,
      y,
      s,
      stroke('M-8 -44 L-104 14 M12 -44 L112 16', '#caa36c', 4),
      person(
        30,
        10,
        106,
        {
          lean: -12,
          arms: [
            [60, 84],
            [56, 88],
          ],
          legs: [
            [80, 60],
            [84, 62],
          ],
        },
        { top: tops[0], skin: '#9c6442', legs: '#2d3a55', rim: '#ffeec0', rimRight: true },
      ),
      mirrored(
        -36,
        person(
          -36,
          8,
          100,
          {
            lean: 4,
            arms: [
              [30, 70],
              [24, 76],
            ],
            legs: [
              [80, 60],
              [84, 62],
            ],
          },
          { top: tops[1], skin: '#b98460', longHair: true, legs: '#70405a' },
        ),
      ),
      path('M-92 -28 Q0 -8 92 -30 Q76 7 40 10 L-48 10 Q-78 7 -92 -28 Z', colour),
      path('M-92 -28 Q0 -8 92 -30 L90 -24 Q0 -2 -89 -22 Z', '#ffffff88'),
      path('M-70 2 Q0 8 66 2 L40 10 L-48 10 Z', '#00000044'),
    )
  // The boats go from far to near, with scales of 0.62, 0.8 and 1.55 as y grows, so a nearer one
  // would cover a farther one.
  return sheet(
    sky('#6fa5cc', '#b3d2dc', '#fdeac2') +
      clouds(23, -30, 300, '#ffffff', 0.9) +
      glow(980, 150, 520, '#fff0c0', 0.9) +
      shore +
      rect(0, 426, W, 380, down('#c6d2b4', '#6f9a93', '#2c5f6c', '#1b4654')) +
      reflection(426, 0.62, 9, shore) +
      surface(5, 430, 370, '#f7f4da', 0.6, 0.004, 0.07) +
      surface(9, 430, 370, '#123a48', 0.5, 0.005, 0.06) +
      glow(960, 470, 260, '#fff3c8', 0.7, 50) +
      boat(860, 500, 0.62, '#3f7fa6', ['#f0e6d0', '#d98a3a']) +
      boat(250, 530, 0.8, '#e0b13f', ['#39518a', '#f3efe6']) +
      boat(640, 670, 1.55, '#c2412f', ['#f2ead8', '#2f7d7a']) +
      path('M-10 800 L-10 690 Q120 720 190 800 Z', '#1d3526') +
      many(26, (i) =>
        stroke(
          `M${i * 9 - 10} 800 q${(i % 5) - 2} -60 ${((i * 13) % 30) - 8} ${-90 - ((i * 29) % 60)}`,
          pick(['#27452c', '#3d6236', '#5d8040'], i),
          4,
        ),
      ) +
      // A branch above us, out of focus.
      group(
        blur(3),
        group(
          wobble(3, 34, 0.03),
          many(90, (i) => {
            // Remainders scatter the leaves without dice. As 67 and 340 share no factor, all 90
            // leaves get different x positions. The same remainder times 0.16 is added to y, so
            // the branch sinks to the right by up to about 54; leaf 1 lands at x = 957, y = 21.72.
            const [x, y] = [890 + ((i * 67) % 340), ((i * 41) % 90) + ((i * 67) % 340) * 0.16 - 30]
            // The rotation names the leaf's own centre; without it, SVG would turn the leaf about
            // the origin and swing it away from the branch.
            return oval(
              x,
              y,
              20,
              9,
              pick(['#1f3d2a', '#37592f', '#6f8f3c'], i),
              `transform="rotate(${(i * 29) % 60} ${x} ${y})"`,
            )
          }),
        ),
      ) +
      wash('soft-light', across('#1f3a6a', '#ffe09a'), 0.4),
    { vignette: 0.4 },
  )
}

function autobus() {
  const city = skyline(31, 520, 330, ['#2b2f55', '#383a66', '#242848', '#443f6b'], { share: 0.5, gap: 18 })
  // The body's heights are fixed and only x and w vary, so riders, pillars and doors rely on its
  // window band running from y 404 to 508.
  const car = (x: number, w: number) =>
    rect(x, 372, w, 236, down('#e8513c', '#c9352f', '#7d1c2a'), 'rx="14"') +
    rect(x, 372, w, 22, '#f7e9dc', 'rx="10"') +
    rect(x + 10, 404, w - 20, 104, down('#ffe6a6', '#ffcf7a')) +
    rect(x, 540, w, 10, '#f7e9dc') +
    rect(x, 588, w, 24, '#20192b')
  // One rider per 44 units, with a place left free when (7i + w) % 5 equals 4. For w = 430 there
  // are nine places, and the third and eighth stay empty. Both calls use a multiple of 5, so both
  // cars have the same gaps. The busts end at y = 509, the foot of the windows.
  const riders = (x: number, w: number) =>
    many(Math.floor(w / 44), (i) =>
      (i * 7 + w) % 5 < 4
        ? at(
            x + 32 + i * 44,
            509,
            1,
            path('M-17 0 Q-17 -30 0 -32 Q17 -30 17 0 Z', pick(['#4a3550', '#2f3a5c', '#6b3b42'], i)),
            oval(0, -44, 10, 13, '#2c1e26'),
          )
        : '',
    )
  // Two rider places fit between pillars, 88 being twice 44, and the extra one closes the last
  // bay. They are painted after the riders so that people appear behind them.
  const pillars = (x: number, w: number) =>
    many(Math.floor(w / 88) + 1, (i) => rect(x + 8 + i * 88, 402, 7, 108, '#3a1c2a'))
  const door = (x: number) =>
    rect(x, 398, 74, 200, '#3a1c2a') +
    rect(x + 5, 404, 29, 184, down('#fff0c0', '#ffd184')) +
    rect(x + 40, 404, 29, 184, down('#fff0c0', '#ffd184'))
  // Assembled once for both the bus and its reflection on the road. The dark joint spans x 598 to
  // 662 and overlaps each car by 2, covering the gap from 600 to 660. Doors come after riders and
  // pillars and hide those behind them. The tyres reach y = 646, so the reflection line at 644 and
  // the shadow at 646 must move with the wheels.
  const bus =
    car(150, 450) +
    riders(160, 430) +
    pillars(160, 420) +
    car(660, 470) +
    riders(672, 420) +
    pillars(668, 430) +
    rect(598, 384, 64, 214, '#2a2333') +
    many(8, (i) => rect(600 + i * 8, 384, 3.4, 214, '#564a62')) +
    door(330) +
    door(860) +
    path('M1092 404 L1118 404 Q1132 410 1134 470 L1136 520 L1092 520 Z', down('#3d4a7a', '#1a2143')) +
    rect(1118, 556, 18, 20, '#fffbe0') +
    rect(150, 552, 9, 26, '#ff5248') +
    [262, 560, 740, 1020]
      .map((x) => disc(x, 606, 40, '#120e1c') + disc(x, 606, 21, '#8f8ba0') + disc(x, 606, 8, '#2a2438'))
      .join('')
  // Each row is x, pose and coat colour. Feet, height, facing and hair follow from the row's
  // index, so inserting someone in the middle changes the look of everyone after them.
  const people = [
    [70, WALK, '#3a3f66'],
    [236, STAND, '#8a3a4c'],
    [420, WALK, '#2c3c5e'],
    [486, STAND, '#5b4a6e'],
    [800, STAND, '#c48a3c'],
    [950, WALK, '#2f5d6b'],
    [1150, STAND, '#3a2f55'],
  ] as const
  return sheet(
    sky('#16204d', '#3b3f7c', '#8d5a8c', '#e58a74', '#ffc088') +
      clouds(13, 10, 360, '#f39a8a', 0.85, 4) +
      group('opacity="0.5"', skyline(8, 500, 420, ['#6d5488', '#7c5c8c'], { share: 0.1 })) +
      haze(470, 200, '#f0937a', 0.5) +
      city +
      many(9, (i) => tree(i * 160 - 10, 560, 190, ['#171a36', '#252a4a', '#4a4468'], i * 3)) +
      many(30, (i) =>
        disc(
          (i * 163) % W,
          480 + ((i * 37) % 60),
          5 + (i % 5) * 2,
          pick(['#ffcf8a', '#ff7a5a', '#ffe9c0'], i),
          `opacity="0.5" ${blur(2)}`,
        ),
      ) +
      ground(560, '#4b3f66', '#2b2747', '#171631') +
      reflection(644, 0.55, 10, bus) +
      surface(3, 600, 200, '#ffc890', 0.3, 0.005, 0.07) +
      surface(5, 580, 220, '#0e0d24', 0.5, 0.008, 0.07) +
      oval(640, 646, 520, 14, '#080714', `opacity="0.7" ${blur(6)}`) +
      bus +
      glow(640, 460, 620, '#ffc070', 0.35, 180) +
      glow(1140, 566, 240, '#fff0c0', 0.95) +
      glow(1170, 680, 260, '#ffe2a8', 0.5, 60) +
      // The stop: a glass roof, a bench of light, people in front of the bus.
      rect(0, 706, W, 100, down('#4f4468', '#241f3d')) +
      rect(0, 704, W, 5, '#f0a98a') +
      people
        .map(([x, pose, top], i) =>
          person(x, 744 + (i % 3) * 16, 262 + (i % 2) * 14, pose, {
            top,
            legs: '#15132a',
            skin: '#7a4a38',
            back: i % 2 === 0,
            longHair: i % 3 === 2,
            turn: 0.7,
            rim: '#ffc98a',
            rimRight: i % 2 === 1,
          }),
        )
        .join('') +
      shape(
        [
          [560, 282],
          [1010, 270],
          [1030, 296],
          [548, 308],
        ],
        '#1c1a36',
      ) +
      rect(560, 304, 452, 6, '#ffe6b0') +
      [600, 984].map((x) => rect(x, 300, 11, 450, across('#8f6a80', '#1c1a36'))).join('') +
      glow(786, 320, 330, '#ffe0a0', 0.4, 90),
    { vignette: 0.55 },
  )
}

/**
 * The values are functions, so loading the module draws nothing and each call builds its picture
 * afresh, with any dice starting over. Entries written in shorthand take their key from the
 * function's name, so renaming one of those functions also changes the key that callers look up;
 * the hyphenated keys are independent of the names.
 */
export const nacion: Drawings = {
  'tren-ligero': trenLigero,
  'zocalo-lluvia': zocalo,
  ciclovia,
  mercado,
  escuela,
  hospital,
  congreso,
  'parque-urbano': parque,
  autobus,
}
