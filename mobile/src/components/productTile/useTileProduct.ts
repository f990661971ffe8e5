/*
 * Collects what a tile needs to know about one product: its name, picture, price, calories and
 * what the customer can do with it. Each fact comes from a selector or hook with the product's id,
 * and the returned object combines them. The description, the press handler and the add button all
 * take this object as `facts`.
 */
import { useProductLevelDisplayName } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_PARENT_NAMES } from '../../config/features/menu';
import { useAddProductDisabled } from '../../hooks/bag/quantityLimits';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { lineAvailabilityOf } from '../../utils/bag/lineProblems';
import { canBeMade } from '../../utils/product/availability';

export type TileProduct = ReturnType<typeof useTileProduct>;

/** Don't select the bag's lines here, or all tiles rerender after each change of the bag. */
export function useTileProduct(id: string) {
  const product = useAppSelector(select.product.byId(id));
  const products = useAppSelector(select.menu.products);
  // For a combo, `basePrice` and `calories` come from its default items.
  const { price: basePrice = 0, calories } = useAppSelector(select.product.basePriceAndCalories(id));
  const { image } = useAppSelector(select.product.imageById(id));
  const slots = useAppSelector(select.product.filledChildProductsWithGroups(id));
  const choices = useAppSelector(select.product.defaultChoices(id));
  const needsNoChoice = useAppSelector(select.product.isQuickAddToBagAvailable(id));
  const hasStore = useAppSelector((state) => !!select.user.store(state));
  const takesOrders = useAppSelector(select.user.orderAheadAvailable);
  const isAtLimit = useAddProductDisabled(id);
  const parentName = useProductLevelDisplayName(id);

  // A missing `isSaleable` counts as saleable, and only an explicit false blocks the product.
  // `isAvailable` works the other way: if it is missing, the product can't be ordered.
  const isOrderable = hasStore && !!takesOrders && !!product.isAvailable && product.isSaleable !== false && !isAtLimit;
  const lowest = useAppSelector(select.product.lowestPrice(id));
  const isNobix = isBrandIn(BRAND_IDS.Nobix);

  // `price` is 0 unless the product can be ordered. Otherwise a lowest price of 0 gives way to
  // `basePrice`: 0 and 4.29 give 4.29. `canQuickAdd` looks only at the choices and the stock, not
  // at the store or the limit, so a caller that cares about these must check `isOrderable` too.
  return {
    product,
    name: isBrandIn(BRANDS_WITH_PARENT_NAMES) ? parentName : product.displayName,
    image,
    hasStore,
    isAtLimit,
    isOrderable,
    isAvailable: canBeMade(id, products),
    canQuickAdd: needsNoChoice && lineAvailabilityOf({ productId: id, ...choices }, products) === 'inStock',
    canModify: !!product.modifiers?.length || !!product.hasChildItems || (isNobix && slots.length > 0),
    price: isOrderable ? lowest.price || basePrice : 0,
    priceType: lowest.type,
    basePrice,
    calories: (isNobix && product.nutritionData?.calorieRange) || calories,
  };
}
