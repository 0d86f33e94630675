import { createFlipbookImageCache } from './flipbookImageCache'

/** The pages of the printed edition. */
export const impresoImageCache = createFlipbookImageCache({
  namespace: 'impreso_images',
  retentionDays: 7,
  debugLabel: 'ImpresoImageCache',
})
