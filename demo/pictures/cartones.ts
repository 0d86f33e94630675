/*
 * Draws six cartoons in pen and watercolour. Small helpers return pieces of SVG as text: pen
 * lines, outlined shapes whose colour slips, shading, eyes, a standing man. A scene joins such
 * pieces with + and hands the whole to page, which puts it on tinted paper. Later pieces are
 * painted over earlier ones, so the order of the + decides what stands in front, and many joints
 * are hidden that way. Some helpers return only path data, to be passed on to a helper that paints
 * it.
 */
import {
  dice,
  disc,
  many,
  mottle,
  oval,
  outwards,
  path,
  rect,
  round,
  sheet,
  stroke,
  wobble,
  type Drawings,
} from './draw'

/**
 * The scenes have their coordinates written for this canvas, so another size would change the
 * paper and leave the figures where they are.
 */
const [WIDE, HIGH] = [900, 1200]
const INK = '#1f1b22'

/** A pen line: two passes that do not quite agree. */
const ink = (d: string, width = 6) =>
  stroke(d, INK, width) + stroke(d, INK, width * 0.5, `opacity="0.55" transform="translate(1.6 -1.4) rotate(0.12)"`)

/** An outlined shape whose watercolour misses the line a little. */
const drawn = (d: string, colour = '#fbf5e6', width = 6) =>
  path(d, '#f8f0de') + `<g transform="translate(5 4)">${path(d, colour, 'opacity="0.78"')}</g>` + ink(d, width)

/**
 * Returns path data and no element, because drawn needs the same outline for its ground, its
 * colour and its line. Two half arcs are needed: an arc that ends where it starts draws nothing.
 * ball(236, 330, 17, 13) starts at the left edge, x 219, goes 34 to the right and 34 back.
 */
const ball = (x: number, y: number, rx: number, ry = rx) =>
  `M${round(x - rx)} ${y} a${rx} ${ry} 0 1 0 ${rx * 2} 0 a${rx} ${ry} 0 1 0 ${-rx * 2} 0 Z`

/** Strokes of shade inside an oval. */
function hatch(x: number, y: number, rx: number, ry: number, gap = 11, seed = 1) {
  // The roll begins anew from the seed on each call, so another hatching added elsewhere does not
  // change the strokes of this one.
  const roll = dice(seed)
  // Whole strokes only: a radius of 30 and a gap of 12 give 60 / 12 = 5. What is left over when
  // the gap does not divide the width stays bare on the right.
  const lines = Math.floor((rx * 2) / gap)
  return many(lines, (i) => {
    // Half a gap in from the left edge, so the strokes of that example stand at -24, -12, 0, 12
    // and 24 and none falls on the rim, where it would have no length.
    const dx = -rx + (i + 0.5) * gap
    // Half the oval's height at this distance from its middle. With rx 30 and ry 92 it is 92 at
    // the centre, and at 24 it is √(1 - 0.64) = 0.6 of that, about 55. The max keeps the root from
    // becoming NaN should dx ever pass rx.
    const half = Math.sqrt(Math.max(0, 1 - (dx / rx) ** 2)) * ry
    // The top goes right and the bottom left by 0.3 of the half height, which makes the strokes
    // lean. Each end is shortened by a roll of its own so that they do not line up. Because of the
    // lean, an end may come out a little beyond the oval.
    return `<path d="M${round(x + dx + half * 0.3)} ${round(y - half * roll(0.8, 1))} L${round(x + dx - half * 0.3)} ${round(y + half * roll(0.8, 1))}" stroke="${INK}" stroke-width="${round(roll(1.4, 2.6))}" stroke-linecap="round" opacity="0.62"/>`
  })
}

/**
 * x is the middle between the eyes and gap the distance from there to each, so they stand two gaps
 * apart: 144 with gap 32 gives 112 and 176, where the snail's stalks end. look moves both pupils
 * sideways, negative to the left. The white has 2.1 times the pupil's radius, so a look beyond
 * about 1.1 r would push the pupil over its edge.
 */
const eyes = (x: number, y: number, gap: number, r = 5, look = 0) =>
  [-1, 1]
    .map(
      (d) =>
        disc(x + d * gap, y, r * 2.1, '#fffdf6', `stroke="${INK}" stroke-width="4"`) +
        disc(x + d * gap + look, y + 1, r, INK),
    )
    .join('')

/**
 * Two more hex digits are added to the colour as opacity, about 80, 53 and 0 percent, so that the
 * blot fades out at its rim. The colour must therefore be written as # and six digits; a name or
 * the short form would give an invalid one.
 */
const splash = (x: number, y: number, rx: number, ry: number, colour: string, seed: number) =>
  oval(x, y, rx, ry, outwards(`${colour}cc`, `${colour}88`, `${colour}00`), mottle(seed, 0.006, 0.006, 2.6, 0.6, 4))

