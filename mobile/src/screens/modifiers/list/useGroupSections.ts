import type { SelectedModifierGroup } from '@corvane/core';
import { useSectionedModifiers } from '../../../hooks/product/useSectionedModifiers';

/**
 * The sections of a product's modifier list. Each section's `title` contains its whole group, which the rules for a
 * press need.
 */
export function useGroupSections(productId: string, selection: SelectedModifierGroup[], groupIds?: readonly string[]) {
  return useSectionedModifiers(productId, selection, groupIds).map(({ title, data }) => ({
    title: { ...title, displayName: title.name, modifierItems: data },
    data,
  }));
}

export type GroupSection = ReturnType<typeof useGroupSections>[number];
