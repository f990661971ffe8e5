import { type AnyModifierGroup, useModifiersSections } from '@corvane/core';
import type { NamedModifierSection } from '../../config/navigation/params/modifiers';

/** Returns one section per heat level, mildest first. Includes unavailable items. */
export function useModifiersSectionsWithGroupName(group?: AnyModifierGroup): NamedModifierSection[] {
  const sections = useModifiersSections(group);
  return sections.map(({ title, data }) => ({ title: { ...title, displayName: group?.displayName }, data }));
}

function sectionOf(group: AnyModifierGroup): NamedModifierSection {
  const { displayName, productGroupId, modifierGroupType, minQuantity, maxQuantity, freeQuantity } = group;
  const { modifierItems = [] } = group;
  return {
    title: {
      displayName,
      productGroupId,
      modifierGroupType,
      minQuantity,
      maxQuantity,
      groupFreeQuantity: freeQuantity,
      heatIndexName: '',
    },
    data: modifierItems.filter((item) => item.isAvailable).sort((a, b) => (a.sequence ?? -1) - (b.sequence ?? -1)),
  };
}

/** Returns one section for each group that has available items. */
export function useMultipleModifiersSections(groups?: readonly AnyModifierGroup[]): NamedModifierSection[] {
  'use memo'; // The React Compiler skips hooks that call no other hook.
  return (groups ?? []).map(sectionOf).filter(({ data }) => data.length > 0);
}
