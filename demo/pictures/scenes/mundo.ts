/*
 * Composes six pictures as strings of vector markup, painted in the order in which the pieces are
 * joined. Objects that need a mirror image, such as a hall, a ship or a wall screen, are first
 * built as constants, then placed once in the scene and passed once more to reflection. Receding
 * rows share one scheme: a depth t pulls points towards a vanishing point, and 1 - t scales the
 * sizes at that depth. The exported table at the end holds the functions themselves, so nothing is
 * drawn until one is called.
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
  many,
  mottle,
  oval,
  path,
  pick,
  rect,
  round,
  shape,
  sheet,
  stroke,
  tone,
  vanishing,
  W,
  wash,
  type Drawings,
  type Point,
} from '../draw'
import { person, STAND, WALK } from '../figures'
import { car, clouds, flag, ground, haze, hills, reflection, sky, skyline, sun, surface } from '../scenery'

/**
 * The hall and the masts are finished strings before the scene starts, because each appears twice:
 * upright and mirrored in the floor. A change to either one reaches its reflection by itself.
 */
function cumbre() {
  // The uprights of the glass front stand wider apart to the right, since x grows with i * (32 +
  // 0.9 i): the first gap is about 33, and the gaps keep growing. They rise by 2.6 each to follow
  // the sloping roof. The roof is joined last, so it covers their uneven upper ends. Their lower
  // ends reach down to 552 at the left, below the floor line of 498, and the floor is painted
  // later.
  const hall =
    // A wide roof over a lit glass front.
    path('M150 500 L150 300 L1230 240 L1230 500 Z', down('#ffdf9c', '#f7b768', '#c9854f')) +
    many(4, (i) =>
      path(`M150 ${round(345 + i * 42)} L1230 ${round(300 + i * 54)} v4 L150 ${round(348 + i * 42)} Z`, '#5a4a5c'),
    ) +
    many(25, (i) => rect(150 + i * (32 + i * 0.9), 300 - i * 2.6 - 8, 4 + i * 0.1, 260, '#3f3a55')) +
    many(30, (i) =>
      at(
        180 + i * 36,
        500,
        0.5 + (i % 3) * 0.04,
        path('M-12 0 Q-14 -58 0 -62 Q14 -58 12 0 Z', '#5a3a48'),
        oval(0, -74, 8, 10, '#4a2f3a'),
      ),
    ) +
    path('M60 300 Q600 176 1260 150 L1260 236 Q640 250 120 316 Z', down('#eef1f6', '#a9b6cc', '#5b6a8c')) +
    path('M120 316 Q640 250 1260 236 L1260 250 Q640 266 130 326 Z', '#2c3352')
  // Each entry lists the colours of one flag, two or three of them, and the list also sets the
  // number of masts. The depth and the choice of colours below count back from 9, the last index
  // here, so a longer or shorter list needs that number changed.
  const colours = [
    ['#c8372f', '#f2eee4', '#c8372f'],
    ['#1f5fa8', '#f2c23c'],
    ['#f2eee4', '#2f8a5c', '#1c2b4a'],
    ['#e8a22f', '#a82f3a', '#2a4a86'],
    ['#12694a', '#ece9e2', '#b3202f'],
    ['#2a7fb0', '#f4f1e8', '#2a7fb0'],
    ['#3b3a7c', '#e0503c'],
    ['#f0c23a', '#2f7a4a', '#c8372f'],
    ['#8f2f4a', '#f1ead8'],
    ['#f4f1e8', '#c8372f'],
  ]
  const to = vanishing(1060, 500)
  const masts = colours
    .map((_, i) => {
      // Index 0 is the farthest mast and is painted first, so the nearer flags lie on top. For i =
      // 0 the scale s is 1 / 3.7, about 0.27; for i = 9, t is 0 and s is 1. The gaps between the
      // masts therefore widen towards the viewer.
      const t = 1 - 1 / (1 + (9 - i) * 0.3)
      // Foot and top use the same x and the same t, which keeps the mast upright; only the first
      // point's x is needed. The nearest mast runs from 30 down to 745.
      const [[x, foot], [, top]] = [to(70, 745, t), to(70, 30, t)]
      const s = 1 - t
      return (
        oval(x, foot, 26 * s, 6 * s, '#2a2f48') +
        rect(x - 4.5 * s, top, 9 * s, foot - top, across('#f4f6fa', '#8e9ab2', '#4a5474')) +
        disc(x, top, 8 * s, '#f2d28a') +
        flag(x + 4 * s, top + 16 * s, 290 * s, 176 * s, pick(colours, 9 - i), 0.24)
      )
    })
    .join('')
  // Both reflections must come after the floor, which would otherwise cover them, and the two
  // surface layers then break them up. The carpet, the small figures and the cars follow, and the
  // masts are painted over those. The three walkers in front each get a blurred shadow before the
  // body. In their looks the shared rim and turn stand after the spread, so they would override
  // values of the same name in an entry.
  return sheet(
    sky('#1c2c5e', '#44599a', '#a08fb5', '#f5b794', '#ffd8a0') +
      clouds(11, 0, 420, '#f7b9a0', 0.95, 4) +
      group('opacity="0.6"', skyline(7, 480, 190, ['#5c6494', '#6b6d9c'], { share: 0.3 })) +
      haze(470, 140, '#ffcfa0', 0.5) +
      hall +
      ground(498, '#8f86a8', '#4a4c78', '#232746') +
      reflection(500, 0.6, 12, hall) +
      reflection(640, 0.28, 10, masts) +
      surface(6, 505, 300, '#ffe0b0', 0.3, 0.006, 0.05) +
      surface(3, 505, 300, '#171b38', 0.45, 0.008, 0.05) +
      shape(
        [
          [860, 498],
          [930, 498],
          [900, 800],
          [560, 800],
        ],
        down('#b8324a', '#8a2440', '#5a1830'),
      ) +
      many(6, (i) =>
        person(770 + i * 66 - (i % 2) * 20, 520 + (i % 3) * 8, 62, i % 2 ? STAND : WALK, {
          top: pick(['#20284a', '#5c2f4a', '#33405f'], i),
          legs: '#1a1f3a',
        }),
      ) +
      [car(980, 590, 0.44, '#1b2036'), car(1060, 650, 0.62, '#232a46')].join('') +
      masts +
      (
        [
          [700, 700, 236, { top: '#1f2a4c', legs: '#1a2140', skin: '#a06a48', coat: true }],
          [772, 716, 240, { top: '#9c2f4a', legs: '#241f3c', skirt: '#9c2f4a', skin: '#c08a64', longHair: true }],
          [850, 696, 244, { top: '#35456e', legs: '#1c2342', skin: '#7a4a34', coat: true, hair: '#8a8684' }],
        ] as const
      )
        .map(
          ([x, y, h, look]) =>
            oval(x, y + 2, h * 0.2, h * 0.03, '#1a0a1c', `opacity="0.5" ${blur(4)}`) +
            person(x, y, h, WALK, { ...look, rim: '#ffd9a0', turn: 0.5 }),
        )
        .join('') +
      wash('soft-light', across('#20306a', '#ffcf8a'), 0.35),
    { vignette: 0.5 },
  )
}

