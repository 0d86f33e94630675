/*
 * Builds seven pictures, each in a function without parameters that joins markup strings from the
 * drawing helpers and hands the result to sheet. Position in the string is the order of painting:
 * a scene starts with the sky, and whatever comes later covers what came before. Small local
 * builders turn a position, a size and often a seed into one object, so that rows of them can be
 * laid from far to near. Varied detail comes from dice with fixed seeds; where several objects
 * share one roll, the order of the calls decides what each of them gets. The table at the end
 * pairs picture names with the functions and calls none of them.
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
  stroke,
  tone,
  vanishing,
  W,
  wash,
  wobble,
  type Drawings,
  type Point,
} from '../draw'
import { person, STAND, WALK } from '../figures'
import { car, cathedral, clouds, ground, haze, hills, ridge, sky, sun, surface, tree, volcano } from '../scenery'

/**
 * The landscape is fitted together by shared coordinates rather than by computed ones. The banks,
 * the rings and the water repeat some of each other's corner points, so a shoreline can be moved
 * only by changing the same numbers in each of them.
 */
function presa() {
  // Hills with the pale ring that the falling water has left.
  const bank = (points: Point[], seed: number) =>
    shape(points, down('#7a8452', '#8f8a5c', '#c9b48a')) +
    shape(points, '#4f6338', `${mottle(seed, 0.05, 0.07, 4, 1.7)} opacity="0.7"`) +
    shape(points, '#a9ac68', `${mottle(seed + 2, 0.07, 0.09, 5, 2.7)} opacity="0.5"`)
  // The outlines passed in start on the bank's lower edge: the left ring reuses (356, 330) and
  // (420, 520) from the left bank, the right one (862, 350) and (800, 520) from the right bank.
  // Its mottle seed is fixed at 4, so both rings are given the same grain settings, unlike the
  // banks, which pass their own seeds.
  const ring = (points: Point[]) =>
    shape(points, down('#e6d3ae', '#cdb48c')) +
    shape(points, '#8a6f50', `${mottle(4, 0.008, 0.05, 2.6, 1.1)} opacity="0.5"`)
  // The wall bulges downwards in the middle, and the straight pieces follow that curve with a
  // sine. The crest runs from 300 at the ends to 324 halfway, and the seventh joint, i = 6, starts
  // at 306 + 20 = 326. Joints stand 42 apart at the top and 38 at the foot, which narrows the wall
  // towards its base. The railing posts use the same trick with 23, so a new curve for the crest
  // needs new sine heights too.
  const wall =
    path('M330 300 Q620 348 900 300 L860 520 Q620 552 372 520 Z', down('#dcd8cf', '#c2bbae', '#8f897f')) +
    path(
      'M338 346 Q620 392 892 346 L866 488 Q620 522 366 488 Z',
      '#7c7263',
      `${mottle(7, 0.05, 0.006, 6, 2.8)} opacity="0.55"`,
    ) +
    path('M350 410 Q620 452 880 410 L866 488 Q620 520 366 488 Z', '#6f6a5e', 'opacity="0.35"') +
    many(13, (i) =>
      stroke(
        `M${round(352 + i * 42)} ${round(306 + Math.sin((i / 12) * Math.PI) * 20)} L${round(386 + i * 38)} 540`,
        '#6d675c',
        1.2,
        'opacity="0.5"',
      ),
    ) +
    path('M322 290 Q620 338 908 290 L908 306 Q620 354 322 306 Z', '#f0ebe0') +
    many(29, (i) => rect(336 + i * 19.4, 280 + Math.sin((i / 28) * Math.PI) * 23, 2.4, 16, '#6b6a68'))
  // The wall goes in before the banks so that they cover its two ends, and the rings follow the
  // banks. The water outline is written twice, once for the colour and once for the light grain,
  // and both copies must stay equal. Each crack in the mud gets its shape from remainders instead
  // of dice: i = 2, j = 1 starts at (99, 760) and moves by (22, 3), (10, 15) and (8, 6). An even j
  // sends the last stretch 22 to the left instead.
  return sheet(
    sky('#6b9cc2', '#b3cdd4', '#f6e0b8') +
      clouds(12, -40, 320, '#fff8ea', 0.85) +
      sun(240, 150, 22, '#ffe9b0') +
      hills(3, 300, 120, '#8c9fae', '#d8cdb4', 0.5, 0.15) +
      hills(15, 350, 90, '#7c8a72', '#cfc19a', 0.45, 0.2) +
      haze(330, 130, '#f6e0b8', 0.6) +
      wall +
      bank(
        [
          [-20, 150],
          [90, 166],
          [200, 236],
          [300, 272],
          [356, 330],
          [392, 420],
          [420, 520],
          [-20, 620],
        ],
        5,
      ) +
      bank(
        [
          [1220, 110],
          [1100, 140],
          [990, 230],
          [900, 276],
          [862, 350],
          [830, 440],
          [800, 520],
          [1220, 640],
        ],
        9,
      ) +
      ring([
        [356, 330],
        [420, 520],
        [470, 545],
        [-20, 690],
        [-20, 480],
        [200, 430],
      ]) +
      ring([
        [862, 350],
        [800, 520],
        [750, 540],
        [1220, 700],
        [1220, 470],
        [1010, 430],
      ]) +
      path(
        'M-20 690 Q240 600 452 532 Q620 560 770 530 Q980 590 1220 690 L1220 820 L-20 820 Z',
        down('#a9c4c0', '#4f8c94', '#23596a'),
      ) +
      path(
        'M-20 690 Q240 600 452 532 Q620 560 770 530 Q980 590 1220 690 L1220 820 L-20 820 Z',
        '#f5ecd0',
        `${mottle(3, 0.006, 0.08, 6, 3)} opacity="0.55"`,
      ) +
      group('opacity="0.4"', rect(560, 560, 120, 200, '#f0e6cf', blur(22))) +
      rect(1012, 300, 30, 300, across('#eee6d6', '#8f887a')) +
      rect(1002, 286, 50, 18, '#d9d0bf') +
      rect(1006, 500, 42, 100, '#00000022') +
      // Cracked mud where there was water.
      path('M-20 820 L-20 716 Q160 700 330 752 Q440 786 470 820 Z', down('#d8bd90', '#9c7a55')) +
      many(9, (i) =>
        many(4, (j) =>
          stroke(
            `M${i * 50 - 10 + j * 9} ${730 + j * 22 + (i % 3) * 4} l${20 + ((i * 7) % 12)} ${8 - ((j * 5) % 13)} l10 ${14 + ((i * 5) % 9)} l${-22 + (j % 2) * 30} 6`,
            '#6b4d33',
            2,
          ),
        ),
      ) +
      person(170, 776, 130, STAND, {
        top: '#c8573c',
        legs: '#33415c',
        skin: '#8a5638',
        back: true,
        hat: '#ead6a4',
        turn: 0.9,
        rim: '#fff0c8',
      }) +
      at(410, 640, 1, path('M-30 0 Q0 12 34 -4 L26 12 L-22 14 Z', '#b23a30')) +
      wash('soft-light', across('#ffe2a0', '#35507a'), 0.4),
    { vignette: 0.4 },
  )
}

