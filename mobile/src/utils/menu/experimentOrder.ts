import { inZone, isEmptyRecord, isRecord } from '@corvane/core';
import { FAVORITES_CATEGORY_ID } from '../../config/constants/menu';
import { minutesOfDay, toMinutes } from '../hours/timeOfDay';

type Sequenced = { sequenceID: number };

type CategoryEntry = Sequenced & {
  categoryId?: string;
  /** From `startTime` until `endTime` ("HH:mm"), `elevatedSequenceID` is used instead of `sequenceID`. */
  startTime?: string;
  endTime?: string;
  elevatedSequenceID?: number;
};

type Keyed<Key extends string> = Partial<Record<Key, unknown>>;

/** Sorts the items as an Optimizely experiment demands (`entries`). Items without an entry come first. */
export function getOptimizelyDataList<Key extends string, Item extends Keyed<Key>>(
  items: readonly Item[] | undefined,
  entries: readonly (Keyed<NoInfer<Key>> & Sequenced)[] | undefined,
  key: Key,
): Item[] {
  const keys: unknown[] = [...(entries ?? [])].sort((a, b) => a.sequenceID - b.sequenceID).map((entry) => entry[key]);
  return [...(items ?? [])].sort((a, b) => keys.indexOf(a[key]) - keys.indexOf(b[key]));
}

const hasContent = (value: unknown) =>
  typeof value === 'string' ? value !== '' : isRecord(value) && !isEmptyRecord(value);

/** Despite the name, returns all items, renamed as an Optimizely experiment demands (`entries`). */
export const getOptimizelySectionName = <Key extends string, Field extends string, Item extends Keyed<Key>>(
  items: readonly Item[] | undefined,
  entries: readonly Keyed<NoInfer<Key | Field>>[] | undefined,
  key: Key,
  /** The property with an item's name, such as `categoryName`. */
  field: Field,
): Item[] | undefined =>
  items?.map((item) => {
    const itemKey: unknown = item[key];
    const value = entries?.find((entry) => entry[key] === itemKey)?.[field];
    return hasContent(value) ? { ...item, [field]: value } : item;
  });

/** Only sets `sequenceID`, and doesn't sort. For example, breakfast can come first in the morning. */
export function updateCategorySequence<Entry extends CategoryEntry>(
  entries: readonly Entry[],
  timeZone?: string,
  instant = Date.now(),
): Entry[] {
  const now = minutesOfDay(inZone(instant, timeZone));
  const favoritesLead = entries.some((entry) => entry.categoryId === FAVORITES_CATEGORY_ID && entry.sequenceID === 1);

  const raisedSequences = entries.map(({ elevatedSequenceID, startTime, endTime }) =>
    elevatedSequenceID && toMinutes(startTime) <= now && now < toMinutes(endTime)
      ? elevatedSequenceID + Number(favoritesLead)
      : undefined,
  );
  const updated = entries.map((entry, at) => ({ ...entry, sequenceID: raisedSequences[at] ?? entry.sequenceID }));

  const raised = raisedSequences.map((sequence) => sequence !== undefined).lastIndexOf(true);
  const displaced = updated.findIndex(({ sequenceID }, at) => at !== raised && sequenceID === raisedSequences[raised]);
  if (displaced < 0) return updated;

  const isPassed = (at: number) =>
    at !== raised && Math.min(raised, displaced) <= at && at <= Math.max(raised, displaced);
  return updated.map((entry, at) => (isPassed(at) ? { ...entry, sequenceID: entry.sequenceID + 1 } : entry));
}
