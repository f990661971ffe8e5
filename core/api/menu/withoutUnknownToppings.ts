import type { MenuContent, MenuProducts, ModifierGroup, ModifierItem } from '../../domain/records/menu';

/** Removes optional toppings whose product is missing in the menu, because they can't be ordered. */
export function withoutUnknownToppings({ products, itemGroups }: MenuContent): MenuProducts {
  // Toppings with intensity levels are in `itemGroups`. A dish counts as sold out if a required topping has no product,
  // so keep such toppings.
  const isKept = ({ modifierProductId: id, minQuantity }: ModifierItem) =>
    !!(products[id] ?? itemGroups?.[id] ?? minQuantity);

  /**
   * Removes the unknown toppings from the group. Returns `[]`, which `flatMap` drops, if an optional group becomes
   * empty.
   */
  function withKeptItems(group: ModifierGroup): ModifierGroup | [] {
    const { minQuantity, modifierItems = [] } = group;
    const kept = modifierItems.filter(isKept);
    if (kept.length > 0) return { ...group, modifierItems: kept };
    return modifierItems.length > 0 && !minQuantity ? [] : group;
  }
  return Object.fromEntries(
    Object.entries(products).map(([id, product]) => {
      const { modifiers } = product;
      return [id, modifiers ? { ...product, modifiers: modifiers.flatMap(withKeptItems) } : product];
    }),
  );
}