function puente() {
  // One outline is filled three times inside a wobbled group: the base colour, then dark and light
  // mottling whose gradients end in colours with alpha 00, so the texture dies away towards the
  // foot. Wobbling the group rather than each shape keeps the three layers on one ragged edge. The
  // light layer uses seed + 3 so that its patches don't repeat the dark ones.
  const slope = (points: Point[], top: string, foot: string, seed: number) =>
    group(
      wobble(seed, 70, 0.012),
      shape(points, down(top, foot)),
      shape(points, down('#0c2a1e', '#0c2a1e00'), `${mottle(seed, 0.04, 0.05, 5, 2.3)} opacity="0.8"`),
      shape(points, down('#d7e08a', '#d7e08a00'), `${mottle(seed + 3, 0.06, 0.07, 6, 3.3)} opacity="0.7"`),
    )
  // The outline is widest at y = 372, the height of the roadway: half a width of 12 at the top, 25
  // at the road and 17 at the foot, each times s. Only the widths follow s; the road height is
  // fixed, so top must stay well above 372 and foot below 400. The two inner panels stop at 356
  // and begin again at 400, leaving the part around the road solid.
  const tower = (x: number, top: number, foot: number, s: number) =>
    shape(
      [
        [x - 12 * s, top],
        [x + 12 * s, top],
        [x + 25 * s, 372],
        [x + 17 * s, foot],
        [x - 17 * s, foot],
        [x - 25 * s, 372],
      ],
      across('#f6efe2', '#c9c6c4', '#7f8a98'),
    ) +
    shape(
      [
        [x - 5 * s, top + 40],
        [x + 5 * s, top + 40],
        [x + 12 * s, 356],
        [x - 12 * s, 356],
      ],
      '#9fb4bf',
    ) +
    shape(
      [
        [x - 10 * s, 400],
        [x + 10 * s, 400],
        [x + 5 * s, foot - 20],
        [x - 5 * s, foot - 20],
      ],
      '#8f9ba0',
      'opacity="0.6"',
    )
  // Each step draws a left and a right cable from the same anchor. The higher the anchor, the
  // farther out the cable lands: with x = 360, reach = 238 and top = 70, i = 0 runs from height 84
  // to x = 122, while i = 14 runs from 196 to about x = 330. That order keeps the cables on one
  // side from crossing. The towers at 360 and 845 have fans ending at 598 and 607, so they almost
  // meet in mid-span.
  const cables = (x: number, reach: number, top: number) =>
    many(15, (i) =>
      stroke(
        `M${x} ${top + 14 + i * 8} L${round(x - reach + i * (reach / 16))} 372 M${x} ${top + 14 + i * 8} L${round(x + reach - i * (reach / 16))} 372`,
        '#f4f1ea',
        1.7,
        'opacity="0.9"',
      ),
    )
  // Haze between the layers pushes each one back. The towers and cables come before the roadway,
  // which covers the cable ends at 372, and the vehicles come after it to stand on top. The dark
  // slopes and trees are painted late because they belong to the near corners and must overlap the
  // valley.
  return sheet(
    sky('#5f96bd', '#a8cbd3', '#f5ecd2') +
      clouds(18, -50, 350, '#ffffff', 1) +
      glow(880, 140, 480, '#fff3cd', 0.8) +
      hills(4, 300, 190, '#8eabb8', '#d9e3d6', 0.75, 0.2) +
      haze(310, 180, '#eef0de', 0.7) +
      hills(9, 390, 150, '#6b9488', '#c5d6c0', 0.65, 0.3) +
      haze(440, 220, '#eaf0dc', 0.85) +
      // Behind the ragged slopes, so that they reach the border.
      rect(0, 370, 50, 430, '#6c9a60') +
      rect(1150, 370, 50, 430, '#5f8f5c') +
      slope(
        [
          [-20, 330],
          [160, 372],
          [280, 470],
          [400, 600],
          [520, 760],
          [560, 820],
          [-20, 820],
        ],
        '#5f8f52',
        '#a9c4a2',
        3,
      ) +
      slope(
        [
          [1220, 300],
          [1080, 366],
          [940, 480],
          [820, 620],
          [720, 760],
          [700, 820],
          [1220, 820],
        ],
        '#4f8050',
        '#a3c0a4',
        8,
      ) +
      haze(690, 280, '#e9f0df', 0.9) +
      clouds(7, 520, 300, '#ffffff', 1, 4) +
      tower(360, 70, 640, 1) +
      tower(845, 70, 640, 1) +
      cables(360, 238, 70) +
      cables(845, 238, 70) +
      rect(-20, 372, W + 40, 8, '#fbf5e6') +
      rect(-20, 380, W + 40, 15, down('#a7a9ad', '#5d6873')) +
      many(60, (i) => rect(i * 21 - 10, 362, 1.6, 11, '#5d6873')) +
      at(
        520,
        372,
        1,
        rect(0, -30, 52, 27, '#c8402f') +
          rect(54, -22, 17, 19, '#f1ead9') +
          [10, 40, 62].map((x) => disc(x, -3, 4.5, '#1b1e26')).join(''),
      ) +
      car(690, 374, 0.11, '#e8b23c') +
      car(210, 374, 0.11, '#39518a') +
      car(930, 374, 0.11, '#f2f0ea') +
      shape(
        [
          [0, 600],
          [50, 640],
          [190, 800],
          [0, 800],
        ],
        '#143322',
      ) +
      shape(
        [
          [1200, 570],
          [1150, 620],
          [1010, 800],
          [1200, 800],
        ],
        '#143526',
      ) +
      slope(
        [
          [-20, 560],
          [100, 600],
          [190, 690],
          [290, 820],
          [-20, 820],
        ],
        '#1f4a33',
        '#10291f',
        12,
      ) +
      slope(
        [
          [1220, 520],
          [1110, 590],
          [1030, 690],
          [930, 820],
          [1220, 820],
        ],
        '#20503a',
        '#0f2a20',
        15,
      ) +
      many(3, (i) => tree(30 + i * 60, 720 + i * 50, 190, ['#12301f', '#27573a', '#6b9448'], i * 5, 1)) +
      many(3, (i) => tree(1180 - i * 56, 690 + i * 56, 190, ['#12301f', '#2b5f3b', '#7ba04c'], i * 7 + 2, -1)) +
      stroke(
        'M640 250 q10 -9 18 0 q9 -9 18 0 M700 280 q7 -6 13 0 q6 -6 13 0 M600 290 q6 -5 11 0 q5 -5 11 0',
        '#2c3f4a',
        2.4,
      ),
    { vignette: 0.45 },
  )
}

