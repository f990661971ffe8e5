import { coreSelect, getLowestPrice, PriceType, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { validBagItems } from './bagLines';
import { isHappyHour, isHappyHourRunning } from './menu';

const { menu } = coreSelect;

/** True if a dish in the bag has a happy-hour price now, but not at the order's time. */
export function losesHappyHour(state: RootState): boolean {
  // `isHappyHour` checks the order's time. At Nobix, happy-hour prices don't depend on this time.
  if (isBrandIn(BRAND_IDS.Nobix) || isHappyHour(state)) return false;
  const products = menu.products(state);
  const isLowered = ({ productId }: { productId: string }) =>
    getLowestPrice(products[productId], true).type === PriceType.HAPPY_HOUR;
  return validBagItems(state).some(isLowered) && isHappyHourRunning(state);
}
