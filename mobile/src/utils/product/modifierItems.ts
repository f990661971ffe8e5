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

/** A default modifier adds 0, because the product's price includes it. */
export const priceOfRegularAmount = (item: FilledModifierItem) => (isPredefinedModifier(item) ? 0 : item.defaultPrice);

/** What functions of `useSelectionHandler`, such as `increment`, need to change the selection. */
export const createModifierItem = (item: FilledModifierItem, group: Pick<AnyModifierGroup, 'productGroupId'>) => ({
  modifierGroupId: group.productGroupId,
  productId: item.modifierProductId,
  price: priceOfItem(item),
  sizeGroupId: item.sizeGroupId,
});

/** For example, "No onions" for `ActionCodes.NO`. */
export const getIntensityModifierByActionCode = <Item extends { actionCodes?: string[] }>(
  intensities: readonly Item[] | undefined,
  actionCode: string,
): Item | undefined => intensities?.find(({ actionCodes }) => actionCodes?.[0] === actionCode);

/** The ids of choices such as "No onions", by which the customer removes an ingredient. */
export const removalIdsOf = (items: readonly FilledModifierItem[] = []): string[] =>
  items.flatMap(
    (item) => getIntensityModifierByActionCode(item.modifierItems, ActionCodes.NO)?.modifierProductId ?? [],
  );

export const hasModifierInBase = (items: readonly FilledModifierItem[] | undefined, productId: string): boolean =>
  !!items?.some((item) => item.modifierProductId === productId);

/** Default modifiers, which the menu has selected, not the customer. */
export const preselectedModifiers = (groups: readonly AnyModifierGroup[] = []): FilledModifierItem[] =>
  groups.flatMap((group) => group.modifierItems ?? []).filter(isPredefinedModifier);

/** `undefined` if the menu lists no groups for the dish. */
export const defaultGroupIdsOf = (dish?: MenuProduct): string[] | undefined =>
  dish?.modifiers?.flatMap((group) => (preselectedModifiers([group]).length > 0 ? group.productGroupId : []));

/** Also finds variants, such as "Extra onions". */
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
  // Without an entry in the menu, the modifier may be essential, like meat.
  if (!item || !group || group.minQuantity) return false;
  // A sesame bun, for example, replaces the default bun, so the burger needs it.
  const replacesDefault = group.maxQuantity === 1 && group.modifierItems?.some(isPredefinedModifier);
  return !replacesDefault && !isPredefinedModifier(item) && !isGroupItem(item);
}
