/*
 * Builds nine illustrated scenes as SVG markup. Each scene function joins string fragments from
 * the drawing, figure and scenery helpers and hands the result to sheet with a vignette strength.
 * SVG paints in document order, so the order of the joined fragments is the depth order:
 * backgrounds come first, then subjects, then foreground and colour washes. Small local functions
 * draw repeated motifs around their own origin or anchor point, and the scene then places them. No
 * state passes between scenes, and the object at the end maps each picture key to its function.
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
  W,
  wash,
  type Drawings,
  type Point,
} from '../draw'
import { person, reach, row, STAND, WALK, type Look, type Pose } from '../figures'
import { cathedral, clouds, haze, paperCuts, reflection, ridge, sky, surface } from '../scenery'

/**
 * An open air stage painted from back to front: sky and clouds, screen and truss, light beams,
 * stage and musicians, confetti, then crowds. The crowd rows grow from 13 at y 566 to 38 at y 704,
 * and each later row overlaps the one behind it, so their order carries the depth.
 */
function concierto() {
  // Used only for the confetti, where six draws per piece set x, y, width, height, colour index
  // and opacity, in that order. An extra draw among them would change what the later draws
  // receive.
  const roll = dice(19)
  // The cone is drawn pointing straight down from a lamp at the local origin, then rotated and
  // moved into place. A positive angle swings the far end to the left: at 26 degrees and length
  // 640 it lands about 280 to the left of the lamp. Angles near 180 turn the same shape into an
  // uplight. The colour must be a six digit hex value, because two alpha digits are appended to
  // it. The halo and the white lamp disc stay outside the group, so the screen blend and the
  // opacity do not touch them.
  const beam = (x: number, y: number, angle: number, length: number, spread: number, colour: string, strength = 0.75) =>
    `<g transform="translate(${x} ${y}) rotate(${angle})" style="mix-blend-mode:screen" opacity="${strength}">${shape(
      [
        [-7, 0],
        [7, 0],
        [spread, length],
        [-spread, length],
      ],
      down(`${colour}ff`, `${colour}77`, `${colour}00`),
      blur(7),
    )}${shape(
      [
        [-3, 0],
        [3, 0],
        [spread * 0.4, length],
        [-spread * 0.4, length],
      ],
      down('#ffffffcc', '#ffffff33', '#ffffff00'),
      blur(3),
    )}</g>` +
    glow(x, y, 60, colour, 1) +
    disc(x, y, 7, '#ffffff')
  // Look is spread last, so a musician can override any of the stage colours or the turn. The
  // singer does this with long hair, another top and a turn of 0.45 in place of 0.8.
  const band = (x: number, y: number, h: number, pose: Pose, rim: string, look: Look = {}) =>
    person(x, y, h, pose, {
      top: '#1a0d33',
      legs: '#120a26',
      skin: '#4a2838',
      hair: '#0d0718',
      rim,
      turn: 0.8,
      ...look,
    })
  // Every second lamp on the truss has its angle multiplied by -1.5, which makes neighbouring
  // beams cross: 26 stays 26, while 14 becomes -21. The casts are needed because an array mixing
  // numbers and strings loses its positions' types. The drums are split around the drummer, with
  // the stands and the front drum painted after the figure so that the player sits behind them.
  // Each guitar body likewise follows its player.
  return sheet(
    rect(0, 0, W, H, down('#0b0726', '#2a1060', '#a82a80', '#ff8a5c')) +
      glow(600, 470, 620, '#ff7a5a', 0.85, 380) +
      glow(600, 430, 300, '#ffe0a0', 0.95, 240) +
      clouds(3, 60, 520, '#ff9ac0', 0.8, 1.6) +
      clouds(8, 100, 480, '#5a3fd0', 0.9, 1.6) +
      // A round screen behind the band, and the truss above it.
      disc(600, 330, 190, outwards('#fff6d8', '#ffc06a', '#ff5a7a', '#a82a8f')) +
      many(9, (i) => rect(400, 350 + i * 21, 400, 4 + i * 1.6, '#7a1f70', 'opacity="0.75"')) +
      many(24, (i) => stroke(`M${i * 50} 40 l25 36 l25 -36`, '#150c38', 4)) +
      rect(0, 34, W, 8, '#150c38') +
      rect(0, 74, W, 8, '#150c38') +
      [
        [90, 26, '#3fd0ff'],
        [230, 14, '#ff5ac0'],
        [370, 4, '#ffd06a'],
        [480, -14, '#7a6aff'],
        [720, 14, '#7a6aff'],
        [830, -4, '#ffd06a'],
        [970, -14, '#ff5ac0'],
        [1110, -26, '#3fd0ff'],
      ]
        .map(([x, a, c], i) => beam(x as number, 84, (a as number) * (i % 2 ? -1.5 : 1), 640, 66, c as string))
        .join('') +
      [
        [40, 150],
        [1160, 210],
        [150, 168],
        [1050, 192],
      ]
        .map(([x, a], i) => beam(x!, 520, a!, 620, 52, pick(['#ff6ab0', '#5ac8ff'], i), 0.7))
        .join('') +
      many(2, (i) =>
        many(
          5,
          (j) =>
            rect(i ? 1040 : 62, 190 + j * 56, 98, 50, '#0d0824', 'rx="4"') +
            disc(i ? 1089 : 111, 215 + j * 56, 18, '#1f1546'),
        ),
      ) +
      rect(180, 505, 840, 60, down('#3a1c5c', '#120a2c')) +
      rect(180, 503, 840, 5, '#ffd9a0') +
      many(21, (i) => disc(200 + i * 40, 532, 5, '#fff0d0') + glow(200 + i * 40, 532, 26, '#ffc07a', 0.8)) +
      // Drums, guitar, voice, bass.
      oval(742, 470, 44, 40, '#1a0d33') +
      oval(742, 470, 34, 31, '#ff9a7a', 'opacity="0.55"') +
      band(
        742,
        494,
        150,
        {
          arms: [
            [-60, 130],
            [70, 120],
          ],
        },
        '#ffd9a0',
      ) +
      stroke('M680 400 H716 M770 392 H812 M698 400 V504 M790 392 V504', '#1a0d33', 4) +
      oval(742, 486, 40, 34, '#241040') +
      band(
        410,
        508,
        192,
        {
          lean: -8,
          arms: [
            [30, 70],
            [40, 96],
          ],
          legs: [
            [-14, -18],
            [22, 8],
          ],
        },
        '#ff9ad0',
      ) +
      `<g transform="translate(420 408) rotate(-24)">${path('M-26 -12 Q-6 -24 12 -8 L74 -4 L74 4 L12 8 Q-6 24 -26 12 Q-16 0 -26 -12 Z', '#0d0620')}</g>` +
      band(
        586,
        512,
        222,
        {
          lean: 4,
          head: -14,
          arms: [
            [-152, -166],
            [60, 150],
          ],
          legs: [
            [-16, -18],
            [20, 12],
          ],
        },
        '#ffe9c0',
        { longHair: true, turn: 0.45, top: '#2a0f3f' },
      ) +
      stroke('M640 512 L628 350 L618 342', '#0d0620', 4) +
      band(
        900,
        508,
        190,
        {
          lean: 6,
          arms: [
            [26, 70],
            [36, 88],
          ],
        },
        '#8fd8ff',
      ) +
      `<g transform="translate(908 418) rotate(-34)">${path('M-26 -10 Q-6 -20 12 -7 L92 -3 L92 3 L12 7 Q-6 20 -26 10 Z', '#0d0620')}</g>` +
      haze(520, 220, '#ff9a8a', 0.5) +
      many(130, () =>
        rect(
          roll(0, W),
          roll(60, 620),
          roll(3, 8),
          roll(2, 5),
          pick(['#ffe08a', '#ff8ac0', '#8fe0ff', '#ffffff'], roll(0, 99)),
          `opacity="${round(roll(0.4, 1))}"`,
        ),
      ) +
      row(3, 566, 13, ['#6b2a6c', '#5a2468', '#7a305f'], ['#4a1c58', '#5c2460'], -20, 1220, 0.6) +
      row(5, 598, 18, ['#451a58', '#3a1650', '#52204f'], ['#2f1146', '#3a1648'], -20, 1220, 0.6) +
      haze(600, 90, '#ff7a8a', 0.3) +
      rect(0, 655, W, 150, down('#2a104400', '#2a1044', '#150830')) +
      row(6, 642, 26, ['#2a1044', '#240d3c', '#341240'], ['#1c0a32', '#240c36'], -20, 1220, 0.6) +
      row(7, 704, 38, ['#150830', '#1a0a30', '#10062a'], ['#0d0522', '#120726'], -20, 1220, 0.55) +
      // Two hands in a heart's height of us, and a phone that films.
      group(
        'transform="rotate(8 890 640)"',
        rect(872, 560, 44, 80, '#05030f', 'rx="6"') +
          rect(876, 566, 36, 66, down('#ff8a9a', '#ffd08a', '#5a2a8f')) +
          path('M862 660 Q860 612 874 606 L914 606 Q930 612 924 668 L934 820 L850 820 Z', '#0a0420'),
      ) +
      path(
        'M214 820 Q228 700 218 632 Q206 596 216 590 Q228 588 232 622 L236 570 Q240 552 250 570 L250 622 L258 566 Q266 550 272 570 L268 628 L280 590 Q290 580 294 596 L282 660 Q274 690 272 820 Z',
        '#0a0420',
      ),
    { vignette: 0.55 },
  )
}

