import type { SelectedModifierGroup } from '@corvane/core';
import { useSectionedModifiers } from '../../../hooks/product/useSectionedModifiers';

/**
 * Returns the sections of a product's modifier list, one for each group. `title` isn't a text, but the whole group,
 * because its limits decide what a press on a row does.
 */
export function useGroupSections(productId: string, selection: SelectedModifierGroup[], groupIds?: readonly string[]) {
  return useSectionedModifiers(productId, selection, groupIds).map(({ title, data }) => ({
    title: { ...title, displayName: title.name, modifierItems: data },
    data,
  }));
}

/** A section of a modifier list: a modifier group (`title`) and its items (`data`). */
export type GroupSection = ReturnType<typeof useGroupSections>[number];
