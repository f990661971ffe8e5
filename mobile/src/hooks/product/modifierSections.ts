import { type AnyModifierGroup, useModifiersSections } from '@corvane/core';
import type { NamedModifierSection } from '../../config/navigation/params/modifiers';

/** One group's items by heat level, mildest first. Unavailable items stay. */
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

/** One section for each group that has available items. */
export function useMultipleModifiersSections(groups?: readonly AnyModifierGroup[]): NamedModifierSection[] {
  'use memo'; // The compiler skips a hook that calls no other.
  return (groups ?? []).map(sectionOf).filter(({ data }) => data.length > 0);
}
