import type { MenuContent, MenuProducts, ModifierGroup, ModifierItem } from '../../domain/records/menu';

/**
 * Removes toppings whose product is missing in the menu, because they have no name and can't be ordered. Keeps required
 * toppings: a dish can't be ordered without them, so it must count as sold out.
 */
export function withoutUnknownToppings({ products, itemGroups }: MenuContent): MenuProducts {
  // A topping with intensity levels has an entry in `itemGroups` and needs no product.
  const isKept = ({ modifierProductId: id, minQuantity }: ModifierItem) =>
    !!(products[id] ?? itemGroups?.[id] ?? minQuantity);

  /**
   * Returns an empty list, which `flatMap` drops, if none of the group's toppings is left and the dish doesn't require
   * the group.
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
