import { coreSelect, getLowestPrice, PriceType, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { validBagItems } from './bagLines';
import { isHappyHour, isHappyHourRunning } from './menu';

const { menu } = coreSelect;

/** Whether it is happy hour for a dish in the bag, and the order is for a time at which it is over. */
export function losesHappyHour(state: RootState): boolean {
  // The offers of Nobix's happy hour hold when the order is placed.
  if (isBrandIn(BRAND_IDS.Nobix) || isHappyHour(state)) return false;
  const products = menu.products(state);
  const isLowered = ({ productId }: { productId: string }) =>
    getLowestPrice(products[productId], true).type === PriceType.HAPPY_HOUR;
  return validBagItems(state).some(isLowered) && isHappyHourRunning(state);
}