/**
 * Receives the scene as finished markup and adds what the six have in common, so a change here
 * alters all of them.
 */
function page(colour: string, body: string) {
  // Opaque cream first, then a browner layer at 0.16 opacity whose mottling gives the paper its
  // stains. The opacity is simply appended to the attributes that mottle returns.
  const paper =
    rect(0, 0, WIDE, HIGH, '#f5ecd8') +
    rect(0, 0, WIDE, HIGH, '#c9b48a', `${mottle(3, 0.02, 0.02, 3, 1.4, 5)} opacity="0.16"`)
  // The blot lies under the figures and reaches from -20 to 920 across and from 0 to 1040 down, so
  // the foot of the sheet stays plain paper. One wobble around the whole body bends lines and
  // colours together; a separate one for each shape could pull apart pieces that should touch.
  return sheet(paper + splash(450, 520, 470, 520, colour, 12) + `<g ${wobble(6, 7, 0.022)}>${body}</g>`, {
    width: WIDE,
    height: HIGH,
    vignette: 0.16,
    grain: 0.22,
  })
}

/**
 * One long line at y and sixteen short strokes below it, at depths of 14, 23 and 32 and lengths
 * from 20 to 47. The two cycles, of three and of four, repeat together only after twelve strokes,
 * which hides the pattern. It paints no surface, so it covers nothing drawn earlier.
 */
const floor = (y: number) =>
  ink(`M70 ${y} Q250 ${y - 9} 430 ${y + 3} T840 ${y - 2}`, 5) +
  many(16, (i) => ink(`M${96 + i * 46} ${y + 14 + (i % 3) * 9} l${20 + (i % 4) * 9} -1`, 2.6))

/** A man with a long nose; arms are drawn by the scene. */
const fellow = (x: number, y: number, coat: string, sleepy = false) =>
  `<g transform="translate(${x} ${y})">${ink('M-34 0 L-38 168 M30 0 L36 168', 15)}${drawn('M-40 160 Q-84 168 -86 184 L-22 184 L-24 160 Z M34 160 Q78 166 84 184 L22 184 L22 160 Z', '#5a4a4a')}${drawn('M-62 14 Q-84 -150 -34 -206 L36 -206 Q88 -140 64 14 Q0 32 -62 14 Z', coat)}${hatch(28, -70, 30, 92, 12, 4)}${drawn('M-52 -262 Q-58 -352 8 -354 Q72 -350 66 -268 Q62 -204 8 -200 Q-44 -204 -52 -262 Z', '#eab88c')}${drawn('M40 -290 Q122 -300 124 -266 Q118 -240 44 -252 Z', '#e8a07a')}${sleepy ? ink('M14 -300 q12 9 24 0 M16 -286 q10 6 20 0', 5) : disc(26, -302, 6, INK) + ink('M12 -324 q14 -10 28 -2', 5)}${ink('M34 -226 q24 6 38 -8', 5)}${ink('M-48 -280 q-16 10 -4 30', 5)}</g>`

/**
 * The man, his hat, his sleeve and the watering can are separate pieces. Only the man moves with
 * the numbers given to fellow; the others have places of their own on the page and must be moved
 * by the same amount.
 */