/**
 * Houses are laid in thirteen rows from the crest down to the viewer, each row overlapping the one
 * behind it. There is no depth test, so reversing the rows would put the distant houses in front.
 */
function barrio() {
  const walls = [
    '#e4694a',
    '#f0b24a',
    '#4fa7a0',
    '#e88fa0',
    '#f3e3c2',
    '#5c86b8',
    '#c94f6b',
    '#8fb45c',
    '#d98b4a',
    '#9c7fc0',
  ]
  // One roll serves the whole hillside, and each house takes nine values from it in a fixed order,
  // whichever optional parts it ends up with. Adding, dropping or moving one roll call therefore
  // changes that house and those that follow.
  const roll = dice(22)
  // The crest is used twice: to place the houses here and as the top edge of the hill painted
  // beneath them. Both need the same points, otherwise the back row would float or sink.
  const crest = ridge(6, 210, 110, 0.2)
  const rows = many(13, (line) => {
    const t = line / 12
    // House size grows evenly from 34 in the back row to 116 in front, and the number of houses is
    // worked out from it, so small distant houses still fill the width. The step of 0.92 sizes is
    // less than a wide house, which lets neighbours overlap.
    const size = 34 + t * 82
    return many(Math.ceil((W + 80) / (size * 0.92)), (i) => {
      const x = i * size * 0.92 - 40 - roll(0, size * 0.3)
      // Turns x into a position among the crest points, taking -20 to 1220 as the full width: x =
      // 600 gives 620 / 1240 * 160 = 80. The clamp is needed because the first house of a row
      // starts at -40 or farther left, which would give a negative index.
      const lift = crest[Math.max(0, Math.min(160, Math.round(((x + 20) / 1240) * 160)))]![1]
      // The power above 1 crowds the distant rows and spreads the near ones. With a crest height
      // of 210, the back row sits near 244, the middle one at about 515 and the front one near
      // 934, before the random shift of up to 0.16 sizes.
      const y = lift + 34 + t ** 1.35 * (900 - lift) + roll(-0.16, 0.16) * size
      const [w, h] = [size * roll(0.8, 1.12), size * roll(0.72, 1.25)]
      const wall = pick(walls, roll(0, 99))
      // The first value is the strength of the distance veil, falling from 0.62 in the back row to
      // 0 in front. Row 11 still has about 0.052 and gets a faint veil; only row 12 falls under
      // the 0.05 limit and gets none. About one house in six has lit windows, and the choice holds
      // for all windows of that house.
      const [far, lit] = [0.62 * (1 - t), roll() < 0.16]
      const base = tone(wall, 0)
      // Positions are shares of the house, with wy measured upwards from its base. The sill lies
      // at wy - 0.2, exactly the window's lower edge, and sticks out by 0.02 of the width on
      // either side.
      const window_ = (wx: number, wy: number) =>
        rect(x + w * wx, y - h * wy, w * 0.17, h * 0.2, lit ? '#ffe39a' : '#2f3450') +
        rect(x + w * (wx - 0.02), y - h * (wy - 0.2), w * 0.21, h * 0.03, '#ffffff66')
      // The front wall and side face run one size below the base line, so no gap opens before the
      // next row covers them. The roof and the side share the corner at 1.2 widths and 0.9
      // heights; change it in both. A roll below 0.6 gives a door, otherwise a third window takes
      // its place. The veil comes last because it has to tint the whole house.
      return (
        rect(x, y - h, w, h + size, across(tone(base, 0.14), base)) +
        shape(
          [
            [x + w, y - h],
            [x + w * 1.2, y - h * 0.9],
            [x + w * 1.2, y + size],
            [x + w, y + size],
          ],
          tone(base, -0.42),
        ) +
        shape(
          [
            [x, y - h],
            [x + w, y - h],
            [x + w * 1.2, y - h * 0.9],
            [x + w * 0.2, y - h * 0.93],
          ],
          tone(base, 0.45),
        ) +
        window_(0.16, 0.72) +
        window_(0.6, 0.72) +
        (roll() < 0.6 ? rect(x + w * 0.4, y - h * 0.34, w * 0.2, h * 0.36, '#4a2f2a') : window_(0.38, 0.36)) +
        (roll() < 0.3 ? rect(x + w * 0.62, y - h * 1.17, w * 0.2, h * 0.2, '#20232e', `rx="${round(w * 0.05)}"`) : '') +
        (roll() < 0.14
          ? tree(x - 2, y + size * 0.3, size * 1.5, ['#24402e', '#46703f', '#a3b95a'], line * 9 + i, -1)
          : '') +
        (far > 0.05
          ? rect(x - 1, y - h * 1.02, w * 1.22, h + size, '#f2c3a6', `opacity="${round(far * 10) / 26}"`)
          : '')
      )
    })
  })
  // Two corners below the picture close the crest into a solid hill, which shows wherever the
  // houses leave a gap. The washes follow the rows so that the evening light falls on houses and
  // sky alike.
  return sheet(
    sky('#4f7fae', '#a9bccb', '#ffd7a8') +
      clouds(2, -50, 280, '#ffe6cf', 0.95) +
      glow(140, 120, 420, '#ffe1a6', 0.9) +
      hills(11, 180, 90, '#93a4bb', '#d9c3b8', 0.5, 0.1) +
      shape([...crest, [W + 20, H], [-20, H]], '#a07a64') +
      rows +
      wash('soft-light', across('#ffd98a', '#ffb87055', '#2a2a6a'), 0.55) +
      wash('multiply', down('#ffffff', '#ffffff', '#8a7a9c'), 0.6),
    { vignette: 0.5 },
  )
}