/**
 * A cinema seen from the back rows. The film is a complete small picture of its own, set into the
 * wall before the projector light and the audience are laid over it.
 */
function cine() {
  // Drawn in its own 840 by 360 space, independent of the room. The ridge points describe only a
  // skyline, so two bottom corners are appended to close each hill into a filled shape. The walker
  // has one colour throughout to read as a silhouette. The rim light is on the right because the
  // sun sits at x 600 and the walker at 246, and the shadow falls down to the left for the same
  // reason.
  const film =
    rect(0, 0, 840, 360, down('#2f6a9c', '#f0a070', '#ffe0a0')) +
    disc(600, 200, 46, '#fff6d8') +
    glow(600, 200, 240, '#ffe0a0', 0.9) +
    shape(
      ridge(4, 230, 90, 0.7, 0, 840).concat([
        [840, 360],
        [0, 360],
      ]),
      '#b8605a',
    ) +
    shape(
      ridge(9, 290, 50, 0.4, 0, 840).concat([
        [840, 360],
        [0, 360],
      ]),
      '#6b3a4c',
    ) +
    many(3, (i) =>
      at(
        [120, 330, 700][i]!,
        322,
        [1.1, 0.5, 0.8][i]!,
        stroke('M0 0 V-120 M0 -40 Q-34 -40 -34 -84 M0 -56 Q32 -56 32 -98', '#2a1828', 17),
      ),
    ) +
    shape(
      [
        [236, 330],
        [254, 330],
        [150, 360],
        [110, 360],
      ],
      '#2a1828',
      'opacity="0.5"',
    ) +
    person(246, 332, 150, WALK, {
      top: '#2a1828',
      legs: '#2a1828',
      skin: '#2a1828',
      hair: '#2a1828',
      hat: '#2a1828',
      shoes: '#2a1828',
      coat: true,
      rim: '#ffd0a0',
      rimRight: true,
    })
  // The nested svg has equal size and viewBox, so the film is shown at scale 1, and its viewport
  // clips whatever runs past the edges. The 16 wide outline is centred on its rectangle, so its
  // inner edge lies at 172 + 8 = 180 and 62 + 8 = 70, exactly where the film begins. The projector
  // light widens to the same 180 to 1020 span. Move one of these and the others have to follow.
  return sheet(
    rect(0, 0, W, H, '#0a0a18') +
      many(9, (i) => rect(i < 5 ? i * 34 : 1030 + (i - 5) * 44, 0, 28, 620, across('#3a1424', '#7a2a36', '#2a0f1c'))) +
      `<svg x="180" y="70" width="840" height="360" viewBox="0 0 840 360">${film}</svg>` +
      rect(172, 62, 856, 376, 'none', 'stroke="#05050c" stroke-width="16"') +
      glow(600, 250, 900, '#ffc890', 0.35, 560) +
      shape(
        [
          [560, -30],
          [620, -30],
          [1020, 430],
          [180, 430],
        ],
        down('#fff3d888', '#fff3d800'),
        `${blur(14)} opacity="0.5"`,
      ) +
      rect(0, 440, W, 360, down('#3a1c2a', '#0d0914')) +
      many(7, (i) => {
        // Size unit for one row of the audience: 18 at the back and 63 for the nearest row. Heads,
        // seat widths and seat spacing all scale with it.
        const s = 18 + i * 7.5
        // The quadratic term spreads the rows apart as they come nearer. The baselines run 476,
        // 491, 520 and so on to 776, so the step grows from 15 to 85.
        const y = 476 + i * i * 7 + i * 8
        // Nearer rows are darker, from no change at the back to -0.72 at the front. In each row
        // the people come first and the seat backs second, so the seats hide the lower part of the
        // bodies. A seat is 2.4 units wide on a pitch of 2.6, which leaves a narrow gap. The seat
        // count is the 1260 span divided by the pitch, rounded up, plus one: 28 in the back row.
        // Odd rows shift by one unit so that seats do not line up in columns.
        const c = tone('#7a2f3a', -i * 0.12)
        return (
          row(
            i * 3 + 2,
            y,
            s,
            [tone('#4a2a3c', -i * 0.12), tone('#3a2f4c', -i * 0.12)],
            [tone('#3a2230', -i * 0.13), tone('#241824', -i * 0.1), tone('#5a3a38', -i * 0.13)],
            -20 + (i % 2) * s,
          ) +
          many(Math.ceil(1260 / (s * 2.6)) + 1, (j) =>
            path(
              `M${round(j * s * 2.6 - 40 + (i % 2) * s)} ${H + 20} V${round(y + s * 1.5)} q0 ${round(-s * 0.5)} ${round(s * 0.5)} ${round(-s * 0.5)} h${round(s * 1.4)} q${round(s * 0.5)} 0 ${round(s * 0.5)} ${round(s * 0.5)} V${H + 20} Z`,
              down(tone(c, 0.28), c, tone(c, -0.4)),
            ),
          )
        )
      }) +
      [60, 1140]
        .map((x) => glow(x, 330, 120, '#ffb06a', 0.8) + rect(x - 8, 318, 16, 30, '#ffe0b0', 'rx="6"'))
        .join('') +
      wash('soft-light', outwards('#ffe0b0', '#ff9a7033', '#0a0a3a'), 0.5),
    { vignette: 0.6 },
  )
}

/**
 * A theatre at curtain call, symmetrical about x 600. The curtain, the architecture, the stage
 * floor, the performer and the audience are layered in that order, and the spotlight falls over
 * the curtain before the performer is drawn.
 */
function teatro() {
  // Splits the span from x0 to x1 into equal vertical strips. The dark to light to dark gradient
  // is applied to every strip separately, and that is what makes each one look like a rounded
  // fold.
  const folds = (x0: number, x1: number, count: number, foot: number) =>
    many(count, (i) => {
      // Left and right edge of one strip. For 206 to 994 with 19 folds each strip is about 41.5
      // wide, so the first runs from 206 to roughly 247.5.
      const [a, b] = [x0 + ((x1 - x0) * i) / count, x0 + ((x1 - x0) * (i + 1)) / count]
      // The right edge goes one unit past the strip, so the next fold overlaps it and no hairline
      // of background shows between them. The hem's control point is 12 below the foot, which
      // makes the curve sag by half of that, 6, in the middle.
      return path(
        `M${round(a)} 60 L${round(b + 1)} 60 L${round(b + 1)} ${foot} Q${round((a + b) / 2)} ${foot + 12} ${round(a)} ${foot} Z`,
        across('#4a0a16', '#c42a34', '#e8564a', '#a81c2a', '#4a0a16'),
      )
    })
  // The x is the centre line: the shaft reaches 46 to each side and the capital and base 58, so
  // both overhang by 12. They are drawn after the fluting and cover the ends of the shaft.
  const column = (x: number) =>
    rect(x - 46, 60, 92, 560, across('#6b4420', '#e8c078', '#f9e6b0', '#b8823c', '#5c3818')) +
    many(5, (i) => rect(x - 36 + i * 17, 110, 5, 440, '#5c3818', 'opacity="0.5"')) +
    rect(x - 58, 60, 116, 40, '#e8c078') +
    rect(x - 58, 560, 116, 50, '#c99a50') +
    disc(x, 82, 13, '#7a2030')
  // The y is the top edge of the parapet. The parapet hangs below it, while the dark opening rises
  // 92 above it and the spectators stand on it, so the figures appear to sit behind the rail. The
  // valance comes after them to frame the top, and the glow goes over the whole box.
  const box = (x: number, y: number) =>
    path(`M${x - 70} ${y} h140 v44 q-70 30 -140 0 Z`, down('#e8c078', '#8f5c28')) +
    many(5, (i) => disc(x - 50 + i * 25, y + 26, 8, '#7a2030')) +
    rect(x - 64, y - 92, 128, 92, '#2a0f18') +
    many(3, (i) =>
      at(
        x - 36 + i * 36,
        y,
        0.62,
        path('M-20 0 Q-20 -36 0 -38 Q20 -36 20 0 Z', pick(['#2f2a4a', '#6b2a3c', '#24384a'], i)),
        oval(0, -54, 12, 15, '#6b4030'),
        oval(0, -58, 12, 12, '#1c1014'),
      ),
    ) +
    path(`M${x - 70} ${y - 96} h140 v16 q-35 30 -70 4 q-35 26 -70 -4 Z`, '#a81c2a') +
    glow(x, y - 60, 110, '#ffc07a', 0.5)
  // The gold trim repeats the lower edge of the red valance point for point, only in the opposite
  // direction, so a change to one curve must be made in the other. The floorboards are 56 apart at
  // the back and 64 at the front, which gives the stage its perspective. Each footlight is a 24
  // wide half circle starting 12 to the left of its glow's centre. The pool of light is centred on
  // x 600, where the performer stands.
  return sheet(
    rect(0, 0, W, H, down('#3a1420', '#1c0a14')) +
      folds(206, 994, 19, 560) +
      glow(600, 430, 420, '#ffe0a0', 0.6, 380) +
      wash('multiply', down('#6b3040', '#ffffff', '#ffffff'), 0.8, 60, 520) +
      path(
        'M190 56 H1010 V130 Q930 200 850 134 Q770 210 690 138 Q600 216 510 138 Q430 210 350 134 Q270 200 190 130 Z',
        down('#8a1424', '#d8383a', '#7a0f1f'),
      ) +
      stroke(
        'M190 130 Q270 200 350 134 Q430 210 510 138 Q600 216 690 138 Q770 210 850 134 Q930 200 1010 130',
        '#f2cf7a',
        8,
      ) +
      rect(0, 0, W, 62, across('#6b4420', '#f0cf8a', '#fff0c0', '#f0cf8a', '#6b4420')) +
      many(25, (i) => disc(24 + i * 48, 32, 9, '#8a5a24')) +
      column(170) +
      column(1030) +
      box(64, 250) +
      box(64, 440) +
      box(1136, 250) +
      box(1136, 440) +
      path('M150 556 H1050 L1130 640 H70 Z', down('#c98a50', '#8a5230')) +
      many(15, (i) => stroke(`M${210 + i * 56} 556 L${150 + i * 64} 640`, '#5c3420', 2)) +
      rect(60, 638, 1080, 26, '#e8c078') +
      many(
        17,
        (i) =>
          glow(110 + i * 61, 636, 60, '#ffe6a8', 0.85) + path(`M${98 + i * 61} 648 a12 12 0 0 1 24 0 Z`, '#fff6d8'),
      ) +
      shape(
        [
          [560, 40],
          [640, 40],
          [760, 610],
          [440, 610],
        ],
        down('#fff3d0aa', '#fff3d022'),
        blur(16),
      ) +
      oval(600, 602, 160, 18, '#fff3d0', `opacity="0.75" ${blur(7)}`) +
      oval(612, 606, 46, 6, '#3a1c14', 'opacity="0.6"') +
      person(
        600,
        604,
        232,
        {
          lean: 0,
          arms: [
            [-78, -96],
            [78, 96],
          ],
          legs: [
            [-6, -4],
            [8, 4],
          ],
        },
        { top: '#1f2a54', legs: '#181c3a', skin: '#b98058', turn: 1, coat: true, rim: '#fff6dc', face: true },
      ) +
      many(4, (i) =>
        row(
          i * 5 + 3,
          688 + i * 34,
          22 + i * 7,
          [tone('#3a1c30', -i * 0.2), tone('#2a2038', -i * 0.2)],
          [tone('#241018', -i * 0.2), tone('#3a2020', -i * 0.2)],
        ),
      ) +
      wash('soft-light', outwards('#ffe6b0', '#ffb07033', '#1a0a3a'), 0.5),
    { vignette: 0.6 },
  )
}