function carton1() {
  // The thirty spines go down in steps of 13 while x jumps by 31 within a width of 82. As 31 and
  // 82 share no divisor, no two spines get the same x, and they look scattered without a random
  // number. The petals stand 1.257 radians apart, a fifth of a turn, and the -1.57 puts the first
  // at the top. The glasses and pupils come last, over the spines.
  const cactus =
    drawn('M560 860 Q536 560 572 430 Q600 356 652 430 Q690 560 664 860 Z', '#6fa05c', 7) +
    drawn('M560 700 Q470 700 466 610 Q464 560 492 560 Q520 560 520 606 Q522 640 566 640 Z', '#7cae64') +
    drawn('M664 660 Q762 664 766 570 Q766 524 738 524 Q712 526 712 570 Q710 604 668 604 Z', '#5f9050') +
    hatch(636, 640, 24, 200, 9, 3) +
    many(30, (i) => ink(`M${574 + ((i * 31) % 82)} ${450 + i * 13} l-7 -9 m7 9 l8 -8`, 2.4)) +
    many(5, (i) =>
      drawn(
        `M${612 + Math.cos(i * 1.257 - 1.57) * 20} ${380 + Math.sin(i * 1.257 - 1.57) * 20} q${round(Math.cos(i * 1.257 - 1.57) * 30 - 14)} ${round(Math.sin(i * 1.257 - 1.57) * 30)} 0 14 Z`,
        '#e0506a',
        4,
      ),
    ) +
    disc(612, 382, 13, '#f2b83a', `stroke="${INK}" stroke-width="4"`) +
    ink(
      'M584 496 m-22 0 a22 22 0 1 0 44 0 a22 22 0 1 0 -44 0 M640 496 m-22 0 a22 22 0 1 0 44 0 a22 22 0 1 0 -44 0 M606 492 q6 -6 12 0',
      5,
    ) +
    disc(584, 504, 5, INK) +
    disc(638, 504, 5, INK) +
    ink('M594 540 q20 12 40 0', 5)
  // The two pages meet at the fold, from 604, 596 to 612, 754. Every line of print keeps the slope
  // of its page: 28 down in 116, or 17 in 70 for each third, shorter one. On the right the first
  // three lines are 54 long to leave room for the picture, and the last two run 110 below it.
  const paperSheet =
    drawn('M448 556 L604 596 L612 754 L456 716 Z', '#fffdf4') +
    drawn('M604 596 L782 548 L778 710 L612 754 Z', '#f6efdf') +
    many(6, (i) => ink(`M470 ${608 + i * 19} l${i % 3 === 2 ? 70 : 116} ${i % 3 === 2 ? 17 : 28}`, 3)) +
    drawn('M636 626 L690 612 L690 666 L638 680 Z', '#d8a85a', 4) +
    many(5, (i) =>
      ink(`M${i < 3 ? 708 : 640} ${i < 3 ? 608 + i * 20 : 664 + i * 16} l${i < 3 ? 54 : 110} ${i < 3 ? -14 : -28}`, 3),
    )
  // The sun's twelve rays stand 0.524 radians apart, 30 degrees, and run from 88 to 122 from its
  // middle, clear of the disc of 66. The pot has to follow the cactus, since its rim hides the
  // flat foot of the stem at 860. The drops begin at y 752, just below the spout, whose group is
  // moved by 10 and 88; moving that group leaves the drops behind.
  return page(
    '#f0c878',
    drawn(ball(730, 190, 66), '#f2b83a') +
      many(12, (i) =>
        ink(
          `M${round(730 + Math.cos(i * 0.524) * 88)} ${round(190 + Math.sin(i * 0.524) * 88)} L${round(730 + Math.cos(i * 0.524) * 122)} ${round(190 + Math.sin(i * 0.524) * 122)}`,
          5,
        ),
      ) +
      floor(1040) +
      cactus +
      paperSheet +
      drawn('M498 842 L730 842 L702 1036 L528 1036 Z', '#c8704a', 7) +
      drawn('M484 816 L744 816 L742 852 L486 852 Z', '#d8845a') +
      hatch(676, 944, 32, 84, 11, 8) +
      fellow(220, 856, '#5f8fa8') +
      drawn('M178 502 Q120 460 218 452 Q300 440 316 500 Q250 520 178 502 Z', '#e8cf8a') +
      ink('M128 512 Q240 540 362 500', 9) +
      drawn('M262 690 Q330 770 392 776 L388 806 Q316 806 246 736 Z', '#5f8fa8') +
      `<g transform="translate(10 88)">${drawn('M366 640 L448 640 L452 734 L362 734 Z', '#8a9aa8')}${ink('M372 640 Q330 600 344 690', 8)}${drawn('M450 708 L510 634 L522 646 L452 730 Z', '#8a9aa8')}${drawn('M500 620 L540 644 L530 660 L492 636 Z', '#8a9aa8')}</g>` +
      many(7, (i) =>
        path(
          `M${548 + (i % 3) * 14} ${752 + i * 9} q-7 14 0 19 q8 -5 0 -19 Z`,
          '#4f8fb8',
          `stroke="${INK}" stroke-width="2.4"`,
        ),
      ),
  )
}

/**
 * The helper draws both snails in coordinates of their own, with the foot at y 0, so the y it is
 * given is the ground they stand on: 1010 and 1016, a little above the floor line at 1020.
 */
