/*
 * Sorts the menu's categories by an experiment, if there is a usable one, and otherwise returns
 * them unchanged. The hook reads the experiment's entries, the store's time zone and, if needed,
 * the current minute. `arrangeByExperiment` then pairs categories with entries, and the helpers of
 * `experimentOrder` work out the sequence and apply it.
 */
import { type MenuCategory, NO_ITEMS, textAt } from '@corvane/core';
import { OPTIMIZELY_MENU_CATEGORIES_FLAG } from '../../../analytics/experiments/flags';
import { hasSequenceId, readEntries, type SequencedEntry } from '../../../hooks/experiments/decisionFields';
import { useGatedDecision } from '../../../hooks/experiments/useGatedDecision';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import {
  getOptimizelyDataList,
  getOptimizelySectionName,
  updateCategorySequence,
} from '../../../utils/menu/experimentOrder';

type Category = Pick<MenuCategory, 'categoryId' | 'categoryName'>;

const MINUTE_MS = 60_000;

/**
 * The elevated position is converted to a number: "3" becomes 3, while a missing value, 0 or text
 * that isn't a number becomes undefined, meaning no elevation.
 */
const asCategoryEntry = (entry: SequencedEntry) => ({
  categoryId: textAt(entry, 'categoryId'),
  categoryName: textAt(entry, 'categoryName'),
  sequenceID: entry.sequenceID,
  startTime: textAt(entry, 'startTime'),
  endTime: textAt(entry, 'endTime'),
  elevatedSequenceID: Number(entry.elevatedSequenceID) || undefined,
});

/**
 * If the menu has A, B and C and the experiment lists only A with `sequenceID` 5, then A gets 5, B
 * gets 2 and C gets 3. Entries for categories outside the menu are never looked up.
 */
function arrangeByExperiment<Listed extends Category>(
  categories: Listed[],
  entries: SequencedEntry[],
  timeZone: string,
  now: number,
): Listed[] {
  // A category that the experiment doesn't list is sorted by its position in the menu.
  const inMenuOrder = categories.map(({ categoryId }, index) =>
    asCategoryEntry(entries.find((entry) => entry.categoryId === categoryId) ?? { categoryId, sequenceID: index + 1 }),
  );
  const sequence = updateCategorySequence(inMenuOrder, timeZone, now);
  return getOptimizelyDataList(
    getOptimizelySectionName(categories, sequence, 'categoryId', 'categoryName'),
    sequence,
    'categoryId',
  );
}

export function useMenuCategories<Listed extends Category>(categories: Listed[] = NO_ITEMS): Listed[] {
  const entries = readEntries(useGatedDecision(OPTIMIZELY_MENU_CATEGORIES_FLAG), 'categories');
  const timeZone = useAppSelector(select.user.storeTimezone);
  // The experiment can move categories at certain times, such as breakfast in the morning.
  const followsClock = entries.some((entry) => entry.elevatedSequenceID);
  // Rounding down to the minute keeps the value equal within a minute: 8:30:05 and 8:30:50 both
  // give 8:30. Without elevated entries the value is a constant 0, as the order then doesn't
  // depend on the time.
  const minute = useTimeDependentValue(() => (followsClock ? Math.floor(Date.now() / MINUTE_MS) : 0));

  // One entry without a sequence ID is enough to set the whole experiment aside and keep the
  // menu's order. The check for length is needed because `every` is true for an empty list.
  return entries.length > 0 && entries.every(hasSequenceId)
    ? arrangeByExperiment(categories, entries, timeZone, minute * MINUTE_MS)
    : categories;
}
