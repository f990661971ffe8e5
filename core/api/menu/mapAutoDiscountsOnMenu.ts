import type { MenuProducts } from '../../domain/records/menu';
import type { Offer } from '../../domain/records/offer';
import { dealPriceCalculator } from '../../rules/offers/dealPriceCalculator';

/**
 * Returns all products. Those with one of these automatic discounts get a new `happyHourPrice`. If a product has
 * several discounts, the last one counts.
 */
export function mapAutoDiscountsOnMenu(
  products: MenuProducts,
  discounts: readonly Pick<Offer, 'type' | 'applicability'>[] | undefined,
  /** True if the price after a percentage discount is rounded down to cents, instead of to the nearest cent. */
  locationDiscountDown = false,
): MenuProducts {
  const mapped = { ...products };
  for (const { type, applicability } of discounts ?? []) {
    for (const { menuId } of applicability?.eligibleIds ?? []) {
      const product = products[menuId];
      if (!product) continue;
      const happyHourPrice = dealPriceCalculator({
        regularPrice: product.defaultPrice ?? 0,
        priceDiscount: applicability?.price,
        percentDiscount: applicability?.percent,
        buyCount: 1,
        offerType: type,
        locationDiscountDown,
      });
      mapped[menuId] = { ...product, happyHourPrice };
    }
  }
  return mapped;
}

/**
 * Resets each `happyHourPrice` to the default price. To remove ended discounts, call this before `withAutoDiscounts`
 * (in `createMenuLoader.ts`).
 */
export const resetHappyHourPrices = (products: MenuProducts): MenuProducts =>
  Object.fromEntries(
    Object.entries(products).map(([id, product]) => [id, { ...product, happyHourPrice: product.defaultPrice }]),
  );