function puebla() {
  const roll = dice(5)
  // The houses are 1.1 steps wide, so neighbours overlap and no sky shows between them. The fade
  // is the opacity of a pale sheet over each house, and the calls lower it from 0.5 for the far
  // row to 0 for the nearest. All four calls draw on the same roll, so a different count in one
  // row also alters the rows called after it.
  const roofs = (y: number, size: number, count: number, fade: number) =>
    many(count, (i) => {
      const [x, w, h] = [(i / count) * (W + 60) - 40, ((W + 60) / count) * 1.1, size * roll(0.6, 1.2)]
      const wall = pick(['#d9774f', '#f0d4a4', '#c9a0a0', '#e8b566', '#f4e8d4', '#b9605a'], roll(0, 99))
      return (
        rect(x, y - h, w, h + 70, tone(wall, -0.1)) +
        rect(x, y - h - 5, w, 7, tone(wall, 0.4)) +
        many(3, (j) => rect(x + w * (0.15 + j * 0.28), y - h * 0.7, w * 0.12, size * 0.32, '#4a3a4c')) +
        rect(x, y - h - 5, w, h + 70, '#f0b9a0', `opacity="${fade}"`)
      )
    })
  // Here y is the line where the dome meets its drum, and nearly every other measure is a multiple
  // of r, so one radius resizes the whole tower. The first of the three tiles also colours the cap
  // of the lantern, which ties it to the stripes.
  const dome = (x: number, y: number, r: number, tiles: [string, string, string]) => {
    const slices = many(11, (i) => {
      // Spaces the seams by a sine, as if equal strips were seen on a round body. For r = 150 the
      // middle strip is about 39 wide and the outermost about 10. Strip i ends at edge(i + 1),
      // where the next one begins, so they join without a gap.
      const edge = (k: number) => round(x + Math.sin(((k - 5.5) / 5.5) * 1.45) * r)
      return path(
        `M${x} ${y - r * 1.12} Q${round(x + (edge(i) - x) * 1.04)} ${round(y - r * 0.86)} ${edge(i)} ${y} L${edge(i + 1)} ${y} Q${round(x + (edge(i + 1) - x) * 1.04)} ${round(y - r * 0.86)} ${x} ${y - r * 1.12} Z`,
        pick(tiles, i),
      )
    })
    // The slices are laid over the drum and its cornice, and the dark curved patch on the right
    // and the blurred highlight on the left then make them look round. The lantern's foot at 1.08
    // r lies a little below the dome's tip at 1.12 r, which hides the point where the slices meet.
    // The five arches are centred: they begin at -0.84 r and end at +0.84 r.
    return (
      rect(x - r * 1.02, y, r * 2.04, r * 0.62, across('#fbeeda', '#e0b893', '#9c6a68')) +
      many(5, (i) =>
        path(
          `M${round(x - r * 0.84 + i * r * 0.38)} ${round(y + r * 0.55)} v${round(-r * 0.28)} a${round(r * 0.08)} ${round(r * 0.08)} 0 0 1 ${round(r * 0.16)} 0 v${round(r * 0.28)} Z`,
          '#4a3448',
        ),
      ) +
      rect(x - r * 1.1, y - r * 0.04, r * 2.2, r * 0.1, '#fff3df') +
      slices +
      path(
        `M${x} ${y - r * 1.12} Q${x + r * 1.02} ${y - r * 0.9} ${x + r} ${y} L${x + r * 0.2} ${y} Q${x + r * 0.3} ${y - r * 0.7} ${x} ${y - r * 1.12} Z`,
        '#1c1a4a',
        'opacity="0.28"',
      ) +
      oval(x - r * 0.42, y - r * 0.62, r * 0.16, r * 0.3, '#fffbe8', `opacity="0.5" ${blur(r * 0.07)}`) +
      rect(x - r * 0.17, y - r * 1.46, r * 0.34, r * 0.38, across('#fff3df', '#c99a86')) +
      rect(x - r * 0.05, y - r * 1.4, r * 0.1, r * 0.28, '#4a3448') +
      path(`M${x - r * 0.2} ${y - r * 1.46} Q${x} ${y - r * 1.86} ${x + r * 0.2} ${y - r * 1.46} Z`, tiles[0]) +
      rect(x - 1.5, y - r * 1.95, 3, r * 0.24, '#5a4048') +
      rect(x - r * 0.06, y - r * 1.88, r * 0.12, 3, '#5a4048')
    )
  }
  // The rows of roofs come nearer with each call, and each dome is painted between two of them, so
  // the next row can hide the foot of its drum. The snow is a separate shape on the second
  // mountain and repeats part of that ridge line; the two must be moved together.
  return sheet(
    sky('#4f6fa8', '#a79cc0', '#f3b69a', '#ffdfae') +
      clouds(26, 0, 280, '#ffd3b8', 0.8, 4) +
      glow(1080, 380, 520, '#ffdc9a', 0.9) +
      group(
        blur(5),
        path(
          'M300 178 Q320 110 410 100 Q520 60 640 92 Q560 130 460 136 Q360 150 318 180 Z',
          '#f7dccb',
          'opacity="0.85"',
        ),
      ) +
      volcano(306, 176, 640, 300, '#7d7aa6', '#d9a8a4', '#fdf1ec', 3) +
      path(
        'M560 470 Q680 380 760 300 Q800 262 850 268 Q890 250 930 264 Q980 250 1010 290 Q1100 380 1230 450 L1230 500 Z',
        down('#8581ad', '#dcaea6'),
      ) +
      path(
        'M742 318 Q790 258 850 268 Q890 250 930 264 Q980 250 1022 302 L990 316 L962 296 L930 322 L898 294 L862 326 L826 298 L792 326 Z',
        '#fdf1ec',
        wobble(3, 22, 0.03),
      ) +
      haze(450, 170, '#ffd9b0', 0.85) +
      roofs(486, 44, 22, 0.5) +
      cathedral(560, 500, 190, '#e8c3a4', '#a3786f', '#d9a44a') +
      roofs(540, 60, 15, 0.32) +
      haze(540, 100, '#ffd0a6', 0.4) +
      dome(930, 560, 88, ['#e0a83a', '#f4dc9a', '#2f6f9c']) +
      roofs(640, 84, 11, 0.14) +
      dome(270, 610, 150, ['#2a63a0', '#f3ead2', '#e2a83a']) +
      roofs(770, 92, 8, 0) +
      tree(640, 770, 210, ['#2a3a34', '#4f6b44', '#b4b45c'], 4, 1) +
      tree(1110, 780, 260, ['#2a3a34', '#4f6b44', '#b4b45c'], 9, 1) +
      stroke('M620 190 q9 -8 16 0 q8 -8 16 0 M670 214 q7 -6 12 0 q6 -6 12 0', '#4a4468', 2.4) +
      wash('soft-light', across('#2a3a7a', '#ffd08a'), 0.4),
    { vignette: 0.45 },
  )
}

