/*
 * Builds seven sports pictures as SVG markup and exports them in one table keyed by picture name.
 * Each drawing function joins the strings returned by the drawing, figure and scenery helpers and
 * hands the result to sheet. Later markup paints over earlier markup, so the order of the + terms
 * is the depth order, from the far background to the foreground and the final colour washes.
 * Positions are mostly literals laid out around a centre near x 600, so changing W or H alone
 * would not rescale a scene. Where something is held in a hand, reach is asked for the hand's
 * position first, and the object is placed from that.
 */
import {
  across,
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
  stroke,
  tone,
  veins,
  W,
  wash,
  type Drawings,
  type Point,
} from '../draw'
import { person, reach, row, RUN, type Look, type Pose } from '../figures'
import { clouds, haze, sky, skyline, sun, surface } from '../scenery'

/** A full stand seen from afar: specks of clothes and faces over a dark slope. */
const audience = (
  points: Point[],
  seed: number,
  base: string,
  specks = ['#d8443a', '#3f7fc0', '#e0b040', '#3fa070', '#f4f1ea', '#e8c0a0'],
) =>
  shape(points, base) +
  specks
    .map((colour, i) => shape(points, colour, `${mottle(seed + i * 7, 0.11, 0.17, 7, 4, 1)} opacity="0.62"`))
    .join('')

/**
 * Stacks two halos, a thin horizontal streak and twelve lamps in two rows of six. All offsets are
 * multiplied by s, so the lamp block keeps its proportions: at s = 1 it runs from x - 33 to x +
 * 32. Strength dims only the halos and the streak; the lamps stay fully white.
 */
const floodlight = (x: number, y: number, s: number, strength = 1) =>
  glow(x, y, 330 * s, '#dcecff', 0.55 * strength) +
  glow(x, y, 120 * s, '#ffffff', 0.95 * strength) +
  oval(x, y, 420 * s, 5 * s, outwards('#ffffffcc', '#ffffff00'), `opacity="${strength}"`) +
  many(12, (i) => disc(x - 33 * s + (i % 6) * 13 * s, y - 8 * s + Math.floor(i / 6) * 14 * s, 5.4 * s, '#ffffff'))

/**
 * Ground markings and players are given in pitch coordinates and pass through on, which gives them
 * all the same perspective. The stands, roof and crowd use sheet coordinates directly, so moving
 * the pitch means adjusting those by hand.
 */
