import { isBaseModifier } from '../rules/modifiers/collections';
import type { AnyModifierGroup } from '../rules/modifiers/fillModifiers';

/** Whether the customer can change any modifier of these groups. */
export function useEditableModifiers(groups: readonly AnyModifierGroup[] = []): boolean {
  return groups.some((group) => group.modifierItems?.some((item) => !isBaseModifier(item)));
}
