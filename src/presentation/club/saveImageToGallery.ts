import { gallery } from '@/platform/gallery'

export const NO_GALLERY_ACCESS = 'media-library-permission-denied'

/** Adds a picture file to the reader's own pictures, after asking for the right to. */
export async function saveImageToGallery(uri: string) {
  if (!(await gallery.requestAccess())) throw new Error(NO_GALLERY_ACCESS)
  return { assetId: await gallery.add(uri), uri }
}