function estadio() {
  // Corners in the order far left, far right, near right, near left. The same numbers are written
  // out again inside on, so both must change together or the glow laid over the grass will no
  // longer match the stripes and lines.
  const pitch: Point[] = [
    [300, 432],
    [900, 432],
    [1230, 690],
    [-30, 690],
  ]
  // Maps pitch coordinates to the sheet: u runs 0 to 1 from left to right, v runs 0 to 1 from the
  // far edge to the near edge. Thus on(0, 0) gives [300, 432] and on(1, 1) gives [1230, 690].
  const on = (u: number, v: number): Point => {
    // Foreshortening: k is still 0 at v = 0 and 1 at v = 1, but lags in between. For v = 0.5 it is
    // 0.26 / 0.76, about 0.342, so halfway down the pitch lands at y 520 rather than 561, and the
    // far half looks smaller.
    const k = (v * 0.52) / (1 - v * 0.48)
    // Slides x from its place on the far edge to its place on the near edge by k. For u = 0, v =
    // 0.5 that is 300 - 330 * 0.342, about 187; u = 0.5 stays at 600 for any v.
    return [300 + 600 * u + (-30 + 1260 * u - (300 + 600 * u)) * k, 432 + 258 * k]
  }
  // Joins points that are already in sheet coordinates and does not close the path, so an outline
  // must repeat its first point at the end, as the touchline call does. The width is the same near
  // and far.
  const line = (points: Point[], width = 2.4) =>
    stroke(`M${points.map((p) => p.map(round).join(' ')).join(' L')}`, '#f4fbf0', width, 'opacity="0.85"')
  // Samples 33 points including both ends, so a full turn finishes where it started and the
  // outline closes. The radius is measured in v; the u part is cut to 0.62 of it because one unit
  // of u spans a longer side of the pitch. Each point goes through on, which flattens the circle
  // in perspective.
  const ring = (u: number, v: number, r: number, from = 0, until = Math.PI * 2) =>
    Array.from({ length: 33 }, (_, i) => from + ((until - from) * i) / 32).map((a) =>
      on(u + Math.cos(a) * r * 0.62, v + Math.sin(a) * r),
    )
  // One generator serves both the players and the white specks over the stands. The players draw
  // from it first, so changing their number or the order of these calls also changes the specks.
  const roll = dice(8)
  // Sorted from far to near so that closer players overlap those behind them. The index after
  // sorting also picks the kit, so the two teams alternate by depth, with eleven in one and ten in
  // the other.
  const players = Array.from({ length: 21 }, () => ({ u: roll(0.08, 0.92), v: roll(0.08, 0.92) })).sort(
    (a, b) => a.v - b.v,
  )
  // Upper tier first, then the dark band between y 322 and 344, then the lower tier, and last the
  // two side wedges, which cover the lower tier's ends. Each call has its own seed so that the
  // speck patterns differ from stand to stand.
  const stands =
    audience(
      [
        [-20, 150],
        [240, 214],
        [960, 214],
        [1220, 150],
        [1220, 330],
        [930, 330],
        [270, 330],
        [-20, 330],
      ],
      3,
      '#39487c',
    ) +
    shape(
      [
        [-20, 322],
        [1220, 322],
        [1220, 344],
        [-20, 344],
      ],
      '#0d1430',
    ) +
    audience(
      [
        [-20, 344],
        [1220, 344],
        [1220, 560],
        [910, 424],
        [290, 424],
        [-20, 560],
      ],
      21,
      '#3f5088',
    ) +
    audience(
      [
        [-20, 344],
        [190, 344],
        [300, 424],
        [-20, 640],
      ],
      31,
      '#37467a',
    ) +
    audience(
      [
        [1220, 344],
        [1010, 344],
        [900, 424],
        [1220, 640],
      ],
      37,
      '#37467a',
    )
  // Stairways run down both tiers and curved lines mark the seat rows. The row ends are 24 apart
  // while the control points are only 14 apart, so the curves flatten downwards: the top row goes
  // from y 166 at the ends to 202 in the middle, the bottom one only from 310 to 316.
  const aisles =
    many(19, (i) => {
      // Each stairway leans towards x 600 as it descends and is broken between y 322 and 348 to
      // leave the dark band clear. For x = 0 it reaches 30 at the end of the upper tier, restarts
      // at 36 and finishes at 264.
      const x = i * 67
      return stroke(
        `M${x} 206 L${round(600 + (x - 600) * 0.95)} 322 M${round(600 + (x - 600) * 0.94)} 348 L${round(600 + (x - 600) * 0.56)} 424`,
        '#10183a',
        3.4,
        'opacity="0.75"',
      )
    }) +
    many(7, (i) =>
      stroke(
        `M-20 ${round(196 + i * 19 - (6 - i) * 5)} Q600 ${round(238 + i * 14)} 1220 ${round(196 + i * 19 - (6 - i) * 5)}`,
        '#10183a',
        1.6,
        'opacity="0.45"',
      ),
    )
  // The grass bands are equal steps of v, so on makes them about 10 high at the far edge and 33 at
  // the near edge. Stripes, glow, lines, goals and players must stay in that order, or the grass
  // would hide the markings and the markings would cross the players.
  return sheet(
    sky('#070d24', '#152450', '#33508a') +
      clouds(5, 0, 260, '#5f7fb8', 0.7, 3) +
      stands +
      aisles +
      wash('multiply', across('#4a5aa0', '#ffffff', '#4a5aa0'), 0.65, 140, 420) +
      // The roof with its lights.
      path('M-20 -20 H1220 V96 Q600 196 -20 96 Z', down('#0b1230', '#1c2a56')) +
      path('M-20 96 Q600 196 1220 96 L1220 108 Q600 210 -20 108 Z', '#7f9ad0') +
      many(17, (i) =>
        stroke(
          `M${i * 75} -10 L${round(600 + (i * 75 - 600) * 0.86)} ${round(146 - ((i - 8) / 8) ** 2 * 48)}`,
          '#31457c',
          3,
        ),
      ) +
      many(14, (i) => {
        // The roof edge is a quadratic curve, 146 high in the middle and 50 less at its ends, so
        // the squared term lets the lamps follow it. A lamp at x 600 has its top at 158, and the
        // one at x 60 at about 117.5.
        const x = 60 + i * 83
        return (
          rect(x - 18, 158 - ((x - 600) / 600) ** 2 * 50, 36, 9, '#ffffff') +
          glow(x, 164 - ((x - 600) / 600) ** 2 * 50, 120, '#dcecff', 0.75)
        )
      }) +
      many(8, (i) => {
        // Beams start 28 wide just under the roof edge and open to 260 at y 600, with the foot
        // moved 45 per cent of the way to the centre. The beam at x 100 therefore lands around x
        // 325.
        const x = 100 + i * 143
        return shape(
          [
            [x - 14, 165 - ((x - 600) / 600) ** 2 * 50],
            [x + 14, 165 - ((x - 600) / 600) ** 2 * 50],
            [x + (600 - x) * 0.45 + 130, 600],
            [x + (600 - x) * 0.45 - 130, 600],
          ],
          down('#e4f0ff55', '#e4f0ff00'),
          blur(12),
        )
      }) +
      many(160, () => disc(roll(0, W), roll(210, 560), roll(0.8, 2), '#ffffff', `opacity="${round(roll(0.4, 1))}"`)) +
      shape(
        [
          [268, 424],
          [932, 424],
          [1300, 716],
          [-100, 716],
        ],
        '#a8453a',
      ) +
      many(14, (i) =>
        shape([on(0, i / 14), on(1, i / 14), on(1, (i + 1) / 14), on(0, (i + 1) / 14)], i % 2 ? '#2f8f4a' : '#3fa85a'),
      ) +
      shape(pitch, outwards('#d9ffd055', '#d9ffd000')) +
      line([on(0.02, 0.02), on(0.98, 0.02), on(0.98, 0.98), on(0.02, 0.98), on(0.02, 0.02)]) +
      line([on(0.5, 0.02), on(0.5, 0.98)]) +
      line(ring(0.5, 0.5, 0.17)) +
      [0, 1]
        .map((k) => {
          // Turns a distance from the goal line into u for either end, so one set of box outlines
          // serves both goals. A distance of 0.15 gives 0.17 on the left and 0.83 on the right.
          const u = (d: number) => (k ? 0.98 - d : 0.02 + d)
          return (
            line([on(u(0), 0.22), on(u(0.15), 0.22), on(u(0.15), 0.78), on(u(0), 0.78)]) +
            line([on(u(0), 0.37), on(u(0.055), 0.37), on(u(0.055), 0.63), on(u(0), 0.63)])
          )
        })
        .join('') +
      [0, 1]
        .map((k) => {
          // The feet of the far and near posts. The far post rises 24 and the near one 30, which
          // gives the crossbar the same perspective as the ground.
          const [a, b] = [on(k ? 0.98 : 0.02, 0.42), on(k ? 0.98 : 0.02, 0.6)]
          return stroke(
            `M${a.map(round).join(' ')} v-24 L${round(b[0])} ${round(b[1] - 30)} V${round(b[1])}`,
            '#ffffff',
            3.4,
          )
        })
        .join('') +
      players
        .map(({ u, v }, i) => {
          // The ground point shared by the figure and its three shadows, which fan left, straight
          // down and right from the feet. They are drawn before the person so that the body covers
          // where they meet.
          const [x, y] = on(u, v)
          // Figures grow linearly with v, from about 26 at the far limit of 0.08 to about 44 at
          // the near limit of 0.92.
          const h = 24 + v * 22
          return (
            many(3, (k) =>
              stroke(
                `M${round(x)} ${round(y)} l${round([-0.6, 0, 0.6][k]! * h)} ${round(h * 0.16)}`,
                '#12381f',
                3,
                'opacity="0.4"',
              ),
            ) +
            person(x, y, h, RUN, {
              top: i % 2 ? '#d8342f' : '#f4f4f0',
              legs: i % 2 ? '#f4f4f0' : '#1f3f8a',
              shorts: true,
              sleeves: false,
              skin: '#9c6442',
            })
          )
        })
        .join('') +
      disc(640, 540, 3.4, '#fff') +
      haze(400, 200, '#c9dcff', 0.22) +
      floodlight(70, 60, 1.1) +
      floodlight(1130, 60, 1.1) +
      // Supporters in front of us, against the light.
      row(4, 690, 27, ['#0d1228', '#131a38', '#2a1226'], ['#080b1a', '#10142a'], -20, 1220, 0.42) +
      path('M260 640 Q420 590 560 642 L556 672 Q420 622 266 670 Z', '#12694a') +
      path('M360 616 Q420 604 470 614 L468 644 Q420 634 362 646 Z', '#f0ece0') +
      path('M470 614 Q520 622 560 642 L556 672 Q520 652 468 644 Z', '#b3202f') +
      row(9, 764, 38, ['#070a1a', '#0d1229', '#1c0d1e'], ['#04060f', '#090c1c'], -20, 1220, 0.4) +
      many(
        3,
        (i) =>
          rect(180 + i * 390, 606 + (i % 2) * 14, 17, 27, '#d9ecff', 'rx="3"') +
          glow(188 + i * 390, 620 + (i % 2) * 14, 40, '#d9ecff', 0.6),
      ),
    { vignette: 0.6 },
  )
}

