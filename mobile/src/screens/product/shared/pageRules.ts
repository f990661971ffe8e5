import type { MenuProduct, MenuProducts } from '@corvane/core';
import { t } from '../../../locales/t';
import { canBeMade } from '../../../utils/product/availability';

/**
 * Whether the page's product is available now. Doesn't say whether the restaurant takes orders.
 * - `otherSize`: this size is unavailable, but another size is available.
 * - `otherHours`: the product is only served at other hours.
 * - `soldOut`: no size is available.
 */
export type ProductAvailability = 'orderable' | 'otherSize' | 'otherHours' | 'soldOut';

type PageFacts = { isOutOfHours: boolean; isAvailable: boolean; isAnotherSizeAvailable: boolean };

export function productAvailabilityOf({
  isOutOfHours,
  isAvailable,
  isAnotherSizeAvailable,
}: PageFacts): ProductAvailability {
  if (isOutOfHours) return 'otherHours';
  if (isAvailable) return 'orderable';
  return isAnotherSizeAvailable ? 'otherSize' : 'soldOut';
}

/**
 * Returns the text of a product page's main button, such as "Add to Bag". If the product is sold out, the button
 * suggests another restaurant.
 */
export function getButtonText(state: ProductAvailability, lineItemId?: number) {
  // Suggest another restaurant only for `soldOut`. For `otherSize` and `otherHours`, the customer needs another size or
  // another time.
  if (state === 'soldOut') return t('menu.productDetails.selectDifferentLocation');
  return lineItemId === undefined ? t('menu.productDetails.addToBag') : t('menu.productDetails.updateBag');
}

/** True if the main button of a product page, such as "Add to Bag", must be disabled. */
export function shouldDisableButton(
  state: ProductAvailability,
  { isLimitReached, needsChange }: { isLimitReached: boolean; needsChange: boolean },
): boolean {
  // Enable the button for a sold-out product, because a press then opens the list of restaurants.
  if (state === 'soldOut') return false;
  return state !== 'orderable' || isLimitReached || needsChange;
}

/** True if at least one of `sizes` is available. Despite the name, the others can be sold out. */
export const checkAllSizesAvailability = (sizes: readonly Partial<MenuProduct>[], products: MenuProducts): boolean =>
  sizes.some(({ id }) => canBeMade(id, products));

/** Returns the variants of a product: its `sizes` or, if there are none, its `options`. */
export const getProductSizes = <Size>(sizes?: Size[], options: Size[] = []): Size[] =>
  sizes?.length ? sizes : options;
