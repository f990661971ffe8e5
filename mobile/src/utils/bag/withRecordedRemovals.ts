import {
  type ChildLine,
  fillModifiers,
  type MenuProducts,
  type SelectedModifierGroup,
  withRemovedDefaults,
} from '@corvane/core';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[]; childItems?: ChildLine[] };

/**
 * Lists each removed default modifier with quantity 0, so that the restaurant leaves it out. `'listed'` adds no group,
 * because the group's other defaults would look as if they had been chosen.
 */
export function withRecordedRemovals<Saved extends Part>(
  part: Saved,
  products?: MenuProducts,
  checked: 'allGroups' | 'listed' = 'allGroups',
): Saved {
  const { productId, modifierGroups, childItems } = part;
  const groups = fillModifiers(products?.[productId], products).filter(
    (group) => checked === 'allGroups' || modifierGroups?.some((listed) => listed.productId === group.productGroupId),
  );
  return {
    ...part,
    ...(modifierGroups && {
      modifierGroups: withRemovedDefaults(modifierGroups, groups).map((group) => ({
        ...group,
        modifiers: group.modifiers?.map((modifier) => withRecordedRemovals(modifier, products, checked)),
      })),
    }),
    ...(childItems && { childItems: childItems.map((child) => withRecordedRemovals(child, products, checked)) }),
  };
}
