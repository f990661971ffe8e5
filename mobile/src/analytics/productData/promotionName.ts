import type { MenuProduct, MenuProducts, Offer } from '@corvane/core';

/** Returns the same product for every size of a dish. So analytics reports the same promotion. */
export function getCompleteProductItem(products: MenuProducts | undefined, productId: string): MenuProduct | undefined {
  const ids = [productId, ...(products?.[productId]?.relatedProducts ?? [])];
  return Object.values(products ?? {}).find(({ id }) => ids.includes(id));
}

/** Returns the name of a product's promotion for analytics, or `undefined` if it has none. */
export function getPromotionName(
  offers: readonly Pick<Offer, 'name' | 'applicability'>[] = [],
  product?: Partial<MenuProduct>,
): string | undefined {
  const covering = offers.filter((offer) =>
    offer.applicability?.eligibleIds?.some(({ menuId }) => menuId === product?.id),
  );
  // If a buy-one-get-one product has no offer, use the name of the product.
  return covering.at(-1)?.name ?? (product?.bogoType ? product.parentName : undefined);
}
