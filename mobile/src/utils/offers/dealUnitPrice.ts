import { dealPriceCalculator } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

type Deal = Parameters<typeof dealPriceCalculator>[0] & { onlyDiscountPrice?: boolean };

/**
 * Returns the price of one unit that is bought with a deal, such as $5 for "Two for $10". For Mervos, `priceDiscount`
 * is the amount for a single unit, unless `onlyDiscountPrice` is true. For the other brands, it is the amount for
 * `buyCount` units together.
 */
export function dealUnitPrice({ onlyDiscountPrice, buyCount, ...deal }: Deal): number {
  const isPerUnit = isBrandIn(BRAND_IDS.Mervos) && !onlyDiscountPrice;
  if (isPerUnit) return dealPriceCalculator({ ...deal, buyCount: 1 });
  return dealPriceCalculator(buyCount ? { ...deal, buyCount } : { ...deal, priceDiscount: undefined });
}
