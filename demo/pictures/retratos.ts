import {
  across,
  blur,
  disc,
  down,
  group,
  many,
  oval,
  outwards,
  path,
  pick,
  rect,
  sheet,
  stroke,
  tone,
  wobble,
  type Drawings,
} from './draw'

type Hair =
  'long' | 'crop' | 'bob' | 'parted' | 'ponytail' | 'curls' | 'bun' | 'quiff' | 'silver' | 'bald' | 'halo' | 'beret'
type Clothes = 'blazer' | 'shirt' | 'roundNeck' | 'turtleneck' | 'embroidered' | 'scarf'

interface Sitter {
  ground: string
  skin: string
  hair: Hair
  hairColour: string
  clothes: Clothes
  colour: string
  /** Width of the jaw against that of the face. */
  jaw?: number
  glasses?: string
  beard?: boolean
  moustache?: boolean
  earrings?: string
  lips?: string
  /** Turns the head a little. */
  tilt?: number
  teeth?: boolean
  older?: boolean
}

const HALF = 88

function hairBehind(style: Hair, c: string) {
  const dark = tone(c, -0.3)
  const strands = (markup: string) => group(wobble(4, 7, 0.03), markup)
  switch (style) {
    case 'long':
      return strands(
        path(
          'M300 112 Q172 108 184 260 Q190 360 150 470 Q220 500 300 490 Q380 500 452 466 Q410 360 416 260 Q428 108 300 112 Z',
          across(c, dark, c),
        ),
      )
    case 'bob':
      return path(
        'M300 116 Q182 116 188 260 Q184 350 200 388 Q250 402 300 396 Q350 402 400 388 Q416 350 412 260 Q418 116 300 116 Z',
        across(c, dark, c),
      )
    case 'silver':
      return path(
        'M300 112 Q176 112 186 250 Q176 322 216 350 L384 350 Q424 322 414 250 Q424 112 300 112 Z',
        across(c, dark, c),
      )
    case 'ponytail':
      return (
        strands(path('M380 150 Q470 130 476 250 Q484 350 440 420 Q430 330 410 280 Z', across(dark, c))) +
        path('M300 120 Q196 120 198 250 L402 250 Q404 120 300 120 Z', dark)
      )
    case 'bun':
      return (
        disc(300, 112, 50, across(c, dark)) +
        stroke('M264 104 Q300 70 336 104 M270 124 Q300 92 330 124', tone(c, 0.2), 3, 'opacity="0.6"') +
        path('M300 122 Q198 122 200 250 L400 250 Q402 122 300 122 Z', dark)
      )
    case 'halo':
      return (
        many(64, (i) => {
          const a = Math.PI * (0.86 + (i % 32) * 0.0415)
          const r = i < 32 ? 142 : 110
          return disc(300 + Math.cos(a) * r, 246 + Math.sin(a) * r, 32, i % 5 ? c : tone(c, 0.05))
        }) + disc(300, 210, 118, c)
      )
    case 'curls':
      return many(22, (i) => {
        const a = Math.PI * (0.96 + i * 0.051)
        return disc(300 + Math.cos(a) * 100, 240 + Math.sin(a) * 104, 27, i % 2 ? c : dark)
      })
    default:
      return path('M300 130 Q204 130 208 250 L392 250 Q396 130 300 130 Z', dark)
  }
}