/** A painted wall in the manner of the great public murals: maize, hands, work, volcano and sun. */
function mural() {
  // A ring of n petals around the local origin, with bases on radius r0 and tips on r1. The turn
  // is in radians: the sun's inner ring uses 0.14, about 8 degrees, which is close to half of its
  // 16.4 degree spacing, so its tips fall between those of the outer ring.
  const flame = (n: number, r0: number, r1: number, colour: string, turn = 0) =>
    many(n, (i) => {
      // Direction of the petal's middle.
      const a = (i / n) * Math.PI * 2 + turn
      // Half of one petal's share of the circle. Each base runs from a - w to a + w, so
      // neighbouring petals meet without a gap whatever n is.
      const w = Math.PI / n
      // The tip is placed at a + 0.4w and not at a, so every petal bends the same way and the ring
      // seems to rotate.
      return path(
        `M${round(Math.cos(a - w) * r0)} ${round(Math.sin(a - w) * r0)} Q${round(Math.cos(a - w * 0.2) * r1 * 0.9)} ${round(Math.sin(a - w * 0.2) * r1 * 0.9)} ${round(Math.cos(a + w * 0.4) * r1)} ${round(Math.sin(a + w * 0.4) * r1)} Q${round(Math.cos(a + w) * r0 * 1.2)} ${round(Math.sin(a + w) * r0 * 1.2)} ${round(Math.cos(a + w) * r0)} ${round(Math.sin(a + w) * r0)} Z`,
        colour,
      )
    })
  // Drawn at a nominal radius of 100 and scaled by r / 100. The teeth reach from 82 to 112 out
  // from the centre, and the body disc of radius 92 follows them to hide their inner ends. The
  // real outer radius is therefore 1.12 times r, about 103 for the cog of 92. Fourteen teeth at
  // 25.7 degrees come to 359.8, almost exactly a full turn.
  const cog = (x: number, y: number, r: number, colour: string) =>
    at(
      x,
      y,
      r / 100,
      many(
        14,
        (i) => `<rect x="-11" y="-112" width="22" height="30" fill="${colour}" transform="rotate(${i * 25.7})"/>`,
      ),
      disc(0, 0, 92, colour),
      disc(0, 0, 62, tone(colour, -0.45)),
      disc(0, 0, 50, tone(colour, 0.1)),
      disc(0, 0, 20, tone(colour, -0.5)),
    )
  // A head facing left, with the nose on the negative side of the origin and the hair on the
  // positive side. The mural turns the second head round with a negative x scale. Skin goes down
  // first, then hair and strands, then the headband and its beads, so the band lies on top of the
  // hair. The eyebrow takes the hair colour, and the other tones are derived from the two
  // arguments.
  const profile = (skin: string, hair: string) =>
    path(
      'M0 0 Q-10 -70 14 -120 Q40 -176 110 -178 Q190 -176 204 -100 Q212 -40 180 10 L186 130 L40 130 Q44 84 34 66 Q4 72 -2 46 L6 34 L-4 26 L4 16 L-16 8 Q-18 2 0 0 Z',
      across(tone(skin, 0.25), skin, tone(skin, -0.45)),
    ) +
    path(
      'M14 -120 Q40 -190 120 -186 Q214 -180 214 -80 Q220 0 196 130 L150 130 Q160 40 140 -30 Q130 -84 60 -104 Q30 -108 14 -120 Z',
      hair,
    ) +
    many(7, (i) =>
      stroke(
        `M${40 + i * 14} ${-118 - i * 7} Q${150 + i * 7} ${-120 - i * 6} ${160 + i * 7} 120`,
        tone(hair, 0.3),
        3,
        'opacity="0.7"',
      ),
    ) +
    path('M12 -124 Q90 -140 206 -70 L210 -100 Q110 -172 22 -150 Z', '#d8442f') +
    many(8, (i) => disc(34 + i * 23, -136 + i * i * 0.9, 6, i % 2 ? '#ffd95a' : '#f4ead8')) +
    path('M20 -60 Q44 -74 62 -60 Q42 -50 20 -60 Z', '#f7ead0') +
    disc(36, -61, 6, '#1a1014') +
    stroke('M14 -78 Q40 -92 70 -76', hair, 8) +
    stroke('M4 36 Q22 34 30 42', tone(skin, -0.6), 4) +
    stroke('M96 -20 Q120 -40 118 0 Q110 20 98 12', tone(skin, -0.4), 5)
  // An open palm with the wrist cut off at y 120 and the fingers pointing up. The pair in the
  // mural is one drawing used twice, the second with a negative x scale so the thumbs end up on
  // opposite sides.
  const hand = (skin: string) =>
    path(
      'M-44 120 Q-60 40 -52 0 L-66 -50 Q-66 -66 -52 -62 L-34 -18 L-34 -92 Q-28 -106 -16 -94 L-10 -24 L-2 -110 Q8 -122 18 -108 L16 -24 L30 -96 Q42 -106 50 -90 L42 -12 L62 -56 Q76 -62 78 -46 L58 40 Q52 80 52 120 Z',
      across(tone(skin, 0.25), skin, tone(skin, -0.45)),
    )
  // A finished string, not a function, since the mural needs it only once. The husk leaves lie
  // under the cob, and 11 rows of 4 kernels go on top, spanning -15 to 15 across and -58 to 62
  // down.
  const cob = at(
    0,
    0,
    1,
    path('M-34 90 Q-66 0 -18 -60 Q-20 20 0 90 Z', '#5c8a3c') +
      path('M34 90 Q66 0 18 -60 Q20 20 0 90 Z', '#3f6b34') +
      path('M-24 70 Q-32 -40 0 -90 Q32 -40 24 70 Z', '#e8b53a') +
      many(11, (j) =>
        many(4, (i) => disc(-15 + i * 10, -58 + j * 12, 5.4, pick(['#ffd96a', '#f2a92f', '#ffe9a0'], i * 3 + j))),
      ),
  )
  // Returned as bare fragments in a 1000 by 440 space, without sheet, because the caller sets them
  // into a frame. The crowd stands on y 452 and the end leaves start at 450, both past the lower
  // edge, so they rely on the enclosing viewport to crop them. The sun's 20 wedges turn in steps
  // of 18 degrees and close the circle exactly. Odd figures in the crowd wear a wide hat and even
  // ones have hair.
  return (
    rect(0, 0, 1000, 440, across('#1c4a66', '#2f7a86', '#d98a4a', '#a83a2f')) +
    `<g transform="translate(500 190)">${flame(22, 120, 260, '#e8a03a')}${flame(22, 110, 200, '#f6cf6a', 0.14)}${disc(0, 0, 126, '#a8382c')}${disc(0, 0, 112, '#f0b83f')}${many(20, (i) => `<path d="M-8 -104 L8 -104 L0 -84 Z" fill="#7a2a2a" transform="rotate(${i * 18})"/>`)}${disc(0, 0, 78, '#d8602f')}</g>` +
    path('M-10 330 L130 150 Q146 138 168 150 L330 350 Z', '#5c4a78') +
    path('M106 180 L130 150 Q146 138 168 150 L196 186 L170 176 L150 196 L130 174 Z', '#f4ead8') +
    path(
      'M140 144 Q120 90 170 70 Q230 50 210 10 L250 -10 Q270 60 200 92 Q160 110 164 146 Z',
      '#e6d3c0',
      'opacity="0.85"',
    ) +
    path('M-10 300 Q200 230 380 330 T760 320 T1010 280 V450 H-10 Z', '#2f6b4a') +
    path('M-10 350 Q220 290 420 370 T820 360 T1010 340 V450 H-10 Z', '#7a3a2c') +
    cog(880, 120, 92, '#8f9aa8') +
    cog(980, 250, 70, '#c98a3c') +
    cog(790, 60, 46, '#5f7486') +
    `<g transform="translate(170 300) scale(1.06)">${profile('#c07a4a', '#243a66')}</g><g transform="translate(850 310) scale(-1.02 1.02)">${profile('#9c5a38', '#3a2a5c')}</g>` +
    at(446, 330, 0.95, hand('#d8925c')) +
    `<g transform="translate(566 336) scale(-0.92 0.92)">${hand('#b8683c')}</g>` +
    at(506, 200, 0.95, cob) +
    many(13, (i) =>
      at(
        i * 82 + 10,
        452,
        0.8,
        path('M-34 0 Q-34 -60 0 -64 Q34 -60 34 0 Z', pick(['#d8502f', '#2a5f78', '#e8b04a', '#f0e2c8', '#5c3a6b'], i)),
        oval(0, -84, 18, 23, pick(['#a8623c', '#7a4228', '#c08050'], i)),
        i % 2
          ? path('M-40 -92 Q0 -104 40 -92 Q24 -98 18 -116 Q0 -126 -18 -116 Q-24 -98 -40 -92 Z', '#f2dfa8')
          : path('M-20 -84 Q-22 -112 0 -112 Q22 -112 20 -84 Q0 -100 -20 -84 Z', '#1c1420'),
      ),
    ) +
    many(4, (i) =>
      path(`M${i < 2 ? 20 + i * 60 : 880 + i * 30} 450 q-30 -90 ${-6 + i * 4} -150 q30 60 22 150 Z`, '#4f8a5c'),
    )
  )
}

