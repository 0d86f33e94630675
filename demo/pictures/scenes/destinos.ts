/*
 * Builds twelve illustrated scenes as strings of SVG markup and exports them in one table under
 * the names by which they are looked up. A scene joins fragments from the drawing, figure and
 * scenery helpers and hands the result to sheet with a vignette strength. SVG paints in document
 * order, so the order of the joined fragments is the depth order: backdrop first, foreground and
 * tinting wash last. Scattered marks draw their numbers from a local roll, so the order of those
 * calls matters too. No state passes from one scene to another.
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
  tone,
  vanishing,
  veins,
  W,
  wash,
  wobble,
  type Drawings,
  type Point,
} from '../draw'
import { person, STAND } from '../figures'
import {
  car,
  clouds,
  ground,
  haze,
  hills,
  palm,
  pine,
  reflection,
  ridge,
  sky,
  skyline,
  stars,
  sun,
  surface,
  tree,
  volcano,
} from '../scenery'

/**
 * Two things are composed ahead of the sheet, the tilted galaxy and a dome in its own coordinates.
 * The galaxy consumes its draws while it is being built, so its 620 stars come out of roll before
 * the twelve bright ones further down.
 */
function telescopio() {
  // One sequence feeds both sets of stars. Adding, removing or reordering a draw shifts the
  // numbers that later marks receive, which rearranges the rest of the picture.
  const roll = dice(77)
  // The galaxy is painted level and then tilted across the sky.
  const galaxy = group(
    'transform="rotate(-38 640 330)"',
    oval(640, 330, 1000, 190, outwards('#b9a4ff88', '#6a5ad055', '#3a3aa000')),
    oval(700, 330, 700, 90, outwards('#ffe6d0cc', '#ffb09a66', '#c87ac000')),
    rect(
      -400,
      190,
      2100,
      290,
      down('#e9e0ff00', '#fff0e6ee', '#e9e0ff00'),
      `${mottle(4, 0.006, 0.014, 5, 2.5, 6)} opacity="0.75"`,
    ),
    rect(
      -400,
      210,
      2100,
      250,
      down('#5a8aff00', '#8fb0ffcc', '#ff9ad000'),
      `${mottle(15, 0.005, 0.012, 5, 2.6, 5)} opacity="0.6"`,
    ),
    rect(
      -400,
      270,
      2100,
      120,
      down('#0a082000', '#0a0820ff', '#0a082000'),
      `${mottle(9, 0.007, 0.022, 7, 3.2, 6)} opacity="0.85"`,
    ),
    many(620, () => {
      // Summing three draws crowds the stars towards the middle of the band and leaves few at its
      // edges. With draws between 0 and 1 the sum runs from 0 to 3: three halves give 0, the
      // centre line, while 1, 1 and 0.5 give 190, so the star sits at y 520.
      const spread = (roll() + roll() + roll() - 1.5) * 190
      // Cubing the draw keeps most radii small: 0.5 gives 0.125 * 1.6 + 0.4 = 0.6, and only draws
      // near 1 approach 2. The colour number runs far past the three entries, so this relies on
      // pick to bring it back into the list.
      return disc(
        roll(-300, 1600),
        330 + spread,
        roll() ** 3 * 1.6 + 0.4,
        pick(['#ffffff', '#ffe9d0', '#d0e0ff'], roll(0, 99)),
        `opacity="${round(roll(0.3, 1))}"`,
      )
    }),
  )
  // Drawn round the middle of its base, with negative y pointing up, so that one string can be
  // placed twice at different scales. At scale 1.28 and base y 622 the top at -236 lands near y
  // 320. The slit is painted after the ribs and before the telescope, which therefore shows in
  // front of the opening.
  const dome =
    rect(-120, -96, 240, 96, across('#5a6494', '#aab4d8', '#4a5280', '#20264c')) +
    rect(-130, -104, 260, 12, '#c3cbe6') +
    path('M-118 -104 Q-118 -232 0 -236 Q118 -232 118 -104 Z', across('#7d88b8', '#d9e0f4', '#7d88b8', '#2c3260')) +
    many(
      6,
      (i) =>
        `<path d="M${-96 + i * 38} -104 Q${-80 + i * 32} -200 0 -236" fill="none" stroke="#39406e" stroke-width="1.6" opacity="0.6"/>`,
    ) +
    path('M8 -106 Q8 -190 -6 -236 L30 -233 Q58 -180 56 -106 Z', '#1a0f24') +
    path('M14 -106 Q14 -180 4 -230 L24 -229 Q48 -180 48 -106 Z', down('#ff8a4a22', '#ff9a5acc')) +
    `<g transform="translate(28 -130) rotate(17)">${rect(-13, -118, 26, 110, across('#8a94bc', '#f4f6ff', '#5a6490'))}${rect(-16, -122, 32, 10, '#2a3058')}</g>` +
    rect(-26, -52, 34, 52, '#ffb06a') +
    rect(-26, -52, 34, 52, 'none', 'stroke="#39406e" stroke-width="4"') +
    many(3, (i) => rect(-102 + i * 22, -70, 12, 18, '#ffcf8a', 'opacity="0.9"'))
  // Kept as bare points because the sheet closes them into an area by adding the lower right and
  // then the lower left corner. That order suits a ridge running from left to right; swapping the
  // corners would make the outline cross itself.
  const far = ridge(7, 640, 110, 0.7)
  // Sky, stars and galaxy go down first, so the ridge and hills can cover the lower end of the
  // tilted band, which reaches far beyond the picture. The domes follow the hill they stand on,
  // and the people, the tripod and the pines come last as the nearest things.
  return sheet(
    sky('#050718', '#101a48', '#2a3f7c', '#7a5a8a', '#f09a6a') +
      stars(5, 700, 640) +
      galaxy +
      many(12, () => {
        // Position and size are drawn once and named because the star and its halo must share
        // them. The limit of 420 on y keeps these stars in the upper sky.
        const [x, y, s] = [roll(0, W), roll(0, 420), roll(2, 3.4)]
        // The halo grows with the star: a radius of 2 gets a glow of 18, and 3.4 gets 30.6.
        return disc(x, y, s, '#ffffff') + glow(x, y, s * 9, '#bcd0ff', 0.8)
      }) +
      glow(820, 720, 620, '#ff9a5a', 0.5, 170) +
      shape([...far, [W + 20, H], [-20, H]], down('#3a3668', '#5a4470')) +
      haze(660, 120, '#b87a8a', 0.35) +
      hills(12, 700, 80, '#1c1f48', '#141433', 0.5, 0.2) +
      path(
        'M-20 700 Q220 590 420 606 Q700 620 860 690 Q1040 740 1220 730 L1220 820 L-20 820 Z',
        down('#1a1c40', '#0a0a1e'),
      ) +
      surface(3, 620, 190, '#6a6aa8', 0.18, 0.02, 0.06) +
      at(390, 622, 1.28, dome) +
      at(150, 668, 0.5, dome) +
      glow(374, 606, 140, '#ffa05a', 0.7, 60) +
      stroke('M372 624 Q470 690 720 740 T1000 820', '#3a3a66', 20, 'opacity="0.7"') +
      person(
        800,
        740,
        128,
        {
          head: -16,
          arms: [
            [-4, 4],
            [128, 142],
          ],
        },
        { top: '#5a6aa8', legs: '#2a2a4c', skin: '#7a5040', back: true, rim: '#ffc08a', turn: 0.7 },
      ) +
      person(
        862,
        744,
        84,
        {
          head: -20,
          arms: [
            [-6, 4],
            [8, 10],
          ],
        },
        { top: '#d8504a', legs: '#2a2a4c', back: true, rim: '#ffc08a', turn: 0.7 },
      ) +
      stroke('M932 744 L950 690 L968 744 M950 690 V744', '#0d0d24', 4) +
      `<g transform="translate(950 690) rotate(-42)">${rect(-26, -7, 64, 14, '#14142c', 'rx="3"')}${rect(34, -9, 9, 18, '#5a5a8a')}</g>` +
      many(7, (i) => pine(1010 + i * 36, 760 + i * 9, 120 + ((i * 41) % 70), '#08091c', i * 7)),
    { vignette: 0.5 },
  )
}

/**
 * The tail is one string used twice, faintly as its own reflection and then solid on top. Both
 * uses need the same placement, 510, 640 at 1.42, and the mirror line of 640 must equal that y, or
 * the tail and its reflection would part at the water.
 */
