import type { DealStep, MenuIdRef, Offer } from '@corvane/core';

/** What the customer chooses in a step of a deal: an item to buy, or an item that gets the discount. */
export enum EDealStepType {
  BUY = 'BUY',
  GET = 'GET',
}

/**
 * A step of a deal in which items are still missing. `count` is the number of items that the customer still has to
 * choose.
 */
export type MissingStep = DealStep & { type: EDealStepType; count: number };

/**
 * Returns the product id (`menuId`) of each entry. Despite the name, the entries can also be products that a deal
 * requires.
 */
export const getDiscountedIds = (entries?: readonly MenuIdRef[]): string[] =>
  (entries ?? []).map(({ menuId }) => menuId);

/** Returns the ids of all products that the customer can choose in these steps. */
export const productIdsOfSteps = (steps?: readonly DealStep[]): string[] =>
  (steps ?? []).flatMap(({ menuIds }) => getDiscountedIds(menuIds));

export const countOccurrences = (id: string, ids: readonly string[]): number =>
  ids.filter((other) => other === id).length;

/** Removes the first occurrence of `id` from the array `ids`. Returns false if there was none. */
export function removeFirstOccurrence(id: string | undefined, ids: string[]): boolean {
  const position = id === undefined ? -1 : ids.indexOf(id);
  if (position >= 0) ids.splice(position, 1);
  return position >= 0;
}

/**
 * Returns how many items the customer can choose in each step. `count` is the number of items for all steps together.
 */
export const itemsPerStep = (steps: readonly DealStep[], count?: number): number =>
  Math.ceil((count || 1) / (steps.length || 1));

/** Repeats each step `itemsPerStep` times. For 4 items in all, the steps A and B become A, A, B, B. */
export const repeatSteps = (steps: readonly DealStep[], count?: number): DealStep[] =>
  steps.flatMap((step) => Array<DealStep>(itemsPerStep(steps, count)).fill(step));

function unmatchedSteps(
  type: EDealStepType,
  steps: readonly DealStep[],
  neededCount: number,
  intersection: readonly string[],
  mayMatch: (id: string) => boolean = () => true,
): MissingStep[] {
  const unused = [...intersection];
  let matchedCount = 0;
  return steps.flatMap((step) => {
    const ids = getDiscountedIds(step.menuIds).filter(mayMatch);
    let count = itemsPerStep(steps, neededCount);
    while (
      count > 0 &&
      removeFirstOccurrence(
        ids.find((id) => unused.includes(id)),
        unused,
      )
    ) {
      count -= 1;
      matchedCount += 1;
    }
    return count > 0 && matchedCount < neededCount ? [{ ...step, type, count }] : [];
  });
}

/**
 * The bag's product ids that count as items to buy for a deal (`buyIdsIntersect`), or as discounted items
 * (`getIdsIntersect`).
 */
export type DealMatches = { buyIdsIntersect: readonly string[]; getIdsIntersect: readonly string[] };

/** Returns what the customer must still choose for the deal: items to buy, and items that get the discount. */
export function getMissingSteps(
  { applicability }: Pick<Offer, 'applicability'>,
  { buyIdsIntersect, getIdsIntersect }: DealMatches,
  bagIds: readonly string[],
): { missingToBuy: MissingStep[]; missingToGet: MissingStep[] } {
  const { buyIds = [], getIds = [], buyCount, getCount } = applicability ?? {};
  const places = productIdsOfSteps([...repeatSteps(buyIds, buyCount), ...repeatSteps(getIds, getCount)]);
  const freePlaces = [...places];
  const dealItemCount = bagIds.filter((id) => removeFirstOccurrence(id, freePlaces)).length;
  // One cola can't fill both steps of "Buy a cola, get a cola free". So check that the bag contains enough of the
  // deal's items for both steps.
  const canFillGetStep = (id: string) => !buyIdsIntersect.includes(id) || dealItemCount >= countOccurrences(id, places);

  return {
    missingToBuy: unmatchedSteps(EDealStepType.BUY, buyIds, buyCount ?? 1, buyIdsIntersect),
    missingToGet: unmatchedSteps(EDealStepType.GET, getIds, getCount ?? 1, getIdsIntersect, canFillGetStep),
  };
}
