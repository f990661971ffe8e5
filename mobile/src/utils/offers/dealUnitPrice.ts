import { dealPriceCalculator } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

type Deal = Parameters<typeof dealPriceCalculator>[0] & { onlyDiscountPrice?: boolean };

/**
 * Returns the price of one unit under a deal. At Mervos, the deal's amount is for one unit, except with
 * `onlyDiscountPrice`. In all other cases, it is for `buyCount` units, and is ignored without a `buyCount`.
 */
export function dealUnitPrice({ onlyDiscountPrice, buyCount, ...deal }: Deal): number {
  const isPerUnit = isBrandIn(BRAND_IDS.Mervos) && !onlyDiscountPrice;
  if (isPerUnit) return dealPriceCalculator({ ...deal, buyCount: 1 });
  return dealPriceCalculator(buyCount ? { ...deal, buyCount } : { ...deal, priceDiscount: undefined });
}
