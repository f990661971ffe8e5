import type { AnyModifierGroup, FilledModifierItem } from '../rules/modifiers/fillModifiers';

const isFixed = ({ defaultQuantity, minQuantity, maxQuantity }: FilledModifierItem) =>
  defaultQuantity === minQuantity && minQuantity === maxQuantity;

/** Whether the customer can change any modifier of these groups. */
export function useEditableModifiers(groups: readonly AnyModifierGroup[] = []): boolean {
  return groups.some((group) => group.modifierItems?.some((item) => !isFixed(item)));
}