function puerto() {
  const boxes = ['#c8452f', '#2f6f9c', '#e0a03a', '#4a8a6a', '#8f3a4a', '#d9d2c4', '#3b4a78', '#d9773a']
  // Stacks are built upwards from the base line y, and w and h are the pitch of the boxes; each
  // box is drawn 1.5 smaller, which leaves a dark joint. The remainder takes 0, 1 or 2 boxes off a
  // column: with seed 3 and 7 rows, the first three columns hold 7, 6 and 5. The lower bound of 1
  // keeps a column from vanishing when rows is small.
  const stack = (x: number, y: number, columns: number, rows: number, w: number, h: number, seed: number) =>
    many(columns, (i) =>
      many(Math.max(1, rows - ((i * 7 + seed) % 3)), (j) => {
        // Neighbours in a row are 5 apart in the colour list and neighbours in a column 3 apart.
        // With eight colours and an index that wraps around, neither step leads back to the same
        // colour, so touching boxes differ. A list of five or three colours would lose that.
        const c = pick(boxes, i * 5 + j * 3 + seed)
        return (
          rect(x + i * w, y - (j + 1) * h, w - 1.5, h - 1.5, down(tone(c, 0.15), tone(c, -0.15))) +
          many(5, (k) => rect(x + i * w + 3 + (k * (w - 4)) / 5, y - (j + 1) * h + 2, 1.2, h - 5, '#00000033'))
        )
      }),
    )
  // Drawn around its foot at (0, 0), with the boom at -262, and then scaled by s: at y = 540 and s
  // = 1.12 the boom hangs near 247. The fifteen zigzags, each 30 wide, run from -210 to 240 and so
  // stay within the boom's own ends. The load and its ropes are part of the crane and move with
  // it.
  const crane = (x: number, y: number, s: number, colour: string) =>
    at(
      x,
      y,
      s,
      stroke('M-60 0 L-44 -250 M60 0 L44 -250 M-52 -120 L52 -120 M-56 -60 L52 -120 M-44 -250 L44 -250', colour, 11),
      stroke('M-220 -262 H250', colour, 13),
      stroke('M-30 -262 L0 -350 L30 -262 M0 -350 L-200 -264 M0 -350 L160 -264', colour, 5),
      rect(96, -300, 70, 34, colour),
      rect(-150, -256, 34, 22, tone(colour, -0.3)),
      stroke('M-140 -236 V-170 M-126 -236 V-170', '#2a2438', 2),
      rect(-166, -170, 66, 26, '#e0a03a'),
      many(15, (i) => stroke(`M${-210 + i * 30} -262 l15 -10 l15 10`, colour, 2.4)),
    )
  // The containers stand on the deck line at 500: fifteen columns of 42 fill the hull from 360 to
  // 990, and the bridge takes the space to the left of them. The hull comes first, so that the
  // pale rail and the dark strip near the waterline lie on it.
  const ship =
    path(
      'M180 500 L1010 500 L1064 470 Q1060 560 1000 606 L250 606 Q196 580 180 500 Z',
      down('#b8372f', '#8a2430', '#4a1a2c'),
    ) +
    path('M180 500 L1010 500 L1064 470 L1062 484 L1012 514 L184 514 Z', '#f4ead8') +
    rect(214, 582, 800, 24, '#2a1c30') +
    stack(360, 500, 15, 7, 42, 22, 3) +
    rect(236, 330, 92, 170, down('#fbf6ea', '#c9bfc0')) +
    many(5, (i) => rect(244, 344 + i * 28, 76, 11, '#3f4a6c')) +
    rect(222, 318, 120, 14, '#f4ead8') +
    rect(262, 276, 34, 44, '#d9683a') +
    stroke('M300 318 V250 M286 268 H316', '#f4ead8', 4)
  const cranes = crane(470, 540, 1.12, '#3a5f70') + crane(800, 540, 1.2, '#2f5264')
  // The far cranes share one faint group and are veiled by haze before the large ones are added.
  // The ship is painted after the cranes and hides their feet at 540. Its hull reaches 606, but
  // the water begins at 600 and covers the last six units, so the ship seems to float. The
  // reflection has to follow the water for the same reason as the ripples: it lies on top of it.
  return sheet(
    sky('#1f5f7c', '#7fb4b4', '#f0d8a0', '#ffecc0') +
      clouds(19, 0, 360, '#fff0cf', 0.95, 4) +
      sun(1010, 380, 36, '#ffcf8a') +
      hills(6, 440, 70, '#7fa3a8', '#e6d8ae', 0.3, 0) +
      group(
        'opacity="0.55"',
        crane(110, 480, 0.62, '#5f8490'),
        crane(250, 480, 0.55, '#6f929a'),
        crane(1120, 480, 0.6, '#6f929a'),
      ) +
      haze(450, 170, '#ffe8b4', 0.65) +
      cranes +
      ship +
      rect(0, 600, W, 210, down('#ecd6a4', '#7fa8a0', '#2a6272', '#153f50')) +
      reflection(602, 0.6, 10, ship + cranes) +
      surface(4, 602, 200, '#ffe2b0', 0.6, 0.004, 0.07) +
      surface(8, 602, 200, '#0f3a4a', 0.5, 0.005, 0.06) +
      glow(1010, 640, 240, '#ffdf9c', 0.8, 60) +
      at(
        160,
        690,
        1,
        path('M-70 -20 L60 -20 L76 -30 Q70 4 50 8 L-56 8 Z', '#2f6f7c'),
        rect(-20, -56, 44, 36, '#f4ead8'),
        rect(-14, -50, 32, 13, '#33405f'),
        rect(-4, -76, 10, 20, '#d9683a'),
      ) +
      at(90, 706, 1, oval(60, 0, 100, 5, '#fff3d8', 'opacity="0.6"')) +
      wash('soft-light', across('#24306a', '#ffd28a'), 0.35),
    { vignette: 0.45 },
  )
}

