import type { ChildLine, SelectedModifierGroup } from '@corvane/core';
import type { BagChange } from './bagChanges';

type Unavailable = BagChange['unavailableProducts'];

/** A group that loses its last modifier goes too. */
export const filterUnavailableModifiers = (unavailable: Unavailable, groups?: SelectedModifierGroup[]) =>
  groups?.flatMap((group) => {
    const modifiers = group.modifiers?.filter(({ productId }) => !unavailable.some(({ id }) => id === productId));
    return modifiers?.length ? { ...group, modifiers } : [];
  });

/** The children also lose their line ids, which the bag gives out anew. */
export const filterChildItemsUnavailableModifiers = (unavailable: Unavailable, children?: ChildLine[]) =>
  children?.map(({ lineItemId: _, ...child }) =>
    child.modifierGroups
      ? { ...child, modifierGroups: filterUnavailableModifiers(unavailable, child.modifierGroups) }
      : child,
  );
