import type { MenuContent, MenuProducts, ModifierGroup, ModifierItem } from '../../domain/records/menu';

/** Removes optional toppings whose product is missing in the menu, because they can't be ordered. */
export function withoutUnknownToppings({ products, itemGroups }: MenuContent): MenuProducts {
  // Keep toppings with intensity levels, which are in `itemGroups`. Also keep required toppings without a product, so
  // that the dish counts as sold out.
  const isKept = ({ modifierProductId: id, minQuantity }: ModifierItem) =>
    !!(products[id] ?? itemGroups?.[id] ?? minQuantity);

  /**
   * Removes optional toppings that are missing in the menu. If an optional group becomes empty, returns `[]`, so that
   * `flatMap` drops the group.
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