/**
 * A gallery in which the framed mural is the light source of interest: visitors seen from behind
 * stand before it, and the polished floor mirrors both the picture and the people.
 */
function museo() {
  // The 1000 by 440 mural is fitted into 1008 by 444. The default fitting keeps the proportions
  // and takes the smaller ratio, 1.008, so the picture fills the width and leaves about a quarter
  // of a unit free above and below.
  const painting = `<svg x="96" y="96" width="1008" height="444" viewBox="0 0 1000 440">${mural()}</svg>`
  // Kept in a variable because it is used twice, once on the wall and once as the content of the
  // floor reflection. The outer rectangle shows 14 on every side of the canvas. The mottled
  // texture and the darkened edges come after the painting so that they age the picture as well.
  const frame =
    rect(82, 82, 1036, 472, '#2a1c18') +
    painting +
    rect(96, 96, 1008, 444, '#2a1420', `${mottle(6, 0.04, 0.05, 5, 2.7)} opacity="0.25"`) +
    rect(96, 96, 1008, 444, outwards('#fff0c800', '#2a102033', '#1a0a2088'))
  // Each entry holds the x position, the ground line, the height, the pose and the look. The
  // explicit tuple type is needed for the destructuring below to give every position its own type.
  // Entries are painted in this order, so a later visitor covers an earlier one where they
  // overlap. The child is the entry with height 150, beside adults of 226 to 270.
  const visitors: [number, number, number, Pose, Look][] = [
    [210, 668, 232, STAND, { top: '#c8483a', legs: '#2a3350', longHair: true, skirt: '#2a3350' }],
    [292, 676, 250, STAND, { top: '#2f4a6b', legs: '#22283c', coat: true }],
    [
      352,
      672,
      150,
      {
        arms: [
          [-120, -140],
          [10, 6],
        ],
      },
      { top: '#e8b04a', legs: '#3f6b78' },
    ],
    [
      598,
      700,
      270,
      {
        arms: [
          [-6, 2],
          [104, 118],
        ],
      },
      { top: '#e9e2d4', legs: '#3a2f3c' },
    ],
    [716, 690, 256, STAND, { top: '#5c3a5f', legs: '#2a2438', longHair: true, coat: true }],
    [960, 676, 240, STAND, { top: '#3f6b52', legs: '#262a3a', hair: '#8a8684' }],
    [1046, 664, 226, STAND, { top: '#2a2f44', legs: '#1c2030' }],
  ]
  // Every visitor is drawn as a soft shadow, a faint reflection starting at the feet, and then the
  // figure itself. Both figures must get the same position, height and pose, or the mirror image
  // would come away from the person. Look is spread after the defaults and wins over them. The
  // floor lines fan out around x 600, 66 apart at the wall and 150 apart at the front, while the
  // wall spotlights are spaced by 156.
  return sheet(
    rect(0, 0, W, 600, across('#b8a894', '#efe4d0', '#b0a08e')) +
      rect(0, 0, W, 56, down('#4a4044', '#7a6c68')) +
      many(
        7,
        (i) =>
          rect(120 + i * 156, 38, 26, 20, '#1c181c') +
          shape(
            [
              [124 + i * 156, 56],
              [142 + i * 156, 56],
              [230 + i * 156, 560],
              [36 + i * 156, 560],
            ],
            down('#fff3d055', '#fff3d000'),
            blur(14),
          ),
      ) +
      rect(92, 100, 1036, 472, '#4a3a34', `opacity="0.5" ${blur(14)}`) +
      frame +
      rect(0, 584, W, 18, '#8f7f70') +
      rect(0, 600, W, 210, down('#c08a58', '#8a5a3a', '#4f3024')) +
      many(21, (i) =>
        stroke(`M${round(600 + (i - 10) * 66)} 600 L${round(600 + (i - 10) * 150)} 800`, '#5c3822', 2, 'opacity="0.6"'),
      ) +
      reflection(598, 0.42, 12, frame) +
      visitors
        .map(
          ([x, y, h, pose, look]) =>
            oval(x, y + 2, h * 0.2, h * 0.025, '#2a140c', `opacity="0.6" ${blur(4)}`) +
            reflection(y, 0.25, 6, person(x, y, h, pose, { back: true, turn: 0.9, ...look })) +
            person(x, y, h, pose, { back: true, turn: 0.9, skin: '#9c6442', rim: '#ffe6bc', ...look }),
        )
        .join('') +
      path('M770 800 L790 752 H1010 L1034 800 Z', '#3a2420') +
      rect(780, 742, 240, 16, '#6b4430') +
      wash('soft-light', outwards('#fff0cc', '#ffd08a22', '#1a1030'), 0.5),
    { vignette: 0.5 },
  )
}

/**
 * A reading corner at night: a wall of generated books is darkened and then lit by a warm glow,
 * and the ladder, chair, reader and lamp are placed in front of it.
 */
