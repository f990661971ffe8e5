import {
  type ChildLine,
  fillModifiers,
  type MenuProducts,
  type SelectedModifierGroup,
  withRemovedDefaults,
} from '@corvane/core';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[]; childItems?: ChildLine[] };

/** Lists each removed default modifier with quantity 0, so that the restaurant leaves it out. */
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