function ballena() {
  // The origin is the point where the tail meets the water. The dark silhouette comes first, then
  // the two pale upper edges, the centre line and the spots. The spots get their places from
  // remainders instead of roll: for i = 7, 497 % 460 = 37 gives x -193 and 259 % 54 = 43 gives y
  // -219.
  const tail =
    path(
      'M-46 0 Q-30 -84 -34 -150 Q-40 -196 -92 -214 Q-190 -246 -266 -196 Q-250 -262 -166 -286 Q-70 -300 -6 -240 Q4 -232 14 -240 Q80 -300 174 -286 Q256 -262 272 -194 Q196 -246 102 -214 Q50 -196 42 -150 Q36 -84 54 0 Z',
      across('#4a6a86', '#2a4460', '#1a2c46', '#16243c'),
    ) +
    path(
      'M-266 -196 Q-250 -262 -166 -286 Q-70 -300 -6 -240 Q-90 -270 -160 -258 Q-220 -246 -266 -196 Z',
      '#a9c6d6',
      'opacity="0.55"',
    ) +
    path(
      'M14 -240 Q80 -300 174 -286 Q256 -262 272 -194 Q226 -244 166 -256 Q96 -270 14 -240 Z',
      '#a9c6d6',
      'opacity="0.4"',
    ) +
    stroke('M4 -226 Q-2 -150 2 -20', '#0d1a30', 5, 'opacity="0.5"') +
    many(26, (i) => oval(-230 + ((i * 71) % 460), -262 + ((i * 37) % 54), 3 + (i % 4), 2.4, '#e9f2f4', 'opacity="0.5"'))
  const roll = dice(13)
  // The horizon is at 440, so the sea, its ripples and the distant boat all start near that height
  // and cover the foot of the hills. Among the falling streaks the remainder keeps its sign in
  // JavaScript: dx = -330 gives -50 and a drop of 80, while dx = 250 gives 40 and a drop of 170.
  return sheet(
    sky('#2f5a94', '#7aa0c4', '#f2c2a0', '#ffe0b0') +
      clouds(16, 0, 360, '#ffe0cc', 1, 4) +
      sun(900, 370, 30, '#ffdc9a') +
      hills(19, 430, 60, '#6f86a8', '#d9bfb0', 0.4, 0.1) +
      haze(430, 100, '#ffe0b8', 0.8) +
      rect(0, 440, W, 370, down('#e8c6a8', '#7aa0b4', '#2a6484', '#123c5c')) +
      surface(6, 442, 360, '#fff3d8', 0.75, 0.004, 0.06) +
      surface(11, 442, 360, '#0f3450', 0.65, 0.005, 0.05) +
      glow(900, 480, 260, '#fff0c4', 0.85, 50) +
      at(
        960,
        452,
        0.7,
        path('M-46 -10 L52 -12 L40 6 L-36 6 Z', '#f4f1ea'),
        rect(-16, -28, 34, 18, '#d8503a'),
        stroke('M0 -28 V-56', '#5a5060', 2),
        many(3, (i) => oval(-30 + i * 16, -17, 4, 6, '#3a3048')),
      ) +
      group('opacity="0.45"', reflection(640, 1, 9, at(510, 640, 1.42, tail))) +
      at(510, 640, 1.42, tail) +
      path('M380 640 Q430 604 470 626 Q510 596 556 624 Q610 606 650 642 Q520 676 380 640 Z', '#e9f6f8', blur(4)) +
      many(5, (i) =>
        oval(
          514,
          648 + i * 7,
          150 + i * 76,
          12 + i * 9,
          'none',
          `stroke="#e9f6f8" stroke-width="${5 - i * 0.8}" opacity="${0.6 - i * 0.1}"`,
        ),
      ) +
      many(150, () => {
        // Drawn once and named because the drop's height depends on how far out it lies, as well
        // as its sideways position.
        const x = roll(-1, 1)
        // Drops start lower towards the sides, and squaring the draw gathers them near the top of
        // the fall. With x = 0.5 and a draw of 0.5 the drop lands at 710 and 360 + 30 + 67.5 =
        // 457.5.
        return disc(
          510 + x * 400,
          360 + Math.abs(x) * 60 + roll() ** 2 * 270,
          roll(1, 4.5),
          '#ffffff',
          `opacity="${round(roll(0.35, 0.95))}"`,
        )
      }) +
      [-330, -210, 250, 340]
        .map((dx) =>
          stroke(
            `M${510 + dx} 372 q${dx * 0.02} 70 ${dx * 0.03} ${130 + (dx % 70)}`,
            '#ffffff',
            5,
            `opacity="0.5" ${blur(2)}`,
          ),
        )
        .join('') +
      stroke('M180 210 q16 -14 28 0 q12 -14 28 0 M260 250 q12 -11 22 0 q10 -11 22 0', '#2a4060', 3.4) +
      wash('soft-light', across('#1a3a7a', '#ffdca0'), 0.35),
    { vignette: 0.45 },
  )
}

/**
 * Transforms apply from the inside out: the insect is scaled, then turned about its own centre,
 * then moved to x, y. The fold narrows the wings sideways and leaves the body alone, so 1 is
 * spread flat and smaller values look half closed. Callers here stay between 0.3 and 1; at 0 the
 * wings would vanish.
 */
function butterfly(x: number, y: number, s: number, turn: number, fold = 1) {
  // Describes the right wing; m = -1 mirrors it into the left one. Orange shapes lie inside
  // slightly larger dark ones, which leaves the dark border. The extra term in the dots bends the
  // row inwards once it nears the end: for i = 6, x is 90 - 15.6 - 8 = 66.4 instead of 74.4.
  const wing = (m: number) =>
    `<g transform="scale(${m * fold} 1)">${path('M2 -4 Q30 -74 92 -66 Q110 -56 88 -22 Q64 8 4 6 Z', '#17100f')}${path('M8 -6 Q34 -62 82 -58 Q92 -48 76 -22 Q56 -2 10 2 Z', across('#f2951f', '#f07a1a', '#c84a12'))}${path('M2 2 Q58 4 72 30 Q76 62 44 70 Q14 66 2 18 Z', '#17100f')}${path('M8 8 Q52 10 62 32 Q62 52 42 58 Q20 54 8 20 Z', across('#f8ac3a', '#ee8420'))}${stroke('M6 -4 Q40 -30 82 -58 M6 -2 Q50 -18 78 -24 M30 -22 Q52 -46 60 -62 M8 10 Q36 20 60 34 M8 14 Q26 36 42 58 M34 12 Q40 30 52 52', '#17100f', 3)}${many(9, (i) => disc(90 - i * 2.6 - (i > 5 ? (i - 5) * 8 : 0), -56 + i * 6.4, 2.1, '#fff6e6'))}${many(7, (i) => disc(70 - i * 6, 36 + i * 5 - (i > 4 ? (i - 4) * 2 : 0), 1.9, '#fff6e6'))}</g>`
  // The body and feelers follow both wings so that they hide the seam where the wing roots meet.
  return `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${s})">${wing(1)}${wing(-1)}${path('M-4 -16 Q0 -22 4 -16 L3 30 Q0 38 -3 30 Z', '#17100f')}${stroke('M-1 -18 Q-8 -34 -16 -40 M1 -18 Q8 -34 16 -40', '#17100f', 1.8)}</g>`
}

/**
 * Works from the blurred wood to the near boughs. A bough is followed directly by its own seat
 * call, which puts the butterflies over the needles; grouping the boughs together would let nearer
 * needles and farther insects mix in the wrong order.
 */
function monarca() {
  // Shared by the background blots, the boughs, the seats and the dust. Since arguments are
  // evaluated in the order written, moving a bough changes its depth and also the draws that the
  // following groups get.
  const roll = dice(24)
  // Paints a sagging-free branch that arches slightly upwards, then plants needles along it from
  // x0, y0 to x1, y1. The first point is the thick end: needles shorten towards the second one.
  const bough = (x0: number, y0: number, x1: number, y1: number, thick: number, colours: string[]) => {
    // Needle count follows length, about one per 3.4 units. The bough from 1230, 120 to 720, 250
    // is about 526 long and gets 155 needles. A length of zero gives no needles, so the division
    // below is never reached with it.
    const length = Math.hypot(x1 - x0, y1 - y0)
    return (
      stroke(`M${x0} ${y0} Q${(x0 + x1) / 2} ${(y0 + y1) / 2 - 26} ${x1} ${y1}`, '#4a3024', thick) +
      many(Math.round(length / 3.4), (i) => {
        // Uses the unrounded quotient, and since i stops one short of the rounded count, t stays
        // below 1: with 155 needles the last is at about 0.995.
        const t = i / (length / 3.4)
        // Follows the curve of the branch without evaluating it. A quadratic curve whose control
        // point is 26 above the midpoint rises 13 at its middle, and the sine term gives the same
        // 13 at t = 0.5. Changing the 26 means changing the 13, or the needles float off the wood.
        const [x, y] = [x0 + (x1 - x0) * t, y0 + (y1 - y0) * t - Math.sin(t * Math.PI) * 13]
        // Alternates the side: odd needles go down, as y grows downwards, and even ones go up.
        const d = i % 2 ? 1 : -1
        // The factor falls from 1.1 at the thick end to 0.55 at the tip, so a draw of 40 halfway
        // along gives 40 * 0.825 = 33.
        const l = roll(26, 54) * (1.1 - t * 0.55)
        // The sign of x1 - x0 leans the needles towards the tip whichever way the bough grows. The
        // added 8 makes them droop: with l = 40 on a bough to the right, a lower needle ends 28
        // across and 44 down, an upper one 28 across and 28 up. A vertical bough would give
        // needles with no sideways reach.
        return stroke(
          `M${round(x)} ${round(y)} q${round(Math.sign(x1 - x0) * l * 0.45)} ${round(d * l * 0.3)} ${round(Math.sign(x1 - x0) * l * 0.7)} ${round(d * l * 0.9 + 8)}`,
          pick(colours, roll(0, 99)),
          3.6,
        )
      })
    )
  }
  const needles = ['#1f4a34', '#2f6a44', '#4a8a50', '#7ab05c']
  // Spreads count butterflies along a straight line that the caller lays close to a bough. The
  // line is given separately, so a bough that moves needs its seat moved with it.
  const seat = (x0: number, y0: number, x1: number, y1: number, count: number, s: number) =>
    many(count, (i) => {
      // Splits the line into count equal slots and puts one butterfly somewhere inside its slot,
      // which avoids bare stretches and heaps. With 12 butterflies, i = 3 and a draw of 0.5, t is
      // 3.5 / 12, about 0.29.
      const t = (i + roll(0.1, 0.9)) / count
      // The vertical scatter reaches further down (44) than up (30), so the insects tend to hang
      // below the line. Size varies by a fifth either way round s, and the last draw sets how far
      // the wings are folded.
      return butterfly(
        x0 + (x1 - x0) * t + roll(-16, 16),
        y0 + (y1 - y0) * t + roll(-30, 44),
        s * roll(0.8, 1.2),
        roll(-60, 60),
        roll(0.45, 1),
      )
    })
  // Blur marks distance here: 9 for the trunks and leaves, 4 for the small butterflies, none for
  // the boughs. The light shafts lie between the trunks and the insects, widening downwards: the
  // first is 50 wide at the top and 220 at the bottom. Three large butterflies are placed by hand
  // after the last bough so that nothing but dust and the wash covers them.
  return sheet(
    rect(0, 0, W, H, across('#1a3a38', '#5a8a5c', '#e6dc9a', '#f8ecb4')) +
      glow(940, 130, 700, '#fff3b8', 1) +
      group(
        blur(9),
        many(9, (i) =>
          rect(60 + i * 140, -10, 26 + ((i * 17) % 30), 820, across('#2c4a40', '#4f6f50'), 'opacity="0.65"'),
        ),
        many(46, () =>
          oval(
            roll(0, W),
            roll(0, H),
            roll(20, 70),
            roll(14, 40),
            pick(['#2f5a44', '#7aa05c', '#c9cf7a', '#f0e09a'], roll(0, 99)),
            'opacity="0.4"',
          ),
        ),
      ) +
      many(6, (i) =>
        shape(
          [
            [900 + i * 50, -20],
            [950 + i * 54, -20],
            [300 + i * 190, 820],
            [80 + i * 190, 820],
          ],
          down('#fff8ccaa', '#fff8cc00'),
          `${blur(16)} opacity="0.55"`,
        ),
      ) +
      group(
        blur(4),
        many(34, () => butterfly(roll(60, W), roll(20, 640), roll(0.16, 0.36), roll(-90, 90), roll(0.3, 1))),
      ) +
      bough(1230, 120, 720, 250, 13, needles) +
      seat(1150, 140, 760, 250, 12, 0.5) +
      bough(-20, 330, 620, 470, 20, needles) +
      seat(30, 350, 580, 470, 20, 0.72) +
      bough(1230, 560, 560, 700, 22, needles) +
      seat(1160, 590, 640, 700, 19, 0.86) +
      bough(-20, 640, 380, 780, 24, needles) +
      seat(10, 660, 330, 770, 9, 1.05) +
      butterfly(690, 330, 1.75, 24) +
      butterfly(420, 190, 1.05, -32, 0.8) +
      butterfly(930, 420, 0.9, 60, 0.6) +
      many(60, () => disc(roll(0, W), roll(0, H), roll(1, 4), '#fff8d0', `opacity="${round(roll(0.3, 0.9))}"`)) +
      wash('soft-light', across('#0a2a4a', '#fff0a0'), 0.45),
    { vignette: 0.5 },
  )
}

