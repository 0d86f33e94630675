/*
 * Builds people as SVG markup from a pose, given in joint angles, and a look, given in colours and
 * clothing. Joint positions are worked out first, measured so that the lowest foot meets the given
 * ground line, and the limbs, torso and head are then painted over them from back to front. The
 * cyclist and the umbrella holder ask for the same joints before drawing, so that the bicycle and
 * the shaft meet the hands; this works while both calls get the same position, height, pose and
 * turn. An audience row skips the joints and scatters simple outlines from a seeded source, which
 * makes it repeatable.
 */
import { across, dice, disc, group, many, oval, path, pick, rect, round, shape, stroke, tone, type Point } from './draw'

/** Degrees from hanging straight down; positive is forward, which is to the right. */
type Limb = [upper: number, lower: number]

/**
 * Fields left out are filled in when the joints are computed: no lean, a head tilt of half the
 * lean, and the limbs of STAND. In each pair the far limb comes first and is painted behind the
 * body.
 */
export interface Pose {
  lean?: number
  head?: number
  arms?: [far: Limb, near: Limb]
  legs?: [far: Limb, near: Limb]
}

/**
 * Clothing and skin colours need the form #rrggbb, because shading reads two hex digits at
 * positions 1, 3 and 5. Skin, hair, top, legs, shoes and turn have defaults; the other parts are
 * left out unless given.
 */
export interface Look {
  skin?: string
  hair?: string
  top?: string
  /** Bare forearms when given as false. */
  sleeves?: boolean
  legs?: string
  /** Legs covered to the knee only. */
  shorts?: boolean
  shoes?: string
  skirt?: string
  /** A coat or long shirt down to the thigh. */
  coat?: boolean
  /** Eyes and mouth, for those near enough. */
  face?: boolean
  /** 0 from the side, 1 from the front or back. */
  turn?: number
  /** Light along the edge that faces left, or right with `rimRight`. */
  rim?: string
  /**
   * Also reverses the shading of cloth, with or without a rim colour.
   */
  rimRight?: boolean
  bald?: boolean
  /** A rucksack when seen from behind, else a bag on a strap. */
  bag?: string
  longHair?: boolean
  /**
   * Wins over a high `turn`: nose, ear and front hairline are left out, and hair covers the whole
   * head.
   */
  back?: boolean
  hat?: string
}

/**
 * Supplies the limbs for poses that lack them, so both `arms` and `legs` must stay defined here.
 */
export const STAND: Pose = {
  arms: [
    [-6, 4],
    [6, 10],
  ],
  legs: [
    [-3, -2],
    [3, 2],
  ],
}
/**
 * Arms swing against the legs: the far arm is forward at 18 while the far leg is back at -13, and
 * the near side does the reverse.
 */
export const WALK: Pose = {
  lean: 3,
  arms: [
    [18, 30],
    [-18, 0],
  ],
  legs: [
    [-13, -30],
    [18, 6],
  ],
}
/**
 * The far shin, at -88, is almost level behind the knee, so the near foot is the lower one and
 * sets the height of the body.
 */
export const RUN: Pose = {
  lean: 10,
  arms: [
    [48, 130],
    [-52, 40],
  ],
  legs: [
    [-26, -88],
    [56, -6],
  ],
}

/**
 * Y grows downwards, so angle 0 adds the whole length to y, 90 adds it to x, and 180 goes straight
 * up.
 */
const step = ([x, y]: Point, angle: number, length: number): Point => [
  x + Math.sin((angle * Math.PI) / 180) * length,
  y + Math.cos((angle * Math.PI) / 180) * length,
]

/** A limb that tapers from one joint to the next. */
function taper([ax, ay]: Point, ar: number, [bx, by]: Point, br: number, fill: string) {
  // Joints that coincide give length 0; dividing by 1 instead keeps NaN out of the markup and
  // leaves just the two round ends.
  const length = Math.hypot(bx - ax, by - ay) || 1
  // The unit normal of the bone. For a bone pointing straight down it is [1, 0], so the sides lie
  // one radius to the right and left of each joint.
  const [nx, ny] = [(by - ay) / length, (ax - bx) / length]
  return (
    disc(ax, ay, ar, fill) +
    disc(bx, by, br, fill) +
    shape(
      [
        [ax + nx * ar, ay + ny * ar],
        [bx + nx * br, by + ny * br],
        [bx - nx * br, by - ny * br],
        [ax - nx * ar, ay - ny * ar],
      ],
      fill,
    )
  )
}