function queretaro() {
  const [vx, vy] = [60, 560]
  // Equal bays shrink with distance because the pull towards the vanishing point is 1 - 1 / (0.82
  // + 0.2 u). It is 0 at u = 0.9, 0.5 at u = 5.9 and about 0.83 at u = 26. At u = 0 it is
  // negative, which pushes the near end of the wall outwards, past the right border.
  const to = vanishing(vx, vy)
  // The wall in its own measures: u bays into the distance, v from the street (0) to the water channel (1).
  const on = (u: number, v: number, dx = 0): Point => to(1330 + dx, 860 - v * 940, 1 - 1 / (0.82 + u * 0.2))
  // Returns only a closed outline, not a finished shape, so that several outlines can be joined
  // into one path. The cut-out arches below depend on this.
  const line = (points: Point[]) => `M${points.map((p) => p.map(round).join(' ')).join(' L')} Z`
  // The legs stand at i + 0.17 and i + 0.83, and the thirteen arch points run between them from
  // 0.66 up to 0.82 and back, so the curve meets the legs without a step. The shift dx is applied
  // before the perspective: -34 moves a near bay by the full amount and a bay at u = 5.9 by half
  // of it.
  const opening = (i: number, dx = 0) => {
    const arch = Array.from({ length: 13 }, (_, k) => (k / 12) * Math.PI).map((a) =>
      on(i + 0.5 - Math.cos(a) * 0.33, 0.66 + Math.sin(a) * 0.16, dx),
    )
    return line([on(i + 0.17, -0.02, dx), ...arch, on(i + 0.83, -0.02, dx)])
  }
  const bays = Array.from({ length: 26 }, (_, i) => i)
  // Joined with the openings and filled by the even-odd rule, this outline becomes a wall with
  // holes: a point inside both the wall and an arch counts twice and stays empty, so the landscape
  // shows through. With the default fill rule that would depend on the direction in which each
  // outline is drawn.
  const wall = line([on(0, 0), on(0, 1), on(26, 1), on(26, 0)])
  const stone = across('#f7b678', '#e89a68', '#b8655a', '#7a4356')
  // The pale copy shifted by -34 goes in before the stone, which hides all of it but a strip at
  // the right of each opening, the side that faces the low sun. The stone outline is then repeated
  // for the grain. Ledges are drawn only for the twelve nearest piers, at the height where the
  // arches spring.
  return sheet(
    sky('#3f3f7c', '#a0628c', '#f08a6a', '#ffc878') +
      clouds(15, 10, 420, '#ffb08a', 1, 4) +
      sun(250, 470, 34, '#ffcf7a') +
      hills(7, 540, 70, '#a5607c', '#f0a680', 0.3, 0.1) +
      haze(540, 140, '#ffcf8c', 0.7) +
      ground(566, '#d98a68', '#8a4f5c', '#432b48') +
      surface(8, 570, 230, '#ffcf94', 0.35, 0.008, 0.06) +
      many(8, (i) =>
        tree(20 + i * 74, 582 + (i % 3) * 4, 74 + ((i * 31) % 50), ['#3d2b48', '#6b4452', '#d98a5c'], i * 11, -1),
      ) +
      // Piers have a thickness that the sun reaches.
      path(
        line([on(0, 0, -34), on(0, 1, -34), on(26, 1, -34), on(26, 0, -34)]) +
          bays.map((i) => opening(i, -34)).join(''),
        across('#ffe0a0', '#ffc88a', '#f0a070'),
        'fill-rule="evenodd"',
      ) +
      path(wall + bays.map((i) => opening(i)).join(''), stone, 'fill-rule="evenodd"') +
      path(
        wall + bays.map((i) => opening(i)).join(''),
        '#3a1c38',
        `fill-rule="evenodd" ${mottle(4, 0.04, 0.12, 2.4, 0.9)} opacity="0.3"`,
      ) +
      bays
        .slice(0, 12)
        .map((i) => shape([on(i + 0.83, 0.64), on(i + 1.17, 0.64), on(i + 1.17, 0.66), on(i + 0.83, 0.66)], '#ffd9a0'))
        .join('') +
      shape([on(0, 0.93), on(26, 0.93), on(26, 0.955), on(0, 0.955)], '#ffd9a0') +
      shape([on(0, 0.9), on(26, 0.9), on(26, 0.93), on(0, 0.93)], '#4a2440', 'opacity="0.4"') +
      person(430, 690, 124, WALK, { top: '#3a3a6a', legs: '#2a2040', rim: '#ffd9a0' }) +
      person(478, 694, 116, WALK, {
        top: '#b8474a',
        legs: '#3a2848',
        skirt: '#5a2f55',
        longHair: true,
        rim: '#ffd9a0',
      }) +
      at(
        0,
        0,
        1,
        shape(
          [
            [420, 694],
            [500, 698],
            [700, 760],
            [610, 760],
          ],
          '#2a1838',
          'opacity="0.35"',
        ),
      ) +
      wash('soft-light', outwards('#ffe0a0', '#ffb07033', '#2a1a5a'), 0.45),
    { vignette: 0.5 },
  )
}