function carton2() {
  // extra is painted last and inside the group, so the hat and the watch are scaled with their
  // snail and written in its coordinates. The scale also changes the pen: a line of 7 becomes 8.7
  // at 1.24 and 5.9 at 0.84. The stalks come before the eyes, which cover their tips.
  const snail = (x: number, y: number, s: number, shell: string, skin: string, extra: string) =>
    `<g transform="translate(${x} ${y}) scale(${s})">${drawn('M-170 0 Q-150 -40 -60 -40 L60 -44 Q92 -56 96 -120 Q100 -186 140 -188 Q182 -182 176 -120 Q170 -30 120 -6 Q100 4 60 2 Z', skin, 7)}${drawn(ball(-26, -116, 112, 104), shell, 7)}${ink('M-26 -116 q4 -22 26 -14 q26 16 6 46 q-34 30 -66 -2 q-24 -50 22 -82 q60 -28 96 30 q16 66 -30 104', 6)}${hatch(28, -70, 50, 52, 12, 5)}${ink('M130 -184 L112 -262 M156 -184 L176 -258', 7)}${eyes(144, -268, 32, 6, 5)}${ink('M140 -112 q18 10 32 -4', 5)}${many(7, (i) => ink(`M${-120 + i * 34} -10 q10 7 20 0`, 3))}${extra}</g>`
  // The post is drawn first because the sign must hide its top. The large snail reaches to about x
  // 538 and the small one begins near 497, so their order decides that the small one is in front.
  return page(
    '#9cc4b8',
    ink('M724 1010 L716 300', 14) +
      drawn('M596 236 L836 228 L842 384 L602 392 Z', '#e8b84a', 7) +
      drawn('M640 272 L796 266 L800 336 L644 342 Z', '#5f8fa8', 5) +
      ink('M650 300 L798 294 M690 270 L692 298 M742 268 L744 296', 4) +
      drawn(ball(672, 346, 13), '#3a3840', 4) +
      drawn(ball(772, 342, 13), '#3a3840', 4) +
      ink(
        'M602 392 Q640 440 716 430 M614 392 Q650 416 716 404 M640 392 Q644 420 668 424 M670 392 Q676 416 694 428',
        2.4,
      ) +
      drawn(ball(666, 470, 8), '#3a3840', 3) +
      ink('M666 462 V428', 2) +
      floor(1020) +
      snail(
        320,
        1010,
        1.24,
        '#d8845a',
        '#e8d29a',
        `<g transform="translate(0 22)">${drawn('M60 -298 L232 -300 L230 -318 L200 -320 L196 -384 L98 -380 L96 -318 L62 -316 Z', '#4a4450', 5)}</g>`,
      ) +
      snail(
        640,
        1016,
        0.84,
        '#8a9ac0',
        '#c8d8a0',
        ink('M106 -90 Q60 -110 70 -150', 8) +
          drawn(ball(68, -168, 24), '#fffdf4', 5) +
          ink('M68 -168 L68 -182 M68 -168 L78 -164', 4),
      ) +
      drawn('M92 950 L176 950 L176 1010 L92 1010 Z', '#a8683f') +
      ink('M116 950 q0 -22 18 -22 q18 0 18 22', 6) +
      drawn('M120 330 Q90 276 150 262 Q170 204 236 232 Q300 214 312 266 Q370 280 340 330 Z', '#fffdf4') +
      path(
        'M560 1010 q-10 -50 4 -84 q10 40 8 84 Z M590 1010 q6 -40 24 -66 q0 40 -10 66 Z',
        '#6fa05c',
        `stroke="${INK}" stroke-width="4"`,
      ),
  )
}

/**
 * The grid is made beforehand but takes its place in the picture from where it is added below,
 * after the calendar's sheet; any earlier and the sheet would cover it.
 */
