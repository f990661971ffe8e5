import type { SelectedModifierGroup } from '../domain/records/bagLine';
import type { AnyModifierGroup } from '../rules/modifiers/fillModifiers';

/** Which ids make way when `id` and `family` are alternatives of one another. */
function makingWay(id: string, family: string[], selected: Set<string>): string[] {
  const showsItself = (selected.has(id) && family.includes(id)) || !family.some((member) => selected.has(member));
  return showsItself
    ? family.filter((member) => member !== id)
    : [...family.filter((member) => !selected.has(member)), id];
}

/** The group with one item for each family of alternatives: the chosen one, else the first. */
export function useModifierProducts<Group extends AnyModifierGroup>(
  group: Group,
  selection: readonly SelectedModifierGroup[] = [],
): Group {
  'use memo'; // The compiler skips a hook that calls no other.
  if (!group.modifierItems?.length) return group;

  const selected = new Set(
    selection
      .filter(({ productId }) => productId === group.productGroupId)
      .flatMap(({ modifiers }) => modifiers ?? [])
      .filter(({ quantity }) => quantity > 0)
      .map(({ productId }) => productId),
  );
  const ids = group.modifierItems.map((item) => item.modifierProductId);
  const hidden = new Set<string>();
  const modifierItems = [];

  for (const item of group.modifierItems) {
    const id = item.modifierProductId;
    if (hidden.has(id)) continue;
    const optionProducts = ids.filter((other) => item.optionProducts?.includes(other));
    const relatedProducts = ids.filter((other) => item.relatedProducts?.includes(other));
    for (const other of [...makingWay(id, optionProducts, selected), ...makingWay(id, relatedProducts, selected)]) {
      hidden.add(other);
    }
    if (!hidden.has(id)) modifierItems.push({ ...item, optionProducts, relatedProducts });
  }
  return { ...group, modifierItems };
}
