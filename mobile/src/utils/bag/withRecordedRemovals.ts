import {
  type ChildLine,
  fillModifiers,
  type MenuProducts,
  type SelectedModifierGroup,
  withRemovedDefaults,
} from '@corvane/core';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[]; childItems?: ChildLine[] };

/**
 * Returns a bag line or a favorite that also lists its removed default modifiers, with quantity 0, so that the
 * restaurant leaves them out. This includes nested modifiers and a combo's items.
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