function hairInFront(style: Hair, c: string) {
  const shine = tone(c, 0.28)
  const fill = down(tone(c, 0.14), c)
  switch (style) {
    case 'long':
      return (
        path(
          'M300 116 Q196 112 198 270 Q206 292 214 250 Q230 190 318 168 Q372 200 386 252 Q394 292 402 268 Q406 112 300 116 Z',
          fill,
        ) + stroke('M232 190 Q262 146 312 142 M248 196 Q272 164 312 156', shine, 4, 'opacity="0.55"')
      )
    case 'bob':
      return (
        path(
          'M300 118 Q194 118 198 280 Q208 320 216 262 Q214 214 232 206 Q300 226 368 206 Q386 214 384 262 Q392 320 402 280 Q406 118 300 118 Z',
          fill,
        ) + stroke('M236 172 Q300 148 364 172 M250 192 Q300 206 350 192', shine, 4, 'opacity="0.5"')
      )
    case 'silver':
      return (
        path(
          'M300 112 Q190 112 200 262 Q210 270 216 236 Q224 186 276 168 Q330 208 386 218 Q392 266 400 262 Q412 112 300 112 Z',
          fill,
        ) + stroke('M226 176 Q260 132 320 134 M280 160 Q330 194 384 200', shine, 5, 'opacity="0.7"')
      )
    case 'parted':
      return (
        path(
          'M254 134 Q202 160 208 258 L216 262 Q216 210 236 192 Q320 190 378 180 Q386 214 386 262 L394 258 Q404 150 340 126 Q290 108 254 134 Z',
          fill,
        ) + stroke('M252 150 Q312 128 366 152 M248 168 Q312 150 374 168', shine, 4, 'opacity="0.5"')
      )
    case 'crop':
      return (
        path(
          'M206 252 Q196 126 300 122 Q404 126 394 252 L386 256 Q386 206 364 186 Q300 172 236 186 Q214 206 214 256 Z',
          fill,
        ) + stroke('M236 164 Q300 136 364 164', shine, 5, `opacity="0.3" ${blur(2)}`)
      )
    case 'quiff':
      return (
        path(
          'M206 254 Q196 170 232 150 Q236 96 320 102 Q392 104 394 170 Q404 200 394 254 L386 256 Q388 206 362 182 Q300 196 240 178 Q214 206 214 256 Z',
          fill,
        ) + stroke('M250 146 Q290 112 356 130 M246 162 Q300 134 368 156', shine, 5, 'opacity="0.45"')
      )
    case 'ponytail':
    case 'bun':
      return (
        path(
          'M300 118 Q198 118 204 256 Q212 262 216 234 Q224 176 300 172 Q376 176 384 234 Q388 262 396 256 Q402 118 300 118 Z',
          fill,
        ) + stroke('M234 186 Q262 134 300 130 M366 186 Q338 134 300 130 M300 130 V166', shine, 3.4, 'opacity="0.4"')
      )
    case 'curls':
      return (
        many(16, (i) =>
          disc(
            216 + (i % 8) * 24,
            176 - Math.sin(((i % 8) / 7) * 3.14) * (i < 8 ? 42 : 22),
            22,
            pick([c, tone(c, 0.12), tone(c, -0.15)], i),
          ),
        ) +
        many(6, (i) =>
          stroke(`M${226 + i * 28} ${150 - Math.sin((i / 5) * 3.14) * 22} q10 -12 18 2`, shine, 3, 'opacity="0.5"'),
        )
      )
    case 'halo':
      return many(13, (i) => disc(212 + i * 14.6, 182 - Math.sin((i / 12) * 3.14) * 34, 23, i % 2 ? c : tone(c, 0.1)))
    case 'beret':
      return (
        path(
          'M208 260 Q204 200 224 184 L376 184 Q396 200 392 260 L384 256 Q384 214 368 200 L232 200 Q216 214 216 256 Z',
          fill,
        ) +
        path(
          'M196 186 Q176 92 330 92 Q448 96 426 166 Q410 196 300 192 Q214 196 196 186 Z',
          across('#a83240', '#c8404c', '#7a1f30'),
        ) +
        path('M206 178 Q300 206 400 178 L398 196 Q300 216 208 196 Z', '#6b1a28') +
        stroke('M322 92 L328 76', '#6b1a28', 7) +
        stroke('M220 150 Q260 112 330 110', '#e88a8a', 5, 'opacity="0.5"')
      )
    default:
      return (
        path('M206 262 Q200 216 214 200 Q222 230 216 262 Z M394 262 Q400 216 386 200 Q378 230 384 262 Z', c) +
        oval(276, 156, 44, 16, '#ffffff', `opacity="0.3" ${blur(8)}`)
      )
  }
}