export interface Joints {
  head: Point
  hands: [far: Point, near: Point]
  /**
   * Ankle joints, not soles: the lower one lies 2.5% of the height above the ground line.
   */
  feet: [far: Point, near: Point]
  hip: Point
  shoulder: Point
}

/** Where the joints of a person h high are, with the lowest foot on y. */
function joints(x: number, y: number, h: number, pose: Pose, turn: number) {
  const { lean = 0, head = lean * 0.5, arms = STAND.arms!, legs = STAND.legs! } = pose
  // Subtracting from 180 makes a positive lean tip the spine to the right while it still runs
  // upwards.
  const up = 180 - lean
  // Moves the shoulders and hips apart as the figure turns towards us. At turn 0 both limbs start
  // from the same point; at turn 1 and h 100 each shoulder is 8.8 from the spine.
  const spread = (base: Point, side: number, width: number): Point => [base[0] + side * width * h * turn, base[1]]
  const build = (hip: Point) => {
    const shoulder = step(hip, up, h * 0.285)
    const arm = (side: number, [upper, lower]: Limb) => {
      const from = spread(shoulder, side, 0.088)
      const elbow = step(from, upper, h * 0.165)
      // The lower angle is measured from the vertical, not from the upper part, so bending the
      // elbow does not require allowing for the upper arm.
      return { from, elbow, hand: step(elbow, lower, h * 0.16) }
    }
    const leg = (side: number, [upper, lower]: Limb) => {
      const from = spread(hip, side, 0.045)
      const knee = step(from, upper, h * 0.245)
      return { from, knee, foot: step(knee, lower, h * 0.235) }
    }
    return {
      hip,
      shoulder,
      neck: step(shoulder, 180 - head, h * 0.05),
      skull: step(shoulder, 180 - head, h * 0.108),
      arms: [arm(-1, arms[0]), arm(1, arms[1])] as const,
      legs: [leg(-1, legs[0]), leg(1, legs[1])] as const,
    }
  }
  // A trial build with the hip at the origin shows how far down the feet reach. In STAND at h 100
  // that is about 47.95, plus 2.5 for the shoe, so the second build puts the hip about 50.45 above
  // y.
  const first = build([0, 0])
  const lowest = Math.max(first.legs[0].foot[1], first.legs[1].foot[1]) + h * 0.025
  return build([x, y - lowest])
}

/**
 * Pass the `turn` that the figure is drawn with, or the hands and feet will not match; the default
 * equals the one in `person`.
 */
export function reach(x: number, y: number, h: number, pose: Pose, turn = 0.35): Joints {
  const j = joints(x, y, h, pose, turn)
  return {
    head: j.skull,
    hands: [j.arms[0].hand, j.arms[1].hand],
    feet: [j.legs[0].foot, j.legs[1].foot],
    hip: j.hip,
    shoulder: j.shoulder,
  }
}