/**
 * The hammock depends on numbers repeated by hand. Its strings end at 250, 470 and 944, 462, on
 * the trunks of the palms planted at 246 and 930, so moving a palm means moving the string ends
 * and the cloth as well.
 */
function playa() {
  // Used for the specks on the sand alone; the tassels, stripes and strings are computed from
  // their index and don't change with the seed.
  const roll = dice(2)
  // White surf is laid over the water and then mostly hidden by sand with nearly the same edge
  // about 20 units lower, so just a rim of foam stays visible. Shadows go onto the sand before the
  // palms and the hammock, and the striped cloth covers the inner ends of the strings.
  return sheet(
    sky('#3f8fc8', '#8fc8dc', '#f6ead0') +
      clouds(27, 0, 380, '#ffffff', 1.05) +
      glow(860, 260, 520, '#fff3cc', 0.85) +
      hills(16, 400, 40, '#7fa8b8', '#c3d6d0', 0.4, 0) +
      rect(0, 412, W, 260, down('#2a86a8', '#2fa8b8', '#6fd6cc', '#d0f2e0')) +
      surface(4, 414, 220, '#ffffff', 0.6, 0.004, 0.07) +
      surface(9, 414, 160, '#0f5a80', 0.5, 0.005, 0.06) +
      path(
        'M-20 640 Q180 590 420 616 Q700 646 900 590 Q1080 552 1220 566 L1220 820 L-20 820 Z',
        '#ffffff',
        `opacity="0.85" ${blur(3)}`,
      ) +
      path(
        'M-20 660 Q180 610 420 634 Q700 664 900 608 Q1080 570 1220 586 L1220 820 L-20 820 Z',
        down('#d9b98a', '#f6e2b8', '#e8c690'),
      ) +
      surface(6, 600, 210, '#b88a58', 0.35, 0.02, 0.07) +
      stroke('M-20 628 Q180 576 420 602 Q700 630 900 574 Q1080 538 1220 550', '#ffffff', 5, 'opacity="0.7"') +
      group(
        `opacity="0.4" ${blur(5)}`,
        path('M250 756 L520 800 L560 788 L270 748 Z', '#5a3f3a'),
        path('M330 740 Q600 800 860 742 Q600 776 330 740 Z', '#5a3f3a'),
        path('M900 740 L1160 790 L1190 776 L920 730 Z', '#5a3f3a'),
      ) +
      palm(246, 760, 640, '#5a4034', '#1f5a48', -8, 4) +
      palm(930, 742, 600, '#5a4034', '#246350', 12, 9) +
      group('opacity="0.85"', palm(1110, 700, 420, '#7a6a5c', '#4a8070', 16, 12)) +
      // The hammock, with its strings gathered at both trunks.
      many(9, (i) =>
        stroke(
          `M250 470 Q300 ${505 + i * 5} ${356 + i * 2} ${566 + i * 8} M944 462 Q890 ${500 + i * 5} ${834 - i * 2} ${560 + i * 8}`,
          '#f4e6cc',
          1.8,
        ),
      ) +
      path('M350 556 Q600 690 840 550 Q830 640 740 680 Q600 726 450 684 Q366 646 350 556 Z', '#f4ead6') +
      many(9, (i) =>
        path(
          `M${354 + i * 5} ${570 + i * 9} Q600 ${694 + i * 3.6} ${838 - i * 6} ${564 + i * 9} l-2 5 Q600 ${702 + i * 3.6} ${356 + i * 5} ${576 + i * 9} Z`,
          pick(['#e8503f', '#f2b03a', '#2f9aa0', '#e8789c'], i),
        ),
      ) +
      path('M350 556 Q600 690 840 550 Q600 664 350 556 Z', '#5a2f3a', 'opacity="0.5"') +
      many(27, (i) => {
        // Dividing by 26 for 27 tassels puts one at both ends of the fringe, at t = 0 and t = 1.
        const t = i / 26
        // The sine lets the fringe follow the sagging hem. The middle tassel, i = 13, hangs from
        // 595, 706 and is 18 + 1 * 4 = 22 long, whereas the outer ones start at y 682.
        return stroke(
          `M${round(440 + t * 310)} ${round(682 + Math.sin(t * Math.PI) * 24)} v${18 + (i % 3) * 4}`,
          '#f4ead6',
          2.4,
        )
      }) +
      oval(690, 770, 60, 8, '#5a3f3a', 'opacity="0.4"') +
      path('M650 768 Q650 730 684 728 Q720 730 718 768 Z', sphere('#a8c85a', '#5c8a3c', '#2a4a24')) +
      oval(684, 731, 17, 5, '#fff6e0') +
      stroke('M688 730 L708 694', '#e8503f', 4) +
      many(40, () =>
        oval(
          roll(0, W),
          roll(690, 796),
          roll(1.5, 4),
          1.6,
          pick(['#ffffff', '#b88a5c', '#f2c6a0'], roll(0, 99)),
          'opacity="0.8"',
        ),
      ) +
      stroke('M520 200 q14 -12 25 0 q11 -12 25 0 M600 240 q10 -9 18 0 q9 -9 18 0', '#3a5a70', 3) +
      wash('soft-light', across('#1a6a9a', '#ffe9a8'), 0.3),
    { vignette: 0.35 },
  )
}

/**
 * Depth comes from alternating cliffs and haze, with colours and texture growing stronger towards
 * the front. The viaduct, the train and the pines are then painted over the canyon, so their
 * coordinates have to agree with one another: the deck top at 384 is where the wheels rest.
 */
function barranca() {
  // Returns one mountain layer made of three copies of the same outline: a plain gradient and two
  // textured tints. The strength controls just the tints, from 0.12 for the farthest cliff to 0.35
  // for the nearest.
  const cliff = (seed: number, y: number, height: number, top: string, foot: string, strength: number) => {
    const line = ridge(seed, y, height, 0.75)
    // Two bottom corners turn the ridge line into a closed area. Sharing the points keeps the
    // textures exactly on the rock.
    const all: Point[] = [...line, [W + 20, H], [-20, H]]
    // The pale tint uses another seed and four fifths of the strength, so the two patterns differ
    // and the dark one dominates: at 0.35 the pale copy has 0.28.
    return (
      shape(all, down(top, foot)) +
      shape(all, '#3a1420', `${mottle(seed, 0.004, 0.075, 6, 2.9, 4)} opacity="${strength}"`) +
      shape(all, '#ffe0b0', `${mottle(seed + 5, 0.035, 0.005, 6, 3.2, 4)} opacity="${strength * 0.8}"`)
    )
  }
  // A carriage is 106 wide and callers step by 111, which leaves gaps of 5; the fifth one ends at
  // 860, just before the nose at 865. Index 0 selects the green colours and other indexes the red.
  // Wheels centred at 379 with radius 6 reach 385, so they touch the deck.
  const coach = (x: number, i: number) =>
    rect(x, 330, 106, 46, down(i ? '#d8483a' : '#2f6a50', i ? '#8f2430' : '#1c4638'), 'rx="7"') +
    rect(x, 334, 106, 5, '#f6e3b0') +
    many(6, (k) => rect(x + 9 + k * 16, 344, 11, 13, '#fff0c0')) +
    rect(x, 362, 106, 4, '#f6e3b0') +
    [20, 84].map((d) => disc(x + d, 379, 6, '#1c1420')).join('')
  // Centres lie 160 apart. The arches rely on that spacing, since one runs from x + 10 to x + 150,
  // the near edge of the next pier, and on slice(0, 5), because six piers have five gaps.
  const piers = [130, 290, 450, 610, 770, 930]
  // The second haze at 740 comes after the piers and before the deck, so the feet of the viaduct
  // sink into mist while the rails and the train stay clear. The near pines follow the train and
  // may overlap it.
  return sheet(
    sky('#4f86b8', '#a8c3cc', '#ffe0b0') +
      clouds(20, -40, 300, '#fff3e0', 1) +
      glow(300, 160, 520, '#ffe9b8', 0.85) +
      cliff(4, 250, 120, '#a898b4', '#d9b8ac', 0.12) +
      haze(300, 140, '#ffdcb4', 0.65) +
      cliff(11, 350, 110, '#c08a84', '#e0b49c', 0.22) +
      haze(420, 180, '#ffd8b0', 0.6) +
      cliff(17, 480, 120, '#b8644a', '#d99a78', 0.35) +
      haze(620, 260, '#f6cfae', 0.75) +
      path(
        'M490 820 Q560 762 545 712 Q536 672 562 636 Q566 670 576 706 Q606 770 612 820 Z',
        '#6fb0ac',
        'opacity="0.85"',
      ) +
      // Behind the ragged walls, so that they reach the border.
      rect(0, 400, 40, 400, '#8a4434') +
      rect(1160, 400, 40, 400, '#6a3030') +
      group(
        wobble(5, 46, 0.014),
        shape(
          [
            [-20, 380],
            [110, 384],
            [170, 450],
            [190, 560],
            [270, 640],
            [330, 820],
            [-20, 820],
          ],
          across('#6a2f30', '#b8583a', '#d98a5c'),
        ),
        shape(
          [
            [-20, 380],
            [110, 384],
            [170, 450],
            [190, 560],
            [270, 640],
            [330, 820],
            [-20, 820],
          ],
          '#3a1420',
          `${mottle(3, 0.005, 0.06, 6, 2.8)} opacity="0.55"`,
        ),
        shape(
          [
            [1220, 380],
            [960, 386],
            [920, 470],
            [880, 560],
            [800, 660],
            [760, 820],
            [1220, 820],
          ],
          across('#c8683f', '#9c4434', '#5a2630'),
        ),
        shape(
          [
            [1220, 380],
            [960, 386],
            [920, 470],
            [880, 560],
            [800, 660],
            [760, 820],
            [1220, 820],
          ],
          '#3a1420',
          `${mottle(8, 0.005, 0.06, 6, 2.8)} opacity="0.55"`,
        ),
      ) +
      // A stone and steel viaduct carries the train from wall to wall.
      piers
        .map((x, i) => {
          // Heights are matched to piers by position: the outer ones stop at 470 on the walls, the
          // middle ones go down to 800. The exclamation mark merely quiets the type checker, so a
          // seventh pier without a seventh height would produce a broken outline.
          const foot = [470, 640, 800, 800, 700, 470][i]!
          // Six joint lines are written for any pier, and those below its foot get opacity 0. With
          // a foot of 470 the lines at 410 and 462 show and the one at 514 does not.
          return (
            shape(
              [
                [x - 10, 392],
                [x + 10, 392],
                [x + 20, foot],
                [x - 20, foot],
              ],
              across('#e8c8a0', '#a87860', '#6a4448'),
            ) +
            many(6, (k) => rect(x - 14, 410 + k * 52, 28, 2, '#5a3a40', `opacity="${410 + k * 52 < foot ? 0.4 : 0}"`))
          )
        })
        .join('') +
      haze(740, 240, '#f6cfae', 0.5) +
      piers
        .slice(0, 5)
        .map(
          (x) =>
            `<path d="M${x + 10} 420 Q${x + 80} 386 ${x + 150} 420" fill="none" stroke="#6a3a3c" stroke-width="7"/>`,
        )
        .join('') +
      rect(-20, 384, W + 40, 13, down('#8f5a4c', '#4f2c34')) +
      stroke('M-20 383 H1220', '#f0cfa0', 2) +
      many(5, (i) => coach(310 + i * 111, i)) +
      path('M865 330 h70 q28 6 34 46 h-104 Z', down('#d8483a', '#8f2430')) +
      path('M926 336 q20 4 26 24 h-30 Z', '#24304a') +
      rect(866, 362, 100, 4, '#f6e3b0') +
      glow(972, 366, 80, '#fff0c0', 0.9) +
      many(5, (i) => pine(20 + i * 34, 410 + i * 34, 110 + ((i * 37) % 60), '#1f3a30', i * 3)) +
      many(6, (i) => pine(1190 - i * 44, 402 + i * 30, 120 + ((i * 53) % 70), '#1c362e', i * 5 + 2)) +
      path('M700 820 Q860 720 1220 700 L1220 820 Z', '#2a1c24') +
      many(8, (i) => pine(840 + i * 54, 800 - i * 8, 170 + ((i * 61) % 80), '#14261f', i * 11)) +
      stroke('M560 170 q16 -12 28 2 q12 -14 28 -2', '#3a3040', 4) +
      wash('soft-light', across('#ffe0a0', '#3a3a7a'), 0.35),
    { vignette: 0.45 },
  )
}

