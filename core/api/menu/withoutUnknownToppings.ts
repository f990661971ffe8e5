import type { MenuContent, MenuProducts, ModifierGroup, ModifierItem } from '../../domain/records/menu';

/** Removes optional toppings whose product is missing in the menu, because they can't be ordered. */
export function withoutUnknownToppings({ products, itemGroups }: MenuContent): MenuProducts {
  function isKept({ modifierProductId: id, minQuantity }: ModifierItem): boolean {
    // Also search `itemGroups`. If customers can choose a topping's amount ("extra onions"), `products` may not contain
    // this topping.
    const isInMenu = !!(products[id] ?? itemGroups?.[id]);
    // Keep a required topping even if the menu lacks it. `canBeMade` in `mobile` needs this topping to see that the
    // dish is unavailable.
    return isInMenu || !!minQuantity;
  }

  /**
   * Removes optional toppings that are missing in the menu. If a group then has no toppings, drops it (`[]`), but keeps
   * a required group unchanged.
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