/**
 * The plant is drawn in units where h is 100, with its root at (0, 0), and at moves and scales it.
 * The middle strand of the tassel reaches -104, so the plant stands slightly taller than h: 208
 * for h = 200. Each plant makes its own dice from the seed, so one plant can be changed without
 * disturbing the others.
 */
function maize(x: number, y: number, h: number, seed: number, colours: [string, string, string]) {
  const roll = dice(seed + 77)
  return at(
    x,
    y,
    h / 100,
    stroke('M0 0 Q1 -50 0 -92', colours[1], 2.6),
    many(9, (i) => {
      // Leaves alternate left and right and climb by 8.6 units, from -12 to about -81. The blade
      // is closed by a second, flatter curve that returns to the stalk 5 units lower, which gives
      // it a thickness.
      const [dir, low, long] = [i % 2 ? 1 : -1, -12 - i * 8.6, roll(24, 38)]
      return path(
        `M0 ${round(low)} Q${round(dir * long * 0.5)} ${round(low - 22)} ${round(dir * long)} ${round(low + roll(-6, 12))} Q${round(dir * long * 0.5)} ${round(low - 13)} 0 ${round(low + 5)} Z`,
        pick(colours, roll(0, 99)),
      )
    }),
    path('M1 -44 Q9 -54 6 -66 Q1 -58 0 -46 Z', '#e8c04a') + stroke('M6 -66 q3 -4 5 -3', '#a8532f', 1.4),
    many(5, (i) => stroke(`M0 -90 L${round(-8 + i * 4)} ${-104 + Math.abs(i - 2) * 3}`, '#e0c078', 1.1)),
  )
}