/**
 * The ball, its trail and the flying turf in gol have fixed positions, so changing these angles
 * moves the kicking leg without moving any of them.
 */
const KICK: Pose = {
  lean: -16,
  head: 4,
  arms: [
    [-70, -40],
    [64, 80],
  ],
  legs: [
    [-14, -18],
    [78, 62],
  ],
}

/**
 * The blurred crowd and lights push the background away, and the large kicker at the left edge
 * brings the foreground close. The goalkeeper is painted after the net but before the posts and
 * crossbar, which places him inside the goal frame.
 */
function gol() {
  // Each vertical strand starts on the crossbar, runs back to y 262 and then drops to y 600. The
  // span narrows from 494 at the bar to about 432 and then 421 at the ground, which gives the goal
  // depth. The cross strands dip by 5 in the middle so the net seems to hang.
  const net =
    many(27, (i) =>
      stroke(
        `M${700 + i * 19} 236 L${round(744 + i * 16.6)} 262 L${round(752 + i * 16.2)} 600`,
        '#ffffff',
        1.3,
        'opacity="0.55"',
      ),
    ) +
    many(17, (i) =>
      stroke(`M748 ${266 + i * 20} Q960 ${276 + i * 20} 1190 ${266 + i * 20}`, '#ffffff', 1.3, 'opacity="0.5"'),
    )
  // 1.257 is close to a fifth of a full turn, so it spaces both the five outer patches and the
  // corners of each pentagon. With r = 25 the outer patches sit 18 from the middle and reach 23,
  // staying inside the outline. The casts are needed because a computed pair would otherwise be
  // typed as number[].
  const ball = (x: number, y: number, r: number) =>
    disc(x, y, r, down('#ffffff', '#e4e8ee', '#8f99a8')) +
    many(5, (i) =>
      shape(
        Array.from(
          { length: 5 },
          (_, k) =>
            [
              x + Math.cos(i * 1.257 + 0.4) * r * 0.72 + Math.cos(k * 1.257 + i) * r * 0.2,
              y + Math.sin(i * 1.257 + 0.4) * r * 0.72 + Math.sin(k * 1.257 + i) * r * 0.2,
            ] as Point,
        ),
        '#1c2230',
      ),
    ) +
    shape(
      Array.from(
        { length: 5 },
        (_, k) => [x + Math.cos(k * 1.257) * r * 0.3, y + Math.sin(k * 1.257) * r * 0.3] as Point,
      ),
      '#1c2230',
    )
  // Grass bands spread away from the centre as they come closer: the first goes from x -10 to -390
  // while the fourth stays near 600. The turf by the foot is scattered with remainders instead of
  // a generator, so it is the same on every run: i = 4 lands at 578, 598 and i = 5 at 465, 655.
  return sheet(
    rect(0, 0, W, H, down('#0a1230', '#1c2c5c')) +
      group(
        blur(5),
        audience(
          [
            [-30, 60],
            [1230, 60],
            [1230, 520],
            [-30, 520],
          ],
          5,
          '#1d2a52',
        ),
      ) +
      wash('multiply', down('#5a6ab0', '#ffffff'), 0.6, 0, 540) +
      rect(-10, 440, W + 20, 90, across('#12694a', '#1f7f9c', '#b3202f', '#e0a03a')) +
      rect(-10, 440, W + 20, 90, '#0a123055') +
      floodlight(180, 60, 1, 0.9) +
      floodlight(640, 40, 0.9, 0.8) +
      floodlight(1080, 60, 1, 0.9) +
      rect(0, 524, W, 280, down('#4fae5c', '#2f8746', '#175a33')) +
      many(7, (i) =>
        shape(
          [
            [i * 200 - 60, 524],
            [i * 200 + 40, 524],
            [i * 330 - 300, 800],
            [i * 330 - 480, 800],
          ],
          '#8fe08a',
          'opacity="0.16"',
        ),
      ) +
      surface(4, 524, 280, '#0f3f24', 0.35, 0.08, 0.16) +
      haze(520, 90, '#cfe4ff', 0.35) +
      stroke('M560 612 H1220', '#f4fbf0', 6, 'opacity="0.85"') +
      net +
      person(
        1000,
        560,
        240,
        {
          lean: 54,
          head: 14,
          arms: [
            [158, 172],
            [104, 96],
          ],
          legs: [
            [-34, -84],
            [-74, -44],
          ],
        },
        { top: '#f2b92f', legs: '#20242f', skin: '#a87350', shoes: '#f4f4f0', rim: '#ffffff', turn: 0.8 },
      ) +
      stroke('M696 610 V232 H1204 M1204 232 V610', '#ffffff', 13) +
      stroke('M700 610 V236 H1200', '#b9c6d8', 3) +
      many(6, (i) =>
        disc(560 + i * 24, 420 - i * 14, 19 - (6 - i), '#ffffff', `opacity="${round(i * 0.045 * 10) / 10}" ${blur(4)}`),
      ) +
      ball(742, 318, 25) +
      oval(330, 772, 190, 16, '#0a2a18', `opacity="0.6" ${blur(7)}`) +
      person(300, 768, 560, KICK, {
        top: '#d8342f',
        legs: '#f4f4f0',
        shorts: true,
        sleeves: false,
        skin: '#9c6442',
        shoes: '#f2d23a',
        turn: 0.5,
        rim: '#fff3e0',
        rimRight: true,
      }) +
      many(26, (i) =>
        disc(430 + ((i * 37) % 150), 700 - ((i * 53) % 110), 2 + (i % 3), pick(['#3f9a4c', '#7a5a38', '#8fd07a'], i)),
      ) +
      wash('soft-light', outwards('#ffffff', '#9fc0ff33', '#0a1040'), 0.5),
    { vignette: 0.55 },
  )
}