/** A person h high, standing on y and facing right. */
export function person(x: number, y: number, h: number, pose: Pose = STAND, look: Look = {}): string {
  const { skin = '#a8704e', hair = '#1d1512', top = '#31405c', legs = '#252a38', shoes = '#17151a', turn = 0.35 } = look
  // The rim is a one-colour copy of the figure, painted first and shifted so that a sliver shows
  // past the edge. At h 200 it moves 1.2 sideways and 0.6 up. Both inner calls clear `rim`, which
  // ends the recursion.
  if (look.rim) {
    const edge = look.rim
    // Skirt and hat take the edge colour only if worn, so the copy keeps the same outline; the bag
    // and face are dropped.
    const lit = {
      ...look,
      rim: undefined,
      skin: edge,
      hair: edge,
      top: edge,
      legs: edge,
      shoes: edge,
      skirt: look.skirt && edge,
      bag: undefined,
      hat: look.hat && edge,
      face: false,
    }
    const shift = h * (look.rimRight ? 0.006 : -0.006)
    return person(x + shift, y - h * 0.003, h, pose, lit) + person(x, y, h, pose, { ...look, rim: undefined })
  }
  const j = joints(x, y, h, pose, turn)
  // One hundredth of the height, so the sizes below read as percentages of it.
  const u = h / 100
  // What is farther away is a little darker; cloth is lit from the left.
  const cloth = (colour: string) =>
    look.rimRight
      ? across(tone(colour, -0.3), colour, tone(colour, 0.12))
      : across(tone(colour, 0.12), colour, tone(colour, -0.3))
  const arm = ({ from, elbow, hand }: (typeof j.arms)[number], dark: number) =>
    disc(hand[0], hand[1], 1.8 * u, tone(skin, dark)) +
    taper(elbow, 2.1 * u, hand, 1.5 * u, tone(look.sleeves === false ? skin : top, dark)) +
    taper(from, 3.3 * u, elbow, 2.4 * u, tone(top, dark))
  // The shoe is painted first so that the shin covers its ankle. `dir` is 0 for the far foot,
  // whose toe gets shorter with turn: 5 units at turn 0, 2.6 at turn 1.
  const leg = ({ from, knee, foot }: (typeof j.legs)[number], dir: number, dark: number) =>
    taper(
      [foot[0], foot[1] + 0.3 * u],
      2 * u,
      [foot[0] + (5 - turn * 2.4 * (1 - dir)) * u, foot[1] + 0.9 * u],
      1.5 * u,
      shoes,
    ) +
    taper(knee, 3.1 * u, foot, 1.8 * u, tone(look.shorts ? skin : legs, dark)) +
    taper(from, 5 * u, knee, (look.shorts ? 4 : 3.2) * u, tone(legs, dark))
  const side = 5 + turn * 5.4
  const waist = 4.6 + turn * 3.4
  const lean = pose.lean ?? 0
  const hem = look.coat ? 15 : 2
  // The torso has its own coordinates, with the hip at the origin, up as negative y and 100 units
  // to the height. Its rotation must equal the lean used for the joints, or the shoulders part
  // from the arms. The scale keeps two decimals, since one would turn 0.35 into 0.4 and visibly
  // swell a small figure.
  const torso = group(
    `transform="translate(${round(j.hip[0])} ${round(j.hip[1])}) rotate(${lean}) scale(${Math.round(u * 100) / 100})"`,
    path(
      `M${-waist - (look.coat ? 1.6 : 0)} ${hem} Q${-waist + 0.3} -12 ${-side} -26 Q${-side} -29 -3 -30 Q0 -28.4 3 -30 Q${side} -29 ${side} -26 Q${waist - 0.3} -12 ${waist + (look.coat ? 1.6 : 0)} ${hem} Q0 ${hem + 2.4} ${-waist} ${hem} Z`,
      cloth(top),
    ),
    stroke('M-3.4 -29.6 Q0 -27 3.4 -29.6', tone(top, -0.35), 0.9),
    look.bag && look.back
      ? rect(2 - side, -26, side * 2 - 4, 20, cloth(look.bag), 'rx="3.5"') +
          rect(4 - side, -15, side * 2 - 8, 7, tone(look.bag, -0.25), 'rx="1.5"')
      : '',
    look.bag && !look.back
      ? stroke(`M${2.4 - side} -27 L${waist - 1} -5`, tone(look.bag, -0.35), 1.1) +
          rect(waist - 5, -6, 10, 9, cloth(look.bag), 'rx="1.6"')
      : '',
  )
  const [sx, sy] = [j.skull[0], j.skull[1] + 1.2 * u]
  // Turns an offset from the head's centre, in hundredths of the height, into path coordinates.
  const on = (dx: number, dy: number) => `${round(sx + dx * u)} ${round(sy + dy * u)}`
  const facing = turn > 0.75 && !look.back
  // Long hair falls behind the shoulders of those who face us.
  const mane = look.longHair
    ? facing
      ? path(`M${on(-5.4, -1)} Q${on(-7.4, 10)} ${on(-5, 12)} L${on(5, 12)} Q${on(7.4, 10)} ${on(5.4, -1)} Z`, hair)
      : path(
          `M${on(-5, -1.5)} Q${on(-7.4, 6)} ${on(-5.6, 13)} Q${on(-2, 14)} ${on(look.back ? 4 : 0, 12.4)} L${on(look.back ? 5.2 : 1, 0)} Z`,
          hair,
        )
    : ''
  // Seen from the side or behind, long hair is painted here, after the torso, and so lies over the
  // shoulders; facing us, it is left to the final assembly, before the torso.
  const head =
    (facing ? '' : mane) +
    (facing || look.back ? '' : path(`M${on(3.6, -2)} L${on(5.9, 0.9)} L${on(4.2, 1.7)} Z`, skin)) +
    oval(sx, sy, 4.7 * u, 6 * u, skin) +
    (facing || look.back ? '' : oval(sx - 1.2 * u, sy + 0.6 * u, 0.9 * u, 1.4 * u, tone(skin, -0.25))) +
    (look.face
      ? disc(sx - 1.7 * u, sy - 0.2 * u, 0.5 * u, '#1c1210') +
        disc(sx + 1.7 * u, sy - 0.2 * u, 0.5 * u, '#1c1210') +
        stroke(`M${on(-1.5, 2.9)} Q${on(0, 4.1)} ${on(1.5, 2.9)}`, tone(skin, -0.5), round(0.4 * u)) +
        stroke(`M${on(0.1, 0)} L${on(0.4, 1.5)}`, tone(skin, -0.28), round(0.4 * u))
      : '') +
    (look.back
      ? oval(sx, sy - 0.6 * u, 5.1 * u, 6 * u, hair)
      : look.bald
        ? ''
        : facing
          ? path(
              `M${on(-4.9, 0.6)} Q${on(-6, -7)} ${on(0, -7)} Q${on(6, -7)} ${on(4.9, 0.6)} Q${on(3.8, -3.6)} ${on(-0.8, -3.5)} Q${on(-4, -3)} ${on(-4.9, 0.6)} Z`,
              hair,
            )
          : path(
              `M${on(-4.8, 3)} Q${on(-7, -7.6)} ${on(0.6, -7)} Q${on(5.6, -6.6)} ${on(4.6, -2)} Q${on(0.4, -3.8)} ${on(-1.4, 1)} Q${on(-2.2, 3.6)} ${on(-4.8, 3)} Z`,
              hair,
            )) +
    (look.hat
      ? path(`M${on(-5.2, -3.6)} Q${on(-4.6, -10.6)} ${on(0, -10)} Q${on(4.6, -10.6)} ${on(5.2, -3.6)} Z`, look.hat) +
        oval(sx, sy - 3.4 * u, 10.5 * u, 2 * u, tone(look.hat, -0.12))
      : '')
  // Starts 12 units wide just above the hip and flares by 5 on each side to a hem of 22. The
  // torso, painted later, covers the waist.
  const skirt = look.skirt
    ? path(
        `M${round(j.hip[0] - 6 * u)} ${round(j.hip[1] - 3 * u)} h${round(12 * u)} l${round(5 * u)} ${round(28 * u)} q${round(-11 * u)} ${round(4 * u)} ${round(-22 * u)} 0 Z`,
        cloth(look.skirt),
      )
    : ''
  const neck = taper(j.neck, 2.3 * u, [j.shoulder[0], j.shoulder[1] + 2 * u], 2.8 * u, tone(skin, -0.2))
  const [far, near] = [arm(j.arms[0], -0.22), arm(j.arms[1], 0)]
  // Later parts cover earlier ones, so the order runs from the far arm to the near arm, and the
  // neck goes under both collar and head.
  return (
    far + leg(j.legs[0], 0, -0.25) + leg(j.legs[1], 1, 0) + skirt + (facing ? mane : '') + neck + torso + head + near
  )
}

