import type { SelectedModifier, SelectedModifierGroup } from '@corvane/core';

type Customised = { productId: string; modifierGroups?: SelectedModifierGroup[] };

export const getItemsProductsIds = (lines: readonly { productId: string }[] = []): string[] =>
  lines.map(({ productId }) => productId);

/** Also lists the items of combos. Two colas become `['cola', 'cola']`. */
export const flattenBagItems = (
  lines: readonly { productId: string; quantity: number; childItems?: readonly { productId: string }[] }[] = [],
): string[] =>
  lines.flatMap((line) =>
    [line, ...(line.childItems ?? [])].flatMap(({ productId }) =>
      Array.from({ length: line.quantity }, () => productId),
    ),
  );

/** Includes modifiers with quantity 0, but not the modifiers' own modifiers. */
export const getFlatModifiers = (groups?: readonly SelectedModifierGroup[]): SelectedModifier[] =>
  (groups ?? []).flatMap((group) => group?.modifiers ?? []).filter(Boolean);

/** Leaves out nested modifiers, and removed ones (quantity 0). */
export const extractProductIdsFromModifierGroups = (line: Pick<Customised, 'modifierGroups'>): string[] =>
  getItemsProductsIds(getFlatModifiers(line.modifierGroups).filter(({ quantity }) => quantity > 0));

/** Also lists the modifiers that were chosen for the combo's items. */
export const extractProductIdsFromChildItems = (line: { childItems?: readonly Customised[] }): string[] =>
  (line.childItems ?? [])
    .flatMap((child) => [...extractProductIdsFromModifierGroups(child), child.productId])
    .filter(Boolean);

/** The line's own product comes first, and then the customer's choices. */
export const productIdsOf = (line: Customised & { childItems?: readonly Customised[] }): string[] => [
  line.productId,
  ...(line.childItems?.length ? extractProductIdsFromChildItems(line) : extractProductIdsFromModifierGroups(line)),
];