function carton3() {
  const grid = many(20, (i) => {
    // Five cells to a row, 48 apart, and rows 44 apart. Cell 12 is the third of the third row: 548
    // + 2 * 48 = 644 and 520 + 2 * 44 = 608. Cells are 36 by 32, which leaves 12 between them both
    // ways.
    const [x, y] = [548 + (i % 5) * 48, 520 + Math.floor(i / 5) * 44]
    // The last column has its own colour. The first thirteen cells are crossed out, two full rows
    // and three cells more, and the cross follows its cell so that it lies on top.
    return (
      drawn(`M${x} ${y} h36 v32 h-36 Z`, i % 5 === 4 ? '#e8806a' : '#fffdf4', 3) +
      (i < 13 ? ink(`M${x + 6} ${y + 6} l24 20 m0 -20 l-24 20`, 3.6) : '')
    )
  })
  // Depth goes from back to front: dream, calendar, desk, clock. The desk top covers the
  // calendar's lower edge. The clock's legs begin at 872 and its body, painted after them, reaches
  // 878, so their upper ends disappear behind it. Its marks are 30 degrees apart, and i % 3 is 0
  // at the quarters, which get the thicker line.
  return page(
    '#d8b0a0',
    floor(1060) +
      // What the clock dreams of.
      drawn(
        'M80 130 Q70 60 160 70 Q220 20 300 60 Q390 40 404 110 Q460 150 410 212 Q390 280 300 262 Q220 306 160 262 Q60 260 80 196 Q50 160 80 130 Z',
        '#dff0ec',
        6,
      ) +
      drawn(ball(236, 330, 17, 13), '#fffdf4', 5) +
      drawn(ball(246, 376, 10, 8), '#fffdf4', 4) +
      ink('M130 224 Q230 204 350 226', 5) +
      ink('M222 220 Q236 160 216 120', 9) +
      many(5, (i) =>
        path(
          `M216 120 q${round(Math.cos(i * 0.78 + 3.1) * 46)} ${round(Math.sin(i * 0.78 + 3.1) * 36 - 4)} ${round(Math.cos(i * 0.78 + 3.1) * 66)} ${round(Math.sin(i * 0.78 + 3.1) * 34 + 22)} q${round(-Math.cos(i * 0.78 + 3.1) * 40)} -18 ${round(-Math.cos(i * 0.78 + 3.1) * 66)} ${round(-Math.sin(i * 0.78 + 3.1) * 34 - 22)} Z`,
          '#6fa05c',
          `stroke="${INK}" stroke-width="4"`,
        ),
      ) +
      drawn(ball(326, 122, 24), '#f2b83a', 5) +
      ink('M270 200 l40 -20 m-40 20 l-4 20 m44 -40 l10 40', 5) +
      // The calendar behind its desk.
      drawn('M514 418 L808 412 L816 782 L520 788 Z', '#fffaf0', 7) +
      drawn('M514 418 L808 412 L810 496 L516 500 Z', '#c8503f', 6) +
      many(6, (i) => drawn(ball(552 + i * 44, 414, 9, 18), '#8a9aa8', 4)) +
      eyes(664, 456, 30, 6, -5) +
      ink('M622 430 l34 10 M710 428 l-34 12', 6) +
      grid +
      ink('M636 716 q30 -16 62 0', 6) +
      drawn('M470 780 L862 776 L862 812 L470 816 Z', '#a8683f', 7) +
      drawn('M494 814 L838 812 L832 1056 L500 1058 Z', '#b87a4a', 6) +
      hatch(770, 930, 54, 100, 13, 7) +
      drawn('M540 850 h120 v70 h-120 Z M540 944 h120 v70 h-120 Z', '#c98a58', 5) +
      drawn(ball(600, 886, 7), '#3a3840', 3) +
      drawn(ball(600, 980, 7), '#3a3840', 3) +
      drawn('M724 778 l6 -62 h50 l6 62 Z', '#5f8fa8', 5) +
      ink('M740 716 l-8 -46 M760 716 l10 -52', 6) +
      // The clock, hat in hand.
      ink('M216 872 L206 1040 M296 872 L306 1040', 13) +
      drawn('M214 1034 Q150 1040 150 1060 L226 1060 Z M300 1034 Q364 1040 364 1060 L290 1060 Z', '#5a4a4a', 6) +
      drawn(ball(256, 706, 172), '#e8b84a', 8) +
      drawn(ball(256, 706, 138), '#fffdf4', 6) +
      hatch(330, 790, 50, 46, 12, 9) +
      many(12, (i) =>
        ink(
          `M${round(256 + Math.cos(i * 0.5236) * 112)} ${round(706 + Math.sin(i * 0.5236) * 112)} L${round(256 + Math.cos(i * 0.5236) * 126)} ${round(706 + Math.sin(i * 0.5236) * 126)}`,
          i % 3 ? 4 : 8,
        ),
      ) +
      drawn('M140 566 Q104 520 150 500 Q196 490 196 540 Z M372 566 Q408 520 362 500 Q316 490 316 540 Z', '#d8845a', 6) +
      eyes(256, 676, 38, 8, 7) +
      ink('M200 640 l34 -14 M312 640 l-34 -14', 6) +
      ink('M228 776 q28 -18 56 0', 6) +
      ink('M256 716 L222 742 M256 716 L300 722', 7) +
      ink('M410 760 Q470 800 440 850 M104 760 Q60 830 118 870', 11) +
      drawn(
        'M392 850 Q440 832 486 852 L478 872 Q436 884 394 870 Z M412 850 Q416 804 442 804 Q468 806 468 850 Z',
        '#4a4450',
        5,
      ) +
      drawn('M60 876 h110 v84 h-110 Z', '#a8683f', 6) +
      ink('M96 876 q0 -20 18 -20 q20 0 20 20 M60 906 h110', 5) +
      many(3, (i) =>
        path(
          `M${400 + i * 16} ${600 + i * 34} q-8 14 0 20 q9 -6 0 -20 Z`,
          '#4f8fb8',
          `stroke="${INK}" stroke-width="2.4"`,
        ),
      ),
  )
}

/**
 * The jars and the clouds are helpers because they recur with other places, fillings and sizes;
 * the seller and the customer occur once and are written straight into the page.
 */