function libreria() {
  // Shared by all 24 shelves. Each book takes its draws in sequence, so altering one shelf's size
  // or contents also changes the books on the shelves drawn after it.
  const roll = dice(28)
  // Cover colours for the shelves and for the small pile of books on the side table.
  const spines = [
    '#8a2f2c',
    '#c9772f',
    '#2f4f5c',
    '#d9b46a',
    '#4a3a5c',
    '#3f6b4c',
    '#e6dcc4',
    '#6b2a3c',
    '#28384f',
    '#a85a34',
  ]
  // The y is the line the books stand on, h the height that book sizes are measured against. The
  // result is one string with the back panel first, then the books from left to right, then the
  // board.
  const shelf = (x: number, y: number, w: number, h: number) => {
    // The panel starts 14 above the nominal height, so there is dark space over even the tallest
    // books.
    let drawn = rect(x, y - h - 14, w, h + 14, down('#1c0f0c', '#3a2018'))
    // Running left edge of the next book, starting 5 inside the shelf.
    let left = x + 5
    // Stops once fewer than 16 units remain. A book that starts just before that limit can be up
    // to 23 thick and pass the end by at most 7, where the upright painted later covers it. Both
    // branches move left forward by more than the book's thickness, so the loop ends.
    while (left < x + w - 16) {
      // Thickness, height and colour are drawn for every book before the choice of how it stands.
      // With h at 100 the heights lie between 62 and 93.
      const [t, tall, c] = [roll(9, 23), h * roll(0.62, 0.93), pick(spines, roll(0, 99))]
      // About one book in twenty leans.
      if (roll() < 0.05) {
        // The book is drawn upwards from its lower left corner and turned around that corner. The
        // negative angle tips the top to the left, and the offset of 6 moves the foot away from
        // the book before it.
        drawn += `<g transform="translate(${round(left + 6)} ${y}) rotate(-13)">${rect(0, -tall, t, tall, c)}</g>`
        // A tilted book needs more room than its thickness. A height of 80 and a thickness of 15
        // give a step of 15 + 19.2 = 34.2.
        left += t + tall * 0.24
      } else {
        // The two gilt bands are inset by 2 on each side, so their width is t - 4. The smallest
        // thickness of 9 keeps that at 5; a thickness under 4 would give a negative width, which
        // SVG does not allow.
        drawn +=
          rect(left, y - tall, t, tall, across(tone(c, 0.2), c, tone(c, -0.35))) +
          rect(left + 2, y - tall * 0.84, t - 4, 3, '#f2dca0', 'opacity="0.7"') +
          rect(left + 2, y - tall * 0.2, t - 4, 2, '#f2dca0', 'opacity="0.6"')
        // The remaining 0.6 lets a thread of the dark panel show between two spines.
        left += t + 0.6
      }
    }
    // The board begins exactly at the line the books stand on and sticks out 4 at both ends.
    return drawn + rect(x - 4, y, w + 8, 13, down('#c08a50', '#5c341c'))
  }
  // The ladder's rungs follow its slanting rails: for each step of 72 down, the left end moves 7
  // to the left and the right end 4. The chair is in two parts, with the back before the reader
  // and the arm and seat front after, and this is what seats the figure inside it. In the pile of
  // books each one is 14 high on a pitch of 15, with the lowest resting on the table top at 660.
  return sheet(
    rect(0, 0, W, H, '#2a1610') +
      many(
        4,
        (i) =>
          many(6, (j) => shelf(14 + i * 300, 118 + j * 118, 272, 100)) +
          rect(290 + i * 300, 0, 22, 740, across('#a86c3c', '#5c341c')),
      ) +
      rect(0, 0, 12, 740, '#7a4a28') +
      wash('multiply', outwards('#ffffff', '#d9a070', '#3a2440'), 0.95) +
      glow(760, 330, 560, '#ffc46a', 0.75) +
      // The ladder, the chair, the lamp and the reader.
      stroke('M196 60 L130 760 M286 60 L250 760', '#c99050', 12) +
      many(9, (i) =>
        stroke(`M${round(189 - i * 7)} ${130 + i * 72} L${round(283 - i * 4)} ${130 + i * 72}`, '#a87038', 9),
      ) +
      rect(0, 730, W, 80, down('#7a4a2c', '#2f1a14')) +
      oval(650, 764, 520, 46, '#8f2f34') +
      oval(650, 764, 480, 38, 'none', 'stroke="#e6b86a" stroke-width="5"') +
      path(
        'M420 760 L410 560 Q400 420 500 410 L620 410 Q690 420 690 520 L690 760 Z',
        across('#1f5a58', '#2f7a72', '#184442'),
      ) +
      many(6, (i) => disc(480 + (i % 3) * 62, 460 + Math.floor(i / 3) * 54, 5, '#123a38')) +
      person(
        548,
        774,
        430,
        {
          lean: -8,
          head: 24,
          arms: [
            [34, 96],
            [42, 104],
          ],
          legs: [
            [80, 6],
            [88, 14],
          ],
        },
        { top: '#e0a84a', legs: '#33405f', skin: '#b07a55', turn: 0.3, longHair: true, rim: '#ffe6b0', rimRight: true },
      ) +
      shape(
        [
          [648, 548],
          [704, 520],
          [716, 566],
          [662, 590],
        ],
        '#8a2f2c',
      ) +
      shape(
        [
          [652, 546],
          [706, 520],
          [712, 530],
          [660, 556],
        ],
        '#fff3d8',
      ) +
      path('M404 640 Q400 590 440 590 L640 640 L640 690 L420 700 Z', '#2a6b66') +
      path('M404 640 L430 760 L690 760 L690 690 L420 690 Z', '#1f5553') +
      stroke('M850 764 V330', '#2a1c14', 9) +
      oval(850, 766, 56, 10, '#2a1c14') +
      path('M786 336 L820 240 H880 L914 336 Z', down('#ffe9b0', '#ffd27a', '#fff3cc')) +
      glow(850, 330, 330, '#ffd98a', 0.9) +
      shape(
        [
          [790, 336],
          [910, 336],
          [1050, 764],
          [640, 764],
        ],
        down('#ffe6a855', '#ffe6a800'),
        blur(12),
      ) +
      rect(960, 660, 170, 12, '#a86c3c') +
      rect(976, 672, 12, 96, '#6b4024') +
      rect(1102, 672, 12, 96, '#6b4024') +
      many(6, (i) => rect(984 + (i % 2) * 8, 646 - i * 15, 112 - ((i * 13) % 24), 14, pick(spines, i * 3))),
    { vignette: 0.6 },
  )
}

/**
 * A square at dusk with three dancers. The blurred cathedral and houses stay behind the paper
 * banners and the string of lights. The two smaller dancers come first and the large one last,
 * since she stands nearest.
 */
function danza() {
  // The figure is posed first and the skirt is then built around the joints of that pose, so the
  // cloth follows the hands when x, y, h or lean changes. The three colours serve as main cloth,
  // edge band and accent.
  const dancer = (x: number, y: number, h: number, colours: [string, string, string], lean: number, spin: number) => {
    // One object for both reach and person. The head gets the opposite of the lean, and the arms
    // are spread wide to hold out the skirt.
    const pose: Pose = {
      lean,
      head: -lean,
      arms: [
        [-100, -112],
        [100, 112],
      ],
      legs: [
        [-10, -12],
        [12, 8],
      ],
    }
    // The last argument, 0.9, has to equal the turn given to person below. Otherwise the computed
    // hands and hip would not match the drawn figure and the skirt would float beside it.
    const { hip, hands } = reach(x, y, h, pose, 0.9)
    // The outer corners of the cloth, 0.16 of the height beyond each hand and 0.08 above it. Spin
    // tilts the skirt by lowering one side and raising the other by 12. At height 330 and spin 1
    // the first corner sits 14.4 above its hand and the second 38.4 above. The cast restores the
    // tuple types that the array literal loses.
    const [l, r] = [
      [hands[0][0] - h * 0.16, hands[0][1] - h * 0.08 + spin * 12],
      [hands[1][0] + h * 0.16, hands[1][1] - h * 0.08 - spin * 12],
    ] as [Point, Point]
    // The hem stops 6 percent of the height above the ground line, 19.8 for a dancer of 330, which
    // leaves the shoes visible.
    const hem = y - h * 0.06
    // One sheet of cloth from hand to hand, drawn ring by ring from the hem to the waist.
    const ring = (k: number) => {
      // Moves each coordinate from a tight outline at the hip, k = 0, to the full spread of the
      // skirt, k = 1. Every point of the ring uses the same k, so the rings are nested versions of
      // one shape.
      const mix = (a: number, b: number) => round(a + (b - a) * k)
      const [cx, cy] = hip
      // The outline goes from the waist out to the first hand, down to the hem, across to the
      // other hand and back. The start and end points have the same value on both sides of the
      // mix, so all rings stay pinned to the waist.
      return `M${mix(cx - 4, cx - 4)} ${mix(cy - 8, cy - 8)} C${mix(cx - 30, l[0] + h * 0.1)} ${mix(cy - 20, l[1] - h * 0.1)} ${mix(cx - 50, l[0] - h * 0.05)} ${mix(cy, l[1])} ${mix(cx - 34, l[0] - h * 0.02)} ${mix(cy + 14, l[1] + h * 0.1)} C${mix(cx - 30, l[0] + h * 0.02)} ${mix(cy + 30, hem - h * 0.1)} ${mix(cx - 14, x - h * 0.26)} ${mix(cy + 34, hem + h * 0.03)} ${mix(cx, x)} ${mix(cy + 34, hem)} C${mix(cx + 14, x + h * 0.26)} ${mix(cy + 34, hem + h * 0.03)} ${mix(cx + 30, r[0] - h * 0.02)} ${mix(cy + 30, hem - h * 0.1)} ${mix(cx + 34, r[0] + h * 0.02)} ${mix(cy + 14, r[1] + h * 0.1)} C${mix(cx + 50, r[0] + h * 0.05)} ${mix(cy, r[1])} ${mix(cx + 30, r[0] - h * 0.1)} ${mix(cy - 20, r[1] - h * 0.1)} ${mix(cx + 4, cx + 4)} ${mix(cy - 8, cy - 8)} Z`
    }
    // Ordered from the largest ring to the smallest, and that order must hold: each ring is filled
    // completely, and the next one covers all but its outer strip. The white ring at 0.95, for
    // example, remains visible only down to 0.92.
    const bands: [number, string][] = [
      [1, colours[1]],
      [0.95, '#fff6e4'],
      [0.92, colours[0]],
      [0.78, colours[2]],
      [0.75, colours[1]],
      [0.71, colours[0]],
      [0.56, '#fff6e4'],
      [0.54, colours[2]],
      [0.5, colours[0]],
    ]
    // Seventeen thin lines fan out from the hip over the coloured bands, light and dark in turn
    // and mostly transparent, to suggest folds without hiding the pattern.
    const pleats = many(17, (i) => {
      const t = i / 16
      // Runs from 1.08 pi to -0.08 pi. Since y grows downwards, the fan starts slightly above
      // horizontal on the left, points straight down at the middle line, t = 0.5, and ends
      // slightly above horizontal on the right.
      const a = Math.PI * (1.08 - t * 1.16)
      return `<path d="M${round(hip[0])} ${round(hip[1])} Q${round(hip[0] + Math.cos(a) * h * 0.2)} ${round(hip[1] + Math.sin(a) * h * 0.14)} ${round(hip[0] + Math.cos(a) * h * 0.47)} ${round(hip[1] + Math.sin(a) * h * 0.36)}" stroke="${i % 2 ? '#2a0a24' : '#ffffff'}" stroke-width="${round(h * 0.012)}" fill="none" opacity="0.26"/>`
    })
    // The skirt follows the person so that it covers the hips and upper legs. Pleats and a soft
    // shading over the full ring come next, and the flowers and neckline last. The seven flowers
    // form an arc over the head, highest in the middle, and scale with h / 400.
    return (
      oval(x, y + 3, h * 0.4, h * 0.04, '#1c0d24', `opacity="0.55" ${blur(6)}`) +
      person(x, y, h, pose, {
        top: '#fff3e0',
        legs: '#8a5a40',
        skin: '#a06a48',
        shoes: '#f4ead8',
        turn: 0.9,
        face: true,
        sleeves: false,
      }) +
      bands.map(([k, c]) => path(ring(k), c)).join('') +
      pleats +
      path(ring(1), outwards('#ffffff22', '#00000000', '#1c0a2466')) +
      at(
        reach(x, y, h, pose, 0.9).head[0],
        reach(x, y, h, pose, 0.9).head[1] - h * 0.052,
        h / 400,
        many(7, (i) =>
          disc(-22 + i * 7.4, -Math.sin((i / 6) * 3.14) * 12, 8, pick(['#ff5a7a', '#ffd04a', '#ff8a3a', '#ffffff'], i)),
        ),
      ) +
      stroke(
        `M${round(hip[0] - h * 0.07)} ${round(hip[1] - h * 0.24)} Q${round(hip[0])} ${round(hip[1] - h * 0.18)} ${round(hip[0] + h * 0.07)} ${round(hip[1] - h * 0.24)}`,
        colours[0],
        round(h * 0.02),
      )
    )
  }
  // The second string of paper banners uses the first one's colours moved on by two places, so the
  // two do not look like copies.
  return sheet(
    sky('#1c1f5c', '#5a3a8a', '#d8607a', '#ffb87a') +
      clouds(7, 0, 320, '#ff9a9a', 0.8, 4) +
      group(
        blur(2),
        cathedral(600, 560, 400, '#a86a6c', '#6b3f5c', '#c98a5a'),
        rect(-10, 400, 260, 170, '#8a4f64'),
        rect(950, 390, 270, 180, '#8a4f64'),
        many(5, (i) =>
          path(
            `M${i * 50 + 4} 570 v-70 a18 18 0 0 1 36 0 v70 Z M${i * 52 + 966} 570 v-70 a18 18 0 0 1 36 0 v70 Z`,
            '#ffc07a',
            'opacity="0.8"',
          ),
        ),
      ) +
      haze(520, 160, '#ffb07a', 0.5) +
      paperCuts([-40, 60], [620, 40], 70, 9, ['#ff4a8a', '#ffc03a', '#2fb0a8', '#ff7a3a', '#8a5ad0'], 0.9) +
      paperCuts([580, 40], [1240, 70], 70, 9, ['#2fb0a8', '#ff7a3a', '#8a5ad0', '#ff4a8a', '#ffc03a'], 0.9) +
      many(23, (i) => {
        // The bulbs hang on a wave of about three half periods with a swing of 22 around y 178.
        // The factor 2.99 brings the last bulb back to almost the same height as the first.
        const [x, y] = [i * 54, 178 + Math.sin((i / 22) * Math.PI * 2.99) * 22]
        return disc(x, y, 5, '#fff3cc') + glow(x, y, 46, '#ffd07a', 0.9)
      }) +
      rect(0, 560, W, 250, down('#d88a6a', '#8a4a64', '#3a2048')) +
      surface(5, 560, 240, '#ffd0a0', 0.35, 0.01, 0.06) +
      row(8, 520, 15, ['#5a3058', '#6b3a58', '#4a2a54'], ['#3a1c3c', '#4a2440']) +
      dancer(250, 690, 330, ['#2a9aa8', '#f2b83a', '#e8457a'], -6, 1) +
      dancer(960, 690, 330, ['#f09a2f', '#d8344a', '#2a7a8f'], 6, -1) +
      dancer(600, 772, 460, ['#d82f4a', '#f2c03a', '#2fa08a'], 3, 1) +
      wash('soft-light', outwards('#ffe6b0', '#ffa07033', '#1a0a4a'), 0.45),
    { vignette: 0.5 },
  )
}

