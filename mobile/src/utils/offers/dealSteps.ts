import type { DealStep, MenuIdRef, Offer } from '@corvane/core';

export enum EDealStepType {
  BUY = 'BUY',
  GET = 'GET',
}

export type MissingStep = DealStep & { type: EDealStepType };

export const getDiscountedIds = (entries?: readonly MenuIdRef[]): string[] =>
  (entries ?? []).map(({ menuId }) => menuId);

export const idsOfSteps = (steps?: readonly DealStep[]): string[] =>
  (steps ?? []).flatMap(({ menuIds }) => getDiscountedIds(menuIds));

export const countOf = (id: string, ids: readonly string[]): number => ids.filter((other) => other === id).length;

/** Takes the first occurrence of `id` out of `ids`, and tells whether there was one. */
export function takeOut(id: string | undefined, ids: string[]): boolean {
  const position = id === undefined ? -1 : ids.indexOf(id);
  if (position >= 0) ids.splice(position, 1);
  return position >= 0;
}

function unmatchedSteps(
  steps: readonly DealStep[],
  intersection: readonly string[],
  neededCount: number,
  mayMatch: (id: string) => boolean = () => true,
): DealStep[] {
  const unused = [...intersection];
  let matchedCount = 0;
  return steps.filter((step) => {
    const match = getDiscountedIds(step.menuIds).find((id) => unused.includes(id) && mayMatch(id));
    if (!takeOut(match, unused)) return matchedCount < neededCount;
    matchedCount += 1;
    return false;
  });
}

/** The bag's product ids that count for each side of a deal. */
export type DealMatches = { buyIdsIntersect: readonly string[]; getIdsIntersect: readonly string[] };

/** The steps that the customer has still to choose. */
export function getMissingSteps(
  { applicability }: Pick<Offer, 'applicability'>,
  { buyIdsIntersect, getIdsIntersect }: DealMatches,
  bagIds: readonly string[],
): { missingToBuy: MissingStep[]; missingToGet: MissingStep[] } {
  const { buyIds = [], getIds = [], buyCount, getCount } = applicability ?? {};
  const places = idsOfSteps([...buyIds, ...getIds]);
  const freePlaces = [...places];
  const placedCount = bagIds.filter((id) => takeOut(id, freePlaces)).length;
  // One unit cannot be both the one paid for and the one got.
  const mayBeGot = (id: string) => !buyIdsIntersect.includes(id) || placedCount >= countOf(id, places);

  const asMissing = (type: EDealStepType) => (step: DealStep) => ({ ...step, type });
  return {
    missingToBuy: unmatchedSteps(buyIds, buyIdsIntersect, buyCount ?? 1).map(asMissing(EDealStepType.BUY)),
    missingToGet: unmatchedSteps(getIds, getIdsIntersect, getCount ?? 1, mayBeGot).map(asMissing(EDealStepType.GET)),
  };
}
