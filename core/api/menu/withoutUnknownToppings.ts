import type { MenuContent, MenuProducts, ModifierGroup, ModifierItem } from '../../domain/records/menu';

/**
 * Some groups name toppings that the menu lacks. These have no name, and nobody can order them. What a dish can't do without
 * stays, so that the dish counts as sold out.
 */
export function withoutUnknownToppings({ products, itemGroups }: MenuContent): MenuProducts {
  // A topping with several levels needs no product of its own.
  const isKept = ({ modifierProductId: id, minQuantity }: ModifierItem) =>
    !!(products[id] ?? itemGroups?.[id] ?? minQuantity);

  function keptOf(group: ModifierGroup): ModifierGroup | [] {
    const { minQuantity, modifierItems = [] } = group;
    const kept = modifierItems.filter(isKept);
    if (kept.length > 0) return { ...group, modifierItems: kept };
    return modifierItems.length > 0 && !minQuantity ? [] : group;
  }
  return Object.fromEntries(
    Object.entries(products).map(([id, product]) => {
      const { modifiers } = product;
      return [id, modifiers ? { ...product, modifiers: modifiers.flatMap(keptOf) } : product];
    }),
  );
}