/**
 * A clay pot of sauce on blue planks, surrounded by chillies, tomatoes, scattered seeds and a
 * stack of flat rounds. The window behind is blurred as a group to keep the focus on the pot.
 */
function mole() {
  // Used only for the 90 seeds on the sauce; everything else here is placed by formula or by hand.
  const roll = dice(6)
  // Body, shine and stem are drawn lying along the x axis, then scaled, turned and moved. The
  // shadow is inside the same group, so it turns with the chilli.
  const chilli = (x: number, y: number, s: number, turn: number, colour: string) =>
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${s})">${oval(6, 16, 78, 12, '#0a1c3a', `opacity="0.45" ${blur(5)}`)}${path('M-70 -6 Q-40 -26 0 -18 Q50 -10 82 10 Q40 18 0 16 Q-50 20 -70 -6 Z', down(tone(colour, 0.3), colour, tone(colour, -0.5)))}${stroke('M-56 -8 Q-10 -16 40 2', tone(colour, 0.6), 3, 'opacity="0.6"')}${stroke('M-70 -6 Q-86 -10 -94 -22', '#6b7a3a', 7)}</g>`
  // Boards of 82 on a pitch of 84. The dark line of 4 begins 80 below the top of its board, so it
  // covers the board's last 2 and the gap of 2. Both ends of the gradient use the same index,
  // which keeps each light blue with its matching dark one.
  const plank = many(
    7,
    (i) =>
      rect(
        0,
        250 + i * 84,
        W,
        82,
        down(pick(['#2f78a8', '#2a6c9c', '#3585b4'], i), pick(['#235f8c', '#1f5884', '#286a98'], i)),
      ) + rect(0, 330 + i * 84, W, 4, '#0d2f50'),
  )
  // The handles precede the pot so that the body hides their joints. The opening is built from
  // nested ovals: rim, dark inside, then the sauce, slightly lower. The spoon follows the sauce
  // and seeds, and a small brown oval over its end makes it look dipped in. The stack of rounds is
  // listed from the lowest at y 470 to the top one at 434, each covering most of the one below.
  return sheet(
    rect(0, 0, W, 260, across('#e8b87a', '#d98a5a', '#7a3f48')) +
      group(
        blur(12),
        rect(70, -20, 220, 230, '#fff3d0'),
        rect(172, -20, 14, 230, '#b87a50'),
        many(9, (i) =>
          path(`M${420 + i * 82} 40 q26 50 0 110 q-30 -50 0 -110 Z`, pick(['#a8302f', '#7a1f28', '#c8502f'], i)),
        ),
        rect(400, 30, 800, 12, '#6b3a2c'),
      ) +
      plank +
      rect(0, 250, W, 560, '#e9f3f6', `${mottle(7, 0.004, 0.12, 9, 5)} opacity="0.5"`) +
      shape(
        [
          [0, 250],
          [420, 250],
          [860, 810],
          [120, 810],
        ],
        '#fff0c8',
        `opacity="0.25" ${blur(26)}`,
      ) +
      // The woven cloth under the pot.
      path('M250 520 L900 470 L1010 700 L300 770 Z', '#0a1c3a', `opacity="0.5" ${blur(10)}`) +
      path('M250 510 L900 460 L1000 690 L300 758 Z', '#f3e4c8') +
      many(6, (i) =>
        path(
          `M${265 + i * 112} ${509 - i * 8.6} l46 -4 l${48 - i * 3} ${242 + i * 2} l-48 5 Z`,
          pick(['#d8445a', '#f0a83a', '#2f9a8a'], i),
          'opacity="0.9"',
        ),
      ) +
      oval(640, 660, 310, 50, '#140d1c', `opacity="0.6" ${blur(14)}`) +
      stroke('M352 470 Q270 450 282 530 Q300 590 376 580', '#a8522c', 34) +
      stroke('M898 470 Q980 450 968 530 Q950 590 874 580', '#7a3820', 34) +
      path(
        'M338 420 Q330 600 450 668 Q625 716 800 668 Q920 600 912 420 Z',
        across('#e08a50', '#c8683a', '#a84c2a', '#5c2818'),
      ) +
      many(21, (i) =>
        path(
          `M${352 + i * 27} ${510 + Math.sin((i / 20) * Math.PI) * 40} l13 -18 l13 18 l-13 18 Z`,
          pick(['#f3e0b8', '#2a1410'], i),
        ),
      ) +
      stroke('M348 556 Q625 640 902 556', '#f3e0b8', 5) +
      stroke('M344 474 Q625 566 906 474', '#f3e0b8', 5) +
      oval(440, 540, 26, 66, '#fff0d0', `opacity="0.35" ${blur(11)}`) +
      oval(625, 420, 290, 92, across('#e89a60', '#a8522c')) +
      oval(625, 420, 262, 78, '#3a180f') +
      oval(625, 428, 250, 68, outwards('#7a3418', '#5c2410', '#34130c')) +
      stroke(
        'M470 424 Q560 380 660 410 Q770 440 720 462 Q640 480 590 452 Q560 430 620 424',
        '#a8583a',
        9,
        `opacity="0.7" ${blur(3)}`,
      ) +
      stroke('M480 412 Q560 376 650 400', '#f0b890', 5, `opacity="0.75" ${blur(2)}`) +
      many(90, () => {
        // A random angle and a distance from the centre. The square root spreads the seeds evenly
        // over the area: half of the radius encloses only a quarter of it, so a plain random
        // distance would crowd the middle. The limit 6.3 is just over a full turn in radians.
        const [a, r] = [roll(0, 6.3), Math.sqrt(roll())]
        // The spread of 215 by 52 keeps the seeds inside the sauce oval of 250 by 68. The centre
        // is repeated in the rotate call because SVG otherwise turns an element around the origin,
        // which would throw the seeds far from the pot. No draw happens inside the repeated
        // expressions, so both give the same point.
        return `<ellipse cx="${round(625 + Math.cos(a) * r * 215)}" cy="${round(428 + Math.sin(a) * r * 52)}" rx="5" ry="2.6" fill="${pick(['#f7e6c0', '#e8cf9a', '#fff6dc'], roll(0, 9))}" transform="rotate(${round(roll(0, 180))} ${round(625 + Math.cos(a) * r * 215)} ${round(428 + Math.sin(a) * r * 52)})"/>`
      }) +
      // A wooden spoon stands in the sauce.
      path('M720 430 L960 128 Q976 116 984 130 L752 446 Z', across('#f0c88a', '#a86c34')) +
      oval(732, 440, 34, 14, '#5c2410') +
      [0, 1, 2]
        .map((i) =>
          stroke(
            `M${520 + i * 90} 350 Q${480 + i * 96} 280 ${530 + i * 90} 220 Q${570 + i * 90} 160 ${520 + i * 96} 90`,
            '#ffffff',
            22,
            `opacity="0.16" ${blur(12)}`,
          ),
        )
        .join('') +
      chilli(190, 640, 1.3, 16, '#8a1f1c') +
      chilli(150, 724, 1.4, -14, '#a8281f') +
      chilli(330, 736, 1.15, 30, '#5c1818') +
      chilli(1080, 640, 1.3, -30, '#b8301f') +
      chilli(1060, 742, 1.35, 10, '#7a1c1a') +
      [
        [1010, 560, 34],
        [1084, 536, 40],
        [1150, 580, 36],
      ]
        .map(
          ([x, y, r]) =>
            oval(x! + 8, y! + r! * 0.8, r! * 1.1, r! * 0.3, '#0a1c3a', `opacity="0.5" ${blur(5)}`) +
            disc(x!, y!, r!, sphere('#ff9a7a', '#d8382a', '#6b1014')) +
            path(`M${x! - 12} ${y! - r! + 5} l12 5 l12 -6 l-6 10 l-12 0 Z`, '#4f8a3c'),
        )
        .join('') +
      many(16, (i) =>
        oval(
          840 + ((i * 47) % 190),
          720 + ((i * 29) % 60),
          9,
          5,
          '#e0b478',
          `transform="rotate(${i * 40} ${840 + ((i * 47) % 190)} ${720 + ((i * 29) % 60)})"`,
        ),
      ) +
      [
        [110, 470, 92],
        [112, 458, 90],
        [108, 446, 92],
        [112, 434, 88],
      ]
        .map(
          ([x, y, r]) =>
            oval(x!, y!, r!, r! * 0.3, down('#fbe9c0', '#d9b078')) +
            oval(x! - 14, y! - 3, r! * 0.3, r! * 0.08, '#b8803c', 'opacity="0.4"'),
        )
        .join('') +
      wash('soft-light', across('#ffe6b0', '#ffd08a33', '#0a1440'), 0.55),
    { vignette: 0.5 },
  )
}