function bolsa() {
  const roll = dice(41)
  const board = { x: 110, y: 50, w: 980, h: 470 }
  // The curve is computed, not random: a rising trend with two sine waves on top. The trend runs
  // from 0.14 to 0.76 and the waves add at most 0.085 either way, so the values stay between 0 and
  // 1, the range that the board has room for. The divisor 43 is the last index and appears again
  // in point and in the end marker.
  const values = Array.from(
    { length: 44 },
    (_, i) => 0.14 + (i / 43) ** 1.25 * 0.62 + Math.sin(i * 0.75) * 0.055 + Math.sin(i * 1.9) * 0.03,
  )
  // Maps a value to the board, with larger values higher up and a margin of 30 at the sides and
  // the bottom. A value of 0 lands at y = 490 and 1 would land at 90; the first value, 0.14, lands
  // at 434. The x positions go from 140 to 1060.
  const point = (i: number): Point => [
    board.x + 30 + (i / 43) * (board.w - 60),
    board.y + board.h - 30 - values[i]! * (board.h - 70),
  ]
  // Leaves out the leading M and the end so that the same points serve the filled area, the wide
  // blurred line and the sharp line on top of it. The three cannot drift apart.
  const line = values.map((_, i) => point(i).map(round).join(' ')).join(' L')
  const screen =
    rect(board.x - 12, board.y - 12, board.w + 24, board.h + 24, '#070b18', 'rx="6"') +
    rect(board.x, board.y, board.w, board.h, down('#0c2038', '#0a1528')) +
    many(13, (i) => rect(board.x + i * 81, board.y, 1, board.h, '#2f6a8c', 'opacity="0.5"')) +
    many(8, (i) => rect(board.x, board.y + i * 64, board.w, 1, '#2f6a8c', 'opacity="0.5"')) +
    values
      .map((v, i) => {
        const [x, y] = point(i)
        // A bar is green when its value is higher than the one before; an equal value counts as a
        // fall. The first has no predecessor and is set to rising, which also keeps the index from
        // reaching -1.
        const up = i === 0 || v > values[i - 1]!
        const c = up ? '#38d39a' : '#f0605a'
        // Three rolls are taken per bar, in this order: the wick's upper end, its length and the
        // length of the body. The sizes are decoration and do not come from the values; only the
        // position and the colour do. Bodies start 28 below the curve, so the line stays clear of
        // them.
        return (
          rect(x - 1, y + 26 - roll(8, 24), 2, roll(46, 74), c, 'opacity="0.6"') +
          rect(x - 6, y + 28, 12, roll(16, 36), c, 'opacity="0.75"')
        )
      })
      .join('') +
    path(
      `M${line} L${point(43)[0]} ${board.y + board.h} L${point(0)[0]} ${board.y + board.h} Z`,
      down('#ffd26a66', '#ffd26a00'),
    ) +
    stroke(`M${line}`, '#ffcf5a', 16, `opacity="0.5" ${blur(9)}`) +
    stroke(`M${line}`, '#ffe9a8', 6) +
    disc(point(43)[0], point(43)[1], 10, '#fffbe8') +
    glow(point(43)[0], point(43)[1], 110, '#ffdc7a', 0.9)
  // The seed shifts the colours of the three monitors. Screen and trace use the same index in
  // lists of equal length, so each background keeps its matching line colour. Lengthening only one
  // list would mix the pairs.
  const desk = (x: number, y: number, s: number, seed: number) =>
    at(
      x,
      y,
      s,
      many(
        3,
        (i) =>
          rect(-92 + i * 62, -92, 58, 40, '#060a16', 'rx="3"') +
          rect(-89 + i * 62, -89, 52, 34, pick(['#10456a', '#0f5a54', '#3a2a66'], i + seed)) +
          stroke(
            `M${-86 + i * 62} -64 l10 -6 l10 5 l12 -14 l12 3`,
            pick(['#7fe0ff', '#7affc0', '#ffb0e0'], i + seed),
            2,
          ),
      ),
      rect(-110, -50, 220, 12, '#6b4f4a'),
      rect(-110, -38, 220, 60, '#171a30'),
    )
  // Painted from the far wall to the viewer: screen, floor with the mirrored screen, small desks,
  // standing people, large desks, then the two nearest figures. Those two have their feet at 900
  // and 910, while the background ends at 800, so they are cut off by the lower edge. In the
  // middle row the pose repeats every three people, and the long hair goes with the second pose
  // because both test i % 3 === 1.
  return sheet(
    rect(0, 0, W, 800, down('#0a1024', '#101a38', '#1a2244')) +
      screen +
      glow(600, 300, 800, '#2f8ab0', 0.28, 420) +
      ground(560, '#1c3350', '#0f1a34', '#080d1e') +
      reflection(560, 0.45, 12, screen) +
      many(5, (i) => desk(130 + i * 236, 640, 0.86, i)) +
      many(5, (i) =>
        person(
          190 + i * 220,
          700 + (i % 2) * 10,
          236,
          i % 3 === 0
            ? {
                arms: [
                  [10, 150],
                  [4, 8],
                ],
              }
            : i % 3 === 1
              ? {
                  arms: [
                    [-30, 60],
                    [10, 14],
                  ],
                }
              : STAND,
          {
            top: pick(['#2a3b66', '#5a2f4a', '#e6e2d8', '#24445a', '#3a2f5c'], i),
            legs: '#10152a',
            skin: '#8f5c40',
            back: true,
            turn: 0.95,
            rim: '#9fe0ff',
            longHair: i % 3 === 1,
          },
        ),
      ) +
      many(4, (i) => desk(60 + i * 360, 806, 1.5, i + 1)) +
      person(
        350,
        900,
        330,
        {
          arms: [
            [6, 20],
            [30, 150],
          ],
        },
        { top: '#1a2342', legs: '#0c1022', skin: '#7a4a34', back: true, turn: 0.95, rim: '#ffd98a', rimRight: true },
      ) +
      person(830, 910, 320, STAND, {
        top: '#4a2440',
        legs: '#0c1022',
        skin: '#7a4a34',
        back: true,
        longHair: true,
        turn: 0.95,
        rim: '#ffd98a',
      }),
    { vignette: 0.6 },
  )
}