function carton4() {
  // x and y are the lower left corner, so y is the shelf the jar stands on. The water rises fill
  // from 4 above the base, with a wave on top. The glass is straight for only 70, so a fill beyond
  // about 62 would spill over the shoulders; the highest used is 60. The three drops are placed
  // from the water's surface and rise with it.
  const jar = (x: number, y: number, fill: number) =>
    drawn(`M${x} ${y} v-70 q0 -14 12 -18 v-12 h36 v12 q12 4 12 18 v70 Z`, '#eef4f2', 5) +
    path(`M${x + 4} ${y - 4} v${-fill} q14 -7 26 0 t26 0 v${fill} Z`, '#4f8fb8', 'opacity="0.8"') +
    drawn(`M${x + 8} ${y - 100} h44 v-12 h-44 Z`, '#c98a58', 4) +
    many(3, (i) => ink(`M${x + 16 + i * 12} ${y - fill - 18 + (i % 2) * 6} v9`, 2.6))
  // The origin is the middle of the cloud's flat base: the thread goes up from there and the rain
  // falls below. The thread comes first so that the cloud hides its lower end.
  const cloud = (x: number, y: number, s: number) =>
    `<g transform="translate(${x} ${y}) scale(${s})">${ink('M0 -56 V-150', 3)}${drawn('M-70 0 Q-92 -40 -50 -48 Q-30 -84 10 -64 Q60 -76 66 -36 Q92 -20 70 0 Z', '#c3d2dc', 5)}${many(5, (i) => ink(`M${-46 + i * 24} 14 l-8 26`, 4))}</g>`
  // The awning follows the posts and covers their tops. Its stripes are 156 apart above and 160
  // below, so they spread a little towards the viewer. The seller's pole ends at 840, behind the
  // counter's board, which is painted later, and the jars come after the counter because they
  // stand on it.
  return page(
    '#a8c4d8',
    floor(1070) +
      ink('M120 300 V1060 M790 296 V1060', 12) +
      drawn('M70 190 L838 180 L866 320 L44 330 Z', '#f4ead8', 7) +
      many(5, (i) =>
        drawn(`M${100 + i * 156} 189 L${174 + i * 156} 188 L${186 + i * 160} 326 L${98 + i * 160} 328 Z`, '#c8503f', 4),
      ) +
      many(8, (i) => drawn(`M${46 + i * 102} 328 q50 62 102 -2 Z`, i % 2 ? '#f4ead8' : '#c8503f', 5)) +
      cloud(230, 500, 0.9) +
      cloud(690, 520, 0.8) +
      // The seller: a canopy for a head, a handle for a foot.
      ink('M450 560 V840', 13) +
      drawn(
        'M276 620 Q286 430 450 420 Q616 430 626 618 Q596 584 564 618 Q534 584 504 618 Q476 584 450 618 Q420 584 392 618 Q362 584 334 618 Q304 586 276 620 Z',
        '#5a4a78',
        8,
      ) +
      ink('M450 420 V390 M450 422 Q380 500 392 616 M450 422 Q520 500 506 616', 5) +
      hatch(566, 540, 36, 50, 11, 6) +
      eyes(450, 530, 34, 8, 6) +
      ink('M420 576 q30 20 60 -2', 6) +
      ink('M450 700 Q540 700 590 628 M450 710 Q350 740 330 808', 10) +
      drawn('M566 618 h60 v-50 q-4 -14 -16 -16 v-10 h-28 v10 q-12 4 -16 16 Z', '#8fc0dc', 5) +
      drawn('M96 830 L806 824 L812 866 L92 872 Z', '#a8683f', 7) +
      drawn('M118 870 L790 866 L786 1064 L124 1066 Z', '#c98a58', 7) +
      many(6, (i) => ink(`M${226 + i * 100} 872 l-2 190`, 4)) +
      hatch(720, 966, 60, 88, 14, 2) +
      jar(140, 830, 52) +
      jar(222, 830, 34) +
      jar(530, 828, 60) +
      jar(612, 828, 26) +
      jar(694, 826, 46) +
      // A thirsty customer.
      drawn('M700 1060 L820 1060 L838 960 L684 960 Z', '#c8704a', 7) +
      ink('M760 960 Q764 880 720 850 Q690 836 684 870', 9) +
      drawn('M684 866 q-34 0 -36 34 q30 14 44 -12 Z', '#e0a03a', 5) +
      drawn('M762 916 q40 -30 62 4 q-30 24 -62 -4 Z', '#9cae5c', 5) +
      eyes(760, 1000, 18, 5, -4) +
      ink('M744 1032 q16 -10 32 0', 5),
  )
}

/**
 * Two boots carry the ball on a stretcher. The boots are one drawing, mirrored for the second, and
 * meet the pole only by their coordinates.
 */
