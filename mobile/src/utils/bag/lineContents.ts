import type { SelectedModifier, SelectedModifierGroup } from '@corvane/core';

type Customised = { productId: string; modifierGroups?: SelectedModifierGroup[] };

export const getItemsProductsIds = (lines: readonly { productId: string }[] = []): string[] =>
  lines.map(({ productId }) => productId);

/** One product id per unit. A combo's children count once for each unit of the combo. */
export const flattenBagItems = (
  lines: readonly { productId: string; quantity: number; childItems?: readonly { productId: string }[] }[] = [],
): string[] =>
  lines.flatMap((line) =>
    [line, ...(line.childItems ?? [])].flatMap(({ productId }) =>
      Array.from({ length: line.quantity }, () => productId),
    ),
  );

/** The modifiers of all groups, those of quantity 0 included. Nested groups are not opened. */
export const getFlatModifiers = (groups?: readonly SelectedModifierGroup[]): SelectedModifier[] =>
  (groups ?? []).flatMap((group) => group?.modifiers ?? []).filter(Boolean);

export const extractProductIdsFromModifierGroups = (line: Pick<Customised, 'modifierGroups'>): string[] =>
  getItemsProductsIds(getFlatModifiers(line.modifierGroups).filter(({ quantity }) => quantity > 0));

export const extractProductIdsFromChildItems = (line: { childItems?: readonly Customised[] }): string[] =>
  (line.childItems ?? [])
    .flatMap((child) => [...extractProductIdsFromModifierGroups(child), child.productId])
    .filter(Boolean);

/** The line's product with what was chosen for it. A combo's choices are its items and what was chosen for those. */
export const productIdsOf = (line: Customised & { childItems?: readonly Customised[] }): string[] => [
  line.productId,
  ...(line.childItems?.length ? extractProductIdsFromChildItems(line) : extractProductIdsFromModifierGroups(line)),
];
