import type { GroupLimits, SelectedModifier, SelectedModifierGroup } from '@corvane/core';
import { ANALYTICS_PARAM_LENGTH } from '../../../analytics/vocabulary/parameterValues';

/** The names of a group's entries that pass the test, in the order in which they were chosen. */
export function chosenNamesIn(
  selection: readonly SelectedModifierGroup[],
  { productGroupId, modifierItems = [] }: GroupLimits,
  test: (entry: SelectedModifier) => boolean = ({ quantity }) => quantity > 0,
): string[] {
  const entries = selection.find(({ productId }) => productId === productGroupId)?.modifiers ?? [];
  return entries
    .filter(test)
    .flatMap(({ productId }) => modifierItems.find((item) => item.modifierProductId === productId)?.displayName || []);
}

/** As many of the first names as one analytics parameter holds. */
export function joinForAnalytics(names: readonly string[]): string {
  const SEPARATOR = ', ';
  return names
    .filter((_, index) => [...names.slice(0, index + 1), ''].join(SEPARATOR).length < ANALYTICS_PARAM_LENGTH)
    .join(SEPARATOR);
}
