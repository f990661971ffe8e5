import { dealPriceCalculator } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

type Deal = Parameters<typeof dealPriceCalculator>[0] & { onlyDiscountPrice?: boolean };

/**
 * Returns the price of one unit under a deal. The amount of a Mervos deal is for one unit. For other brands, it is for
 * `buyCount` units, and is ignored without a `buyCount`.
 */
export function dealUnitPrice({ onlyDiscountPrice, buyCount, ...deal }: Deal): number {
  const isPerUnit = isBrandIn(BRAND_IDS.Mervos) && !onlyDiscountPrice;
  if (isPerUnit) return dealPriceCalculator({ ...deal, buyCount: 1 });
  return dealPriceCalculator(buyCount ? { ...deal, buyCount } : { ...deal, priceDiscount: undefined });
}