function clothing(kind: Clothes, c: string, skin: string) {
  const body = 'M70 620 Q72 500 150 466 Q230 440 252 424 Q300 506 348 424 Q370 440 450 466 Q528 500 530 620 Z'
  const cloth =
    path(body, across(tone(c, 0.16), c, tone(c, -0.38))) +
    stroke('M152 620 Q150 560 164 520 M448 620 Q450 560 436 520', tone(c, -0.5), 4, 'opacity="0.6"')
  const opening = path('M246 428 Q300 560 354 428 Q300 466 246 428 Z', skin)
  switch (kind) {
    case 'blazer':
      return (
        cloth +
        path('M250 424 L300 560 L350 424 Q300 462 250 424 Z', '#f7f3ea') +
        path('M252 424 Q300 476 348 424 L338 446 Q300 490 262 446 Z', tone(skin, -0.1)) +
        path(
          'M244 422 L196 458 L226 500 L210 514 L300 620 L300 570 Z M356 422 L404 458 L374 500 L390 514 L300 620 L300 570 Z',
          across(tone(c, 0.3), tone(c, -0.1)),
        ) +
        stroke('M244 422 L300 570 L356 422', tone(c, -0.5), 3)
      )
    case 'shirt':
      return (
        cloth +
        path('M256 428 L300 520 L344 428 Q300 462 256 428 Z', skin) +
        path(
          'M250 416 L228 446 L276 500 L300 500 Z M350 416 L372 446 L324 500 L300 500 Z',
          across(tone(c, 0.45), tone(c, 0.15)),
        ) +
        stroke('M300 502 V620', tone(c, -0.35), 3) +
        [536, 580].map((y) => disc(308, y, 4.5, tone(c, 0.6))).join('')
      )
    case 'turtleneck':
      return (
        cloth +
        path('M242 386 Q300 408 358 386 L364 446 Q300 480 236 446 Z', across(tone(c, 0.22), c, tone(c, -0.35))) +
        many(9, (i) => stroke(`M${252 + i * 12} 398 v58`, tone(c, -0.35), 2, 'opacity="0.5"'))
      )
    case 'embroidered':
      return (
        cloth +
        path('M226 432 Q300 540 374 432 L354 424 Q300 462 246 424 Z', skin) +
        stroke('M222 434 Q300 552 378 434', '#f6e6c8', 15) +
        many(9, (i) => {
          const t = (i + 0.5) / 9
          return (
            disc(222 + t * 156, 434 + 4 * t * (1 - t) * 59, 8, pick(['#e8405a', '#f2b03a', '#2f9a8a', '#e87a3a'], i)) +
            disc(222 + t * 156, 434 + 4 * t * (1 - t) * 59, 3, '#fff6dc')
          )
        })
      )
    case 'scarf':
      return (
        cloth +
        path(
          'M230 402 Q300 448 370 402 Q392 440 362 468 Q300 494 238 468 Q208 440 230 402 Z',
          across('#f6c05a', '#e89a3a', '#b8682a'),
        ) +
        path('M330 470 L398 610 L330 620 L300 478 Z', across('#e89a3a', '#c87a30')) +
        stroke('M240 426 Q300 466 360 426 M236 446 Q300 482 364 446', '#b8682a', 3, 'opacity="0.7"')
      )
    default:
      return cloth + opening + stroke('M244 427 Q300 500 356 427', tone(c, 0.35), 9)
  }
}

