import {
  type AnyModifierGroup,
  type FilledModifierGroup,
  type FilledModifierItem,
  fillModifiers,
  isBaseModifier,
  type MenuProduct,
  type MenuProducts,
  type ProductGroups,
  type SelectedModifierGroup,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

/**
 * Returns the product's modifier groups with names and prices from the menu. Includes the modifiers' own groups, such
 * as the heat of a sauce.
 */
export function fillModifiersWithModifiers(
  product: Pick<MenuProduct, 'modifiers'> | undefined,
  products?: MenuProducts,
  productGroups?: ProductGroups,
): FilledModifierGroup[] {
  function withOwnGroups(item: FilledModifierItem): FilledModifierItem[] {
    const own = products?.[item.modifierProductId];
    // Leave out a modifier that the menu no longer contains. Only at Nobix, the modifier stays in the group.
    if (!own) return isBrandIn(BRAND_IDS.Nobix) ? [item] : [];
    const modifiers = own.modifiers && fillModifiers(own, products, productGroups);
    return [{ modifiers, ...item }];
  }
  return fillModifiers(product, products, productGroups)
    .map((group) => ({ ...group, modifierItems: group.modifierItems.flatMap(withOwnGroups) }))
    .filter(({ modifierItems }) => modifierItems.length > 0);
}

/**
 * Returns the selection without modifiers of quantity 0. Removed default ingredients ("no onions") stay, unless their
 * group allows only one choice.
 */
export const filterSelectedModifiers = (
  selection: readonly SelectedModifierGroup[] = [],
  groups: readonly AnyModifierGroup[] = [],
): SelectedModifierGroup[] =>
  selection.map((selected) => {
    const group = groups.find(({ productGroupId }) => productGroupId === selected.productId);
    const modifiers = (selected.modifiers ?? []).flatMap((modifier) => {
      const item = group?.modifierItems?.find(({ modifierProductId }) => modifierProductId === modifier.productId);
      // Keep a removed default, such as "no onions". If the group allows only one choice, a missing default is enough
      // to show the removal.
      const keepsRemoval = !!item?.defaultQuantity && group?.maxQuantity !== 1;
      if (!(modifier.quantity > 0 || keepsRemoval)) return [];
      if (!modifier.modifierGroups) return modifier;
      const ownGroups = item?.modifiers?.length ? item.modifiers : groups;
      return { ...modifier, modifierGroups: filterSelectedModifiers(modifier.modifierGroups, ownGroups) };
    });
    return { ...selected, modifiers };
  });

/** Returns the groups in which the customer can add or remove a modifier, or choose an amount such as "extra". */
export const getCustomizableModifierGroups = <Group extends AnyModifierGroup>(groups: readonly Group[] = []) =>
  groups.filter(({ modifierItems }) =>
    modifierItems?.some((item) => item.modifierItems?.length || !isBaseModifier(item)),
  );
