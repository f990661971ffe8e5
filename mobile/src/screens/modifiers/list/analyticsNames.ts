import type { GroupLimits, SelectedModifier, SelectedModifierGroup } from '@corvane/core';
import { ANALYTICS_PARAM_LENGTH } from '../../../analytics/vocabulary/parameterValues';

/** To get other names, such as those of removed modifiers, pass `test`. */
export function modifierNamesIn(
  selection: readonly SelectedModifierGroup[],
  { productGroupId, modifierItems = [] }: GroupLimits,
  test: (entry: SelectedModifier) => boolean = ({ quantity }) => quantity > 0,
): string[] {
  const entries = selection.find(({ productId }) => productId === productGroupId)?.modifiers ?? [];
  return entries
    .filter(test)
    .flatMap(({ productId }) => modifierItems.find((item) => item.modifierProductId === productId)?.displayName || []);
}

/** Leaves out names at the end if the string gets too long for an analytics parameter. */
export function joinForAnalytics(names: readonly string[]): string {
  const SEPARATOR = ', ';
  return names
    .filter((_, index) => [...names.slice(0, index + 1), ''].join(SEPARATOR).length < ANALYTICS_PARAM_LENGTH)
    .join(SEPARATOR);
}