/**
 * Light enters through a hole cut into the vault: the path holds a second, oval outline, and the
 * even-odd rule leaves that area unpainted. The textured copy must repeat the same path and rule,
 * or it would close the opening. The leaves round the rim come from 36 steps of 0.175, together
 * 6.3, just over a full turn.
 */
function cenote() {
  const roll = dice(33)
  // Placed after the rock, the stalactites and the roots. Its top edge at 420 cuts off whatever
  // hangs lower, so long roots seem to dip into the pool.
  const water = rect(0, 420, W, 390, down('#0f5a78', '#1fa0b4', '#0f6a90', '#07304f'))
  // Shafts of light are painted over the water and under the swimmer, and the ripples round the
  // swimmer come last. The standing figure has its feet at y 470, which is also the top of the
  // planks, so the two numbers belong together.
  return sheet(
    rect(0, 0, W, H, down('#2a3a34', '#16262c', '#0c1a24')) +
      oval(650, 40, 330, 120, outwards('#ffffff', '#f4ffd8', '#a9d07a')) +
      group(
        blur(2),
        many(36, (i) =>
          oval(
            650 + Math.cos(i * 0.175) * 320,
            52 + Math.sin(i * 0.175) * 112,
            52,
            32,
            pick(['#2a5a34', '#4f8a3c', '#8fbc4a', '#1c4028'], i),
          ),
        ),
      ) +
      // The vault, ring below ring.
      path(
        'M-20 -20 H1220 V430 Q1120 380 1080 300 Q1040 170 900 140 Q760 130 650 156 Q520 130 400 150 Q260 170 210 290 Q150 390 -20 430 Z M330 40 a320 112 0 0 0 640 0 a320 112 0 0 0 -640 0 Z',
        across('#3a3f3c', '#8a8468', '#b0a078', '#5c5c50', '#2a302f'),
        'fill-rule="evenodd"',
      ) +
      path(
        'M-20 -20 H1220 V430 Q1120 380 1080 300 Q1040 170 900 140 Q760 130 650 156 Q520 130 400 150 Q260 170 210 290 Q150 390 -20 430 Z M330 40 a320 112 0 0 0 640 0 a320 112 0 0 0 -640 0 Z',
        '#0a1418',
        `fill-rule="evenodd" ${mottle(5, 0.012, 0.02, 6, 2.7, 5)} opacity="0.65"`,
      ) +
      rect(0, 150, W, 290, across('#20302f', '#4a5a50', '#6a7460', '#3a4a44', '#1a2826'), 'opacity="0.7"') +
      rect(0, 150, W, 290, '#0a1418', `${mottle(9, 0.03, 0.006, 6, 2.7, 5)} opacity="0.7"`) +
      many(22, (i) => {
        const x = 40 + i * 53
        // Remainders give uneven lengths from 50 to 179 without using a draw: i = 1 gives 117, and
        // i = 2 gives 134 % 130 = 4, so 54.
        const l = 50 + ((i * 67) % 130)
        // Within 330 units of the middle, the half width of the opening plus a little, the
        // stalactites hang from a level line at 136. Further out their roots follow the sloping
        // vault: at x = 40 the distance is 610 and y becomes 130 + 79.3 = 209.3.
        const y = Math.abs(x - 650) > 330 ? 130 + Math.abs(x - 650) * 0.13 : 136
        // A broad top, 25 units across, narrows to a point at x, y + l, with the control points
        // halfway down pulling both sides inwards.
        return path(
          `M${x - 12} ${y} Q${x - 4} ${y + l * 0.5} ${x} ${y + l} Q${x + 5} ${y + l * 0.5} ${x + 13} ${y} Z`,
          across('#6a6a54', '#2a342f'),
        )
      }) +
      many(26, () => {
        // The range keeps the roots inside the opening, which spans 330 to 970.
        const x = roll(340, 960)
        // Both curve points are relative to the start, so a root falls between 200 and 370 from
        // wherever it begins. The template evaluates its draws from left to right, then come
        // colour and width; reordering them gives other roots.
        return stroke(
          `M${round(x)} ${round(roll(60, 130))} q${round(roll(-14, 14))} ${round(roll(90, 170))} ${round(roll(-10, 10))} ${round(roll(200, 370))}`,
          pick(['#5c6a3c', '#3a4a30', '#8a7a50'], roll(0, 9)),
          round(roll(1.2, 3.6)),
        )
      }) +
      water +
      rect(0, 420, W, 390, '#c8fff4', `${veins(5, 0.007, 0.018, 8)} opacity="0.6"`) +
      surface(8, 420, 390, '#04243a', 0.55, 0.005, 0.03) +
      oval(640, 560, 350, 110, outwards('#d8fff0ee', '#5ae0d888', '#1fa0b400')) +
      path(
        'M-20 400 Q130 430 210 470 Q140 520 -20 520 Z M1220 400 Q1090 430 1010 462 Q1090 530 1220 530 Z',
        down('#4a5448', '#1c2a2c'),
      ) +
      many(4, (i) =>
        shape(
          [
            [500 + i * 70, 30],
            [560 + i * 72, 30],
            [600 + i * 90, 610],
            [400 + i * 90, 610],
          ],
          down('#fffbe0dd', '#e8fff044'),
          `${blur(15)} opacity="0.62"`,
        ),
      ) +
      many(70, () =>
        disc(roll(440, 860), roll(90, 560), roll(0.8, 2.6), '#fffbe0', `opacity="${round(roll(0.4, 1))}"`),
      ) +
      // A swimmer floats in the light.
      `<g transform="translate(650 584) rotate(-6) scale(1.25)">${oval(10, 22, 110, 14, '#043048', `opacity="0.5" ${blur(6)}`)}${stroke('M-40 -2 L-92 -8 L-140 2 M-40 6 L-90 12 L-136 20', '#b07a55', 12)}${stroke('M40 -8 Q70 -40 108 -46 M40 10 Q70 34 106 42', '#b07a55', 10)}${path('M-52 -9 Q0 -18 44 -14 Q54 2 44 16 Q0 18 -52 13 Z', '#e8503f')}${disc(64, 1, 15, '#b07a55')}${path('M62 -15 Q94 -18 92 2 Q92 20 62 17 Q72 2 62 -15 Z', '#1c1210')}</g>` +
      many(4, (i) =>
        oval(
          650,
          588,
          170 + i * 54,
          36 + i * 15,
          'none',
          `stroke="#e8fffa" stroke-width="2.6" opacity="${0.55 - i * 0.12}"`,
        ),
      ) +
      rect(1010, 470, 160, 11, '#8a6a44') +
      many(4, (i) => rect(1020 + i * 44, 480, 8, 60, '#5a4430')) +
      person(1080, 470, 140, STAND, {
        top: '#f0b03a',
        legs: '#2f4a6b',
        shorts: true,
        sleeves: false,
        skin: '#9c6442',
        rim: '#eaffd8',
      }) +
      wash('soft-light', outwards('#e8ffe0', '#5ad0d033', '#04102a'), 0.6),
    { vignette: 0.6 },
  )
}

/**
 * Nothing is random here; variation comes from remainders of the index. House and car are reused
 * for their reflections in the wet ground.
 */
