import type { MenuProduct, MenuProducts, ModifierItem, SelectedModifierGroup } from '@corvane/core/domain';
import type { SentLine } from './bagSchemas';

type Choice = { item: ModifierItem; quantity: number };

/** Selects the first items, each as often as allowed, until `wanted` units are selected. */
function firstChoices(items: ModifierItem[], wanted: number): Choice[] {
  const [item, ...others] = items;
  if (!item || wanted <= 0) return [];
  const quantity = Math.min(wanted, item.maxQuantity ?? 1);
  return [{ item, quantity }, ...firstChoices(others, wanted - quantity)];
}

/** If a group has no defaults, but requires a choice, its first items are selected. */
function standardModifiers(menu: MenuProducts, { modifiers: groups = [] }: MenuProduct): SelectedModifierGroup[] {
  return groups.flatMap(({ productGroupId, minQuantity = 0, modifierItems = [] }) => {
    const preset = modifierItems.flatMap((item) =>
      item.defaultQuantity ? [{ item, quantity: item.defaultQuantity }] : [],
    );
    const choices = preset.length > 0 ? preset : firstChoices(modifierItems, minQuantity);
    const modifiers = choices.map(({ item: { modifierProductId: productId, price }, quantity }) => {
      const modifierGroups = standardModifiers(menu, menu[productId] ?? { id: productId });
      return { productId, quantity, price, ...(modifierGroups.length > 0 && { modifierGroups }) };
    });
    return modifiers.length > 0 ? [{ productId: productGroupId, modifiers }] : [];
  });
}

/** The product gets its default modifiers, and a combo its default items. */
export function standardLine(menu: MenuProducts, productId: string, lineItemId = 101, quantity = 1): SentLine {
  const product = menu[productId];
  if (!product) throw new Error(`The menu has no ${productId}`);
  return {
    lineItemId,
    productId,
    quantity,
    price: product.defaultPrice ?? 0,
    modifierGroups: standardModifiers(menu, product),
    childItems: product.childProducts?.map(({ defaultProductId = '' }, index) => {
      const { childItems: _none, ...child } = standardLine(menu, defaultProductId, lineItemId + index + 1);
      return child;
    }),
  };
}
