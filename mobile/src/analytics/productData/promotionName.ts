import type { MenuProduct, MenuProducts, Offer } from '@corvane/core';

/** Returns the first entry of `products` that is this product or another size of it. */
export function getCompleteProductItem(products: MenuProducts | undefined, productId: string): MenuProduct | undefined {
  const ids = [productId, ...(products?.[productId]?.relatedProducts ?? [])];
  return Object.values(products ?? {}).find(({ id }) => ids.includes(id));
}

/**
 * Returns the name of the last offer that applies to the product. Without such an offer, returns the name of a
 * buy-one-get-one product (`bogoType`), and `undefined` for any other product.
 */
export function getPromotionName(
  offers: readonly Pick<Offer, 'name' | 'applicability'>[] = [],
  product?: Partial<MenuProduct>,
): string | undefined {
  const covering = offers.filter((offer) =>
    offer.applicability?.eligibleIds?.some(({ menuId }) => menuId === product?.id),
  );
  return covering.at(-1)?.name ?? (product?.bogoType ? product.parentName : undefined);
}