function electrico() {
  // Kept in sheet coordinates, since it is painted directly and also passed to reflection. Lit
  // panes go down before their bars, and the upstairs figure comes after them, standing at y 212,
  // the lower edge of that window (136 + 76). The solar panels are slanted shapes resting on the
  // roof line at 90.
  const house =
    rect(120, 250, 620, 270, across('#f4ece0', '#cdbfb6')) +
    rect(80, 226, 720, 30, '#3a3442') +
    rect(80, 250, 720, 5, '#ffdf9c') +
    rect(420, 110, 560, 130, across('#d9cfc6', '#a89aa0')) +
    rect(396, 90, 620, 26, '#2f2a3a') +
    rect(160, 284, 330, 212, down('#ffe6a8', '#ffc870')) +
    many(4, (i) => rect(160 + i * 108, 284, 7, 212, '#3a3442')) +
    rect(210, 420, 150, 44, '#a8583f') +
    rect(222, 396, 126, 32, '#c8704f') +
    stroke('M420 284 V350', '#3a3442', 3) +
    path('M396 372 L408 348 H432 L444 372 Z', '#fff6dc') +
    glow(420, 370, 150, '#fff0c0', 0.7) +
    rect(460, 136, 470, 76, down('#ffdf9a', '#ffc070')) +
    many(6, (i) => rect(460 + i * 94, 136, 6, 76, '#3a3442')) +
    person(690, 212, 74, STAND, { top: '#5a3a48', legs: '#3a2a3c', skin: '#7a4a38' }) +
    rect(540, 284, 180, 236, across('#9c6a44', '#7a4c30')) +
    many(11, (i) => rect(540 + i * 16.4, 284, 2.4, 236, '#4a2c1c')) +
    rect(740, 250, 300, 270, across('#8a7a84', '#5a5064')) +
    many(17, (i) => rect(752, 276 + i * 14, 276, 9, '#a8949a', 'opacity="0.5"')) +
    many(3, (i) =>
      shape(
        [
          [430 + i * 180, 90],
          [590 + i * 180, 90],
          [620 + i * 180, 60],
          [460 + i * 180, 60],
        ],
        across('#1c3a70', '#5a8ac0'),
      ),
    )
  // The ground is painted over the foot of the house, and the house's reflection over the ground,
  // so reversing those two would hide it. The car's mirror line, 706, equals the y at which the
  // car is placed. The charging cable is the same curve twice, a dark stroke 11 wide under a
  // glowing one of 3, and both copies must change together.
  return sheet(
    sky('#0f3a50', '#2f7f8a', '#a3cdb0', '#f8e4ac') +
      clouds(22, 0, 360, '#e9f0c8', 0.9, 4) +
      hills(10, 450, 120, '#3f6f78', '#a9bc9a', 0.5, 0.15) +
      haze(460, 120, '#f0e4b0', 0.5) +
      tree(60, 540, 360, ['#1a2a38', '#2f4a48', '#6a7a58'], 3, 1) +
      house +
      tree(1120, 540, 420, ['#1a2a38', '#2f4a48', '#7a8458'], 8, -1) +
      rect(0, 516, W, 20, '#2f4a3c') +
      surface(5, 512, 26, '#8aa05c', 0.8, 0.04, 0.1) +
      ground(532, '#7f9490', '#456068', '#1c3440') +
      surface(4, 540, 260, '#ffdcb0', 0.25, 0.008, 0.06) +
      reflection(534, 0.28, 14, house) +
      rect(960, 440, 54, 190, across('#f4f6f8', '#b0b8c8', '#6a7084'), 'rx="9"') +
      rect(969, 456, 36, 50, '#14283a', 'rx="4"') +
      path('M990 464 L978 484 H987 L983 500 L997 478 H988 Z', '#6af0b0') +
      glow(987, 480, 130, '#5af0b0', 0.7) +
      oval(987, 632, 48, 7, '#1a1630') +
      oval(560, 706, 400, 20, '#0d0a1c', `opacity="0.7" ${blur(8)}`) +
      reflection(706, 0.3, 7, car(180, 706, 1.72, '#d8503a')) +
      car(180, 706, 1.72, '#d8503a') +
      stroke('M990 540 Q1080 700 990 726 Q900 740 884 600', '#14121f', 11) +
      stroke('M990 540 Q1080 700 990 726 Q900 740 884 600', '#5af0b0', 3, 'opacity="0.8"') +
      rect(872, 572, 26, 34, '#20243a', 'rx="6"') +
      glow(886, 590, 90, '#5af0b0', 0.85) +
      glow(930, 590, 200, '#fff3d0', 0.45) +
      many(9, (i) =>
        stroke(
          `M${i * 22} 800 q${(i % 5) * 5 - 10} -60 ${(i % 7) * 9 - 20} ${-80 - (i % 4) * 16}`,
          pick(['#3f5f4a', '#5f8058', '#2a4038'], i),
          6,
        ),
      ) +
      wash('soft-light', across('#ffd09a', '#2a2a7a'), 0.3),
    { vignette: 0.5 },
  )
}

/**
 * Builds small makers for gears, jewels, screws and plates, then stacks them like a real movement:
 * large wheels at the back, plates over them, smaller wheels on the plates, and the balance in
 * front.
 */
function relojeria() {
  // Returns a wheel centred on x, y with outer radius r. It calls jewel, which is declared further
  // down; that works because gears are made only once the sheet is being assembled, when jewel
  // already has its value.
  const gear = (x: number, y: number, r: number, teeth: number, colour: string, spokes: number, turn = 0) => {
    const metal = sphere(tone(colour, 0.6), colour, tone(colour, -0.5))
    // The angle from one tooth to the next; 60 teeth give 6 degrees.
    const pitch = (Math.PI * 2) / teeth
    // A tooth contributes four points: up from 92% of the radius to the full radius, along the
    // tip, and back down at 58% of the pitch. The remaining 42% is the gap to the next tooth. With
    // r = 230 the valley lies at 211.6, and 60 teeth make 240 points.
    const edge = Array.from({ length: teeth }, (_, i) => i * pitch + turn).flatMap((a) =>
      (
        [
          [0, 0.92],
          [0.16, 1],
          [0.42, 1],
          [0.58, 0.92],
        ] as const
      ).map(([d, k]) => [Math.cos(a + d * pitch) * r * k, Math.sin(a + d * pitch) * r * k] as Point),
    )
    // Openings between the spokes, written as further closed outlines for the wheel's path. The
    // arc asks for the shorter way round, so an opening must stay under half a turn; that needs at
    // least two spokes.
    const holes = many(spokes, (i) => {
      // Trims 0.13 radians from both ends of a sector, which leaves 0.26 between openings for the
      // spoke. With five spokes and no turn, the first opening runs from 0.13 to about 1.127.
      const [a, b] = [(i / spokes) * 6.283 + turn + 0.13, ((i + 1) / spokes) * 6.283 + turn - 0.13]
      // Turns an angle and a share of the radius into the coordinate pair that path commands
      // expect.
      const p = (q: number, k: number) => `${round(Math.cos(q) * r * k)} ${round(Math.sin(q) * r * k)}`
      // Runs from the hub side out to 74% of the radius, along the rim, and back in. The further
      // 0.14 at the inner corners narrows the opening, so spokes widen towards the hub; the
      // closing line there is straight.
      return `M${p(a + 0.14, 0.3)} L${p(a, 0.74)} A${round(r * 0.74)} ${round(r * 0.74)} 0 0 1 ${p(b, 0.74)} L${p(b - 0.14, 0.3)} Z `
    })
    // Rim and openings share one path, so whoever fills it must set the even-odd rule, as the
    // three uses below do; the openings then come out as holes through which deeper wheels show.
    const outline = `M${edge.map((p) => p.map(round).join(' ')).join(' L')} Z ${holes}`
    // Stacks a blurred shadow, a darker copy shifted by 4 to suggest thickness, the lit face, a
    // thin ring and the hub. The shadow's offset scales with the wheel: 16.1 and 23 for r = 230,
    // so larger wheels seem to stand higher.
    return at(
      x,
      y,
      1,
      `<g transform="translate(${round(r * 0.07)} ${round(r * 0.1)})">${path(outline, '#0a0510', `fill-rule="evenodd" opacity="0.6" ${blur(6)}`)}</g>`,
      `<g transform="translate(1.5 4)">${path(outline, tone(colour, -0.65), 'fill-rule="evenodd"')}</g>`,
      path(outline, metal, 'fill-rule="evenodd"'),
      disc(0, 0, r * 0.84, 'none', `stroke="${tone(colour, 0.6)}" stroke-width="1.6" opacity="0.6"`),
      disc(0, 0, r * 0.2, sphere('#ffffff', '#b9c0cc', '#4a5060')),
      jewel(0, 0, r * 0.1),
    )
  }
  // The radius is that of the red stone; the gold setting reaches half as far again, so a jewel of
  // 21 covers 31.5. The glint sits up and to the left.
  const jewel = (x: number, y: number, r: number) =>
    disc(x, y, r * 1.5, '#f0cf8a') +
    disc(x, y, r, sphere('#ffb0c8', '#d81f4f', '#5c0a24')) +
    disc(x - r * 0.3, y - r * 0.35, r * 0.26, '#ffffff')
  // The slot turns about the screw's own centre, given inside rotate; without it the slot would
  // swing round the corner of the picture. For r = 25 it measures 40 by 6.5.
  const screw = (x: number, y: number, r: number, turn: number) =>
    disc(x + 2, y + 4, r * 1.12, '#0a0510', 'opacity="0.5"') +
    disc(x, y, r, sphere('#b8d0ff', '#3a5ac8', '#141c5c')) +
    `<rect x="${x - r * 0.8}" y="${y - r * 0.13}" width="${r * 1.6}" height="${r * 0.26}" fill="#0a1034" transform="rotate(${turn} ${x} ${y})"/>`
  // Takes an outline in sheet coordinates and paints it four times: shadow, metal, faint grain and
  // bright edge. The seed affects nothing but the grain.
  const plate = (d: string, seed: number) =>
    `<g transform="translate(9 15)">${path(d, '#0a0510', `opacity="0.65" ${blur(9)}`)}</g>` +
    path(d, across('#e8e6ea', '#b4b0bc', '#f2f0f2', '#8f8a9c')) +
    path(d, '#4a4458', `${mottle(seed, 0.05, 0.002, 3, 1.4)} opacity="0.14"`) +
    path(d, 'none', 'stroke="#ffffff" stroke-width="3.4" opacity="0.85"')
  // A spiral round the origin, as coordinate pairs joined by line commands. The leading M is left
  // to the caller, who needs the string three times, for shadow, steel and highlight.
  const spring = Array.from({ length: 260 }, (_, i) => {
    const a = i * 0.15
    // The radius grows evenly with the angle, from 12 to about 120.8 over roughly six turns. At
    // the placement scale of 1.12 that is about 135, well inside the balance wheel, whose inner
    // edge is at 192.5.
    return [Math.cos(a) * (12 + i * 0.42), Math.sin(a) * (12 + i * 0.42)].map(round).join(' ')
  }).join(' L')
  // The centre 640, 460 is repeated in the wheel's shadow, its rings, weights, crossbar and
  // spring, so shifting the balance means changing them together. The two jewels at 905, 240 and
  // 1105, 330 likewise sit on the centres of gears placed above.
  return sheet(
    rect(0, 0, W, H, outwards('#7a5a48', '#3f2a30', '#140c1c')) +
      many(60, (i) => disc(600, 400, 30 + i * 17, 'none', 'stroke="#e8b87a" stroke-width="1.2" opacity="0.2"')) +
      gear(180, 180, 230, 60, '#c9924a', 5) +
      gear(1060, 690, 270, 70, '#b8803c', 6, 0.3) +
      gear(560, 60, 150, 40, '#d0a25c', 4, 0.2) +
      gear(1000, 150, 170, 46, '#a8b0bc', 5, 0.1) +
      gear(150, 660, 190, 52, '#d8aa60', 5, 0.5) +
      plate('M-30 330 Q180 300 300 390 Q410 470 380 590 Q360 700 470 830 L-30 830 Z', 5) +
      plate('M640 -30 Q650 120 760 190 Q900 250 950 370 Q980 470 1230 450 L1230 -30 Z', 8) +
      gear(330, 420, 92, 26, '#c9ced8', 4) +
      gear(905, 240, 110, 30, '#e0b060', 5, 0.14) +
      gear(1105, 330, 74, 20, '#c9ced8', 3) +
      gear(210, 560, 96, 28, '#e0b060', 4, 0.2) +
      // The balance and its blue spring.
      `<g transform="translate(12 18)">${disc(640, 460, 206, 'none', `stroke="#0a0510" stroke-width="30" opacity="0.6" ${blur(9)}`)}</g>` +
      disc(640, 460, 206, 'none', `stroke="${across('#fff0c0', '#d8a04a', '#7a4c1c')}" stroke-width="27"`) +
      disc(640, 460, 217, 'none', 'stroke="#fff6d8" stroke-width="2.4" opacity="0.8"') +
      many(16, (i) => {
        // Sixteen steps of 0.3927 make one full turn, so the weights are evenly spaced.
        const a = i * 0.3927
        // Sitting on the middle of the 27-wide rim, a weight of radius 8 stays within its edges at
        // 192.5 and 219.5.
        return disc(640 + Math.cos(a) * 206, 460 + Math.sin(a) * 206, 8, sphere('#fff6dc', '#c99040', '#5c3810'))
      }) +
      `<g transform="rotate(28 640 460)">${rect(440, 447, 400, 26, across('#f6d890', '#c08a3c', '#f6d890'))}${rect(440, 449, 400, 3, '#fff6dc')}</g>` +
      at(
        640,
        460,
        1.12,
        `<g transform="translate(3 6)">${stroke(`M${spring}`, '#0a0510', 3.4, 'opacity="0.5"')}</g>`,
        stroke(`M${spring}`, '#3f6af0', 3.2),
        stroke(`M${spring}`, '#b0c8ff', 0.9),
      ) +
      plate('M560 830 Q560 640 610 500 Q600 430 640 418 Q684 430 672 500 Q720 640 760 830 Z', 3) +
      jewel(640, 462, 21) +
      screw(655, 700, 25, 30) +
      screw(90, 470, 22, 60) +
      screw(330, 700, 22, -20) +
      screw(770, 90, 23, 10) +
      screw(1130, 130, 24, 75) +
      jewel(905, 240, 15) +
      jewel(1105, 330, 12) +
      wash('soft-light', outwards('#fff0cc', '#ffc07a44', '#0a0a3a'), 0.65) +
      shape(
        [
          [200, -20],
          [420, -20],
          [1000, 820],
          [640, 820],
        ],
        '#ffffff',
        `opacity="0.12" ${blur(40)}`,
      ),
    { vignette: 0.6 },
  )
}

