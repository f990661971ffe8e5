import {
  ActionCodes,
  type AnyModifierGroup,
  type FilledModifierItem,
  isGroupItem,
  isPredefinedModifier,
  type MenuProduct,
  type ModifierItem,
  priceOfItem,
} from '@corvane/core';

/**
 * Returns a modifier's price. A default modifier costs 0 even if the menu lists a price, because the product's price
 * includes it.
 */
export const regularPriceOf = (item: FilledModifierItem) => (isPredefinedModifier(item) ? 0 : item.defaultPrice);

/** Creates the modifier that a press on its tile adds to the selection. */
export const createModifierItem = (item: FilledModifierItem, group: Pick<AnyModifierGroup, 'productGroupId'>) => ({
  modifierGroupId: group.productGroupId,
  productId: item.modifierProductId,
  price: priceOfItem(item),
  sizeGroupId: item.sizeGroupId,
});

/** Returns the intensity with this action code, such as "No onions" for `ActionCodes.NO`. */
export const getIntensityModifierByActionCode = <Item extends { actionCodes?: string[] }>(
  intensities: readonly Item[] | undefined,
  actionCode: string,
): Item | undefined => intensities?.find(({ actionCodes }) => actionCodes?.[0] === actionCode);

/** Returns the ids of choices such as "No onions", by which the customer removes an ingredient. */
export const removalIdsOf = (items: readonly FilledModifierItem[] = []): string[] =>
  items.flatMap(
    (item) => getIntensityModifierByActionCode(item.modifierItems, ActionCodes.NO)?.modifierProductId ?? [],
  );

/** True if one of the items is this product. */
export const hasModifierInBase = (items: readonly FilledModifierItem[] | undefined, productId: string): boolean =>
  !!items?.some((item) => item.modifierProductId === productId);

/** True if one of the items is this product, and is unavailable. The app itself never calls it. @public */
export const hasUnavailableModifierInBase = (
  items: readonly FilledModifierItem[] | undefined,
  productId: string,
): boolean => !!items?.some((item) => item.modifierProductId === productId && item.isAvailable === false);

/** Returns the default modifiers of the groups. */
export const preselectedModifiers = (groups: readonly AnyModifierGroup[] = []): FilledModifierItem[] =>
  groups.flatMap((group) => group.modifierItems ?? []).filter(isPredefinedModifier);

/** Returns the ids of the groups that have default modifiers, or `undefined` if the menu doesn't contain the dish. */
export const defaultGroupIdsOf = (dish?: MenuProduct): string[] | undefined =>
  dish?.modifiers?.flatMap((group) => (preselectedModifiers([group]).length > 0 ? group.productGroupId : []));

/**
 * Returns the dish's menu entry for a modifier or an intensity in this group, or `undefined` if the dish doesn't offer
 * it there.
 */
export function modifierOnDish(
  dish: MenuProduct | undefined,
  groupId: string,
  modifierId: string,
): ModifierItem | undefined {
  const group = dish?.modifiers?.find(({ productGroupId }) => productGroupId === groupId);
  return group?.modifierItems
    ?.flatMap((item) => [...(item.modifierItems ?? []), item])
    .find(({ modifierProductId }) => modifierProductId === modifierId);
}

/**
 * True if the modifier is just an addition to the dish: if it is sold out, the dish can be sold without it. False for:
 * - default modifiers, and intensities such as "extra onions"
 * - modifiers of a group that requires a choice
 * - a modifier that replaces a default one
 * - modifiers that the dish no longer lists, because they may have been its filling
 */
export function isOptionalAddOn(dish: MenuProduct | undefined, groupId: string, modifierId: string): boolean {
  const item = modifierOnDish(dish, groupId, modifierId);
  const group = dish?.modifiers?.find(({ productGroupId }) => productGroupId === groupId);
  if (!item || !group || group.minQuantity) return false;
  const isOnlyChoice = group.maxQuantity === 1 && group.modifierItems?.some(isPredefinedModifier);
  return !isOnlyChoice && !isPredefinedModifier(item) && !isGroupItem(item);
}
