import { isBaseModifier } from '../rules/modifiers/collections';
import type { AnyModifierGroup } from '../rules/modifiers/fillModifiers';

/** True if the customer can change at least one modifier. Despite its name, this isn't a React hook. */
export function useEditableModifiers(groups: readonly AnyModifierGroup[] = []): boolean {
  return groups.some((group) => group.modifierItems?.some((item) => !isBaseModifier(item)));
}