function maiz() {
  const leaf: [string, string, string] = ['#2f5a2c', '#5c8c38', '#a9c455']
  const rows = many(11, (line) => {
    const t = line / 10
    // Powers above 1 pack the far rows together. The ground line goes from 500 to 840 and the
    // height from 44 to 424; the gap between plants is tied to the height, so the density looks
    // the same at any distance.
    const y = 500 + t ** 1.8 * 340
    const h = 44 + t ** 1.6 * 380
    const gap = h * 0.42
    return (
      many(Math.ceil(W / gap / 2) + 2, (i) =>
        [-1, 1]
          .map((side) => {
            // The plants mirror each other about x = 620 and leave a path of 0.42 h + 8 on either
            // side: about 26 in the far row and 186 in the near one. The path shape in the scene
            // widens about the same line, so both must be moved together.
            const x = 620 + side * (i * gap + h * 0.42 + 8)
            // Plants well outside the picture are dropped to save markup. Seeds within a row
            // differ by plant and by side: row 2, i = 1 gives 36 on the left and 38 on the right.
            // The walker is added after row 7, so three nearer rows can still overlap him, and the
            // hazes of the first seven rows pile up on the farthest one.
            return x > -80 && x < W + 80
              ? maize(
                  x,
                  y + ((i * 7) % 5),
                  h * (0.9 + ((i * 13 + line) % 5) * 0.05),
                  i * 3 + line * 17 + side,
                  line < 4 ? ['#5f7f48', '#84a050', '#c2cc70'] : leaf,
                )
              : ''
          })
          .join(''),
      ) +
      (line === 7
        ? person(622, y + 30, 260, WALK, {
            top: '#f1e8d6',
            legs: '#3a4a68',
            skin: '#8a5638',
            hat: '#f0d89a',
            rim: '#fff0b8',
            turn: 0.8,
            face: true,
          })
        : '') +
      (line < 7 ? haze(y - h * 0.3, h * 1.4, '#ffe2a4', 0.12) : '')
    )
  })
  return sheet(
    sky('#4f86b5', '#a9c8cf', '#ffe3a8') +
      clouds(29, -40, 360, '#fff6e0', 1) +
      sun(890, 300, 28, '#ffe09a') +
      hills(5, 350, 150, '#6b84a0', '#d9cfb4', 0.55, 0.25) +
      hills(17, 420, 80, '#6f8c78', '#d6cc98', 0.4, 0.2) +
      haze(430, 150, '#ffe6b0', 0.85) +
      ground(470, '#b9b06a', '#8a6b42', '#4f3a28') +
      shape(
        [
          [612, 480],
          [634, 480],
          [860, 810],
          [390, 810],
        ],
        down('#d9b880', '#7a5638'),
      ) +
      rows +
      wash('soft-light', outwards('#ffe6a0', '#ffd07033', '#1a3a4a'), 0.5),
    { vignette: 0.45 },
  )
}

