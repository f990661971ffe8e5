import {
  type AnyModifierGroup,
  type FilledModifierItem,
  isPredefinedModifier,
  type MenuProduct,
  type MenuProducts,
  type ModifierItem,
} from '@corvane/core';

/** The menu lists a price for what comes with the product too, but nothing is charged for it. */
export const regularPriceOf = (item: FilledModifierItem) => (isPredefinedModifier(item) ? 0 : item.defaultPrice);

/** What a modifier's tile hands to the selection when it is pressed. */
export const createModifierItem = (item: FilledModifierItem, group: Pick<AnyModifierGroup, 'productGroupId'>) => ({
  modifierGroupId: group.productGroupId,
  productId: item.modifierProductId,
  price: item.defaultPrice,
  sizeGroupId: item.sizeGroupId,
});

export const getIntensityModifierByActionCode = <Item extends { actionCodes?: string[] }>(
  intensities: readonly Item[] | undefined,
  actionCode: string,
): Item | undefined => intensities?.find(({ actionCodes }) => actionCodes?.[0] === actionCode);

export const hasModifierInBase = (items: readonly FilledModifierItem[] | undefined, productId: string): boolean =>
  !!items?.some((item) => item.modifierProductId === productId);

export const hasUnavailableModifierInBase = (
  items: readonly FilledModifierItem[] | undefined,
  productId: string,
): boolean => !!items?.some((item) => item.modifierProductId === productId && item.isAvailable === false);

export const preselectedModifiers = (groups: readonly AnyModifierGroup[] = []): FilledModifierItem[] =>
  groups.flatMap((group) => group.modifierItems ?? []).filter(isPredefinedModifier);

export const getPreselectedModifierIDsForCombo = (child?: { id?: string }, products?: MenuProducts): string[] =>
  preselectedModifiers(products?.[child?.id ?? '']?.modifiers).map((item) => item.modifierProductId);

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
