import { dealPriceCalculator } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

type Deal = Parameters<typeof dealPriceCalculator>[0] & { onlyDiscountPrice?: boolean };

/**
 * The price of one unit under a deal, by the rules of the brand:
 * a Mervos deal states its amount per unit, and an amount without a `buyCount` changes nothing.
 */
export function dealUnitPrice({ onlyDiscountPrice, buyCount, ...deal }: Deal): number {
  const isPerUnit = isBrandIn(BRAND_IDS.Mervos) && !onlyDiscountPrice;
  if (isPerUnit) return dealPriceCalculator({ ...deal, buyCount: 1 });
  return dealPriceCalculator(buyCount ? { ...deal, buyCount } : { ...deal, priceDiscount: undefined });
}