/**
 * A plate of sweet breads next to a cup of foamy chocolate or coffee coloured drink, in front of a
 * blurred window and flowers. The breads are layered roughly from the back of the plate to the
 * front.
 */
function panDulce() {
  // Shared by the sugar on the ear shaped bread and the foam in the cup. The bread is evaluated
  // first, so changing its number of grains also rearranges the foam.
  const roll = dice(17)
  const concha = (x: number, y: number, r: number, sugar: string) => {
    // Height to width ratio of the bread, which makes a round bun appear seen at an angle. With r
    // at 100 the base is 100 by 66 and the sugar crust 90 by about 56.8.
    const flat = 0.66
    // Six pairs of grooves, mirrored by d, leave the top of the bun and spread towards its edge.
    // The end point moves outwards and upwards with k, from 0.06r across and 0.5r down to 0.91r
    // across and 0.05r down, so the ends trace the rounded front.
    const lines = many(6, (k) =>
      [-1, 1]
        .map(
          (d) =>
            `<path d="M${round(-d * r * 0.02)} ${round(-r * 0.5)} Q${round(d * r * (0.16 + k * 0.15))} ${round(-r * 0.3)} ${round(d * r * (0.06 + k * 0.17))} ${round(r * (0.5 - k * k * 0.018))}" fill="none" stroke="${tone(sugar, -0.32)}" stroke-width="${round(r * 0.036)}"/>`,
        )
        .join(''),
    )
    // All parts are sized from r around a local origin, so at needs only a scale of 1. The grooves
    // must follow the crust and the highlight must follow the grooves.
    return at(
      x,
      y,
      1,
      oval(r * 0.14, r * 0.5, r * 1.04, r * 0.34, '#2a120c', `opacity="0.5" ${blur(7)}`),
      oval(0, r * 0.08, r, r * flat, down('#e8a85a', '#c07a34', '#7a421c')),
      oval(0, -r * 0.04, r * 0.9, r * flat * 0.86, sphere(tone(sugar, 0.5), sugar, tone(sugar, -0.3))),
      lines,
      oval(-r * 0.3, -r * 0.26, r * 0.28, r * 0.12, '#ffffff', `opacity="0.4" ${blur(5)}`),
    )
  }
  // Seven overlapping ovals form the segments. The sine is zero at the ends and greatest in the
  // middle, so the height radius goes from 18 to 33 and the centre rises from 10 to -12, giving a
  // thick, arched middle and thin tips. A step of 24 against a width of 42 ensures that the
  // segments overlap.
  const horn = (x: number, y: number, s: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${s})">${oval(6, 26, 90, 18, '#2a120c', `opacity="0.5" ${blur(6)}`)}${many(7, (i) => oval(-72 + i * 24, Math.sin((i / 6) * 3.14) * -22 + 10, 21, 18 + Math.sin((i / 6) * 3.14) * 15, sphere('#ffd9a0', '#d98f42', '#7a3f18')))}</g>`
  // The two halves of the outline and of the spiral mirror each other about x 0. The sugar grains
  // are scattered in local units, so they scale with the bread.
  const ear = (x: number, y: number, s: number) =>
    at(
      x,
      y,
      s,
      oval(6, 34, 78, 18, '#2a120c', `opacity="0.5" ${blur(6)}`),
      path(
        'M0 46 Q-90 30 -78 -24 Q-60 -62 -16 -40 Q0 -30 0 -12 Q0 -30 16 -40 Q60 -62 78 -24 Q90 30 0 46 Z',
        down('#f6cf8a', '#c9843c'),
      ),
      stroke(
        'M-2 34 Q-64 20 -56 -18 Q-40 -40 -20 -24 Q-10 -8 -24 0 M2 34 Q64 20 56 -18 Q40 -40 20 -24 Q10 -8 24 0',
        '#8f501f',
        6,
      ),
      many(40, () => disc(roll(-66, 66), roll(-34, 36), 1.8, '#ffffff', 'opacity="0.8"')),
    )
  // The 36 dots on the plate are 0.1745 radians apart, which is 10 degrees, and so complete the
  // circle. Their radii, 367 by 178, lie midway between the blue ring at 384 by 188 and the white
  // centre at 350 by 168. The cup's handle is painted before the body, which hides its ends, and
  // the saucer comes before both.
  return sheet(
    rect(0, 0, W, 270, across('#ffe9c0', '#e8b080', '#8a5a5c')) +
      group(
        blur(14),
        rect(680, -20, 380, 230, '#fff8e0'),
        rect(864, -20, 16, 230, '#c08a60'),
        rect(680, 90, 380, 12, '#c08a60'),
        path('M140 240 Q120 110 190 90 Q260 110 240 240 Z', '#3f7a78'),
        many(8, (i) =>
          oval(
            190 + Math.cos(i * 0.8) * 80,
            50 + Math.sin(i * 0.8) * 50,
            30,
            17,
            pick(['#e8607a', '#f2a84a', '#5c8a4a'], i),
          ),
        ),
      ) +
      rect(0, 260, W, 550, down('#c98a58', '#9c6038', '#5c3424')) +
      rect(0, 260, W, 550, '#3f1f14', `${mottle(12, 0.004, 0.1, 7, 3.3)} opacity="0.5"`) +
      path(
        'M60 470 Q60 350 420 340 Q790 340 800 470 Q800 740 430 752 Q60 740 60 470 Z',
        '#1c0d0a',
        `opacity="0.55" ${blur(16)}`,
      ) +
      oval(430, 540, 400, 200, across('#f4f1ea', '#c9c4c0')) +
      oval(430, 534, 384, 188, across('#2f78a0', '#3f90b0', '#245f84')) +
      oval(430, 532, 350, 168, across('#fffaf0', '#e4ddd4')) +
      many(36, (i) => oval(430 + Math.cos(i * 0.1745) * 367, 533 + Math.sin(i * 0.1745) * 178, 8, 5, '#fff3d0')) +
      concha(290, 430, 104, '#f4dfb4') +
      horn(550, 430, 1.12, -12) +
      ear(660, 540, 1.05) +
      concha(460, 530, 120, '#e88a9c') +
      concha(230, 570, 112, '#7a4a34') +
      horn(590, 640, 1.1, 14) +
      concha(410, 664, 92, '#f6d06a') +
      // The cup, its foam and its steam.
      oval(985, 668, 220, 62, '#1c0d0a', `opacity="0.55" ${blur(12)}`) +
      oval(960, 650, 200, 60, across('#f4f1ea', '#b9b0ac')) +
      oval(960, 643, 170, 46, across('#d9d2ca', '#fffaf0')) +
      stroke('M1070 500 Q1160 490 1144 560 Q1128 620 1056 606', '#c8603a', 25) +
      path(
        'M836 450 Q840 620 900 648 Q960 666 1020 648 Q1080 620 1084 450 Z',
        across('#f09a68', '#d86c40', '#8a3a24'),
      ) +
      many(9, (i) => disc(862 + i * 25, 560 + Math.sin((i / 8) * 3.14) * 18, 8, '#fff0d0')) +
      oval(880, 540, 12, 50, '#fff', `opacity="0.35" ${blur(6)}`) +
      oval(960, 450, 124, 40, '#f4ead8') +
      oval(960, 452, 112, 33, outwards('#a8683f', '#7a4224', '#4a2010')) +
      many(70, () => {
        // The square root again gives an even spread over the surface instead of a cluster at the
        // centre.
        const [a, r] = [roll(0, 6.3), Math.sqrt(roll())]
        // Bubble centres stay within 96 by 25 and the radius is at most 8, so the sums, 104 and
        // 33, do not exceed the drink's radii of 112 and 33.
        return disc(
          960 + Math.cos(a) * r * 96,
          452 + Math.sin(a) * r * 25,
          roll(2, 8),
          pick(['#d9a878', '#c08a5a', '#eac8a0'], roll(0, 9)),
          'opacity="0.8"',
        )
      }) +
      [0, 1]
        .map((i) =>
          stroke(
            `M${930 + i * 50} 410 Q${890 + i * 60} 330 ${940 + i * 50} 270 Q${980 + i * 50} 200 ${930 + i * 56} 120`,
            '#ffffff',
            24,
            `opacity="0.3" ${blur(13)}`,
          ),
        )
        .join('') +
      `<g transform="translate(790 740) rotate(-10)">${rect(0, 6, 250, 22, '#1c0d0a', `opacity="0.5" ${blur(6)}`)}${rect(0, 0, 240, 20, down('#b8703a', '#6b3418'), 'rx="9"')}${rect(4, 5, 230, 5, '#e8a86a', 'opacity="0.6"')}</g>` +
      wash('soft-light', across('#1a1440', '#ffd08a33', '#ffe9b8'), 0.5),
    { vignette: 0.5 },
  )
}

