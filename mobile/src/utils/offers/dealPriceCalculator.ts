import { dealPriceCalculator as shareDealAmongUnits } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

type Deal = Parameters<typeof shareDealAmongUnits>[0] & { onlyDiscountPrice?: boolean };

/**
 * The price of one unit under a deal. The app uses this one, not the core's of the same name:
 * a Mervos deal states its amount per unit, and an amount without a `buyCount` changes nothing.
 */
export function dealPriceCalculator({ onlyDiscountPrice, buyCount, ...deal }: Deal): number {
  const isPerUnit = isBrandIn(BRAND_IDS.Mervos) && !onlyDiscountPrice;
  if (isPerUnit) return shareDealAmongUnits({ ...deal, buyCount: 1 });
  return shareDealAmongUnits(buyCount ? { ...deal, buyCount } : { ...deal, priceDiscount: undefined });
}
