/*
 * Computes what a bag line shows: prices, promotion names, calories and the rows of choices below
 * it. The product hooks first give the price of the chosen options, which then goes into the store
 * selector as the upcharge. The selector combines it with the line's promotions.
 */
import {
  type BagLine,
  convertChildItemsIntoDisplayItems,
  convertModifiersIntoDisplayItems,
  type RootState,
  sumOf,
} from '@corvane/core';
import { shallowEqual } from 'react-redux';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import {
  useSelectedComboPriceAndCalories,
  useSelectedItemPriceAndCalories,
} from '../../../hooks/product/priceAndCalories';
import { useAppSelector } from '../../../store/hooks';
import { getLinePromotions } from '../../../store/select/linePromotion';
import { select } from '../../../store/select/select';
import { getBagLinePrices } from './getBagLinePrices';

/**
 * Discount data is passed on only for a promoted line, so other lines get their plain prices.
 * Spreading false adds nothing.
 */
function priceAndNames(state: RootState, line: BagLine, upcharge: number) {
  const { isPromoted, isHappyHour, ...names } = getLinePromotions(state, line);
  const promotion = {
    isHappyHour,
    deal: select.bag.appliedDiscounts(state)[0],
    discount: select.bag.discount(state),
    newOMSMigrationFlagEnabled: select.remoteConfig.newOMSMigrationFlagEnabled(state),
  };
  const product = select.product.byId(line.productId)(state);
  return { ...getBagLinePrices({ line, product, upcharge, ...(isPromoted && { promotion }) }), ...names };
}

export function useLineContent(line: BagLine, shownName?: string) {
  const { productId: id, modifierGroups: selectedModifiers, childItems } = line;
  // Both hooks run for every line, since hooks can't be called conditionally. Below, isCombo
  // decides whose result counts.
  const single = useSelectedItemPriceAndCalories({ id, selectedModifiers });
  const combo = useSelectedComboPriceAndCalories(id, childItems);
  const isCombo = !!childItems?.length;
  // For a combo, the upcharge is the sum over its items: totals of 0, 1.5 and 0.5 give 2.
  const upcharge = isCombo ? sumOf(combo.childItems, ({ totalPrice }) => totalPrice) : single.totalPrice;
  // The selector always returns a new object, which would otherwise rerender every line.
  const prices = useAppSelector((state) => priceAndNames(state, line, upcharge), shallowEqual);

  return {
    ...prices,
    calories: combo.totalCalories || single.totalCalories,
    rows: isCombo
      ? convertChildItemsIntoDisplayItems(combo.childItems, shownName, isBrandIn(BRAND_IDS.Nobix))
      : convertModifiersIntoDisplayItems(single.items, shownName),
  };
}
