import {
  type ChildLine,
  fillModifiers,
  type MenuProducts,
  type SelectedModifierGroup,
  withRemovedDefaults,
} from '@corvane/core';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[]; childItems?: ChildLine[] };

/**
 * Adds the removed default modifiers to a bag line or a favorite. Their quantity is 0, so that the restaurant leaves
 * them out.
 */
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
