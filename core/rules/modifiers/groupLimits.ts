import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { sumOf } from '../values/lists';
import { isPredefinedModifier } from './collections';
import { collectDefaultProductModifiers } from './defaultModifiers';
import type { FilledModifierItem } from './fillModifiers';

/** Without `minQuantity`, the minimum is 0. Without `maxQuantity`, there is no limit. */
export type GroupLimits = {
  productGroupId: string;
  minQuantity?: number;
  maxQuantity?: number;
  modifierItems?: readonly FilledModifierItem[];
};

export const countUnits = (modifiers: readonly SelectedModifier[]) => sumOf(modifiers, ({ quantity }) => quantity);

/** True for a default ingredient whose amount customers can change. */
const isIncludedInIntensities = (item: FilledModifierItem) =>
  isPredefinedModifier(item) && !!item.modifierItems?.length;

/** Returns the ids of an ingredient's amounts, such as "no onions" and "extra onions". */
export const intensityIdsOf = ({ modifierItems = [] }: FilledModifierItem) =>
  modifierItems.map((intensity) => intensity.modifierProductId);

/** Amounts of a default ingredient, such as "extra onions", don't count towards the group's limits. */
export function getCountedModifiers(
  selection: readonly SelectedModifierGroup[],
  group: GroupLimits,
): SelectedModifier[] {
  // If these counted, customers couldn't choose "extra onions" when the group has reached its maximum.
  const withoutPlace = (group.modifierItems ?? []).filter(isIncludedInIntensities).flatMap(intensityIdsOf);
  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers ?? [];
  return entries.filter(({ productId, quantity }) => quantity > 0 && !withoutPlace.includes(productId));
}

/** If the group has more default modifiers than `maxQuantity`, their number is the limit. */
export const getGroupMaximum = ({ maxQuantity = Infinity, modifierItems }: GroupLimits) =>
  Math.max(maxQuantity, 1, countUnits(collectDefaultProductModifiers(modifierItems)));

export const getGroupMinimum = ({ minQuantity = 0, modifierItems = [] }: GroupLimits) =>
  // `minQuantity` counts default ingredients whose amount customers can change, but `getCountedModifiers` doesn't.
  minQuantity - sumOf(modifierItems.filter(isIncludedInIntensities), ({ defaultQuantity }) => defaultQuantity ?? 0);
