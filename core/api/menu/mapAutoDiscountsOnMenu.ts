import type { MenuProducts } from '../../domain/records/menu';
import type { Offer } from '../../domain/records/offer';
import { dealPriceCalculator } from '../../rules/offers/dealPriceCalculator';

/** Sets the happy-hour price of the products that the discounts name. The last discount to name a product wins. */
export function mapAutoDiscountsOnMenu(
  products: MenuProducts,
  discounts: readonly Pick<Offer, 'type' | 'applicability'>[] | undefined,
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

/** Undoes earlier discounts, so that one that has ended leaves no price behind. */
export const resetHappyHourPrices = (products: MenuProducts): MenuProducts =>
  Object.fromEntries(
    Object.entries(products).map(([id, product]) => [id, { ...product, happyHourPrice: product.defaultPrice }]),
  );
