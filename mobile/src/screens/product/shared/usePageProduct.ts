import { htmlToText } from '@corvane/core';
import type { ProductDetailsParams } from '../../../config/navigation/params/product';
import { useFavoriteItemModifiers } from '../../../hooks/favorites/useFavoriteHook';
import { useIsServedAtOrderTime } from '../../../hooks/menu/useIsServedAtOrderTime';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useLastKnownProduct, useSizesInMenu } from './useLastKnownProduct';
import { useProductQuantifier } from './useProductQuantifier';

/** Always false for a bag line, so that customers can still edit the line. */
export function useIsOutOfHours({ id, lineItemId, categoryValidity }: ProductDetailsParams): boolean {
  const isServed = useIsServedAtOrderTime(id, categoryValidity);
  return !isServed && lineItemId === undefined;
}

export function usePageProduct(params: ProductDetailsParams) {
  const { id, lineItemId, openedLine, quantity, favHashCode, categoryValidity } = params;
  const product = useLastKnownProduct(id);
  const products = useAppSelector(select.menu.products);
  const takesOrders = useAppSelector(select.user.orderAheadAvailable);
  const lineModifiers = useAppSelector(select.bag.modifiersByLineItem(lineItemId));
  const favorite = useFavoriteItemModifiers(favHashCode, products);
  const favoriteLabel = useAppSelector(
    (state) => select.favoriteItems.list(state)?.find(({ productId }) => productId === id)?.customerFavLabel,
  );

  return {
    product,
    products,
    /** A favorite whose product has left the menu keeps the name under which it was saved. */
    name: product.displayName || htmlToText(favoriteLabel),
    sizes: useSizesInMenu(product),
    quantifier: useProductQuantifier(quantity, id, lineItemId, openedLine),
    lowestPrice: useAppSelector(select.product.lowestPrice(id)),
    takesOrders: !!takesOrders,
    isOutOfHours: useIsOutOfHours({ id, lineItemId, categoryValidity }),
    /** From the favorite or the bag line that this page shows. */
    savedModifiers: favorite?.modifierGroups ?? lineModifiers,
  };
}
