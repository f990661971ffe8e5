import type { SelectedModifierGroup } from '@corvane/core';
import { useSectionedModifiers } from '../../../hooks/product/useSectionedModifiers';

/** A product's sections, each titled with the whole group as the rules of a press take it. */
export function useGroupSections(productId: string, selection: SelectedModifierGroup[], groupIds?: readonly string[]) {
  return useSectionedModifiers(productId, selection, groupIds).map(({ title, data }) => ({
    title: { ...title, displayName: title.name, modifierItems: data },
    data,
  }));
}

export type GroupSection = ReturnType<typeof useGroupSections>[number];