function fabrica() {
  const to = vanishing(640, 290)
  // The bend is an angle in radians, measured from the vertical, that places the elbow; the wrist
  // is then set off from the elbow by 130 to the side. With bend = 0.16 the elbow is near (19,
  // -198) and the wrist near (149, -162). A flip of -1 mirrors the arm by a negative horizontal
  // scale, so a right-hand arm reaches to the left without figures of its own.
  const arm = (x: number, y: number, s: number, flip: number, bend: number) => {
    const [ax, ay] = [Math.sin(bend) * 120, -70 - Math.cos(bend) * 130]
    const [bx, by] = [ax + 130, ay + 30 + bend * 40]
    // Three strokes make one limb: a dark one 5 wider as the outline, the body colour, and a thin
    // light one moved up and sideways by a fifth of the width. They must stay in this order, since
    // each covers part of the one before.
    const bar = (a: Point, b: Point, w: number) =>
      stroke(`M${a.map(round).join(' ')} L${b.map(round).join(' ')}`, '#8f3d12', w + 5) +
      stroke(`M${a.map(round).join(' ')} L${b.map(round).join(' ')}`, '#f08a2a', w) +
      stroke(
        `M${round(a[0] - w * 0.2)} ${round(a[1] - w * 0.2)} L${round(b[0] - w * 0.2)} ${round(b[1] - w * 0.2)}`,
        '#ffc46a',
        w * 0.22,
      )
    // The joint discs are painted after the bars to hide where their ends meet. The light, the
    // bright dot and the sparks share one centre, 18 beside and about 68 below the wrist, at the
    // tip of the tool. The sparks fan out by steps of 0.9 radians and sag because a constant is
    // added to their end height. All of it sits in one group, so scale and mirroring apply to the
    // sparks too.
    return `<g transform="translate(${x} ${y}) scale(${s * flip} ${s})">${path('M-44 0 L-34 -40 L34 -40 L44 0 Z', '#2c3446')}${rect(-28, -74, 56, 38, '#d9701c', 'rx="8"')}${bar([0, -66], [ax, ay], 32)}${bar([ax, ay], [bx, by], 24)}${disc(0, -66, 22, '#39435a')}${disc(0, -66, 9, '#a9b6cc')}${disc(ax, ay, 20, '#39435a')}${disc(ax, ay, 8, '#a9b6cc')}${stroke(`M${round(bx)} ${round(by)} l14 40`, '#39435a', 14)}${stroke(`M${round(bx + 14)} ${round(by + 40)} l4 26`, '#c9d2e0', 6)}${glow(bx + 18, by + 70, 70, '#bfe6ff', 1)}${disc(bx + 18, by + 68, 6, '#ffffff')}${many(16, (i) => stroke(`M${round(bx + 18)} ${round(by + 68)} q${round(Math.cos(i * 0.9) * 26)} ${round(Math.sin(i * 0.9) * 18 - 12)} ${round(Math.cos(i * 0.9) * (40 + (i % 5) * 14))} ${round(Math.sin(i * 0.9) * 26 + 16)}`, i % 2 ? '#ffe2a0' : '#ffb04a', 1.8))}</g>`
  }
  // Listed from far to near because the cars and arms are painted in this order and the near ones
  // have to overlap the far ones. The scale at each depth is 1 - t, so about 0.28, 0.45 and 0.7.
  const depth = [0.72, 0.55, 0.3]
  return sheet(
    rect(0, 0, W, 800, down('#1f2f4a', '#4f6b88', '#a9bccb')) +
      shape([[0, 0], [W, 0], to(W, 0, 0.93), to(0, 0, 0.93)], down('#18243c', '#3f5876')) +
      many(9, (i) => {
        // The scale 1 / (1 + 0.35 i) falls as 1, 0.74, 0.59 and so on, which puts the beams closer
        // together in the distance. The columns below use the same formula and the same count;
        // they must agree, or the columns would no longer stand under their beams.
        const t = 1 - 1 / (1 + i * 0.35)
        return (
          shape([to(0, 0, t), to(W, 0, t), to(W, 26, t), to(0, 26, t)], '#0f1a30') +
          [0.2, 0.5, 0.8]
            .map((k) => {
              const [x, y] = to(W * k, 34, t)
              return (
                rect(x - 90 * (1 - t), y, 180 * (1 - t), 12 * (1 - t), '#f4fbff') +
                glow(x, y, 260 * (1 - t), '#cfeaff', 0.4)
              )
            })
            .join('')
        )
      }) +
      many(9, (i) => {
        const t = 1 - 1 / (1 + i * 0.35)
        return [0, W]
          .map((x) => {
            // Top and foot share x and t, so the column stays upright, and its width of 32 shrinks
            // by the same factor as its height. The first pair, at t = 0, stands on the borders of
            // the picture and is only half visible.
            const [px, top] = to(x, 0, t)
            const [, foot] = to(x, 800, t)
            return rect(px - 16 * (1 - t), top, 32 * (1 - t), foot - top, across('#2a3d5c', '#6b86a3'))
          })
          .join('')
      }) +
      haze(290, 150, '#dbe9f0', 0.7) +
      shape(
        [to(-200, 800, 0), to(1400, 800, 0), to(1400, 800, 0.93), to(-200, 800, 0.93)],
        down('#c3d0d8', '#7f92a6', '#3c4c66'),
      ) +
      shape([[330, 800], [950, 800], to(950, 800, 0.9), to(330, 800, 0.9)], down('#6f8094', '#28344a')) +
      [330, 930]
        .map((x) => shape([[x, 800], [x + 22, 800], to(x + 22, 800, 0.9), to(x, 800, 0.9)], '#f2c23a'))
        .join('') +
      depth
        .map((t, i) => {
          // The x of 640 equals that of the vanishing point, so the line of cars runs straight
          // back and only y changes: t = 0.3 gives about 647. Offsets are multiplied by s, which
          // puts the nearest arms at 640 - 364 = 276 and 640 + 392 = 1032.
          const [x, y] = to(640, 800, t)
          const s = 1 - t
          // Each station is painted as left arm, shadow, car, right arm, so the left arm works
          // from behind the car and the right one in front of it. The bends change with i in
          // opposite directions, which keeps the arms from striking the same pose.
          const c = pick(['#a9bccb', '#b8c6d0', '#c4342e'], i)
          return (
            arm(round(x - 520 * s), round(y), (round(s * 20) / 10) * 0.86, 1, 0.16 + i * 0.1) +
            oval(x, y - 8 * s, 430 * s, 26 * s, '#0d1526', `opacity="0.6" ${blur(5)}`) +
            car(x - 330 * s, y - 40 * s, s * 1.5, c, '#16223a') +
            arm(round(x + 560 * s), round(y + 10 * s), (round(s * 20) / 10) * 0.86, -1, 0.24 - i * 0.06)
          )
        })
        .join('') +
      person(
        1096,
        790,
        330,
        {
          arms: [
            [20, 70],
            [30, 84],
          ],
        },
        { top: '#2f5f9c', legs: '#24385c', skin: '#9c6442', hat: '#f2c23a', rim: '#e8f6ff', turn: 0.6, back: true },
      ) +
      shape(
        [
          [1120, 600],
          [1186, 588],
          [1190, 636],
          [1124, 648],
        ],
        '#10182a',
      ) +
      shape(
        [
          [1126, 606],
          [1180, 595],
          [1184, 630],
          [1130, 641],
        ],
        '#8fdcf0',
      ) +
      wash('soft-light', across('#1a3a6a', '#ffd9a0', '#1a3a6a'), 0.4),
    { vignette: 0.55 },
  )
}