/**
 * A dressmaker's room with three embroidered dresses on stands. Daylight enters from the window on
 * the left, and the light patch on the floor and the final wash continue that direction. The
 * larger middle dress is drawn last because it stands in front.
 */
function moda() {
  // Seven petals at steps of 0.9 radians make 6.3, just about a full turn. Their centres lie at
  // 0.62r and they reach about 1.08r. The two leaves come last, start at r on either side and
  // extend to 2.2r, so a flower needs more than twice its radius of free space sideways.
  const flower = (x: number, y: number, r: number, c: string) =>
    many(7, (i) =>
      oval(
        x + Math.cos(i * 0.9) * r * 0.62,
        y + Math.sin(i * 0.9) * r * 0.62,
        r * 0.46,
        r * 0.38,
        i % 2 ? c : tone(c, 0.25),
      ),
    ) +
    disc(x, y, r * 0.34, '#ffd95a') +
    path(
      `M${round(x + r)} ${round(y)} q${round(r * 0.7)} ${round(-r * 0.5)} ${round(r * 1.2)} 0 q${round(-r * 0.5)} ${round(r * 0.6)} ${round(-r * 1.2)} 0 Z M${round(x - r)} ${round(y + r * 0.3)} q${round(-r * 0.7)} ${round(-r * 0.5)} ${round(-r * 1.2)} 0 q${round(r * 0.5)} ${round(r * 0.6)} ${round(r * 1.2)} 0 Z`,
      '#4f9a5c',
    )
  // The origin is the foot of the stand and everything rises into negative y, up to 570 at the
  // neck cap. At scale 1.12 that is about 638 units. The stand precedes the cloth, which hides the
  // pole, while pleats, trims and flowers go on top. The pleats widen from 36 on either side at
  // the waist to 118 at the hem. The blooms are picked with the indices 0 to 2, so the list should
  // hold three colours.
  const dress = (x: number, y: number, s: number, cloth: string, blooms: string[], trim: string) =>
    at(
      x,
      y,
      s,
      oval(0, 4, 120, 14, '#1c1020', `opacity="0.5" ${blur(7)}`),
      rect(-4, -90, 8, 90, '#5c3a28'),
      stroke('M0 -20 L-60 2 M0 -20 L60 2 M0 -20 V4', '#5c3a28', 8),
      rect(-9, -560, 18, 34, across('#f0d8b0', '#a8805c')),
      oval(0, -562, 15, 8, '#7a4a2c'),
      path(
        'M-30 -524 Q-70 -514 -84 -484 L-104 -420 L-66 -400 L-56 -440 Q-62 -380 -46 -330 Q-60 -250 -136 -88 Q0 -46 136 -88 Q60 -250 46 -330 Q62 -380 56 -440 L66 -400 L104 -420 L84 -484 Q70 -514 30 -524 Q0 -494 -30 -524 Z',
        across(tone(cloth, 0.22), cloth, tone(cloth, -0.42)),
      ),
      many(9, (i) =>
        stroke(
          `M${-36 + i * 9} -326 Q${-60 + i * 15} -220 ${-118 + i * 29.5} -84`,
          i % 2 ? tone(cloth, 0.35) : tone(cloth, -0.5),
          4,
          'opacity="0.35"',
        ),
      ),
      path('M-46 -334 Q0 -320 46 -334 L47 -316 Q0 -302 -47 -316 Z', trim),
      path('M-130 -100 Q0 -58 130 -100 L137 -86 Q0 -42 -137 -86 Z', trim),
      many(19, (i) => disc(-126 + i * 14, -92 + Math.sin((i / 18) * 3.14) * 26, 4, '#fff6e0')),
      stroke('M-32 -522 Q0 -488 32 -522', trim, 8),
      flower(0, -446, 21, pick(blooms, 0)),
      flower(-36, -480, 13, pick(blooms, 1)),
      flower(36, -480, 13, pick(blooms, 1)),
      flower(0, -392, 13, pick(blooms, 2)),
      flower(-62, -150, 23, pick(blooms, 0)),
      flower(0, -128, 25, pick(blooms, 1)),
      flower(64, -150, 23, pick(blooms, 2)),
      flower(-30, -216, 14, pick(blooms, 2)),
      flower(32, -216, 14, pick(blooms, 0)),
    )
  // The window is a pale pane with a sky gradient over it, then its bars, then a thick outer
  // frame. Thread spools and folded cloth stand on the two shelves, the cloth in two columns
  // stacked upwards by 17. The floor patch of sunlight is drawn before the dresses so that they
  // stand on it.
  return sheet(
    rect(0, 0, W, 660, across('#f0dcc4', '#dcb8a0', '#a87f80')) +
      rect(80, 50, 300, 470, '#fffbe9') +
      rect(80, 50, 300, 470, down('#bfe0ea', '#fff3d0')) +
      [
        [222, 50, 14, 470],
        [80, 200, 300, 10],
        [80, 360, 300, 10],
      ]
        .map(([x, y, w, h]) => rect(x!, y!, w!, h!, '#f7ead6'))
        .join('') +
      rect(66, 36, 328, 498, 'none', 'stroke="#f7ead6" stroke-width="20"') +
      glow(230, 280, 620, '#fff3cc', 0.55) +
      rect(880, 130, 300, 12, '#7a4a34') +
      many(13, (i) =>
        rect(
          892 + i * 22,
          86 - (i % 3) * 4,
          17,
          46,
          pick(['#d8445a', '#2f8a90', '#f0b03a', '#5c3a7a', '#f4ead8', '#3f7a4a'], i),
          'rx="5"',
        ),
      ) +
      rect(880, 250, 300, 12, '#7a4a34') +
      many(6, (i) =>
        rect(
          892 + (i % 2) * 140,
          236 - Math.floor(i / 2) * 17,
          132,
          15,
          pick(['#e8789c', '#f4ead8', '#2f6b9c', '#f2a84a', '#7ab0a0', '#b8384a'], i),
          'rx="5"',
        ),
      ) +
      rect(0, 650, W, 160, down('#b07a54', '#6b4030')) +
      many(11, (i) => stroke(`M${i * 130 - 60} 650 L${i * 170 - 260} 800`, '#4f2c20', 2)) +
      shape(
        [
          [120, 655],
          [430, 655],
          [760, 800],
          [260, 800],
        ],
        '#fff0c4',
        `opacity="0.4" ${blur(14)}`,
      ) +
      dress(290, 734, 1.12, '#1f2436', ['#f2405c', '#ff9a3a', '#ff7ab0'], '#f2405c') +
      dress(910, 734, 1.12, '#b8283f', ['#ffd04a', '#ffffff', '#ff9ac0'], '#ffd04a') +
      dress(600, 772, 1.26, '#f7f0e2', ['#2f78b8', '#e0405a', '#f2a02f'], '#2f78b8') +
      stroke('M1040 790 Q980 742 1060 730 Q1150 720 1120 770 Q1090 800 1180 786', '#f2c84a', 8) +
      wash('soft-light', across('#ffe9b8', '#ffd0a033', '#2a1a50'), 0.5),
    { vignette: 0.4 },
  )
}

/**
 * The functions are stored, not called, so importing this module draws nothing. The keys are the
 * names by which a picture is requested and several differ from the function names. Since the
 * functions are not exported themselves, a new scene becomes reachable only through an entry here;
 * mural has none because it appears inside the museum scene.
 */
export const cultura: Drawings = {
  concierto,
  'cine-sala': cine,
  'teatro-telon': teatro,
  'museo-mural': museo,
  libreria,
  'danza-folclorica': danza,
  'cocina-mole': mole,
  'pan-dulce': panDulce,
  moda,
}
