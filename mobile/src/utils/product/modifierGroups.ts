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

/** Also fills the groups inside each modifier, such as a sauce's spiciness. */
export function fillModifiersWithModifiers(
  product: Pick<MenuProduct, 'modifiers'> | undefined,
  products?: MenuProducts,
  productGroups?: ProductGroups,
): FilledModifierGroup[] {
  function withOwnGroups(item: FilledModifierItem): FilledModifierItem[] {
    const own = products?.[item.modifierProductId];
    // Nobix keeps modifiers that have left the menu, so its groups can contain modifiers without a name.
    if (!own) return isBrandIn(BRAND_IDS.Nobix) ? [item] : [];
    const modifiers = own.modifiers && fillModifiers(own, products, productGroups);
    return [{ modifiers, ...item }];
  }
  return fillModifiers(product, products, productGroups)
    .map((group) => ({ ...group, modifierItems: group.modifierItems.flatMap(withOwnGroups) }))
    .filter(({ modifierItems }) => modifierItems.length > 0);
}

/** Modifiers with quantity 0 only stay if they show a removal, such as "no onions". */
export const filterSelectedModifiers = (
  selection: readonly SelectedModifierGroup[] = [],
  groups: readonly AnyModifierGroup[] = [],
): SelectedModifierGroup[] =>
  selection.map((selected) => {
    const group = groups.find(({ productGroupId }) => productGroupId === selected.productId);
    const modifiers = (selected.modifiers ?? []).flatMap((modifier) => {
      const item = group?.modifierItems?.find(({ modifierProductId }) => modifierProductId === modifier.productId);
      // If the group allows only one choice, "Sesame bun" already means that the default bun was removed.
      const keepsRemoval = !!item?.defaultQuantity && group?.maxQuantity !== 1;
      if (!(modifier.quantity > 0 || keepsRemoval)) return [];
      if (!modifier.modifierGroups) return modifier;
      const ownGroups = item?.modifiers?.length ? item.modifiers : groups;
      return { ...modifier, modifierGroups: filterSelectedModifiers(modifier.modifierGroups, ownGroups) };
    });
    return { ...selected, modifiers };
  });

/** Leaves out groups that only list fixed ingredients. */
export const getCustomizableModifierGroups = <Group extends AnyModifierGroup>(groups: readonly Group[] = []) =>
  groups.filter(({ modifierItems }) =>
    modifierItems?.some((item) => item.modifierItems?.length || !isBaseModifier(item)),
  );