/**
 * The batter is described once in swing and look, then used twice: by reach to find the hand and
 * head, and by person to draw the body. Bat, gloves, helmet, ball and motion trails are all placed
 * relative to those points, so they follow a change of pose.
 */
function beisbol() {
  const swing: Pose = {
    lean: 8,
    head: 10,
    arms: [
      [66, 84],
      [78, 96],
    ],
    legs: [
      [-34, -30],
      [38, 12],
    ],
  }
  // The turn here must equal the last argument given to reach below, or the bat and helmet will be
  // worked out for a slightly different figure from the one drawn.
  const look: Look = {
    top: '#f4f1e8',
    legs: '#f4f1e8',
    skin: '#8a5638',
    shoes: '#1c2438',
    turn: 0.55,
    rim: '#ffe2a8',
    rimRight: true,
  }
  // Position, height and pose repeat those of the person call further down. Change both together,
  // otherwise the bat and helmet come loose from the body.
  const { hands, head } = reach(560, 724, 520, swing, 0.55)
  // The bat's grip is the origin of its own group, so the bat turns around this hand.
  const [hx, hy] = hands[1]
  // The bat tilts 6 degrees upwards, which puts its tip near hx + 256, hy - 27; the sweep ends
  // close by and the ball sits just beyond, at hx + 300. The hands are painted after the bat so
  // they seem to close around it. The distant fielder is mirrored about his own x, so he turns
  // round without changing place.
  return sheet(
    sky('#27488a', '#6f8fc0', '#f2b98a') +
      clouds(8, -40, 260, '#ffd9b8', 0.9) +
      group(
        blur(4),
        audience(
          [
            [-30, 170],
            [1230, 120],
            [1230, 470],
            [-30, 470],
          ],
          9,
          '#2a3c66',
        ),
      ) +
      wash('soft-light', across('#20306a', '#ffc98a'), 0.5, 100, 380) +
      floodlight(170, 70, 0.8, 0.9) +
      floodlight(1010, 60, 0.8, 0.9) +
      rect(0, 440, W, 66, down('#1c5a4a', '#0f3a34')) +
      rect(0, 438, W, 6, '#f2c23a') +
      rect(0, 504, W, 300, down('#4f9a58', '#2f7a48')) +
      many(9, (i) =>
        shape(
          [
            [i * 150, 504],
            [i * 150 + 75, 504],
            [i * 190 - 120, 640],
            [i * 190 - 220, 640],
          ],
          '#a9e08a',
          'opacity="0.18"',
        ),
      ) +
      path('M-20 640 Q600 560 1220 640 L1220 820 L-20 820 Z', down('#d9925c', '#a8603a', '#6e3a28')) +
      surface(6, 600, 200, '#f4c898', 0.35, 0.02, 0.08) +
      shape(
        [
          [590, 742],
          [690, 742],
          [706, 760],
          [640, 778],
          [574, 760],
        ],
        '#fbf7ec',
      ) +
      stroke('M350 700 L840 700 L900 790 M350 700 L280 790', '#fbf7ec', 6, 'opacity="0.8"') +
      mirrored(
        1010,
        person(
          1010,
          552,
          128,
          {
            lean: 22,
            arms: [
              [130, 140],
              [-60, -30],
            ],
            legs: [
              [-50, -60],
              [50, 14],
            ],
          },
          { top: '#2f5f9c', legs: '#e4e6ea', skin: '#a87350', rim: '#ffe2a8' },
        ),
      ) +
      oval(180, 762, 150, 14, '#2a120c', `opacity="0.5" ${blur(6)}`) +
      person(
        190,
        758,
        330,
        {
          lean: 26,
          head: 6,
          arms: [
            [70, 84],
            [78, 92],
          ],
          legs: [
            [96, -44],
            [84, -30],
          ],
        },
        {
          top: '#2f5f9c',
          legs: '#d9dde4',
          skin: '#9c6442',
          hair: '#16243f',
          shoes: '#1c2438',
          turn: 0.4,
          rim: '#ffe2a8',
          rimRight: true,
        },
      ) +
      disc(322, 560, 26, '#7a4426') +
      disc(326, 558, 17, '#a8683c') +
      oval(570, 732, 200, 15, '#2a120c', `opacity="0.55" ${blur(7)}`) +
      // The sweep of the bat before the bat itself.
      path(
        `M${round(hx - 150)} ${round(hy - 170)} Q${round(hx + 190)} ${round(hy - 200)} ${round(hx + 262)} ${round(hy - 22)} L${round(hx + 10)} ${round(hy)} Z`,
        across('#ffe9c000', '#ffe9c088'),
        blur(6),
      ) +
      person(560, 724, 520, swing, look) +
      `<g transform="translate(${round(hx)} ${round(hy)}) rotate(-6)">${path('M-26 -5 L40 -5 Q180 -17 250 -13 Q264 0 250 13 Q180 17 40 5 L-26 5 Z', down('#f0c88a', '#c98a4a', '#7a4a24'))}${disc(-28, 0, 8, '#a86a38')}</g>` +
      disc(hx, hy, 13, '#f4f1e8') +
      disc(hx - 18, hy + 2, 12, '#f4f1e8') +
      path(
        `M${round(head[0] - 29)} ${round(head[1] + 6)} Q${round(head[0] - 34)} ${round(head[1] - 40)} ${round(head[0])} ${round(head[1] - 38)} Q${round(head[0] + 32)} ${round(head[1] - 36)} ${round(head[0] + 30)} ${round(head[1] - 8)} L${round(head[0] + 56)} ${round(head[1] - 4)} L${round(head[0] + 28)} ${round(head[1] + 2)} Z`,
        '#b3202f',
      ) +
      many(5, (i) =>
        disc(hx + 320 + i * 26, hy - 40 - i * 5, 13 - i, '#ffffff', `opacity="${(5 - i) / 10}" ${blur(3)}`),
      ) +
      disc(hx + 300, hy - 34, 13, '#ffffff') +
      stroke(`M${round(hx + 292)} ${round(hy - 42)} q8 8 2 17`, '#c8342f', 2) +
      wash('soft-light', across('#1a2a6a', '#ffd08a'), 0.35),
    { vignette: 0.5 },
  )
}

