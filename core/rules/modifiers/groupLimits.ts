import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { sumOf } from '../values/lists';
import { isPredefinedModifier } from './collections';
import { collectDefaultProductModifiers } from './defaultModifiers';
import type { FilledModifierItem } from './fillModifiers';

// These functions compare a selection with the limits of its modifier group. Without `minQuantity`, the minimum is 0.
// Without `maxQuantity`, there is no limit.

export type GroupLimits = {
  productGroupId: string;
  minQuantity?: number;
  maxQuantity?: number;
  modifierItems?: readonly FilledModifierItem[];
};

/** Returns the sum of the quantities. */
export const countUnits = (modifiers: readonly SelectedModifier[]) => sumOf(modifiers, ({ quantity }) => quantity);

/**
 * True for a default with intensities, such as onions that can be "easy" or "extra". The dish has it, even though the
 * selection doesn't name it.
 */
const isIncludedInIntensities = (item: FilledModifierItem) =>
  isPredefinedModifier(item) && !!item.modifierItems?.length;

export const intensityIdsOf = ({ modifierItems = [] }: FilledModifierItem) =>
  modifierItems.map((intensity) => intensity.modifierProductId);

/**
 * Returns the chosen modifiers that count towards the group's limits. Intensities of a default ingredient don't count.
 * So if a dish has onions, the customer can choose extra onions even if the group is full.
 */
export function getCountedModifiers(
  selection: readonly SelectedModifierGroup[],
  group: GroupLimits,
): SelectedModifier[] {
  const withoutPlace = (group.modifierItems ?? []).filter(isIncludedInIntensities).flatMap(intensityIdsOf);
  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers ?? [];
  return entries.filter(({ productId, quantity }) => quantity > 0 && !withoutPlace.includes(productId));
}

/**
 * Returns how many modifiers of this group a complete dish may have: `maxQuantity`, but at least 1, and at least as
 * many as come with the dish. To find out whether the customer can add another one, use `maxQuantity` itself.
 */
export const getGroupMaximum = ({ maxQuantity = Infinity, modifierItems }: GroupLimits) =>
  Math.max(maxQuantity, 1, countUnits(collectDefaultProductModifiers(modifierItems)));

/**
 * Returns how many modifiers the selection must contain at least. Defaults with intensities count towards the group's
 * `minQuantity`, although the selection doesn't contain them.
 */
export const getGroupMinimum = ({ minQuantity = 0, modifierItems = [] }: GroupLimits) =>
  minQuantity - sumOf(modifierItems.filter(isIncludedInIntensities), ({ defaultQuantity }) => defaultQuantity ?? 0);
