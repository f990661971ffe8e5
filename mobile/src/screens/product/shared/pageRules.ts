import type { MenuProduct, MenuProducts } from '@corvane/core';
import { t } from '../../../locales/t';
import { canBeMade } from '../../../utils/product/availability';

/** Whether the dish of a page can be ordered, or else what would help. Only another restaurant may have a dish that is sold out. */
export type PageState = 'orderable' | 'otherSize' | 'otherHours' | 'soldOut';

type PageFacts = { isOutOfHours: boolean; isAvailable: boolean; isAnotherSizeAvailable: boolean };

/** All texts and buttons of a page follow from this. */
export function pageStateOf({ isOutOfHours, isAvailable, isAnotherSizeAvailable }: PageFacts): PageState {
  if (isOutOfHours) return 'otherHours';
  if (isAvailable) return 'orderable';
  return isAnotherSizeAvailable ? 'otherSize' : 'soldOut';
}

/** Another restaurant is suggested only when it could help: not for a product that is out of its hours. */
export function getButtonText(state: PageState, lineItemId?: number) {
  if (state === 'soldOut') return t('menu.productDetails.selectDifferentLocation');
  return lineItemId === undefined ? t('menu.productDetails.addToBag') : t('menu.productDetails.updateBag');
}

/** A product that is sold out in every size keeps its button, which then leads to another restaurant. */
export function shouldDisableButton(
  state: PageState,
  { isLimitReached, needsChange }: { isLimitReached: boolean; needsChange: boolean },
): boolean {
  return isLimitReached || (state === 'orderable' ? needsChange : state !== 'soldOut');
}

/** Whether any of the sizes can be had. */
export const checkAllSizesAvailability = (sizes: readonly Partial<MenuProduct>[], products: MenuProducts): boolean =>
  sizes.some(({ id }) => canBeMade(id, products));

export const getProductSizes = <Size>(relatedSizes?: Size[], fallback: Size[] = []): Size[] =>
  relatedSizes?.length ? relatedSizes : fallback;
