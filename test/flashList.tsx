import type { FlashListProps } from '@shopify/flash-list'
import { Fragment, type ReactElement } from 'react'

/**
 * In place of the real list, which draws no row without a layout:
 *
 *   jest.mock('@shopify/flash-list', () => jest.requireActual('../../../test/flashList'))
 */
export const FlashList = ({ data, renderItem, ListHeaderComponent }: FlashListProps<unknown>) => (
  <>
    {ListHeaderComponent as ReactElement}
    {data!.map((item, index) => (
      <Fragment key={index}>{renderItem!({ item, index, target: 'Cell' })}</Fragment>
    ))}
  </>
)