/**
 * A mechanical hand is assembled from points in sheet coordinates. Joints, bones and fingers build
 * on one another, and the fingertips have to meet the pencil, which is placed separately by a move
 * and a turn: 100 units up its axis lies at about 843, 523, close to the listed tips.
 */
function laboratorio() {
  const joint = (x: number, y: number, r: number) =>
    disc(x, y, r, sphere('#8a98b4', '#3a4660', '#141a2c')) +
    disc(x, y, r * 0.45, sphere('#d8f4ff', '#5ac8f0', '#1a5a80'))
  // Three strokes on one line: a dark one 4 wider, leaving an edge of 2 on either side, the pale
  // body, and a thin highlight. The highlight moves with the width, for w = 104 by about 17 to the
  // left and 21 up.
  const bone = (x0: number, y0: number, x1: number, y1: number, w: number) =>
    stroke(`M${x0} ${y0} L${x1} ${y1}`, '#5a6880', w + 4) +
    stroke(`M${x0} ${y0} L${x1} ${y1}`, '#dfe6f0', w) +
    stroke(`M${x0 - w * 0.16} ${y0 - w * 0.2} L${x1 - w * 0.16} ${y1 - w * 0.2}`, '#ffffff', w * 0.3)
  // Points run from the knuckle to the tip. Dropping the first point makes p the end of a segment
  // and points[i] its start. Four points with w = 34 give bones of 34, 31 and 28; joints come
  // afterwards to cover the places where bones meet, and the tip gets none. Fewer than two points
  // yield an empty string.
  const finger = (points: Point[], w: number) =>
    points
      .slice(1)
      .map((p, i) => bone(points[i]![0], points[i]![1], p[0], p[1], w - i * 3))
      .join('') +
    points
      .slice(0, -1)
      .map(([x, y], i) => joint(x, y, w * 0.56 - i * 1.4))
      .join('')
  // The first finger is painted before the forearm and palm, which hide its root; the other three
  // follow the palm and lie over it. All four come after the pencil, so they appear to close round
  // it from the front. The drawing on the paper goes down before the hand's shadow, which
  // therefore darkens it.
  return sheet(
    rect(0, 0, W, 420, across('#1f3a5c', '#5a7a98', '#f0c89a')) +
      group(
        blur(11),
        rect(760, 20, 380, 300, '#fff0cc'),
        rect(940, 20, 14, 300, '#8a7a80'),
        rect(760, 160, 380, 10, '#8a7a80'),
        many(5, (i) => rect(60 + i * 130, 60 + (i % 2) * 30, 100, 70, pick(['#3fb0d0', '#5a6ac0', '#2f8aa0'], i))),
        rect(40, 200, 660, 12, '#24344c'),
        many(14, (i) =>
          rect(60 + i * 44, 140 + (i % 3) * 12, 30, 62, pick(['#c8705a', '#e0b05a', '#4a6a8c', '#d8d0c4'], i)),
        ),
        many(4, (i) => disc(120 + i * 160, 300, 24, '#ffc07a')),
      ) +
      rect(0, 360, W, 450, down('#c9986a', '#a06c48', '#5c3a30')) +
      rect(0, 360, W, 450, '#4a2818', `${mottle(3, 0.004, 0.09, 7, 3.3)} opacity="0.45"`) +
      path('M120 470 L880 410 L1130 760 L210 850 Z', '#1c1018', `opacity="0.5" ${blur(14)}`) +
      path('M120 460 L880 400 L1130 748 L210 838 Z', across('#fffbf0', '#f0e6d6', '#d9cabc')) +
      // On the paper: a house and a tree, half drawn.
      stroke(
        'M330 600 L340 730 L560 706 L540 578 M310 610 L426 500 L566 584 M400 722 L394 650 L440 644 L448 716 M470 636 L510 630 L516 664 L476 668 Z M493 633 L497 666 M640 690 Q650 640 640 596 M660 688 Q664 640 660 596 M590 570 Q570 510 626 498 Q650 450 700 486 Q750 500 720 556 Q712 600 650 600 Q606 606 590 570',
        '#3a3f58',
        4,
      ) +
      stroke('M250 760 Q420 730 600 722 T820 690', '#3a3f58', 3) +
      stroke('M760 480 m-26 0 a26 26 0 1 0 52 0 a26 26 0 1 0 -52 0', '#e08a3a', 4) +
      many(9, (i) => stroke(`M${round(340 + i * 22)} ${600 + i * 2} l-9 24`, '#8a8fa8', 2, 'opacity="0.6"')) +
      stroke('M780 690 Q800 650 790 610', '#3a3f58', 4) +
      group(`opacity="0.4" ${blur(13)}`, path('M790 620 L860 560 L1230 560 L1230 700 L900 690 Z', '#1c1018')) +
      // The pencil, and the hand around it.
      `<g transform="translate(790 608) rotate(-58)">${path('M0 0 L34 -13 L34 13 Z', '#f0d4a8')}${path('M0 0 L11 -4 L11 4 Z', '#20202c')}${rect(34, -13, 300, 9, '#ffd25a')}${rect(34, -4, 300, 9, '#f0a82f')}${rect(34, 5, 300, 8, '#b8701c')}${rect(334, -13, 22, 26, '#c9ced8')}${rect(356, -13, 28, 26, '#e8788a', 'rx="6"')}</g>` +
      finger(
        [
          [1030, 470],
          [960, 566],
          [880, 570],
          [842, 548],
        ],
        34,
      ) +
      bone(1240, 270, 1060, 420, 104) +
      stroke('M1230 300 L1084 420', '#2a3550', 16) +
      disc(1052, 424, 68, sphere('#ffffff', '#c9d3e2', '#5a6684')) +
      path(
        'M960 330 Q1010 300 1080 340 L1110 440 Q1080 500 1010 500 Q960 470 946 400 Z',
        sphere('#ffffff', '#dde4ee', '#7a88a4'),
      ) +
      joint(1036, 412, 27) +
      finger(
        [
          [1000, 476],
          [920, 520],
          [866, 500],
          [838, 520],
        ],
        31,
      ) +
      finger(
        [
          [968, 350],
          [880, 350],
          [840, 420],
          [832, 486],
        ],
        32,
      ) +
      finger(
        [
          [950, 410],
          [880, 430],
          [850, 470],
          [846, 506],
        ],
        30,
      ) +
      glow(1036, 412, 100, '#5ac8f0', 0.6) +
      path('M60 640 L150 610 L180 690 L92 726 Z', '#2f8aa0') +
      many(
        4,
        (i) =>
          `<g transform="translate(${70 + i * 30} ${520 + i * 6}) rotate(${70 + i * 9})">${rect(0, 0, 130, 11, pick(['#d8483a', '#3f8a5c', '#2f62b0', '#e8a03a'], i))}${path('M130 0 L150 5.5 L130 11 Z', '#f0d4a8')}</g>`,
      ) +
      wash('soft-light', across('#0a2a5a', '#ffe0a8'), 0.45),
    { vignette: 0.5 },
  )
}

