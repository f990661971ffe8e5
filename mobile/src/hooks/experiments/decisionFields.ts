import { fieldAt, isRecord, textAt } from '@corvane/core';
import { getOptimizelyDataList } from '../../utils/menu/experimentOrder';

// People write the JSON of experiments by hand, so these functions check each field.

type Entry = Record<string, unknown>;
export type SequencedEntry = Entry & { sequenceID: number };

export function readEntries(decision: unknown, field: string): Entry[] {
  const list = fieldAt(decision, field);
  // Keep an invalid entry as `{}`. Callers can then tell from its missing fields that the list is faulty.
  return Array.isArray(list) ? list.map((entry) => (isRecord(entry) ? entry : {})) : [];
}

export const hasSequenceId = (entry: Entry): entry is SequencedEntry => Number.isFinite(entry.sequenceID);

export function readNonBlankText(decision: unknown, field: string): string | undefined {
  const text = textAt(decision, field);
  return text?.trim() ? text : undefined;
}

/** True if `entries` contains exactly these items. `key` is the field that identifies an item, such as `id`. */
export function entriesMatchItems<Key extends string>(
  entries: readonly Entry[],
  items: readonly Partial<Record<Key, unknown>>[],
  key: Key,
): boolean {
  const isNamed = (item?: Partial<Record<Key, unknown>>) =>
    !!item?.[key] && entries.some((entry) => entry[key] === item[key]);
  return entries.length > 0 && entries.length === items.length && items.every(isNamed);
}

/** If `entries` is incomplete or wrong, returns the items unchanged. */
export function sortByEntries<Key extends string, Item extends Partial<Record<Key, unknown>>>(
  items: Item[],
  entries: readonly Entry[],
  key: Key,
): Item[] {
  if (!entries.every(hasSequenceId) || !entriesMatchItems(entries, items, key)) return items;
  return getOptimizelyDataList<string, Item>(items, entries, key);
}

export const compareSequenceIds = (a: Entry, b: Entry): number => Number(a.sequenceID) - Number(b.sequenceID);