/**
 * Sky, skyline, water, bridge, road and runners are laid from far to near. The bridge cables and
 * their hangers are computed separately from the same curve, so their numbers have to agree.
 */
function maraton() {
  const shirts = ['#e0503c', '#2f8fa0', '#f2b93a', '#7a4a9c', '#f4f1ea', '#3f6fb8', '#e8789c', '#3f9a6a']
  // Each entry is x, ground y and height. The three depths are listed from far to near, and
  // painting follows this order, so a new runner belongs with its own row. The index also chooses
  // pose, hair and colours, so an insertion changes the look of everyone after it. The const
  // assertion keeps the entries as tuples for the destructuring below.
  const pack = [
    [60, 610, 170],
    [190, 606, 164],
    [330, 614, 176],
    [470, 608, 168],
    [610, 614, 174],
    [760, 608, 168],
    [900, 616, 178],
    [1060, 610, 170],
    [130, 676, 250],
    [340, 684, 262],
    [560, 678, 252],
    [800, 686, 264],
    [1040, 680, 254],
    [250, 782, 372],
    [640, 790, 388],
    [1010, 784, 374],
  ] as const
  // Both ends are at y 96 and the control point is at 590, halfway across. A quadratic curve
  // reaches only half of the way to its control point, so the lowest part is at (96 + 590) / 2 =
  // 343.
  const cable = (x0: number, x1: number) => `M${x0} 96 Q${(x0 + x1) / 2} 590 ${x1} 96`
  return sheet(
    sky('#4a7ab5', '#a7bdd4', '#ffd6a4', '#ffe6bc') +
      clouds(14, -20, 340, '#ffe9d4', 0.95) +
      sun(820, 352, 30, '#ffdca0') +
      group('opacity="0.6"', skyline(21, 450, 260, ['#8f9fc0', '#a3aec8', '#7f90b5'], { share: 0.05 })) +
      haze(420, 170, '#ffe2b4', 0.75) +
      rect(0, 446, W, 90, down('#f2cfa8', '#8fa6bc')) +
      surface(4, 446, 90, '#fff6e0', 0.6, 0.005, 0.09) +
      [240, 980]
        .map(
          (x) =>
            rect(x - 24, 60, 17, 480, across('#eef1ee', '#9fb0b8')) +
            rect(x + 10, 60, 17, 480, across('#eef1ee', '#9fb0b8')) +
            [90, 200, 320].map((y) => rect(x - 24, y, 51, 14, '#c3ced2')).join(''),
        )
        .join('') +
      stroke(`${cable(240, 980)} ${cable(-500, 240)} ${cable(980, 1720)}`, '#dfe6e6', 8) +
      many(49, (i) => {
        // Hangers stand every 25 across the sheet, and each top has to be found on the cable above
        // it.
        const x = i * 25
        // Left end of the cable span that contains x. The three spans are all 740 wide and meet at
        // the towers, at 240 and 980.
        const span = x < 240 ? -500 : x < 980 ? 240 : 980
        // With the control point halfway across, x grows evenly along the curve, so this fraction
        // is also the curve parameter. The 1180 in the formula below is twice the control height
        // of 590. For x = 600, t is about 0.486 and the hanger starts near y 343.
        const t = (x - span) / 740
        return stroke(
          `M${x} ${round(96 * (1 - t) ** 2 + 1180 * t * (1 - t) + 96 * t * t)} V520`,
          '#dfe6e6',
          1.8,
          'opacity="0.8"',
        )
      }) +
      rect(-10, 510, W + 20, 40, down('#e8ebe6', '#7f929c')) +
      many(41, (i) => rect(i * 30, 482, 4, 32, '#c3ced2')) +
      rect(-10, 480, W + 20, 6, '#ffffff') +
      rect(0, 548, W, 260, down('#9a95a0', '#77727f', '#4f4a5c')) +
      surface(7, 548, 252, '#ffe6c4', 0.22, 0.01, 0.09) +
      rect(0, 632, W, 5, '#fbf3df', 'opacity="0.7"') +
      pack
        .map(
          ([x, y, h], i) =>
            shape(
              [
                [x - h * 0.1, y],
                [x + h * 0.12, y],
                [x - h * 0.22, y + h * 0.2],
                [x - h * 0.5, y + h * 0.2],
              ],
              '#241f3a',
              'opacity="0.35"',
            ) +
            person(
              x,
              y,
              h,
              i % 2
                ? RUN
                : {
                    lean: 9,
                    arms: [
                      [-50, 46],
                      [44, 128],
                    ],
                    legs: [
                      [48, -24],
                      [-22, -70],
                    ],
                  },
              {
                top: pick(shirts, i * 3),
                legs: pick(['#20243a', '#2f3f6b', '#4a2440'], i),
                shorts: true,
                sleeves: false,
                skin: pick(['#9c6442', '#7a4a30', '#c08a64', '#6b402a'], i),
                shoes: pick(['#f2d23a', '#f4f4f0', '#e0503c', '#3fd0c0'], i),
                longHair: i % 3 === 1,
                rim: '#fff0c8',
                rimRight: true,
                turn: 0.4,
              },
            ),
        )
        .join('') +
      haze(600, 120, '#ffe2b4', 0.2) +
      wash('soft-light', across('#2a3a7a', '#ffdc9a'), 0.35),
    { vignette: 0.4 },
  )
}

