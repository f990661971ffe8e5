import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { sumOf } from '../values/lists';
import { isPredefinedModifier } from './collections';
import { collectDefaultProductModifiers } from './defaultModifiers';
import type { FilledModifierItem } from './fillModifiers';

// How many items a group takes, and has. A minimum that the menu leaves out is 0, and such a maximum is no limit.

export type GroupLimits = {
  productGroupId: string;
  minQuantity?: number;
  maxQuantity?: number;
  modifierItems?: readonly FilledModifierItem[];
};

export const countUnits = (modifiers: readonly SelectedModifier[]) => sumOf(modifiers, ({ quantity }) => quantity);

/** Such as onions that can be had easy or extra. They are never chosen themselves, and are there while nothing is said of them. */
const isIncludedInIntensities = (item: FilledModifierItem) =>
  isPredefinedModifier(item) && !!item.modifierItems?.length;

export const intensityIdsOf = ({ modifierItems = [] }: FilledModifierItem) =>
  modifierItems.map((intensity) => intensity.modifierProductId);

/** What is chosen and takes a place in the group. Extra onions take none where onions come with the dish. */
export function getCountedModifiers(
  selection: readonly SelectedModifierGroup[],
  group: GroupLimits,
): SelectedModifier[] {
  const withoutPlace = (group.modifierItems ?? []).filter(isIncludedInIntensities).flatMap(intensityIdsOf);
  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers ?? [];
  return entries.filter(({ productId, quantity }) => quantity > 0 && !withoutPlace.includes(productId));
}

/**
 * How many a finished dish may have. That is never less than what comes with it. Where the menu's maximum is 0, the lists let
 * the customer choose one. Whether a press can add another goes by the menu's own maximum.
 */
export const maximumOf = ({ maxQuantity = Infinity, modifierItems }: GroupLimits) =>
  Math.max(maxQuantity, 1, countUnits(collectDefaultProductModifiers(modifierItems)));

/** How many the selection has to name. */
export const minimumOf = ({ minQuantity = 0, modifierItems = [] }: GroupLimits) =>
  minQuantity - sumOf(modifierItems.filter(isIncludedInIntensities), ({ defaultQuantity }) => defaultQuantity ?? 0);
