import type { MenuProducts } from '../../domain/records/menu';
import type { Offer } from '../../domain/records/offer';
import { dealPriceCalculator } from '../../rules/offers/dealPriceCalculator';

/** Sets the `happyHourPrice` of discounted products. If a product has several discounts, the last one counts. */
export function mapAutoDiscountsOnMenu(
  products: MenuProducts,
  discounts: readonly Pick<Offer, 'type' | 'applicability'>[] | undefined,
  /** If true, prices are rounded down to cents, instead of to the nearest cent. */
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

/** To remove ended discounts, call this before `withAutoDiscounts` (in `createMenuLoader.ts`). */
export const resetHappyHourPrices = (products: MenuProducts): MenuProducts =>
  Object.fromEntries(
    Object.entries(products).map(([id, product]) => [id, { ...product, happyHourPrice: product.defaultPrice }]),
  );