/**
 * The pool is seen from above. Lane ropes lie at multiples of 160, while the dark floor lines and
 * the swimmers are centred at 80 plus multiples of 160, so each swimmer stays in the middle of a
 * lane.
 */
function natacion() {
  // Shared by all five swimmers, so every splash differs. Adding or reordering swimmers changes
  // the splashes of those drawn later.
  const roll = dice(3)
  // Drawn around its own origin with the head towards positive x, then moved into place by the
  // group. A phase of 0 puts the leading arm on the lower side and 1 on the upper side, and the
  // front splash switches with it to stay on the hand. The torso comes after the arms to cover the
  // shoulder joints.
  const swimmer = (x: number, y: number, cap: string, suit: string, phase: number) =>
    group(
      `transform="translate(${x} ${y})"`,
      oval(26, 34, 120, 22, '#06405f', `opacity="0.45" ${blur(8)}`),
      group(blur(5), path('M-330 0 Q-200 -34 -96 -16 L-96 16 Q-200 34 -330 0 Z', '#ffffff', 'opacity="0.55"')),
      stroke('M-58 -8 L-118 -13 L-168 -5 M-58 8 L-114 13 L-164 20', '#b07a55', 15),
      phase
        ? stroke('M46 -22 Q92 -62 150 -34', '#b07a55', 14) + stroke('M44 24 Q0 60 -50 44', '#a06a48', 13)
        : stroke('M46 22 Q92 62 150 34', '#b07a55', 14) + stroke('M44 -24 Q0 -60 -50 -44', '#a06a48', 13),
      path('M-66 -15 Q-10 -20 30 -30 Q58 -30 62 0 Q58 30 30 30 Q-10 20 -66 15 Z', across('#a06a48', '#c08a64')),
      path('M-72 -16 Q-40 -19 -16 -19 L-16 19 Q-40 19 -72 16 Z', suit),
      oval(78, 0, 22, 18, cap),
      oval(73, -5, 10, 6, '#ffffff', 'opacity="0.55"'),
      many(44, () =>
        disc(
          (phase ? 150 : 152) + roll(-46, 30),
          (phase ? -34 : 34) + roll(-22, 22),
          roll(1, 7),
          '#ffffff',
          `opacity="${round(roll(0.5, 1))}"`,
        ),
      ),
      many(50, () =>
        disc(-176 + roll(-70, 26), roll(-26, 30), roll(1, 8), '#ffffff', `opacity="${round(roll(0.4, 1))}"`),
      ),
    )
  // Tiles, floor lines and light ripples are laid down first so that they read as below the
  // surface; ropes and swimmers go on top. Each rope has 67 floats: the first and last twelve are
  // red, and those between alternate in runs of four blue and four white.
  return sheet(
    rect(0, 0, W, H, across('#0a6f9c', '#1f9fc4', '#5fd0dc')) +
      many(31, (i) => rect(i * 40, 0, 1.5, H, '#d9f6fa', 'opacity="0.22"')) +
      many(21, (i) => rect(0, i * 40, W, 1.5, '#d9f6fa', 'opacity="0.22"')) +
      many(5, (i) => rect(0, 68 + i * 160, W, 24, '#0a3f66', 'opacity="0.6"')) +
      group(
        'style="mix-blend-mode:screen"',
        rect(0, 0, W, H, '#d9faff', `${veins(5, 0.008, 0.012, 9)} opacity="0.75"`),
      ) +
      rect(0, 0, W, H, '#04405f', `${mottle(11, 0.004, 0.006, 3, 1.3, 2)} opacity="0.3"`) +
      many(
        6,
        (i) =>
          many(67, (j) =>
            rect(
              j * 18,
              i * 160 - 7,
              15,
              14,
              j < 12 || j > 54 ? '#d8342f' : j % 8 < 4 ? '#f4f6f4' : '#2468b0',
              'rx="5"',
            ),
          ) +
          rect(0, i * 160 - 7, W, 4, '#ffffff', 'opacity="0.35"') +
          rect(0, i * 160 + 9, W, 10, '#04304a', `opacity="0.4" ${blur(4)}`),
      ) +
      swimmer(560, 80, '#f2c23a', '#20243a', 0) +
      swimmer(860, 240, '#e0503c', '#1f2f5c', 1) +
      swimmer(700, 400, '#f4f4f0', '#b3202f', 0) +
      swimmer(980, 560, '#3fc08a', '#20243a', 1) +
      swimmer(470, 720, '#e8789c', '#3a2a66', 0) +
      shape(
        [
          [700, -10],
          [1210, -10],
          [1210, 380],
        ],
        '#ffffff',
        `opacity="0.22" ${blur(40)}`,
      ),
    { vignette: 0.4 },
  )
}

