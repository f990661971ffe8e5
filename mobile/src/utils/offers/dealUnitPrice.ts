import { dealPriceCalculator } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

type Deal = Parameters<typeof dealPriceCalculator>[0] & { onlyDiscountPrice?: boolean };

/**
 * Returns the price of one unit under a deal, such as $5 for "Two for $10". The deal's amount (`priceDiscount`) is for
 * `buyCount` units together, and is ignored without a `buyCount`. At Mervos, it is for a single unit, unless
 * `onlyDiscountPrice` is true.
 */
export function dealUnitPrice({ onlyDiscountPrice, buyCount, ...deal }: Deal): number {
  const isPerUnit = isBrandIn(BRAND_IDS.Mervos) && !onlyDiscountPrice;
  if (isPerUnit) return dealPriceCalculator({ ...deal, buyCount: 1 });
  return dealPriceCalculator(buyCount ? { ...deal, buyCount } : { ...deal, priceDiscount: undefined });
}
