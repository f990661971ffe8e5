import type { MenuContent, MenuProducts, ModifierGroup, ModifierItem } from '../../domain/records/menu';

/** Removes optional toppings whose product is missing in the menu, because they can't be ordered. */
export function withoutUnknownToppings({ products, itemGroups }: MenuContent): MenuProducts {
  function isKept({ modifierProductId: id, minQuantity }: ModifierItem): boolean {
    // Also search `itemGroups`. A topping whose amount customers can choose ("extra onions") may be listed only there.
    const isInMenu = !!(products[id] ?? itemGroups?.[id]);
    // Keep a required topping even if the menu lacks it. `canBeMade` in `mobile` needs this topping to see that the
    // dish is unavailable.
    return isInMenu || !!minQuantity;
  }

  function withKeptItems(group: ModifierGroup): ModifierGroup | [] {
    const { minQuantity, modifierItems = [] } = group;
    const kept = modifierItems.filter(isKept);
    if (kept.length > 0) return { ...group, modifierItems: kept };
    // Return `[]` for an optional group that has lost all its toppings. `flatMap` below then drops the group. Keep a
    // required group. Otherwise, customers could order a burger without its bread.
    return modifierItems.length > 0 && !minQuantity ? [] : group;
  }
  return Object.fromEntries(
    Object.entries(products).map(([id, product]) => {
      const { modifiers } = product;
      return [id, modifiers ? { ...product, modifiers: modifiers.flatMap(withKeptItems) } : product];
    }),
  );
}
