/** From this width of the window on, ads are larger. */
export const WIDE_WINDOW = 360

const FLUID_BANNER_HEIGHT = 50
export const AD_LABEL_HEIGHT = 18

/** The room that the sticky banner takes with its label: known before the ad comes, so that nothing moves for it. */
export const bannerHeightFor = (windowWidth: number) =>
  (windowWidth < WIDE_WINDOW ? 1 : 2) * FLUID_BANNER_HEIGHT + AD_LABEL_HEIGHT

/** What is left of it where no ad came. */
export const EMPTY_BANNER_HEIGHT = FLUID_BANNER_HEIGHT + AD_LABEL_HEIGHT
