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

/** The menu lists a price for what comes with the product too, but nothing is charged for it. */
export const regularPriceOf = (item: FilledModifierItem) => (isPredefinedModifier(item) ? 0 : item.defaultPrice);

/** What a modifier's tile hands to the selection when it is pressed. */
export const createModifierItem = (item: FilledModifierItem, group: Pick<AnyModifierGroup, 'productGroupId'>) => ({
  modifierGroupId: group.productGroupId,
  productId: item.modifierProductId,
  price: priceOfItem(item),
  sizeGroupId: item.sizeGroupId,
});

export const getIntensityModifierByActionCode = <Item extends { actionCodes?: string[] }>(
  intensities: readonly Item[] | undefined,
  actionCode: string,
): Item | undefined => intensities?.find(({ actionCodes }) => actionCodes?.[0] === actionCode);

/** The ids of "No onions" and the like: what a customer chooses in order not to get an item. */
export const removalIdsOf = (items: readonly FilledModifierItem[] = []): string[] =>
  items.flatMap(
    (item) => getIntensityModifierByActionCode(item.modifierItems, ActionCodes.NO)?.modifierProductId ?? [],
  );

export const hasModifierInBase = (items: readonly FilledModifierItem[] | undefined, productId: string): boolean =>
  !!items?.some((item) => item.modifierProductId === productId);

/** @public */
export const hasUnavailableModifierInBase = (
  items: readonly FilledModifierItem[] | undefined,
  productId: string,
): boolean => !!items?.some((item) => item.modifierProductId === productId && item.isAvailable === false);

export const preselectedModifiers = (groups: readonly AnyModifierGroup[] = []): FilledModifierItem[] =>
  groups.flatMap((group) => group.modifierItems ?? []).filter(isPredefinedModifier);

/** The groups from which something comes with the dish. Of a dish that the menu lacks, nobody knows them. */
export const defaultGroupIdsOf = (dish?: MenuProduct): string[] | undefined =>
  dish?.modifiers?.flatMap((group) => (preselectedModifiers([group]).length > 0 ? group.productGroupId : []));

/** The modifier, or the intensity of one, as this dish offers it in that group; nothing when it does not. */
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
 * Whether the customer would get the same dish without this modifier. An extra neither comes with the dish, nor changes how
 * much of something comes with it, nor is one that the dish asks for, nor stands in for a default. What the dish no longer
 * lists may have been its filling.
 */
export function isExtra(dish: MenuProduct | undefined, groupId: string, modifierId: string): boolean {
  const item = modifierOnDish(dish, groupId, modifierId);
  const group = dish?.modifiers?.find(({ productGroupId }) => productGroupId === groupId);
  if (!item || !group || group.minQuantity) return false;
  const isOnlyChoice = group.maxQuantity === 1 && group.modifierItems?.some(isPredefinedModifier);
  return !isOnlyChoice && !isPredefinedModifier(item) && !isGroupItem(item);
}