/**
 * Ranges get darker and lower towards the viewer with haze between them, and a dark gradient at
 * the bottom ties the two rows of pines together.
 */
function volcan() {
  const roll = dice(55)
  // Painted before the volcano, so the mountain covers the foot of the smoke. Its lower end near
  // 680, 150 has to match the summit at 680, 148. The group's blur softens both layers again, on
  // top of the blur the first one already has.
  const plume = group(
    blur(5),
    path(
      'M664 150 Q650 110 690 84 Q740 50 820 56 Q960 40 1240 -30 L1240 60 Q1000 96 860 100 Q740 112 700 154 Z',
      down('#fff0e0', '#e8a89a'),
      `${blur(12)} opacity="0.8"`,
    ),
    path(
      'M660 160 Q650 100 700 74 Q770 40 880 50 Q1040 30 1240 -40 L1240 70 Q980 110 840 112 Q730 120 700 160 Z',
      '#fffaf2',
      `${mottle(6, 0.009, 0.02, 4, 1.6, 5)} opacity="0.9"`,
    ),
  )
  // The village stands between the hills at 612 and those at 690, so the nearer slope can hide its
  // lower edge. In the last row of pines the distance from i = 15 counts: the tree at i = 0 stands
  // 36 higher and is 75 taller, which frames the valley and leaves the middle open.
  return sheet(
    sky('#24386e', '#6a6a9c', '#e0948c', '#ffc48a', '#ffe6b0') +
      clouds(25, 30, 360, '#ffb9a0', 0.9, 5) +
      glow(210, 420, 620, '#ffd48a', 1, 420) +
      plume +
      volcano(680, 148, 1250, 420, '#5f5a88', '#d08f84', '#fff0e4', 8, 0.36) +
      // First sun on the left flank.
      path(
        'M672 152 Q560 250 440 366 Q330 460 200 520 L520 560 Q600 330 672 152 Z',
        '#ffc08a',
        `opacity="0.32" ${blur(34)}`,
      ) +
      glow(672, 150, 90, '#ff9a5a', 0.7) +
      haze(500, 190, '#ffd9ac', 0.9) +
      clouds(5, 400, 200, '#fff0dc', 1.1, 6) +
      sun(150, 452, 26, '#ffd08a') +
      hills(37, 540, 90, '#8a6c8c', '#e8b498', 0.35, 0.15) +
      haze(570, 110, '#ffd6aa', 0.75) +
      hills(44, 612, 70, '#5c5274', '#b88a84', 0.35, 0.2) +
      // A village wakes in the valley.
      many(46, () => {
        // Named because wall, window and glow must share the spot.
        const [x, y] = [roll(380, 900), roll(616, 660)]
        // Even the smallest house, 9 by 7, holds its window: the disc centred 4 across and 5 down
        // with radius 1.9 ends at 6.9. Lowering the size range would push the light outside the
        // wall.
        return (
          rect(x, y, roll(9, 17), roll(7, 11), pick(['#e8c0a4', '#c98a7a', '#f4dcc0'], roll(0, 99))) +
          disc(x + 4, y + 5, 1.9, '#ffe9a0') +
          glow(x + 4, y + 5, 13, '#ffcf7a', 0.7)
        )
      }) +
      at(
        620,
        650,
        0.34,
        rect(-24, -70, 48, 70, '#f4dcc0'),
        path('M-26 -70 Q0 -110 26 -70 Z', '#d8784f'),
        rect(-50, -100, 24, 100, '#f4dcc0'),
        path('M-52 -100 L-38 -126 L-24 -100 Z', '#d8784f'),
      ) +
      haze(640, 70, '#ffd6aa', 0.55) +
      hills(27, 690, 50, '#2f3558', '#2a2848', 0.3, 0.2) +
      many(44, (i) => pine(i * 28 + roll(-8, 8), 712 + roll(-8, 14), roll(60, 110), '#262a4a', i * 3)) +
      haze(690, 80, '#e8a48c', 0.25) +
      rect(0, 680, W, 130, down('#15183100', '#151831', '#0f1126')) +
      many(30, (i) =>
        pine(
          i * 42 + roll(-12, 12),
          770 + roll(-8, 16) + Math.abs(i - 15) * -2.4,
          roll(110, 180) + Math.abs(i - 15) * 5,
          '#151831',
          i * 5,
        ),
      ) +
      stroke(
        'M360 250 q14 -12 25 0 q11 -12 25 0 M430 284 q10 -9 18 0 q9 -9 18 0 M330 300 q9 -8 16 0 q8 -8 16 0',
        '#4a3f60',
        3,
      ) +
      wash('soft-light', across('#ffe0a0', '#3a2a7a'), 0.35),
    { vignette: 0.45 },
  )
}

/**
 * Boats, city and their reflections come from the same makers. The boat maker takes no draws, so
 * calling it again with equal arguments gives the same boat.
 */
function trajineras() {
  // Returns one decorated boat, drawn round the middle of its hull and placed with at. The three
  // colours are used by position for hull, posts and trimmings; the seed shifts the passengers'
  // clothes and hair so that boats differ.
  const boat = (x: number, y: number, s: number, colours: [string, string, string], seed: number) => {
    const arch = many(15, (i) => {
      // Runs from half a turn down to 0, so the flowers go from left to right over the top: i = 0
      // sits at -84, -150, i = 7 at -8, -208 and i = 14 at 68, -150.
      const a = Math.PI * (1 - i / 14)
      return (
        disc(
          -8 + Math.cos(a) * 76,
          -150 - Math.sin(a) * 58,
          12,
          pick([colours[0], '#ffffff', colours[1], '#ffd94a', colours[2]], i),
        ) + disc(-8 + Math.cos(a) * 76, -150 - Math.sin(a) * 58, 4, '#fff3c0')
      )
    })
    // The parts run from back to front. Passengers come before the table, and the hull follows
    // near the end, so it hides their legs below y -28. The flower arch is added after the panel
    // and its rays, whose outer ends it covers.
    return at(
      x,
      y,
      s,
      rect(-150, -128, 8, 112, colours[1]),
      rect(142, -128, 8, 112, colours[1]),
      rect(-58, -128, 6, 112, colours[1]),
      rect(52, -128, 6, 112, colours[1]),
      many(5, (i) =>
        person(
          -112 + i * 54,
          -8,
          96,
          {
            arms: [
              [20, 70],
              [30, 84],
            ],
            legs: [
              [70, 10],
              [76, 6],
            ],
          },
          {
            top: pick(['#f4f1ea', '#e0503c', '#2f6f9c', '#f0b03a', '#7a4a9c'], i + seed),
            legs: '#2a3048',
            skin: pick(['#9c6442', '#7a4a30', '#b8805a'], i),
            longHair: (i + seed) % 2 === 0,
          },
        ),
      ),
      rect(-120, -44, 250, 9, '#f6ead0'),
      many(8, (i) => rect(-108 + i * 32, -55, 7, 12, pick(['#e0503c', '#4f9a5c', '#f0b03a'], i))),
      path('M-176 -128 Q0 -172 176 -128 L170 -116 Q0 -156 -170 -116 Z', colours[0]),
      path('M-176 -128 Q0 -176 176 -128 Q0 -158 -176 -128 Z', tone(colours[0], 0.4)),
      many(12, (i) =>
        path(
          `M${-166 + i * 28} ${-118 - Math.sin(((i + 0.5) / 12) * 3.14) * 21} q14 26 28 0 Z`,
          pick([colours[1], '#fff6e0', colours[2]], i),
        ),
      ),
      path('M-94 -140 Q-86 -216 -8 -218 Q70 -216 78 -140 Q-8 -160 -94 -140 Z', tone(colours[2], -0.1)),
      many(
        8,
        (i) =>
          `<path d="M-8 -148 L${round(-8 + Math.cos(3.14 * (i / 7)) * 70)} ${round(-152 - Math.sin(3.14 * (i / 7)) * 54)}" stroke="${colours[1]}" stroke-width="6"/>`,
      ),
      disc(-8, -158, 17, '#ffd94a'),
      arch,
      path('M-216 -28 L214 -28 L184 12 L-186 12 Z', down(colours[0], tone(colours[0], -0.4))),
      path('M-216 -28 L214 -28 L208 -18 L-210 -18 Z', '#fff3d0'),
      many(13, (i) =>
        path(`M${-186 + i * 30} -12 l10 -6 l10 6 l-10 8 Z`, pick([colours[1], '#ffffff', colours[2]], i)),
      ),
    )
  }
  // Everything stands near the waterline at 436, the line where the string is later mirrored. A
  // part reaching lower would be covered by the water.
  const city =
    group('opacity="0.75"', skyline(44, 420, 330, ['#9fb8c8', '#aec4d0', '#8ca9bc'], { share: 0.35, gap: 15 })) +
    path('M560 420 L574 60 L590 20 L606 60 L622 420 Z', across('#c3d0d8', '#8aa4b8')) +
    many(16, (i) => rect(572, 84 + i * 20, 38, 5, '#ffe0a0', 'opacity="0.7"')) +
    haze(400, 170, '#fbeccf', 0.7) +
    many(21, (i) => tree(i * 62 - 10, 432, 120 + ((i * 43) % 90), ['#1f4a34', '#3f7a44', '#a9c455'], i * 9, -1)) +
    rect(0, 424, W, 14, '#3a4a44')
  // Farther boat first. Their reflections are built in the sheet by calls with the same arguments,
  // so a change to position, scale, colours or seed must be made in both places.
  const boats =
    boat(930, 520, 0.62, ['#2f9ab0', '#f0b03a', '#e8507a'], 1) +
    boat(250, 560, 0.8, ['#f0a02f', '#d83a5a', '#3f8a5c'], 2)
  // Held on its own because its reflection, the pole and the boatman must be painted before it.
  // His feet at 690 lie below the hull's upper edge, about 716 - 28 * 1.28 = 680, so the hull
  // covers them and he seems to stand inside.
  const front = boat(680, 716, 1.28, ['#d8344a', '#f6c23a', '#2f8ac0'], 0)
  // Reflections lie over the water's ripples and under the boats they belong to. The water lilies
  // follow the front boat because they float nearest to the viewer.
  return sheet(
    sky('#4f9cc8', '#a3d0dc', '#fdf0d0') +
      clouds(30, 0, 340, '#ffffff', 1, 3) +
      sun(300, 360, 28, '#ffd48a') +
      city +
      rect(0, 436, W, 370, down('#c3dcc4', '#6fa898', '#2f7272', '#184a54')) +
      reflection(436, 0.65, 9, city) +
      surface(7, 438, 370, '#ffe6c0', 0.55, 0.004, 0.06) +
      surface(3, 438, 370, '#0f3f48', 0.5, 0.005, 0.05) +
      glow(300, 480, 200, '#ffe0a0', 0.7, 44) +
      reflection(528, 0.3, 6, boat(930, 520, 0.62, ['#2f9ab0', '#f0b03a', '#e8507a'], 1)) +
      reflection(570, 0.35, 6, boat(250, 560, 0.8, ['#f0a02f', '#d83a5a', '#3f8a5c'], 2)) +
      boats +
      reflection(730, 0.4, 6, front) +
      stroke('M946 430 L1010 800', '#7a5a3c', 7) +
      person(
        950,
        690,
        200,
        {
          lean: 8,
          arms: [
            [40, 80],
            [52, 96],
          ],
        },
        { top: '#f4f1ea', legs: '#2f3f66', skin: '#8a5638', hat: '#f0d89a', rim: '#ffe0b0' },
      ) +
      front +
      many(9, (i) => oval(40 + i * 27, 770 + (i % 3) * 13, 30, 8, pick(['#4f7a4a', '#6a9a50', '#3a5f42'], i))) +
      many(
        5,
        (i) =>
          disc(50 + i * 42, 760 + (i % 2) * 16, 8, '#c8a0e8') + disc(50 + i * 42, 758 + (i % 2) * 16, 4, '#ffe6ff'),
      ) +
      wash('soft-light', across('#ffe6a0', '#1a5a7a'), 0.3),
    { vignette: 0.45 },
  )
}

