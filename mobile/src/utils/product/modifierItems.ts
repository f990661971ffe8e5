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
 * Returns what the regular portion of a modifier adds to the product's price. A default modifier adds 0, because the
 * price includes it.
 */
export const priceOfRegularAmount = (item: FilledModifierItem) => (isPredefinedModifier(item) ? 0 : item.defaultPrice);

/**
 * Returns only the modifier's ids and its price. Functions of `useSelectionHandler`, such as `increment`, need them to
 * change the selection.
 */
export const createModifierItem = (item: FilledModifierItem, group: Pick<AnyModifierGroup, 'productGroupId'>) => ({
  modifierGroupId: group.productGroupId,
  productId: item.modifierProductId,
  price: priceOfItem(item),
  sizeGroupId: item.sizeGroupId,
});

/**
 * Finds the variant ("intensity") of an ingredient that has this action code, such as "No onions" for `ActionCodes.NO`.
 */
export const getIntensityModifierByActionCode = <Item extends { actionCodes?: string[] }>(
  intensities: readonly Item[] | undefined,
  actionCode: string,
): Item | undefined => intensities?.find(({ actionCodes }) => actionCodes?.[0] === actionCode);

/** Returns the ids of choices such as "No onions", by which the customer removes an ingredient. */
export const removalIdsOf = (items: readonly FilledModifierItem[] = []): string[] =>
  items.flatMap(
    (item) => getIntensityModifierByActionCode(item.modifierItems, ActionCodes.NO)?.modifierProductId ?? [],
  );

/** True if a list, such as a dish's default modifiers ("base"), contains the modifier with this product id. */
export const hasModifierInBase = (items: readonly FilledModifierItem[] | undefined, productId: string): boolean =>
  !!items?.some((item) => item.modifierProductId === productId);

/** Returns the groups' default modifiers, which the menu has selected, not the customer. */
export const preselectedModifiers = (groups: readonly AnyModifierGroup[] = []): FilledModifierItem[] =>
  groups.flatMap((group) => group.modifierItems ?? []).filter(isPredefinedModifier);

/**
 * Returns the ids of the groups that have default modifiers, or `undefined` if the menu lists no groups for the dish.
 */
export const defaultGroupIdsOf = (dish?: MenuProduct): string[] | undefined =>
  dish?.modifiers?.flatMap((group) => (preselectedModifiers([group]).length > 0 ? group.productGroupId : []));

/**
 * Finds a modifier, or a variant such as "Extra onions", in one group of the dish. `undefined` if the group doesn't
 * contain `modifierId`.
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

/** True for an extra, such as added bacon. False for a part that the dish needs, such as a burger's meat. */
export function isOptionalAddOn(dish: MenuProduct | undefined, groupId: string, modifierId: string): boolean {
  const item = modifierOnDish(dish, groupId, modifierId);
  const group = dish?.modifiers?.find(({ productGroupId }) => productGroupId === groupId);
  // Return false if the group requires a choice, or if the menu doesn't list the modifier. An unlisted modifier may be
  // essential, like meat.
  if (!item || !group || group.minQuantity) return false;
  // A sesame bun, for example, replaces the default bun. This choice isn't optional: without it, the burger would have
  // no bun.
  const replacesDefault = group.maxQuantity === 1 && group.modifierItems?.some(isPredefinedModifier);
  return !replacesDefault && !isPredefinedModifier(item) && !isGroupItem(item);
}