function solar() {
  // The mast is 100 units high and scaled to h. For each blade the move to the hub stands before
  // the rotation, so the blade turns about the hub; the other way round it would swing about the
  // foot of the mast. The turn only sets the starting angle, with the blades 120 degrees apart.
  const turbine = (x: number, y: number, h: number, turn: number) =>
    at(
      x,
      y,
      h / 100,
      path('M-1.7 0 L-0.8 -100 L0.8 -100 L1.7 0 Z', across('#ffffff', '#aeb9c8')),
      many(
        3,
        (i) =>
          `<path transform="translate(0 -100) rotate(${turn + i * 120})" d="M-0.7 0 Q-3.4 -10 -0.4 -50 Q1.6 -20 0.9 0 Z" fill="#f7f8fa"/>`,
      ),
      disc(0, -100, 1.9, '#dfe5ec'),
    )
  const to = vanishing(760, 440)
  const tables = many(9, (k) => {
    // Row k = 0 is the farthest, with a scale of 1 / 4.36 or about 0.23, and k = 8 the nearest,
    // with scale 1. Counting down this way paints the near tables over the far ones.
    const t = 1 - 1 / (1 + (8 - k) * 0.42)
    const s = 1 - t
    return many(7, (i) => {
      const [x, y] = to(-900 + i * 480, 860, t)
      const [w, h, lean] = [430 * s, 180 * s, 60 * s]
      // Turns shares of a panel into picture points: u runs along it, and v from the raised back
      // edge (0) to the front edge (1). The back edge is shifted right by lean, which tilts the
      // panel. In the nearest row, for x = 540, (0, 0) gives (600, 635) and (1, 1) gives (970,
      // 815). Frame, glare and grid lines all go through it and so keep the same slant.
      const cell = (u: number, v: number): Point => [x + u * w + (1 - v) * lean, y - h * 1.25 + v * h]
      // Seven tables span far more than the width of the near rows, yet all seven fit in the
      // farthest one. In the nearest row the first ends at -410 and is skipped, while the second
      // ends at 70 and is kept.
      if (x > W + 20 || x + w + lean < -20) return ''
      // The shadow and legs come first, then the panel over the tops of the legs, then glare, grid
      // and frame. The grid needs only the inner lines, nine across and three along, because the
      // frame draws the border. The fallback widths of 0.3 and 0.5 take over if rounding gives 0,
      // since a line of zero width is not painted.
      return (
        shape(
          [
            [x + w * 0.1, y],
            [x + w * 1.06, y],
            [x + w * 1.2, y + 26 * s],
            [x + w * 0.2, y + 26 * s],
          ],
          '#3a3020',
          'opacity="0.4"',
        ) +
        [0.15, 0.85].map((u) => rect(x + u * w, y - h * 0.4, 9 * s, h * 0.42, '#7d8798')).join('') +
        shape([cell(0, 0), cell(1, 0), cell(1, 1), cell(0, 1)], across('#1c3f7a', '#3f74b0', '#c9b8b0')) +
        shape([cell(0.05, 0), cell(0.36, 0), cell(0.2, 1), cell(-0, 1)], '#ffffff', 'opacity="0.16"') +
        (s > 0.12
          ? many(
              9,
              (j) =>
                `<path d="M${cell((j + 1) / 10, 0)
                  .map(round)
                  .join(' ')} L${cell((j + 1) / 10, 1)
                  .map(round)
                  .join(' ')}" stroke="#b9d0ea" stroke-width="${round(2.2 * s) || 0.3}" opacity="0.7"/>`,
            ) +
            many(
              3,
              (j) =>
                `<path d="M${cell(0, (j + 1) / 4)
                  .map(round)
                  .join(' ')} L${cell(1, (j + 1) / 4)
                  .map(round)
                  .join(' ')}" stroke="#b9d0ea" stroke-width="${round(2.2 * s) || 0.3}" opacity="0.7"/>`,
            )
          : '') +
        stroke(
          `M${cell(0, 0).map(round).join(' ')} L${cell(1, 0).map(round).join(' ')} L${cell(1, 1).map(round).join(' ')} L${cell(0, 1).map(round).join(' ')} Z`,
          '#eef3f8',
          round(5 * s) || 0.5,
        )
      )
    })
  })
  // Each turbine row holds x, foot, height and blade angle and must have all four, because the
  // exclamation marks switch off the check for a missing number. The unequal angles keep the
  // blades from standing in step.
  return sheet(
    sky('#3a6ca3', '#8fb2c9', '#f7cf9c', '#ffe2a8') +
      clouds(31, -20, 380, '#ffe6c9', 0.95, 3.5) +
      sun(900, 372, 32, '#ffdc8f') +
      hills(23, 420, 90, '#7d88a8', '#f0cba4', 0.5, 0.15) +
      haze(430, 120, '#ffe0a8', 0.8) +
      [
        [70, 430, 150, 12],
        [210, 436, 210, 40],
        [400, 432, 170, 75],
        [540, 440, 290, 20],
        [1010, 434, 190, 55],
        [1130, 442, 330, 5],
      ]
        .map(([x, y, h, turn]) => turbine(x!, y!, h!, turn!))
        .join('') +
      ground(438, '#e6c890', '#b9925c', '#7a5f40') +
      surface(9, 440, 360, '#6b7a3c', 0.5, 0.02, 0.08) +
      tables +
      wash('soft-light', across('#2a4a8a', '#ffdf9a'), 0.4),
    { vignette: 0.4 },
  )
}