/**
 * Shelves, floor, ceiling and lamps share one vanishing point. Depth is a number from 0 in the
 * foreground towards 1 at that point; the corridor stops at 0.93, where the bright end wall is
 * drawn.
 */
function archivo() {
  const to = vanishing(610, 330)
  const roll = dice(61)
  // Builds a whole wall of shelves at sideways position x. Called for -40 and then 1260, it takes
  // draws from the same roll, so the walls get different contents and swapping the calls would
  // exchange them.
  const side = (x: number) => {
    // Equal bays look shorter with distance: the edges fall at 0, 0.231, 0.375, 0.474 and so on.
    // The eleventh bay ends at about 0.767, and behind it the plain back panel carries on to 0.93.
    const depth = (i: number) => 1 - 1 / (1 + i * 0.3)
    // A piece of wall between depths a and b and heights y0 and y1, measured in the foreground.
    // The corners go near top, far top, far bottom, near bottom; another order would twist the
    // shape.
    const panel = (a: number, b: number, y0: number, y1: number, fill: string, more = '') =>
      shape([to(x, y0, a), to(x, y0, b), to(x, y1, b), to(x, y1, a)], fill, more)
    // Shading by depth: -0.34 darkens the nearest bay, and the amount rises to about +0.035 at
    // depth 0.75, so the shelves brighten towards the lit end.
    const light = (t: number, c: string) => tone(c, -0.34 + t * 0.5)
    return (
      panel(0, 0.93, -190, 930, '#2a1c1c') +
      many(11, (i) => {
        const [a, b] = [depth(i), depth(i + 1)]
        return (
          many(7, (j) => {
            // Shelves repeat every 160, the last 16 of which are the board. Row 0 holds things
            // from -190 to -46, and the board under row 6 ends at 930, the floor line.
            const [top, foot] = [-190 + j * 160, -190 + (j + 1) * 160 - 16]
            let drawn = ''
            // Distant bays are so narrow that two wider items suffice, which also keeps the markup
            // shorter.
            const count = i < 6 ? 4 : 2
            for (let k = 0; k < count; k++) {
              // An item leaves 6% of its slot free at either side, so neighbours have a dark gap
              // between them through which the back panel shows.
              const [from, until] = [a + ((b - a) * (k + 0.06)) / count, a + ((b - a) * (k + 0.94)) / count]
              const box = roll() < 0.55
              const c = light(
                a,
                pick(
                  box
                    ? ['#c99a62', '#b8844f', '#d9b07a', '#a87448']
                    : ['#5f7a8c', '#8a4a42', '#d8c8a8', '#4f6a5c', '#c08a3c'],
                  roll(0, 99),
                ),
              )
              // Boxes get the smaller range because their handle ends 96 below the top edge: at
              // most 30 + 96 = 126, still above the foot at 144. Books may start as low as 62 and
              // so vary more in height.
              const high = top + roll(16, box ? 30 : 62)
              // The face comes first, then a lighter strip along the top, then the details that
              // lie on both: label and handle for a box, four dark lines between spines for books.
              drawn +=
                panel(from, until, high, foot, c) +
                panel(from, until, high, high + 9, tone(c, 0.3)) +
                (box
                  ? panel(from + (until - from) * 0.28, from + (until - from) * 0.72, high + 38, high + 72, '#f6ecd6') +
                    panel(from + (until - from) * 0.4, from + (until - from) * 0.6, high + 86, high + 96, tone(c, -0.6))
                  : many(4, (q) =>
                      panel(
                        from + ((until - from) * (q + 1)) / 5,
                        from + ((until - from) * (q + 1.16)) / 5,
                        high,
                        foot,
                        tone(c, -0.5),
                      ),
                    ))
            }
            // The board follows its row, and one upright per bay is added after all seven rows so
            // that it crosses the boards.
            return drawn + panel(a, b, foot, foot + 16, light(a, '#8a8a94'))
          }) + panel(a, a + (b - a) * 0.05, -190, 930, light(a, '#6a6c7c'))
        )
      })
    )
  }
  // Ceiling and floor are cut at the same 0.93 as the walls, so the four surfaces meet round the
  // end wall. The two side calls come before the lamps, whose glow then falls on the shelves.
  return sheet(
    rect(0, 0, W, H, '#1c1418') +
      shape([[0, -200], [W, -200], to(W, -200, 0.93), to(0, -200, 0.93)], '#2f2626') +
      shape([[-40, 930], [1260, 930], to(1260, 930, 0.93), to(-40, 930, 0.93)], down('#d9b07a', '#8a6444', '#3f2a26')) +
      surface(4, 380, 420, '#fff0cc', 0.2, 0.008, 0.05) +
      rect(560, 285, 104, 90, '#fff0c4') +
      side(-40) +
      side(1260) +
      many(8, (i) => {
        // The same kind of spacing as the shelves, started a little way in so that the first lamp
        // isn't at the picture plane: the depths run from about 0.26 to 0.77.
        const t = 1 - 1 / (1 + i * 0.42 + 0.35)
        // Uses the vanishing point's own x, 610, so the lamps hang in one straight line down the
        // corridor.
        const [x, y] = to(610, -190, t)
        // What is left of the depth serves as scale for cord, shade and glow: about 0.74 for the
        // first lamp and 0.23 for the last.
        const s = 1 - t
        return (
          stroke(`M${x} ${round(y - 60 * s)} V${round(y + 60 * s)}`, '#14100f', round(6 * s) + 0.5) +
          path(
            `M${round(x - 70 * s)} ${round(y + 100 * s)} L${round(x - 26 * s)} ${round(y + 58 * s)} h${round(52 * s)} L${round(x + 70 * s)} ${round(y + 100 * s)} Z`,
            '#2f4a48',
          ) +
          oval(x, y + 101 * s, 62 * s, 12 * s, '#fffbe4') +
          glow(x, y + 110 * s, 360 * s, '#ffdf9a', 0.55)
        )
      }) +
      glow(612, 330, 380, '#ffe6ac', 0.75) +
      shape(
        [
          [560, 640],
          [650, 640],
          [700, 790],
          [500, 790],
        ],
        '#1c1210',
        `opacity="0.4" ${blur(9)}`,
      ) +
      person(
        560,
        640,
        300,
        {
          lean: 3,
          head: 14,
          arms: [
            [30, 84],
            [34, 92],
          ],
        },
        {
          top: '#3f5f7a',
          legs: '#2a2a3c',
          skin: '#9c6442',
          back: false,
          turn: 0.5,
          longHair: true,
          coat: true,
          rim: '#ffe9b8',
          rimRight: true,
        },
      ) +
      path('M596 470 L676 456 L684 492 L604 508 Z', '#d9b07a') +
      path('M598 466 L676 452 L678 460 L600 474 Z', '#fffaf0') +
      // A ladder and a cart with folders.
      stroke('M884 760 L820 250 M950 760 L872 250', '#b88a54', 9) +
      many(9, (i) =>
        stroke(`M${round(877 - i * 7)} ${708 - i * 54} L${round(942 - i * 8.3)} ${708 - i * 54}`, '#a07444', 7),
      ) +
      rect(250, 640, 200, 10, '#8a8f9c') +
      rect(250, 740, 200, 10, '#8a8f9c') +
      [258, 436].map((x) => rect(x, 600, 7, 160, '#5f6474') + disc(x + 3, 768, 10, '#1c1a20')).join('') +
      many(7, (i) =>
        rect(
          266 + i * 25,
          580 - (i % 3) * 9,
          21,
          60 + (i % 3) * 9,
          pick(['#c8704a', '#e6d2a8', '#4f7a8a', '#d9a04a'], i),
        ),
      ) +
      rect(276, 676, 140, 64, '#c99a62') +
      rect(320, 696, 50, 24, '#f6ecd6') +
      wash('soft-light', outwards('#fff0c0', '#ffc07a33', '#0a0a2a'), 0.6),
    { vignette: 0.6 },
  )
}

/**
 * Holds the functions themselves, so loading the module draws nothing and a scene is built when
 * its entry is called. Some keys differ from the function names, such as agua-ciudad for
 * trajineras; the key is what a lookup must use.
 */
export const destinos: Drawings = {
  telescopio,
  ballena,
  'mariposa-monarca': monarca,
  playa,
  'barranca-tren': barranca,
  cenote,
  'auto-electrico': electrico,
  relojeria,
  'laboratorio-ia': laboratorio,
  volcan,
  'agua-ciudad': trajineras,
  archivo,
}
