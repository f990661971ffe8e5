import type { MenuContent, MenuProducts, ModifierGroup, ModifierItem } from '../../domain/records/menu';

/** Removes optional toppings whose product is missing in the menu, because they can't be ordered. */
export function withoutUnknownToppings({ products, itemGroups }: MenuContent): MenuProducts {
  function isKept({ modifierProductId: id, minQuantity }: ModifierItem): boolean {
    // A topping whose amount customers can choose ("extra onions") may be listed only in `itemGroups`.
    const isInMenu = !!(products[id] ?? itemGroups?.[id]);
    // `canBeMade` in `mobile` needs a required topping to see that the dish is unavailable.
    return isInMenu || !!minQuantity;
  }

  function withKeptItems(group: ModifierGroup): ModifierGroup | [] {
    const { minQuantity, modifierItems = [] } = group;
    const kept = modifierItems.filter(isKept);
    if (kept.length > 0) return { ...group, modifierItems: kept };
    // `flatMap` drops an optional group without toppings. A required group, such as a burger's bread, must stay.
    return modifierItems.length > 0 && !minQuantity ? [] : group;
  }
  return Object.fromEntries(
    Object.entries(products).map(([id, product]) => {
      const { modifiers } = product;
      return [id, modifiers ? { ...product, modifiers: modifiers.flatMap(withKeptItems) } : product];
    }),
  );
}
