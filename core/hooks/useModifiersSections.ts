import type { AnyModifierGroup, FilledModifierItem } from '../rules/modifiers/fillModifiers';

/** All modifiers of one heat level, such as "Hot". `counter` is the number of these modifiers. */
export type ModifierSection = {
  title: {
    productGroupId: string;
    heatIndex?: number;
    heatIndexName: string;
    counter: number;
    minQuantity?: number;
    maxQuantity?: number;
    groupFreeQuantity?: number;
  };
  data: FilledModifierItem[];
};

const heatNameOf = (item: FilledModifierItem) => item.heatIndexName ?? '';

/** The mildest heat level comes first. */
export function useModifiersSections(group?: AnyModifierGroup): ModifierSection[] {
  'use memo'; // Needed because the React Compiler skips a hook that calls no other hook.
  if (!group) return [];
  const { productGroupId, minQuantity, maxQuantity, freeQuantity: groupFreeQuantity, modifierItems = [] } = group;

  const sections = [...new Set(modifierItems.map(heatNameOf))].map((heatIndexName) => {
    const data = modifierItems.filter((item) => heatNameOf(item) === heatIndexName);
    const level = { heatIndex: data[0]?.heatIndex, heatIndexName, counter: data.length };
    return { title: { productGroupId, minQuantity, maxQuantity, groupFreeQuantity, ...level }, data };
  });
  return sections.sort((a, b) => (a.title.heatIndex ?? -1) - (b.title.heatIndex ?? -1));
}