function carton5() {
  // flip is 1 or -1 and nothing else, as it is used as the horizontal scale. It also picks the
  // colour, red for 1 and blue for -1. Mirroring turns the gaze too: both pupils are moved 4
  // towards the toe, so the two boots look at the ball between them. step sets the feet further
  // apart: 12 puts them at -58 and 78 in place of -46 and 66.
  const boot = (x: number, y: number, flip: number, step: number) =>
    `<g transform="translate(${x} ${y}) scale(${flip} 1)">${ink(`M-20 0 L${-46 - step} 132 M44 0 L${66 + step} 132`, 12)}${drawn(`M${-50 - step} 126 q-46 4 -50 24 h74 Z M${62 + step} 126 q46 4 50 24 h-74 Z`, '#5a4a4a', 5)}${drawn('M-74 -230 Q-20 -246 34 -230 L40 -112 Q130 -96 146 -40 Q150 0 120 6 L-70 6 Q-90 -20 -80 -90 Z', flip > 0 ? '#c8503f' : '#4f7fa8', 8)}${drawn('M-84 2 L134 2 L130 24 L-82 24 Z', '#3a3840', 5)}${[-60, -10, 46, 100].map((d) => drawn(`M${d} 24 h22 l-4 18 h-14 Z`, '#3a3840', 4)).join('')}${ink('M42 -112 l-30 -14 M58 -104 l-28 -26 M40 -140 l-34 -4 M40 -168 l-36 0', 5)}${drawn('M-78 -232 Q-20 -206 38 -232 L36 -206 Q-20 -184 -78 -206 Z', '#f4ead8', 5)}${hatch(-40, -90, 26, 90, 10, 4)}${eyes(70, -58, 19, 5, 4)}${ink('M66 -24 q18 8 34 -2', 5)}</g>`
  // Path data for a regular five-sided patch, with corners 1.257 radians apart. turn is in
  // radians, and at 0 the first corner points right. The corners are joined with L and the Z draws
  // the fifth side.
  const penta = (x: number, y: number, r: number, turn: number) =>
    `M${Array.from({ length: 5 }, (_, i) => `${round(x + Math.cos(i * 1.257 + turn) * r)} ${round(y + Math.sin(i * 1.257 + turn) * r)}`).join(' L')} Z`
  // The goal and its net stand behind everything else. The pole and the cloth come before the
  // ball, which reaches down to 716 and so hides the middle of both and seems to lie in them. The
  // patches are filled with the ink colour and have no outline. The bandage has to follow them, or
  // they would show through on top of it.
  return page(
    '#a8c890',
    ink('M560 560 V330 H820 V560 M560 330 L590 380 V560 M820 330 L800 380 V560 M590 380 H800', 5) +
      many(9, (i) => ink(`M${590 + i * 26} 380 V556`, 1.8)) +
      many(7, (i) => ink(`M590 ${400 + i * 24} H800`, 1.8)) +
      ink('M40 562 H860', 5) +
      floor(1070) +
      boot(190, 916, 1, 12) +
      boot(710, 916, -1, 6) +
      ink('M60 716 L850 704', 13) +
      drawn('M250 706 L660 700 Q640 760 456 764 Q280 762 250 706 Z', '#fffaf0', 7) +
      hatch(460, 736, 150, 20, 14, 3) +
      drawn(ball(456, 584, 132), '#fffdf4', 8) +
      path(penta(400, 520, 32, 0.3), INK) +
      path(penta(540, 556, 30, 0.9), INK) +
      path(penta(456, 676, 32, 0.1), INK) +
      path(penta(352, 632, 24, 0.6), INK) +
      ink(
        'M428 530 L512 546 M400 552 L392 606 M376 640 L426 668 M540 588 L486 662 M410 490 L436 454 M562 536 L578 520',
        5,
      ) +
      hatch(530, 640, 42, 54, 11, 6) +
      // Bandage, thermometer and a sorry face.
      drawn('M332 500 Q440 424 566 478 L578 510 Q446 460 338 536 Z', '#fbeee0', 6) +
      ink('M400 480 l16 26 M470 464 l4 28 M528 470 l-8 28', 4) +
      drawn('M470 452 h44 v14 h-44 Z M485 437 h14 v44 h-14 Z', '#c8503f', 3) +
      ink('M436 580 q12 10 24 0 M490 580 q12 10 24 0 M430 560 l24 8 M520 560 l-24 8', 5) +
      ink('M452 628 q24 -18 50 0', 6) +
      drawn('M492 622 L590 596 L594 608 L496 634 Z', '#fffdf4', 4) +
      disc(594, 602, 9, '#c8503f', `stroke="${INK}" stroke-width="4"`) +
      many(4, (i) => ink(`M${330 + i * 80} 420 q10 -18 0 -34 q-10 -16 0 -32`, 4)) +
      path('M430 596 q-8 14 0 20 q9 -6 0 -20 Z', '#4f8fb8', `stroke="${INK}" stroke-width="2.4"`),
  )
}