/**
 * The ring is built in two halves around the fighters: thin ropes and posts behind them, thick
 * ropes and a dark row of heads in front. Crowd rows grow from 15 to 25 as they come down the
 * sheet, which makes the lower ones look nearer.
 */
function boxeo() {
  const glove = ([x, y]: Point, r: number, colour: string) =>
    disc(x, y, r, colour) + oval(x - r * 0.3, y - r * 0.35, r * 0.4, r * 0.26, '#ffffff', 'opacity="0.45"')
  const jab: Pose = {
    lean: 12,
    head: 16,
    arms: [
      [86, 92],
      [30, 140],
    ],
    legs: [
      [-30, -34],
      [34, 4],
    ],
  }
  const guard: Pose = {
    lean: -4,
    head: -10,
    arms: [
      [46, 148],
      [40, 142],
    ],
    legs: [
      [-26, -30],
      [30, 2],
    ],
  }
  // The far glove is darkened and painted before the body, the near one after it, so the guard
  // wraps around the figure.
  const fighter = (x: number, pose: Pose, look: Look, colour: string) => {
    // The 0.5 repeats the default turn passed to person below. Because look is spread last, a turn
    // set there would win for the body but not for the gloves; neither look passed in sets one.
    const { hands } = reach(x, 640, 400, pose, 0.5)
    return (
      oval(x, 644, 120, 12, '#0d1028', `opacity="0.6" ${blur(6)}`) +
      glove(hands[0], 23, tone(colour, -0.25)) +
      person(x, 640, 400, pose, { sleeves: false, shorts: true, turn: 0.5, ...look }) +
      glove(hands[1], 24, colour)
    )
  }
  // Three ropes 44 apart, each dipping by 6 in the middle, since the control point is 12 lower.
  // With y = 380 they lie at 380, 424 and 468.
  const ropes = (y: number, width: number, colours: string[]) =>
    colours.map((c, i) => stroke(`M-20 ${y + i * 44} Q600 ${y + i * 44 + 12} 1220 ${y + i * 44}`, c, width)).join('')
  // Both fighters are drawn facing the same way, and the second is mirrored about x 735, its own
  // position, so it turns towards the first without moving. Skin and top share a colour in each
  // look, which makes the torso appear bare.
  return sheet(
    rect(0, 0, W, H, down('#070a1c', '#141a3c', '#0d1128')) +
      group(
        blur(3),
        many(6, (i) =>
          row(
            i + 3,
            250 + i * 34,
            15 + i * 2,
            ['#1f2850', '#2a2248', '#182040', '#3a2440'],
            ['#10142a', '#3a2a2c', '#1c1622'],
          ),
        ),
      ) +
      many(36, (i) => disc((i * 211) % W, 250 + ((i * 61) % 190), 2 + (i % 3), '#ffffff', `opacity="0.8" ${blur(1)}`)) +
      rect(300, 30, 600, 26, '#232c52') +
      many(9, (i) => rect(320 + i * 66, 48, 44, 14, '#ffffff') + glow(342 + i * 66, 56, 110, '#e4eeff', 0.9)) +
      many(5, (i) =>
        shape(
          [
            [330 + i * 124, 58],
            [390 + i * 124, 58],
            [560 + (i - 2) * 320 + 180, 700],
            [560 + (i - 2) * 320 - 120, 700],
          ],
          down('#e4eeff66', '#e4eeff08'),
          blur(16),
        ),
      ) +
      shape(
        [
          [130, 540],
          [1070, 540],
          [1260, 720],
          [-60, 720],
        ],
        down('#9fb4d8', '#d9e4f2', '#8fa0c4'),
      ) +
      oval(600, 625, 400, 62, '#ffffff', `opacity="0.6" ${blur(20)}`) +
      rect(-60, 716, 1320, 100, down('#2f4a9c', '#141c48')) +
      rect(-60, 716, 1320, 8, '#f4f1ea') +
      ropes(380, 5, ['#8f2f3a', '#b9c0d0', '#3a4f9c']) +
      [128, 1072].map((x) => rect(x - 11, 350, 22, 200, across('#d8342f', '#7a1f2c'))).join('') +
      fighter(
        470,
        jab,
        { skin: '#8a5638', top: '#8a5638', legs: '#d8342f', shoes: '#f4f4f0', rim: '#ffffff' },
        '#d8342f',
      ) +
      mirrored(
        735,
        fighter(
          735,
          guard,
          { skin: '#b98058', top: '#b98058', legs: '#2f62c0', shoes: '#20243a', rim: '#ffffff' },
          '#2f62c0',
        ),
      ) +
      many(22, (i) =>
        disc(690 + Math.cos(i) * (20 + i * 3), 320 + Math.sin(i * 1.7) * 40, 1.5 + (i % 3), '#ffffff', 'opacity="0.8"'),
      ) +
      ropes(500, 11, ['#d8343a', '#f4f1ea', '#3f66c8']) +
      row(40, 756, 40, ['#070a1a', '#0d1126'], ['#04060f', '#0a0d1c']) +
      wash('soft-light', outwards('#ffffff', '#9fb8ff33', '#0a0a3a'), 0.5),
    { vignette: 0.7 },
  )
}