/** Heads and shoulders from behind, one row of an audience. */
export function row(
  seed: number,
  y: number,
  size: number,
  colours: readonly string[],
  hair: readonly string[],
  from = -20,
  to = 1220,
  raised = 0,
) {
  // The order and number of rolls fix the whole row. A raised arm uses three extra rolls, so
  // changing `raised` can also alter the people after it.
  const roll = dice(seed)
  const count = Math.ceil((to - from) / (size * 1.75))
  return many(count, (i) => {
    // Neighbours stand 1.75 sizes apart and shift by at most 0.3 each, which leaves at least 1.15
    // between centres; heads are 1.04 wide and do not overlap.
    const x = from + i * size * 1.75 + roll(-0.3, 0.3) * size
    const top = y + roll(-0.35, 0.35) * size
    const coat = pick(colours, roll(0, 99))
    const arm =
      roll() < raised
        ? stroke(
            `M${round(x + size * 0.7)} ${round(top + size * 1.5)} Q${round(x + size * roll(0.9, 1.5))} ${round(top + size * 0.2)} ${round(x + size * roll(0.2, 1.1))} ${round(top - size * roll(1.4, 2.4))}`,
            coat,
            round(size * 0.34),
          )
        : ''
    return (
      arm +
      path(
        `M${round(x - size)} ${round(top + size * 4)} Q${round(x - size * 1.1)} ${round(top + size)} ${round(x)} ${round(top + size * 0.85)} Q${round(x + size * 1.1)} ${round(top + size)} ${round(x + size)} ${round(top + size * 4)} Z`,
        coat,
      ) +
      oval(x, top, size * 0.52, size * 0.66, pick(hair, roll(0, 99)))
    )
  })
}

