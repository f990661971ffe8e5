import type { SelectedModifierGroup } from '@corvane/core';
import { useSectionedModifiers } from '../../../hooks/product/useSectionedModifiers';

/** Returns a list section for each modifier group that the customer can change. */
export function useGroupSections(productId: string, selection: SelectedModifierGroup[], groupIds?: readonly string[]) {
  return useSectionedModifiers(productId, selection, groupIds).map(({ title, data }) => ({
    title: { ...title, displayName: title.name, modifierItems: data },
    data,
  }));
}

/** A section of a modifier list: a modifier group (`title`) and its items (`data`). */
export type GroupSection = ReturnType<typeof useGroupSections>[number];