/**
 * The ribbon is cut into short segments sorted into two groups, one painted before the gymnast and
 * one after, so that its loops pass behind and in front of her.
 */
function gimnasia() {
  const pose: Pose = {
    lean: -14,
    head: -26,
    arms: [
      [-110, -120],
      [128, 142],
    ],
    legs: [
      [-4, -4],
      [-112, -128],
    ],
  }
  const { hands } = reach(500, 690, 470, pose, 0.4)
  // The raised hand anchors both the stick and the whole ribbon, so a change of pose carries them
  // along.
  const [hx, hy] = hands[1]
  // A spiral of 150 points: t * 30 makes almost five turns while the centre drifts 500 to the
  // right. The loops widen from 26 to 98 sideways and from 34 to 116 in height, and the sine of t
  // * 3 bends the path down and back up.
  const curl = Array.from({ length: 150 }, (_, i) => {
    // Dividing by 149 makes t reach exactly 1 at the last point.
    const t = i / 149
    return [
      hx + 66 + t * 500 + Math.cos(t * 30) * (26 + t * 72),
      hy + 26 + Math.sin(t * 3) * 160 + Math.sin(t * 30) * (34 + t * 82) - 40 + t * 60,
    ] as Point
  })
  // Dropping the first point shifts the index by one, so curl[i] is the point just before p and
  // the 150 points give 149 segments.
  const ribbon = curl.slice(1).map((p, i) => {
    // Uses the same phase as the loops, so the lower half of each turn counts as the front and
    // gets the lighter colours. The width uses half that rate, 15 instead of 30, and so swells
    // from 10 to at most 27 once per loop, like a band twisting.
    const [a, front] = [curl[i]!, Math.sin((i / 149) * 30) > 0]
    return {
      front,
      markup: stroke(
        `M${a.map(round).join(' ')} L${p.map(round).join(' ')}`,
        front ? pick(['#ff5a7a', '#ff7a8f'], i / 6) : '#a81f4a',
        round(10 + Math.abs(Math.sin((i / 149) * 15)) * 17),
      ),
    }
  })
  // Back segments, stick, gymnast and front segments must keep this order for the ribbon to wind
  // around the body.
  return sheet(
    rect(0, 0, W, H, down('#141038', '#3a1f5c', '#7a3a7a')) +
      group(
        blur(7),
        many(5, (i) =>
          row(i + 60, 330 + i * 36, 15 + i * 2, ['#3a2a66', '#4a2a5c', '#2a2250'], ['#1c1638', '#3a2440']),
        ),
        many(40, (i) =>
          disc(
            (i * 173) % W,
            290 + ((i * 71) % 200),
            4 + (i % 4),
            pick(['#ffd9a0', '#ffb0d0', '#a9c8ff'], i),
            'opacity="0.65"',
          ),
        ),
      ) +
      rect(0, 520, W, 46, across('#2f2a7a', '#c83a7a', '#f09a4a')) +
      rect(0, 562, W, 240, down('#d98fb0', '#a85c98', '#5a2f78')) +
      surface(4, 562, 240, '#ffe0ec', 0.2, 0.004, 0.05) +
      many(3, (i) =>
        shape(
          [
            [250 + i * 300, -20],
            [330 + i * 300, -20],
            [700 + (i - 1) * 240, 740],
            [380 + (i - 1) * 240, 740],
          ],
          down('#fff0dc77', '#fff0dc0c'),
          blur(18),
        ),
      ) +
      oval(530, 694, 420, 60, '#fff0e4', `opacity="0.55" ${blur(18)}`) +
      oval(510, 700, 130, 10, '#2a1040', `opacity="0.6" ${blur(5)}`) +
      ribbon
        .filter((r) => !r.front)
        .map((r) => r.markup)
        .join('') +
      stroke(`M${round(hx - 6)} ${round(hy + 6)} L${round(hx + 70)} ${round(hy + 20)}`, '#f4f1ea', 5) +
      person(500, 690, 470, pose, {
        top: '#2fb0b8',
        legs: '#2fb0b8',
        skin: '#c08a64',
        shorts: true,
        shoes: '#f0d0b0',
        turn: 0.3,
        rim: '#fff3e0',
      }) +
      ribbon
        .filter((r) => r.front)
        .map((r) => r.markup)
        .join('') +
      many(60, (i) => disc((i * 137) % W, (i * 89) % 700, 1 + (i % 3) * 0.6, '#fff6e0', 'opacity="0.5"')) +
      wash('soft-light', outwards('#ffe6c8', '#ff9ab033', '#1a0a4a'), 0.5),
    { vignette: 0.6 },
  )
}

/**
 * The values are the functions themselves, so nothing is drawn when the module loads. Entries in
 * shorthand take their key from the function name, so renaming such a function also renames its
 * picture.
 */
export const deportes: Drawings = {
  'futbol-estadio': estadio,
  'futbol-gol': gol,
  beisbol,
  maraton,
  natacion,
  boxeo,
  'gimnasia-cinta': gimnasia,
}
