import type { MenuProducts, ModifierGroup, ModifierItem } from '../../domain/records/menu';

/**
 * Some groups name toppings that are not in the menu. These have no name, and nobody can order them. Without an ingredient that a
 * dish needs, the dish itself can't be made, and an ingredient with levels needs no product of its own.
 */
export function withoutUnknownToppings(products: MenuProducts): MenuProducts {
  const isKnown = ({ modifierProductId, minQuantity, modifierItems }: ModifierItem) =>
    !!products[modifierProductId] || !!minQuantity || !!modifierItems?.length;

  const isWhole = ({ modifierItems = [] }: ModifierGroup) => modifierItems.every(isKnown);

  const kept = (group: ModifierGroup) => {
    if (isWhole(group)) return group;
    const modifierItems = group.modifierItems?.filter(isKnown) ?? [];
    return modifierItems.length > 0 ? { ...group, modifierItems } : [];
  };

  return Object.fromEntries(
    Object.entries(products).map(([id, product]) => {
      const { modifiers } = product;
      return [id, modifiers?.every(isWhole) === false ? { ...product, modifiers: modifiers.flatMap(kept) } : product];
    }),
  );
}
