/** Percent-decoding that keeps a text with broken encoding as it came. */
export function decodeText(text: string) {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** Search links come encoded twice; a text such as "100%" was only encoded once. */
export const decodeSearchText = (text: string) => decodeText(text).replaceAll('+', ' ').trim()
