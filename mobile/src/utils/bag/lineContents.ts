import type { SelectedModifier, SelectedModifierGroup } from '@corvane/core';

type Customised = { productId: string; modifierGroups?: SelectedModifierGroup[] };

export const getItemsProductsIds = (lines: readonly { productId: string }[] = []): string[] =>
  lines.map(({ productId }) => productId);

/**
 * Returns the product ids of the lines and their combo items, once for each unit. Two colas become `['cola', 'cola']`.
 */
export const flattenBagItems = (
  lines: readonly { productId: string; quantity: number; childItems?: readonly { productId: string }[] }[] = [],
): string[] =>
  lines.flatMap((line) =>
    [line, ...(line.childItems ?? [])].flatMap(({ productId }) =>
      Array.from({ length: line.quantity }, () => productId),
    ),
  );

/** Returns the modifiers of all groups, including those with quantity 0, but not the modifiers' own modifiers. */
export const getFlatModifiers = (groups?: readonly SelectedModifierGroup[]): SelectedModifier[] =>
  (groups ?? []).flatMap((group) => group?.modifiers ?? []).filter(Boolean);

/** Returns the product ids of the chosen modifiers, but not those of their nested modifiers. */
export const extractProductIdsFromModifierGroups = (line: Pick<Customised, 'modifierGroups'>): string[] =>
  getItemsProductsIds(getFlatModifiers(line.modifierGroups).filter(({ quantity }) => quantity > 0));

/** Returns the product ids of a combo's items and of their chosen modifiers. */
export const extractProductIdsFromChildItems = (line: { childItems?: readonly Customised[] }): string[] =>
  (line.childItems ?? [])
    .flatMap((child) => [...extractProductIdsFromModifierGroups(child), child.productId])
    .filter(Boolean);

/** Returns the line's product id, followed by the product ids of the customer's choices. */
export const productIdsOf = (line: Customised & { childItems?: readonly Customised[] }): string[] => [
  line.productId,
  ...(line.childItems?.length ? extractProductIdsFromChildItems(line) : extractProductIdsFromModifierGroups(line)),
];