/**
 * The man gets true for sleepy, which replaces his dot of an eye and his brow with two drooping
 * arcs; the rings under his eyes and the nightcap are added to him on the page.
 */
function carton6() {
  // The seven stars step by 83 across and 61 down, both taken modulo 240, so they seem scattered,
  // stay within the window and are the same each time. The window's bars come after them, and the
  // curtains cover the frame's sides. In front, the order is sleeper, cap, cradle, blanket: each
  // hides the lower edge of what lies behind it. The man's sleeve comes near the end so that his
  // hand rests on the cradle.
  return page(
    '#9c9ac8',
    drawn('M500 110 L806 104 L812 430 L506 436 Z', '#3a4470', 8) +
      drawn('M716 190 a58 58 0 1 0 30 104 a46 46 0 1 1 -30 -104 Z', '#f4d88a', 5) +
      many(7, (i) =>
        drawn(
          `M${540 + ((i * 83) % 240)} ${150 + ((i * 61) % 240)} l5 10 l11 1 l-8 8 l3 11 l-11 -6 l-10 6 l3 -11 l-8 -8 l11 -1 Z`,
          '#f4d88a',
          2,
        ),
      ) +
      ink('M656 106 L660 434 M502 272 L810 266', 7) +
      drawn('M470 100 Q520 260 462 452 L428 448 L430 96 Z M842 98 Q800 260 852 448 L884 444 L880 94 Z', '#c8705a', 6) +
      floor(1070) +
      // The cradle and the sleeper.
      drawn('M470 1010 Q630 1110 800 1006 L812 1030 Q632 1140 458 1034 Z', '#8a5a38', 7) +
      drawn('M520 640 L748 634 Q766 640 764 670 L756 900 L512 906 L504 672 Q502 646 520 640 Z', '#2f3440', 8) +
      drawn('M534 668 L736 662 L730 890 L530 894 Z', '#a8d4dc', 5) +
      ink('M572 760 q18 16 36 0 M660 758 q18 16 36 0', 7) +
      ink('M612 812 q22 18 44 -2', 6) +
      disc(566, 800, 15, '#e8806a', 'opacity="0.5"') +
      disc(704, 796, 15, '#e8806a', 'opacity="0.5"') +
      drawn('M500 650 Q560 520 700 560 Q790 560 812 470 Q832 560 766 650 Q640 616 500 650 Z', '#c8503f', 6) +
      drawn(ball(812, 466, 20), '#fffdf4', 5) +
      drawn('M496 654 Q636 614 772 650 L768 684 Q636 650 498 690 Z', '#fffaf0', 5) +
      drawn('M454 850 L816 842 L790 1022 L486 1028 Z', '#c98a58', 8) +
      many(6, (i) => ink(`M${506 + i * 54} 852 l${6 - i * 2} 170`, 5)) +
      drawn('M440 826 Q540 796 636 830 Q730 792 830 820 L822 872 Q730 850 636 880 Q540 850 446 878 Z', '#8fb0d0', 7) +
      many(9, (i) => drawn(ball(476 + i * 40, 846 - (i % 2) * 8, 7), '#fffdf4', 3)) +
      many(3, (i) => ink(`M${846 + i * 14} ${900 + i * 14} q22 40 4 84`, 4)) +
      // Its owner, who does not sleep.
      fellow(214, 874, '#8a9ac0', true) +
      many(5, (i) => ink(`M${158 + i * 27} ${690 + (i % 2) * 10} v150`, 3)) +
      drawn('M160 560 Q176 470 270 506 Q240 440 130 420 Q110 400 96 424 Q130 470 160 560 Z', '#5f8fa8', 6) +
      drawn(ball(96, 432, 17), '#fffdf4', 5) +
      ink('M228 590 q14 8 28 2 M230 600 q14 9 26 2', 4) +
      drawn('M246 704 Q330 770 440 800 L436 832 Q312 810 232 744 Z', '#8a9ac0', 6) +
      drawn(ball(450, 818, 20, 17), '#eab88c', 5) +
      drawn('M96 1052 q-10 -34 30 -34 h40 l6 34 Z', '#d8845a', 4),
  )
}

/**
 * The functions are stored and not called, so loading this module draws nothing; a scene is put
 * together when its entry is called. The keys are the names by which a picture is asked for, and
 * renaming one breaks whoever uses the old name.
 */
export const cartones: Drawings = {
  'carton-1': carton1,
  'carton-2': carton2,
  'carton-3': carton3,
  'carton-4': carton4,
  'carton-5': carton5,
  'carton-6': carton6,
}
