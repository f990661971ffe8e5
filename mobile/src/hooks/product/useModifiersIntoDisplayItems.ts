import { convertModifiersIntoDisplayItems, type DisplayItem, type ModifierRow } from '@corvane/core';
import { useBagItemSize } from '../bag/useBagItemSize';

const ROWS_BEFORE_FOLD = 4;

/** The first row can be the product's size. `itemToShow` is the number of rows shown at first. */
export function useModifiersIntoDisplayItems(
  parentItemName: string | undefined,
  productId: string | undefined,
  modifiers?: readonly ModifierRow[],
  showsSize = true,
): { itemToShow: number; displayModifierItems: DisplayItem[] } {
  const { productSizeBogoAware, shouldShowProductSize } = useBagItemSize(productId);
  const sizeRow = { string: `•  ${productSizeBogoAware} `, parentItemName, topLevelRow: false, price: 0, quantity: 0 };
  const rows = convertModifiersIntoDisplayItems(modifiers, parentItemName);
  return {
    itemToShow: ROWS_BEFORE_FOLD,
    displayModifierItems: showsSize && shouldShowProductSize ? [sizeRow, ...rows] : rows,
  };
}
