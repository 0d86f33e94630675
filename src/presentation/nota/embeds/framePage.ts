import { attribute } from './pageText'

interface FramePage {
  address: string
  /** Further attributes of the frame. */
  frame: string
  /** Further settings of the page's viewport. */
  viewport?: string
  background?: string
}

/** A page that one frame fills. */
export const framePage = ({ address, frame, viewport = '', background = 'transparent' }: FramePage) => `
<!doctype html>
<html lang="es">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1${viewport}">
<style>
html, body { margin: 0; padding: 0; overflow: hidden; background: ${background} }
iframe { position: absolute; top: 0; left: 0; width: 100%; height: 100%; border: 0 }
</style>
</head>
<body><iframe src=${attribute(address)} ${frame}></iframe></body>
</html>`