function portrait(s: Sitter) {
  const { skin, jaw = 0.5, tilt = 0, lips = s.hair === 'bald' || s.older ? '#b0675a' : '#a4584c' } = s
  const brow = s.hair === 'bald' || s.older ? tone(s.hairColour, -0.15) : tone(s.hairColour, -0.1)
  const chin = HALF * jaw
  const face = `M${300 - HALF} 234 C${300 - HALF} 296 ${300 - HALF * 0.94} 330 ${300 - chin} 364 Q300 ${398 - jaw * 12} ${300 + chin} 364 C${300 + HALF * 0.94} 330 ${300 + HALF} 296 ${300 + HALF} 234 C${300 + HALF} 108 ${300 - HALF} 108 ${300 - HALF} 234 Z`
  const eye = (x: number, side: number) =>
    path(`M${x - 17} 254 Q${x} 240 ${x + 17} 254 Q${x} 265 ${x - 17} 254 Z`, '#fbf6ef') +
    disc(x, 252.5, 7.6, '#4a2a1a') +
    disc(x, 252.5, 3.6, '#120a0a') +
    disc(x - 2.6, 249.4, 2.1, '#ffffff') +
    stroke(`M${x - 18} 254 Q${x} 238 ${x + 18} 253`, '#20120f', s.lips ? 4.4 : 3) +
    (s.lips ? stroke(`M${x + side * 16} 252 l${side * 6} -5`, '#20120f', 3) : '') +
    stroke(`M${x - 14} 241 Q${x} 232 ${x + 15} 241`, tone(skin, -0.32), 2, 'opacity="0.7"') +
    path(
      `M${x - side * 19} 229 Q${x + side * 4} ${s.lips ? 213 : 217} ${x + side * 23} 229 Q${x + side * 4} ${s.lips ? 220 : 226} ${x - side * 19} 234 Z`,
      brow,
    ) +
    (s.older
      ? stroke(
          `M${x + side * 24} 258 l${side * 8} 5 M${x + side * 24} 251 l${side * 9} 0 M${x - 13} 272 Q${x} 278 ${x + 13} 271`,
          tone(skin, -0.3),
          2,
          'opacity="0.6"',
        )
      : '')
  const mouth = s.teeth
    ? path('M264 322 Q300 334 336 322 Q326 356 300 357 Q274 356 264 322 Z', '#5c1f24') +
      path('M268 325 Q300 336 332 325 Q328 339 300 340 Q272 339 268 325 Z', '#fffaf2') +
      stroke('M262 321 Q300 335 338 321', lips, 5) +
      stroke('M276 352 Q300 363 324 352', lips, 5)
    : path('M264 325 Q286 321 300 327 Q314 321 336 325 Q300 343 264 325 Z', lips) +
      path('M268 328 Q300 343 332 328 Q320 353 300 353 Q280 353 268 328 Z', tone(lips, 0.18)) +
      stroke('M259 322 Q276 334 300 335 Q324 334 341 322', tone(lips, -0.5), 2.6)
  const beard = path(
    `M${300 - HALF + 1} 262 Q${300 - HALF * 0.86} 310 248 312 Q274 296 300 306 Q326 296 352 312 Q${300 + HALF * 0.86} 310 ${300 + HALF - 1} 262 C${300 + HALF} 330 ${300 + HALF * 0.8} 372 ${300 + chin} 390 Q300 420 ${300 - chin} 390 C${300 - HALF * 0.8} 372 ${300 - HALF} 330 ${300 - HALF + 1} 262 Z`,
    down(s.hairColour, tone(s.hairColour, -0.25)),
    wobble(9, 6, 0.08),
  )
  const head =
    [212, 388]
      .map(
        (x, i) =>
          oval(x, 264, 14, 24, i ? tone(skin, -0.3) : tone(skin, -0.08)) +
          oval(x + (i ? -2 : 2), 266, 6, 13, tone(skin, -0.35), 'opacity="0.6"') +
          (s.earrings
            ? disc(x + (i ? 3 : -3), 296, 7.5, s.earrings) + disc(x + (i ? 1 : -5), 293.5, 2.2, '#ffffff')
            : ''),
      )
      .join('') +
    path(face, across(tone(skin, 0.2), skin, tone(skin, -0.28))) +
    path(
      'M300 120 Q392 130 388 250 Q386 340 330 378 Q372 300 352 230 Q340 160 300 120 Z',
      tone(skin, -0.35),
      `opacity="0.28" ${blur(13)}`,
    ) +
    [246, 354].map((x) => oval(x, 300, 24, 15, '#e8604a', `opacity="0.2" ${blur(8)}`)).join('') +
    eye(262, -1) +
    eye(338, 1) +
    path('M306 250 Q316 286 320 298 Q310 306 300 306 Q308 290 306 250 Z', tone(skin, -0.3), 'opacity="0.4"') +
    stroke('M284 300 Q290 308 300 307 Q310 308 317 300', tone(skin, -0.48), 3.2) +
    oval(296, 284, 5, 13, '#ffffff', `opacity="0.3" ${blur(3)}`) +
    (s.beard ? beard : '') +
    mouth +
    stroke(
      `M252 310 Q246 324 252 336 M348 310 Q354 324 348 336`,
      tone(skin, -0.3),
      2.4,
      `opacity="${s.beard ? 0 : 0.45}"`,
    ) +
    (s.moustache || s.beard
      ? path(
          'M300 312 Q280 304 258 328 Q280 326 300 322 Q320 326 342 328 Q320 304 300 312 Z',
          s.hairColour,
          wobble(5, 4, 0.08),
        )
      : '') +
    hairInFront(s.hair, s.hairColour) +
    (s.glasses
      ? [262, 338]
          .map(
            (x) =>
              rect(
                x - 29,
                233,
                58,
                43,
                '#ffffff',
                `rx="18" fill-opacity="0.12" stroke="${s.glasses}" stroke-width="5.5"`,
              ) + stroke(`M${x - 14} 264 L${x + 2} 242`, '#ffffff', 4, 'opacity="0.35"'),
          )
          .join('') + stroke('M291 250 Q300 244 309 250 M233 248 L212 244 M367 248 L388 244', s.glasses, 5)
      : '')
  return sheet(
    rect(0, 0, 600, 600, s.ground) +
      disc(230, 210, 420, outwards(`${tone(s.ground, 0.4)}ff`, `${tone(s.ground, 0.2)}66`, `${s.ground}00`)) +
      group(
        `opacity="0.3" ${blur(22)}`,
        path('M150 620 Q180 480 330 440 Q420 300 440 260 Q520 420 620 620 Z', tone(s.ground, -0.7)),
      ) +
      `<g transform="rotate(${tilt} 300 420)">${hairBehind(s.hair, s.hairColour)}</g>` +
      path(
        'M256 340 L248 430 Q300 530 352 430 L344 340 Z',
        across(tone(skin, -0.08), tone(skin, -0.22), tone(skin, -0.42)),
      ) +
      path('M254 366 Q300 412 346 366 L346 392 Q300 428 254 392 Z', tone(skin, -0.55), `opacity="0.45" ${blur(6)}`) +
      clothing(s.clothes, s.colour, tone(skin, -0.06)) +
      `<g transform="rotate(${tilt} 300 420)">${head}</g>`,
    { width: 600, height: 600, vignette: 0.2, grain: 0.14 },
  )
}

