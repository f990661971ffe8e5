import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { sumOf } from '../values/lists';
import { isPredefinedModifier } from './collections';
import { collectDefaultProductModifiers } from './defaultModifiers';
import type { FilledModifierItem } from './fillModifiers';

/**
 * A modifier group with its limits. Without `minQuantity`, the minimum is 0. Without `maxQuantity`, there is no limit.
 */
export type GroupLimits = {
  productGroupId: string;
  minQuantity?: number;
  maxQuantity?: number;
  modifierItems?: readonly FilledModifierItem[];
};

/** Returns how many units are chosen. A modifier with the quantity 2 counts as two. */
export const countUnits = (modifiers: readonly SelectedModifier[]) => sumOf(modifiers, ({ quantity }) => quantity);

/**
 * True for a default ingredient with intensities, such as onions that can be "easy" or "extra". It is part of the dish,
 * although the selection doesn't contain it.
 */
const isIncludedInIntensities = (item: FilledModifierItem) =>
  isPredefinedModifier(item) && !!item.modifierItems?.length;

/** Returns the ids of an ingredient's intensities, such as "easy onions" and "extra onions". */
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
 * Returns the highest valid number of modifiers in this group: `maxQuantity`, but at least 1, and at least as many as
 * come with the dish. To find out whether the customer can add another one, use `maxQuantity` itself.
 */
export const getGroupMaximum = ({ maxQuantity = Infinity, modifierItems }: GroupLimits) =>
  Math.max(maxQuantity, 1, countUnits(collectDefaultProductModifiers(modifierItems)));

/**
 * Returns how many modifiers the selection must contain at least. Defaults with intensities count towards the group's
 * `minQuantity`, although the selection doesn't contain them.
 */
export const getGroupMinimum = ({ minQuantity = 0, modifierItems = [] }: GroupLimits) =>
  minQuantity - sumOf(modifierItems.filter(isIncludedInIntensities), ({ defaultQuantity }) => defaultQuantity ?? 0);
