/*
 * Gathers the bag's changes for a component, from the lines and the menu in the store plus the ids
 * and prices that the caller passes in.
 */
import type { PriceChange } from '@corvane/core';
import { BuildConfig } from '../../../config/BuildConfig';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import {
  type BagChange,
  collectMultipleItemsBagChanges,
  collectPriceChangesItemsBagChanges,
  collectSingleItemsBagChanges,
} from './bagChanges';

/** The lines that something unavailable concerns, single ones before combos, and then those with a new price. */
export function useBagChanges(unavailableIds?: string[], priceChanges?: PriceChange[]): BagChange[] {
  const lines = useAppSelector(select.bag.items);
  const products = useAppSelector(select.menu.products);
  const productGroups = useAppSelector(select.menu.productGroups);
  // An empty `childItems` counts as none, so each line lands in exactly one of the two lists.
  const singles = lines.filter(({ childItems }) => !childItems?.length);
  const combos = lines.filter(({ childItems }) => childItems?.length);

  const menu = { products, productGroups, unavailableIds };
  // Prices are checked over all lines, so a line can be listed a second time for its new price.
  return [
    ...collectSingleItemsBagChanges(singles, menu),
    ...collectMultipleItemsBagChanges(combos, menu, BuildConfig.BRAND),
    ...collectPriceChangesItemsBagChanges(lines, menu, priceChanges),
  ];
}
