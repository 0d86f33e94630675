// Draws the app's icons from the drawings in assets/art. Run it after changing one of them.
import { Buffer } from 'node:buffer'
import sharp from 'sharp'

const BRAND_BLUE = '#00639b'
const CLEAR = '#00639b00'

const pictures = [
  { file: 'icon', drawing: 'monogram', size: 1024, height: 620, ground: BRAND_BLUE },
  // Launchers cut this one to any shape inside a circle of 626 pixels.
  { file: 'icon-foreground', drawing: 'monogram', size: 1024, height: 450, ground: CLEAR },
  // Shown 160 points wide, so that the monogram is as large as on the loading screen that follows.
  { file: 'splash', drawing: 'monogram', size: 640, height: 400, ground: CLEAR },
  // Too small for the rules under the initial.
  { file: 'favicon', drawing: 'initial', size: 48, height: 32, ground: BRAND_BLUE, radius: 10 },
]

for (const { file, drawing, size, height, ground, radius = 0 } of pictures) {
  const mark = await sharp(`assets/art/${drawing}.svg`).resize({ height }).toBuffer()
  const canvas = `<svg width="${size}" height="${size}"><rect width="100%" height="100%" rx="${radius}" fill="${ground}"/></svg>`
  await sharp(Buffer.from(canvas))
    .composite([{ input: mark }])
    .png({ compressionLevel: 9 })
    .toFile(`assets/images/${file}.png`)
}

// The readers' avatars.
for (const file of ['aguilaRegistrado.jpg', 'aguilaAnonimo.png']) {
  await sharp(`assets/art/${file.split('.')[0]}.svg`).toFile(`assets/avatares/${file}`)
}
