import { colors } from '../theme/colors'
import type { IconProps } from './LineIcon'
import { TileIcon } from './TileIcon'

/** What each state is known by: a volcano, a clock tower, an agave, a painted tile, an aqueduct, a cactus. */
const region = (d: string) =>
  function RegionIcon(props: IconProps) {
    return <TileIcon color={colors.azulTrevandal} {...props} d={d} />
  }

export const SvgEdomexIcon = region('M3.5 18.5 9.8 7h4.4l6.3 11.5zM8 10.5l2 1.6 2-1.6 2 1.6 2-1.6')
export const SvgHidalgoIcon = region('M8.5 20V9h7v11M6.5 20h11M7.5 9 12 4l4.5 5zM12 11.5V14h1.6')
export const SvgOaxacaIcon = region(
  'M12 19.5V5.5M12 19.5C11.3 14.5 9.8 11 7 7.5M12 19.5c.7-5 2.2-8.5 5-12M12 19.5c-1.7-3.5-4-5.6-8-6.5M12 19.5c1.7-3.5 4-5.6 8-6.5',
)
export const SvgPueblaIcon = region(
  'M12 12c-3-2.3-3-5.2 0-7.5 3 2.3 3 5.2 0 7.5zM12 12c2.3-3 5.2-3 7.5 0-2.3 3-5.2 3-7.5 0zM12 12c3 2.3 3 5.2 0 7.5-3-2.3-3-5.2 0-7.5zM12 12c-2.3 3-5.2 3-7.5 0 2.3-3 5.2-3 7.5 0z',
)
export const SvgQueretaroIcon = region(
  'M3.5 6.5h17M4.5 18.5v-6a2.5 2.5 0 0 1 5 0v6M9.5 12.5a2.5 2.5 0 0 1 5 0v6M14.5 12.5a2.5 2.5 0 0 1 5 0v6',
)
export const SvgSanLuisIcon = region(
  'M12 20V5M12 15.5H9a2.5 2.5 0 0 1-2.5-2.5v-3M12 13h3a2.5 2.5 0 0 0 2.5-2.5v-3M8 20h8',
)
