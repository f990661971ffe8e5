import type { AnyModifierGroup, MenuProduct, MenuProducts, SelectedModifierGroup } from '@corvane/core';
import { t } from '../../locales/t';
import { getFlatModifiers } from '../bag/lineContents';
import { canBeCompleted } from './availability';

type ButtonFacts = {
  isAvailable: boolean;
  isAnotherSizeAvailable: boolean;
  /** The bag line that the page edits. */
  lineItemId?: number;
  isValidAtOrderTime?: boolean;
};

/** Another restaurant is suggested only when it could help: not for a product that is out of its hours. */
export function getButtonText({
  isAvailable,
  isAnotherSizeAvailable,
  lineItemId,
  isValidAtOrderTime = true,
}: ButtonFacts) {
  if (!isAvailable && !isAnotherSizeAvailable && isValidAtOrderTime) {
    return t('menu.productDetails.selectDifferentLocation');
  }
  return lineItemId === undefined ? t('menu.productDetails.addToBag') : t('menu.productDetails.updateBag');
}

/** Whether any of the sizes can be had. */
export const checkAllSizesAvailability = (sizes: readonly Partial<MenuProduct>[], products: MenuProducts): boolean =>
  sizes.some((size) => canBeCompleted(size, products));

export const getProductSizes = <Size>(relatedSizes?: Size[], fallback: Size[] = []): Size[] =>
  relatedSizes?.length ? relatedSizes : fallback;

/** The names of the required groups that have neither a default nor an item that is chosen, in whichever group. */
export function getMissingRequiredModifierGroups(
  groups: readonly AnyModifierGroup[] = [],
  selection?: readonly SelectedModifierGroup[],
) {
  const chosenIds = getFlatModifiers(selection).flatMap(({ productId, quantity }) => (quantity > 0 ? productId : []));
  const isSatisfied = ({ modifierItems = [] }: AnyModifierGroup) =>
    modifierItems.some(
      ({ defaultQuantity = 0, modifierProductId: id }) => defaultQuantity > 0 || chosenIds.includes(id),
    );

  const missingGroups = groups
    .filter((group) => (group.minQuantity ?? 0) > 0 && !isSatisfied(group))
    .map(({ displayName = '' }) => displayName);
  return { missingGroups, isRequiredSelectionIncomplete: missingGroups.length > 0 };
}
