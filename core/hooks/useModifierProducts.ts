import type { SelectedModifierGroup } from '../domain/records/bagLine';
import type { AnyModifierGroup } from '../rules/modifiers/fillModifiers';

/** `id` and `alternatives` are sizes or options of one modifier. Hides all except the selected one, or else `id`. */
function idsToHide(id: string, alternatives: string[], selected: Set<string>): string[] {
  // `alternatives` can contain `id`. So check first whether `id` itself is selected.
  const isShown = (selected.has(id) && alternatives.includes(id)) || !alternatives.some((other) => selected.has(other));
  return isShown
    ? alternatives.filter((other) => other !== id)
    : [...alternatives.filter((other) => !selected.has(other)), id];
}

/** Keeps only one size or option of each modifier: the selected one, or else the first available one. */
export function useModifierProducts<Group extends AnyModifierGroup>(
  group: Group,
  selection: readonly SelectedModifierGroup[] = [],
): Group {
  'use memo'; // Needed because the React Compiler skips a hook that calls no other hook.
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
  // Sold-out products come last, because each product hides its other sizes and options.
  const availableFirst = [...group.modifierItems].sort((a, b) => Number(!!b.isAvailable) - Number(!!a.isAvailable));

  for (const item of availableFirst) {
    const id = item.modifierProductId;
    if (hidden.has(id)) continue;
    const optionProducts = ids.filter((other) => item.optionProducts?.includes(other));
    const relatedProducts = ids.filter((other) => item.relatedProducts?.includes(other));
    for (const other of [...idsToHide(id, optionProducts, selected), ...idsToHide(id, relatedProducts, selected)]) {
      hidden.add(other);
    }
    if (!hidden.has(id)) modifierItems.push({ ...item, optionProducts, relatedProducts });
  }
  // Restore the group's order.
  modifierItems.sort((a, b) => ids.indexOf(a.modifierProductId) - ids.indexOf(b.modifierProductId));
  return { ...group, modifierItems };
}