function monedas() {
  // The coin is a flat cylinder seen at an angle: the face is an oval 0.3 as high as it is wide,
  // and the rim is 0.2 r deep. The rim goes first, and the face then covers its straight upper
  // edge. The notches follow the front half of the oval by angle, so they crowd together at the
  // sides as they would on a round edge.
  const coin = (x: number, y: number, r: number, gold: boolean) => {
    const [light, middle, dark] = gold ? ['#fff0b0', '#e0ac42', '#8a5a1c'] : ['#fbfbf8', '#b9bec6', '#5c6470']
    const edge = across(dark, light, middle, dark)
    return (
      path(`M${x - r} ${y} v${round(r * 0.2)} a${r} ${round(r * 0.3)} 0 0 0 ${r * 2} 0 v${round(-r * 0.2)} Z`, edge) +
      many(17, (i) =>
        rect(
          x - r * Math.cos((i + 0.5) * 0.185),
          y + r * 0.3 * Math.sin((i + 0.5) * 0.185) + 1,
          1.4,
          r * 0.17,
          '#00000038',
        ),
      ) +
      oval(x, y, r, r * 0.3, across(light, middle, dark)) +
      oval(x, y, r * 0.82, r * 0.235, 'none', `stroke="${dark}" stroke-width="1.6" opacity="0.7"`) +
      oval(x - r * 0.1, y - r * 0.02, r * 0.5, r * 0.13, light, 'opacity="0.35"')
    )
  }
  // Coins are laid from the bottom up, each 0.205 r higher, just over the rim's depth, so a thin
  // line of shade stays between them. With r = 70 that is 14.35 against 14. The sine nudges each
  // coin sideways by at most 0.05 r. A silver stack still gets an odd gold coin where i * 5 leaves
  // 3 on division by 7: in a stack of four that is i = 2, the third from below.
  const stack = (x: number, y: number, r: number, count: number, gold: boolean) =>
    oval(x + r * 0.9, y + r * 0.26, r * 1.7, r * 0.36, '#1d0f0a', `opacity="0.55" ${blur(9)}`) +
    many(count, (i) => coin(x + Math.sin(i * 2.3) * r * 0.05, y - i * r * 0.205, r, gold || (i * 5) % 7 === 3))
  // The room sits in one blurred group, so it reads as out of focus behind the table, which starts
  // at 430 and covers its lower part. The two notebook pages share the fold from (742, 484) to
  // (1000, 600) and must be changed together. The pencil is drawn level and turned as a group,
  // shadow included. Stacks farther forward come later, so they may overlap those behind.
  return sheet(
    rect(0, 0, W, 480, across('#ffe6b8', '#c99a78', '#5d4250', '#33273c')) +
      group(
        blur(20),
        rect(60, -20, 330, 400, '#fff6dc'),
        rect(215, -20, 18, 400, '#a87a5c'),
        rect(60, 170, 330, 16, '#a87a5c'),
        rect(720, 90, 420, 16, '#8a5f4a'),
        many(11, (i) =>
          rect(
            730 + i * 36,
            92 - 90 - ((i * 13) % 40) + 30,
            28,
            120,
            pick(['#a8483c', '#3a6f78', '#d9a44a', '#5c4a78'], i),
          ),
        ),
        path('M470 440 Q450 320 520 300 Q590 320 570 440 Z', '#c8694a'),
        many(9, (i) => oval(520 + Math.cos(i) * 70, 230 + Math.sin(i * 2) * 60, 40, 22, '#4f7a4a')),
      ) +
      rect(0, 430, W, 380, down('#b9794a', '#8a5232', '#4c2a1f')) +
      rect(0, 430, W, 380, '#3a1c12', `${mottle(5, 0.003, 0.09, 7, 3.2)} opacity="0.55"`) +
      shape(
        [
          [0, 430],
          [560, 430],
          [900, 810],
          [0, 810],
        ],
        '#ffdf9c',
        `opacity="0.3" ${blur(30)}`,
      ) +
      // An open notebook with ruled lines and a drawn curve.
      path('M610 520 L900 486 L1180 600 L850 690 Z', '#2a1410', `opacity="0.6" ${blur(12)}`) +
      path('M590 500 L890 466 L1180 576 L846 668 Z', '#7a2f38') +
      path('M600 490 Q680 462 742 484 L1000 600 Q930 610 850 656 Z', down('#fffaec', '#e6d6bc')) +
      path('M742 484 Q800 452 886 462 L1170 566 Q1080 566 1000 600 Z', down('#fff6e2', '#d9c6ac')) +
      many(9, (i) =>
        stroke(
          `M${round(640 + i * 26)} ${round(506 + i * 17)} Q${round(716 + i * 26)} ${round(478 + i * 15)} ${round(762 + i * 26)} ${round(498 + i * 11.5)}`,
          '#8fa3b8',
          1.4,
          'opacity="0.7"',
        ),
      ) +
      stroke('M800 500 L850 508 L880 494 L930 520 L962 500 L1040 530 L1070 540', '#c8392f', 4) +
      many(5, (i) => stroke(`M${820 + i * 50} ${530 + i * 10} l40 14`, '#6b7a8c', 2, 'opacity="0.6"')) +
      `<g transform="translate(760 640) rotate(-17)">${rect(0, 12, 300, 12, '#1d0f0a', `opacity="0.5" ${blur(5)}`)}${rect(0, 0, 270, 7, '#f0b83a')}${rect(0, 7, 270, 7, '#c98a1f')}${path('M270 0 L300 7 L270 14 Z', '#efd3a8')}${path('M291 5 L300 7 L291 9 Z', '#20161a')}${rect(-16, 0, 18, 14, '#d97a7a')}</g>` +
      stack(130, 560, 66, 4, false) +
      stack(270, 590, 70, 8, true) +
      stack(430, 630, 76, 14, true) +
      stack(180, 712, 80, 3, true) +
      coin(560, 722, 74, false) +
      wash('soft-light', across('#ffe6b0', '#ffc07a33', '#1a1440'), 0.6),
    { vignette: 0.55 },
  )
}

/**
 * Three scenes are listed under longer names than their functions, so a picture has to be looked
 * up by its key here. A new scene can be reached through this table only once it has an entry.
 */
export const mundo: Drawings = {
  cumbre,
  'puerto-contenedores': puerto,
  'bolsa-grafica': bolsa,
  fabrica,
  'energia-solar': solar,
  'billetes-monedas': monedas,
}
