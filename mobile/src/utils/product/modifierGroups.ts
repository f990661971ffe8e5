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
 * Returns the product's modifier groups, filled with the menu's names and prices. Also fills the groups inside each
 * modifier, such as a sauce's spiciness.
 */
export function fillModifiersWithModifiers(
  product: Pick<MenuProduct, 'modifiers'> | undefined,
  products?: MenuProducts,
  productGroups?: ProductGroups,
): FilledModifierGroup[] {
  function withOwnGroups(item: FilledModifierItem): FilledModifierItem[] {
    const own = products?.[item.modifierProductId];
    // If the menu lacks this modifier, leave it out of the group. Nobix keeps it, so Nobix's groups can contain
    // modifiers without a name.
    if (!own) return isBrandIn(BRAND_IDS.Nobix) ? [item] : [];
    const modifiers = own.modifiers && fillModifiers(own, products, productGroups);
    return [{ modifiers, ...item }];
  }
  return fillModifiers(product, products, productGroups)
    .map((group) => ({ ...group, modifierItems: group.modifierItems.flatMap(withOwnGroups) }))
    .filter(({ modifierItems }) => modifierItems.length > 0);
}

/** Returns the selection without modifiers of quantity 0, except for those that show a removal, such as "no onions". */
export const filterSelectedModifiers = (
  selection: readonly SelectedModifierGroup[] = [],
  groups: readonly AnyModifierGroup[] = [],
): SelectedModifierGroup[] =>
  selection.map((selected) => {
    const group = groups.find(({ productGroupId }) => productGroupId === selected.productId);
    const modifiers = (selected.modifiers ?? []).flatMap((modifier) => {
      const item = group?.modifierItems?.find(({ modifierProductId }) => modifierProductId === modifier.productId);
      // Keep removed defaults, such as "no onions". But leave them out if the group allows only one choice. "Sesame
      // bun" already means that the default bun was removed.
      const keepsRemoval = !!item?.defaultQuantity && group?.maxQuantity !== 1;
      if (!(modifier.quantity > 0 || keepsRemoval)) return [];
      if (!modifier.modifierGroups) return modifier;
      const ownGroups = item?.modifiers?.length ? item.modifiers : groups;
      return { ...modifier, modifierGroups: filterSelectedModifiers(modifier.modifierGroups, ownGroups) };
    });
    return { ...selected, modifiers };
  });

/**
 * Returns the groups in which the customer can change something. Leaves out groups that only list fixed ingredients.
 */
export const getCustomizableModifierGroups = <Group extends AnyModifierGroup>(groups: readonly Group[] = []) =>
  groups.filter(({ modifierItems }) =>
    modifierItems?.some((item) => item.modifierItems?.length || !isBaseModifier(item)),
  );
