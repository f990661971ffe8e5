import { fieldAt, isRecord, textAt } from '@corvane/core';
import { getOptimizelyDataList } from '../../utils/menu/experimentOrder';

// A decision is JSON that somebody typed into the experiment service: none of its fields is taken on trust.

type Entry = Record<string, unknown>;
export type SequencedEntry = Entry & { sequenceID: number };

/** The entries of the list under this field. What is no record counts as an empty one. */
export function readEntries(decision: unknown, field: string): Entry[] {
  const list = fieldAt(decision, field);
  return Array.isArray(list) ? list.map((entry) => (isRecord(entry) ? entry : {})) : [];
}

export const hasSequenceId = (entry: Entry): entry is SequencedEntry => Number.isFinite(entry.sequenceID);

/** The text as it stands, unless it is blank. */
export function readNonBlankText(decision: unknown, field: string): string | undefined {
  const text = textAt(decision, field);
  return text?.trim() ? text : undefined;
}

/** Whether the entries name exactly these items. */
export function entriesMatchItems<Key extends string>(
  entries: readonly Entry[],
  items: readonly Partial<Record<Key, unknown>>[],
  key: Key,
): boolean {
  const isNamed = (item?: Partial<Record<Key, unknown>>) =>
    !!item?.[key] && entries.some((entry) => entry[key] === item[key]);
  return entries.length > 0 && entries.length === items.length && items.every(isNamed);
}

/** The items in the entries' order, or as they are when the entries do not fit them. */
export function reorderByEntries<Key extends string, Item extends Partial<Record<Key, unknown>>>(
  items: Item[],
  entries: readonly Entry[],
  key: Key,
): Item[] {
  if (!entries.every(hasSequenceId) || !entriesMatchItems(entries, items, key)) return items;
  return getOptimizelyDataList<string, Item>(items, entries, key);
}

export const compareSequenceIds = (a: Entry, b: Entry): number => Number(a.sequenceID) - Number(b.sequenceID);