/** A person cycling to the right, wheels on y. */
export function cyclist(x: number, y: number, h: number, look: Look, frame = '#20242c') {
  const pose: Pose = {
    lean: 26,
    head: 6,
    arms: [
      [48, 62],
      [46, 66],
    ],
    legs: [
      [28, -24],
      [74, -2],
    ],
  }
  // Lifts the lower foot 7.5% of the height off the ground, to pedal level; the wheels still rest
  // on y.
  const floor = y - h * 0.075
  // The bicycle is fitted to the rider: the back wheel, crank and seat are placed from the hip,
  // the front wheel and handlebar from the near hand.
  const { hip, hands } = reach(x, floor, h, pose, 0.1)
  const r = h * 0.175
  const [back, front]: [Point, Point] = [
    [hip[0] - h * 0.17, y - r],
    [hands[1][0] + h * 0.13, y - r],
  ]
  const crank: Point = [hip[0] + h * 0.1, y - r * 0.95]
  const seat: Point = [hip[0] - h * 0.01, hip[1] + h * 0.05]
  const bar: Point = [hands[1][0], hands[1][1] + h * 0.01]
  const tube = (...points: Point[]) =>
    stroke(`M${points.map((p) => p.map(round).join(' ')).join(' L')}`, frame, round(h * 0.016))
  const wheel = ([cx, cy]: Point) =>
    disc(cx, cy, r, 'none', `stroke="#15171c" stroke-width="${round(h * 0.018)}"`) +
    disc(
      cx,
      cy,
      r * 0.9,
      '#ffffff14',
      `stroke="#c8ccd4" stroke-width="${round(h * 0.004)}" stroke-dasharray="2 ${round(h * 0.02)}"`,
    ) +
    disc(cx, cy, r * 0.12, '#40444c')
  return (
    oval((back[0] + front[0]) / 2, y + 2, h * 0.42, h * 0.025, '#00000055') +
    wheel(back) +
    wheel(front) +
    tube(back, crank, seat, back) +
    tube(crank, [bar[0] - h * 0.01, bar[1] + h * 0.08], [seat[0] + h * 0.02, seat[1] + h * 0.05]) +
    tube(front, [bar[0] - h * 0.02, bar[1] + h * 0.03], bar) +
    person(x, floor, h, pose, { turn: 0.1, ...look })
  )
}

/** A person under an open umbrella. */
export function sheltered(x: number, y: number, h: number, colour: string, pose: Pose, look: Look) {
  // The near arm is replaced whatever the pose says: upper arm almost hanging, forearm at 150,
  // which points up and slightly forward. The far arm keeps its pose, or hangs straight if there
  // is none.
  const holding: Pose = { ...pose, arms: [pose.arms?.[0] ?? [0, 0], [14, 150]] }
  const [hx, hy] = reach(x, y, h, holding, look.turn).hands[1]
  const [top, r] = [y - h * 1.2, h * 0.33]
  const cx = hx - h * 0.03
  const dome = `M${round(cx - r)} ${round(top + r * 0.62)} Q${round(cx - r * 0.8)} ${round(top - r * 0.1)} ${round(cx)} ${round(top)} Q${round(cx + r * 0.8)} ${round(top - r * 0.1)} ${round(cx + r)} ${round(top + r * 0.62)}`
  // Four arcs of half a radius each run leftwards from the right tip, 2r in total, and so return
  // to where the dome began.
  const scallops = many(4, () => `q${round(-r / 4)} ${round(-r * 0.14)} ${round(-r / 2)} 0`)
  // The shaft goes over the hand, and the canopy then hides its upper end. Shade on the right and
  // a light line on the left come last, to lie on the canopy's colour.
  return (
    person(x, y, h, holding, look) +
    stroke(`M${round(hx)} ${round(hy)} L${round(cx)} ${round(top)}`, '#2a2c33', round(h * 0.013)) +
    path(`${dome} ${scallops} Z`, colour) +
    path(
      `M${round(cx)} ${round(top)} Q${round(cx + r * 0.8)} ${round(top - r * 0.1)} ${round(cx + r)} ${round(top + r * 0.62)} q${round(-r / 4)} ${round(-r * 0.14)} ${round(-r / 2)} 0 Q${round(cx + r * 0.4)} ${round(top + r * 0.1)} ${round(cx)} ${round(top)} Z`,
      '#00000033',
    ) +
    stroke(
      `M${round(cx - r)} ${round(top + r * 0.6)} Q${round(cx - r * 0.8)} ${round(top - r * 0.1)} ${round(cx)} ${round(top)}`,
      '#ffffff66',
      round(h * 0.008),
    )
  )
}
