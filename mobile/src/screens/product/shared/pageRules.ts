import type { MenuProduct, MenuProducts } from '@corvane/core';
import { t } from '../../../locales/t';
import { canBeMade } from '../../../utils/product/availability';

/** `otherSize`: another size is available. `otherHours`: served at other hours. `soldOut`: no size is available. */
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

export function getButtonText(state: ProductAvailability, lineItemId?: number) {
  // For `otherSize` and `otherHours`, the customer needs another size or time, not another restaurant.
  if (state === 'soldOut') return t('menu.productDetails.selectDifferentLocation');
  return lineItemId === undefined ? t('menu.productDetails.addToBag') : t('menu.productDetails.updateBag');
}

export function shouldDisableButton(
  state: ProductAvailability,
  { isLimitReached, needsChange }: { isLimitReached: boolean; needsChange: boolean },
): boolean {
  // For a sold-out product, the button opens the list of restaurants.
  if (state === 'soldOut') return false;
  return state !== 'orderable' || isLimitReached || needsChange;
}

/** Despite the name, true if at least one size is available. */
export const checkAllSizesAvailability = (sizes: readonly Partial<MenuProduct>[], products: MenuProducts): boolean =>
  sizes.some(({ id }) => canBeMade(id, products));

/** If the product has no sizes, its variants are its `options`. */
export const getProductSizes = <Size>(sizes?: Size[], options: Size[] = []): Size[] =>
  sizes?.length ? sizes : options;
