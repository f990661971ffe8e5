import {
  type ChildLine,
  fillModifiers,
  type MenuProducts,
  type SelectedModifierGroup,
  withRemovedDefaults,
} from '@corvane/core';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[]; childItems?: ChildLine[] };

/**
 * Also lists the removed default modifiers, with quantity 0, so that the chosen restaurant leaves them out. Works on a
 * bag line or a favourite, with its nested modifiers and children.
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
