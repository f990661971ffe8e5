/*
 * Converts bag lines and offers to the form in which discounts are calculated, and merges single
 * units back into lines with a quantity. The conversion follows child items and nested modifier
 * groups down to any depth, and gives modifiers line ids that are derived from their parent's id.
 * Merging compares units by a text key made from their content, so the key decides which units
 * count as the same food.
 */
import {
  type BagLine,
  type ChildLine,
  type DiscountLine,
  isRecord,
  type Offer,
  type SelectedModifierGroup,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE } from '../../config/features/offers';
import { groupByKey } from '../product/grouping';
import type { BagUnit } from './bagUnits';

const PLACEHOLDER_DESCRIPTION = 'description';

const convertGroups = (groups: readonly SelectedModifierGroup[], parentId: number): SelectedModifierGroup[] =>
  groups.map((group, groupIndex) => ({
    ...group,
    description: PLACEHOLDER_DESCRIPTION,
    modifiers: (group.modifiers ?? []).map(({ modifierGroups, ...modifier }, index) => {
      const lineItemId = (parentId * 10 + groupIndex) * 10 + index;
      return {
        ...modifier,
        lineItemId,
        ...(modifierGroups && { modifierGroups: convertGroups(modifierGroups, lineItemId) }),
        ...(!isBrandIn(BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE) && { menuId: modifier.productId }),
      };
    }),
  }));

const convertLine = <Line extends ChildLine>(line: Line): Line & { menuId: string } => ({
  ...line,
  menuId: line.productId,
  modifierGroups: convertGroups(line.modifierGroups ?? [], line.lineItemId ?? 0),
  ...(line.childItems && { childItems: line.childItems.map(convertLine) }),
});

/** The discount request and the app's own calculation both use this format. */
export const convertToDiscountBagItems = (lines: readonly BagLine[] = []): DiscountLine[] =>
  lines.map(({ udpRecommendationId: _id, categoryValidity: _validity, ...line }) => convertLine(line));

/** In the discount request, `id` is the `userOfferId`. */
export const convertToDiscountOffers = (offers: readonly Pick<Offer, 'userOfferId'>[] = []): { id?: string }[] =>
  offers.map(({ userOfferId }) => ({ id: userOfferId }));

/** Despite the name, returns the product id, not the line id. */
export const itemIdExtractor = (line: { productId: string }): string => line.productId;

export const quantityExtractor = (line: { quantity: number }): number => line.quantity;

/** `splitItemsByFulfillment` calls this for each unit, after it has checked the deal. */
export const transformItemAfterCheck = <Line extends object>({ item, lineId }: BagUnit<Line>) => ({
  ...item,
  lineItemId: lineId,
});

/**
 * Skipped at every depth, so units that differ only in these fields are merged, and the merged
 * line keeps the values of its first unit.
 */
const NO_PART_OF_THE_FOOD = new Set(['lineItemId', 'categoryValidity', 'price', 'priceType', 'listName']);

function foodKey(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(foodKey).join()}]`;
  // The quotes that this puts around strings keep the text "1" apart from the number 1.
  if (!isRecord(value)) return JSON.stringify(value);
  // A field that is `undefined` gives the same key as a missing one. Sorting the names below makes
  // their order irrelevant too, but lists keep theirs, so the same modifiers in another order give
  // another key.
  const fields = Object.keys(value).filter((field) => value[field] !== undefined && !NO_PART_OF_THE_FOOD.has(field));
  return `{${fields
    .sort()
    .map((field) => `${field}:${foodKey(value[field])}`)
    .join()}}`;
}

/** Merges equal units into one line. Units with different results of `keptApartBy` stay separate. */
export const groupSplitItems = <Line extends { quantity: number }>(
  units: readonly Line[],
  keptApartBy: (unit: Line) => unknown = () => '',
): Line[] =>
  groupByKey(units, (unit) => `${keptApartBy(unit)}${foodKey({ ...unit, quantity: undefined })}`).map((equal) => ({
    ...equal[0],
    quantity: equal.length,
  }));
