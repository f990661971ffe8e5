import type { BagLine } from '@corvane/core';
import type { ProductDataLine } from '../../../analytics/productData/getProductDataFiller';

/** A combo gets the modifiers of all its items. */
export const toAnalyticsLine = (line: BagLine): ProductDataLine => ({
  ...line,
  selectedChildProducts: line.childItems,
  selectedModifiers: line.childItems?.length
    ? line.childItems.flatMap(({ modifierGroups }) => modifierGroups ?? [])
    : line.modifierGroups,
});