const SITTERS: Sitter[] = [
  {
    ground: '#d98a5a',
    skin: '#c08a64',
    hair: 'long',
    hairColour: '#2a1812',
    clothes: 'blazer',
    colour: '#2a3a5c',
    lips: '#b8443f',
    jaw: 0.4,
    tilt: -3,
    earrings: '#f2d28a',
  },
  {
    ground: '#5f8a94',
    skin: '#a06a48',
    hair: 'crop',
    hairColour: '#1a1210',
    clothes: 'shirt',
    colour: '#e6e0d2',
    jaw: 0.56,
    tilt: 2,
    teeth: true,
  },
  {
    ground: '#8a6a9c',
    skin: '#d8a882',
    hair: 'bob',
    hairColour: '#3a2018',
    clothes: 'scarf',
    colour: '#3a4a44',
    lips: '#c8504a',
    jaw: 0.42,
    tilt: 3,
  },
  {
    ground: '#6f7f9c',
    skin: '#c9966e',
    hair: 'parted',
    hairColour: '#6a6662',
    clothes: 'blazer',
    colour: '#33363f',
    jaw: 0.58,
    glasses: '#2a2420',
    older: true,
  },
  {
    ground: '#e0a83f',
    skin: '#8f5a3a',
    hair: 'ponytail',
    hairColour: '#1c1210',
    clothes: 'roundNeck',
    colour: '#b8343a',
    lips: '#9c3a38',
    jaw: 0.42,
    teeth: true,
    tilt: -2,
  },
  {
    ground: '#4f6f5c',
    skin: '#b8805a',
    hair: 'curls',
    hairColour: '#2c1c16',
    clothes: 'turtleneck',
    colour: '#2a2a33',
    jaw: 0.54,
    beard: true,
    glasses: '#8a4a2c',
    tilt: 2,
  },
  {
    ground: '#c9707a',
    skin: '#a9714e',
    hair: 'bun',
    hairColour: '#20140f',
    clothes: 'embroidered',
    colour: '#f4ead8',
    lips: '#b83a48',
    jaw: 0.4,
    earrings: '#2f9a8a',
    tilt: 3,
  },
  {
    ground: '#7aa6b8',
    skin: '#d9a984',
    hair: 'quiff',
    hairColour: '#5a3824',
    clothes: 'shirt',
    colour: '#4a78a8',
    jaw: 0.52,
    glasses: '#24344c',
    tilt: -3,
  },
  {
    ground: '#a8b08a',
    skin: '#d2a07c',
    hair: 'silver',
    hairColour: '#c9c6c4',
    clothes: 'turtleneck',
    colour: '#7a2f44',
    lips: '#b04448',
    jaw: 0.44,
    glasses: '#7a2f44',
    older: true,
    earrings: '#f4ead8',
  },
  {
    ground: '#b8987a',
    skin: '#b07a54',
    hair: 'bald',
    hairColour: '#d6d0c8',
    clothes: 'blazer',
    colour: '#5c4a3a',
    jaw: 0.6,
    moustache: true,
    older: true,
    tilt: 2,
  },
  {
    ground: '#3f7f88',
    skin: '#7a4a30',
    hair: 'halo',
    hairColour: '#1c1211',
    clothes: 'roundNeck',
    colour: '#f0b03a',
    lips: '#8f3036',
    jaw: 0.42,
    teeth: true,
    earrings: '#f2c84a',
    tilt: -3,
  },
  {
    ground: '#d8c39a',
    skin: '#c48f68',
    hair: 'beret',
    hairColour: '#4a3a34',
    clothes: 'shirt',
    colour: '#2f4a5c',
    jaw: 0.52,
    moustache: true,
    tilt: 4,
  },
]

export const retratos: Drawings = Object.fromEntries(
  SITTERS.map((sitter, i) => [`retrato-${i + 1}`, () => portrait(sitter)]),
)