function cafe() {
  const roll = dice(14)
  // One roll is shared by all bushes in the scene. A bush with berries takes eighty more values
  // than one without, so switching berries on in one row reshuffles the leaves of the bushes drawn
  // later.
  const bush = (x: number, y: number, s: number, berries: boolean, dark: number) =>
    at(
      x,
      y,
      s,
      oval(0, -30, 74, 44, '#1c4630', blur(5)),
      many(46, () => {
        // The square root spreads the leaves evenly over the oval. Without it they would crowd
        // around the middle, since equal steps of r cover less area near the centre.
        const [a, r] = [roll(0, 6.28), Math.sqrt(roll())]
        const [lx, ly, turn] = [Math.cos(a) * r * 62, -44 + Math.sin(a) * r * 42, roll(-60, 60)]
        // Leaves above -50 choose from index 1 upwards, lower ones from 0 to 2.4, which stops
        // short of the palest colour at index 3. The crown therefore looks sunlit and the
        // underside stays dark.
        return `<path transform="translate(${round(lx)} ${round(ly)}) rotate(${round(turn)})" d="M-15 0 Q0 -9 16 0 Q0 9 -15 0 Z" fill="${tone(pick(['#1f4a30', '#2f6a3c', '#4c8a45', '#8ab45c'], ly < -50 ? roll(1, 4) : roll(0, 2.4)), -dark)}"/>`
      }),
      berries
        ? many(20, () =>
            disc(
              roll(-48, 48),
              roll(-74, -12),
              roll(3, 4.6),
              pick(['#d4322a', '#b3201f', '#f0703a', '#e8b23c'], roll(0, 99)),
            ),
          )
        : '',
    )
  // Spreads the bushes from 40 left of the picture to 40 beyond its right border, while the row
  // sinks by almost 60 s and waves by 14 s. The count must be at least 2, because a single bush
  // would divide 0 by 0.
  const line = (y: number, s: number, count: number, berries: boolean) =>
    many(count, (i) =>
      bush(
        (i / (count - 1)) * (W + 80) - 40 + roll(-12, 12),
        y + Math.sin(i * 1.3) * 14 * s + (i / count) * 60 * s,
        s,
        berries,
        0,
      ),
    )
  const basket = (x: number, y: number, s: number) =>
    at(
      x,
      y,
      s,
      path('M-22 -26 L22 -26 L16 2 Q0 6 -16 2 Z', '#b98448') +
        many(4, (i) => stroke(`M-21 ${-20 + i * 6} H21`, '#7a4f28', 1.6)) +
        oval(0, -26, 22, 6, '#8f2a22') +
        many(9, (i) => disc(-16 + i * 4, -28 + (i % 3) * 2, 3.4, pick(['#d4322a', '#e8562f', '#b3201f'], i))),
    )
  // Rows of bushes, pickers and haze alternate on purpose. Each picker is painted after the row
  // behind and before the row in front, so that the nearer bushes hide the legs, and each basket
  // follows its picker to lie over the body. Only the three nearest rows carry berries.
  return sheet(
    sky('#8fb0b8', '#cfdcd6', '#f7efda') +
      glow(330, 120, 520, '#fff6d8', 0.9) +
      hills(13, 230, 170, '#8eaab0', '#dfe7dc', 0.4, 0.12) +
      clouds(4, 130, 260, '#ffffff', 1.1, 3) +
      hills(21, 330, 140, '#6b9488', '#cfdccb', 0.4, 0.25) +
      clouds(9, 250, 240, '#f4f7f0', 0.85, 3) +
      hills(2, 430, 100, '#4f8062', '#b6cdb0', 0.3, 0.3) +
      haze(440, 160, '#f2f4e6', 0.7) +
      many(6, (i) => tree(60 + i * 220, 470 + (i % 2) * 20, 230, ['#3f6652', '#648a68', '#a9bf86'], i * 7, -1)) +
      haze(470, 150, '#f2f4e6', 0.55) +
      ground(470, '#b9d0b4', '#5f8a62', '#2f5a3c', '#1c3a28') +
      line(480, 0.42, 22, false) +
      haze(490, 90, '#f2f4e6', 0.5) +
      line(530, 0.62, 16, false) +
      person(
        930,
        590,
        190,
        {
          lean: 8,
          arms: [
            [50, 80],
            [40, 76],
          ],
        },
        { top: '#e0a03c', legs: '#3a4a68', skin: '#8a5638', hat: '#efd9a0', rim: '#fffbe0' },
      ) +
      basket(948, 530, 0.8) +
      line(610, 0.86, 12, true) +
      person(
        440,
        720,
        330,
        {
          lean: 9,
          head: 12,
          arms: [
            [52, 84],
            [38, 92],
          ],
        },
        {
          top: '#c23f5a',
          legs: '#2f3d5c',
          skin: '#9c6442',
          hat: '#f3dfa8',
          longHair: true,
          rim: '#fffbe0',
          skirt: '#2f5f80',
        },
      ) +
      basket(470, 586, 1.35) +
      line(720, 1.2, 9, true) +
      line(850, 1.9, 6, true) +
      haze(560, 260, '#f2f4e6', 0.2),
    { vignette: 0.4 },
  )
}

/**
 * The keys are the names by which a picture is asked for, and some differ from the function's
 * name, so renaming a function need not touch its key. The shorthand entries are the exception:
 * there the function name is the key.
 */
export const estados: Drawings = {
  presa,
  'puente-sierra': puente,
  'vivienda-barrio': barrio,
  'puebla-centro': puebla,
  queretaro,
  'maiz-campo': maiz,
  cafe,
}
