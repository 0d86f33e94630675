/** A downloaded picture as an address that does not expire. */
export function toDataUri(bytes: Uint8Array, contentType: string | null, address: string) {
  return `data:${typeOf(contentType, address)};base64,${toBase64(bytes)}`
}

function typeOf(contentType: string | null, address: string) {
  const declared = contentType?.split(';')[0]!.trim().toLowerCase() ?? ''
  if (declared.startsWith('image/')) return declared
  const [, ending = 'jpeg'] = /\.(png|webp|gif)$/i.exec(address.split('?')[0]!) ?? []
  return `image/${ending.toLowerCase()}`
}

/** In slices: a whole picture has more bytes than a call takes arguments. */
function toBase64(bytes: Uint8Array) {
  const SLICE = 0x8000
  let text = ''
  for (let i = 0; i < bytes.length; i += SLICE) text += String.fromCharCode(...bytes.subarray(i, i + SLICE))
  return btoa(text)
}
