import type { SelectedModifierGroup } from '@corvane/core';
import { useSectionedModifiers } from '../../../hooks/product/useSectionedModifiers';

/**
 * Returns list sections for the modifier groups that the customer can change. If `groupIds` isn't empty, includes only
 * these groups.
 */
export function useGroupSections(productId: string, selection: SelectedModifierGroup[], groupIds?: readonly string[]) {
  return useSectionedModifiers(productId, selection, groupIds).map(({ title, data }) => ({
    title: { ...title, displayName: title.name, modifierItems: data },
    data,
  }));
}

/** A section of a modifier list: a modifier group (`title`) and its items (`data`). */
export type GroupSection = ReturnType<typeof useGroupSections>[number];
