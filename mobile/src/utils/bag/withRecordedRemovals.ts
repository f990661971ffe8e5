import {
  type ChildLine,
  fillModifiers,
  type MenuProducts,
  type SelectedModifierGroup,
  withRemovedDefaults,
} from '@corvane/core';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[]; childItems?: ChildLine[] };

/** A line of the bag or a favourite that also names what it is without at the chosen restaurant, in its items and choices too. */
export const withRecordedRemovals = <Saved extends Part>(part: Saved, products?: MenuProducts): Saved => ({
  ...part,
  ...(part.modifierGroups && {
    modifierGroups: withRemovedDefaults(part.modifierGroups, fillModifiers(products?.[part.productId], products)).map(
      (group) => ({
        ...group,
        modifiers: group.modifiers?.map((modifier) => withRecordedRemovals(modifier, products)),
      }),
    ),
  }),
  ...(part.childItems && { childItems: part.childItems.map((child) => withRecordedRemovals(child, products)) }),
});
