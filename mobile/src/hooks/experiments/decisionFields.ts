import { fieldAt, isRecord, textAt } from '@corvane/core';
import { getOptimizelyDataList } from '../../utils/menu/experimentOrder';

// A decision is what the experiment service returns for a flag. People write its JSON by hand, so these functions check
// each field.

type Entry = Record<string, unknown>;
/** An entry of a list that an experiment sorts by `sequenceID`. */
export type SequencedEntry = Entry & { sequenceID: number };

/** Returns the list in this field of an experiment's decision. */
export function readEntries(decision: unknown, field: string): Entry[] {
  const list = fieldAt(decision, field);
  // Keep an invalid entry as `{}`. Callers can then tell from its missing fields that the list is faulty.
  return Array.isArray(list) ? list.map((entry) => (isRecord(entry) ? entry : {})) : [];
}

/** True if the entry has a valid `sequenceID`, the number by which an experiment sorts its list. */
export const hasSequenceId = (entry: Entry): entry is SequencedEntry => Number.isFinite(entry.sequenceID);

/** Returns the string in this field of an experiment's decision. `undefined` if the string is missing or blank. */
export function readNonBlankText(decision: unknown, field: string): string | undefined {
  const text = textAt(decision, field);
  return text?.trim() ? text : undefined;
}

/**
 * True if an experiment's list (`entries`) contains exactly the given items. `key` is the field that identifies an
 * item, such as `id`.
 */
export function entriesMatchItems<Key extends string>(
  entries: readonly Entry[],
  items: readonly Partial<Record<Key, unknown>>[],
  key: Key,
): boolean {
  const isNamed = (item?: Partial<Record<Key, unknown>>) =>
    !!item?.[key] && entries.some((entry) => entry[key] === item[key]);
  return entries.length > 0 && entries.length === items.length && items.every(isNamed);
}

/**
 * Sorts the items in the sequence of an experiment's list (`entries`). If the list is incomplete or wrong, returns the
 * items unchanged.
 */
export function sortByEntries<Key extends string, Item extends Partial<Record<Key, unknown>>>(
  items: Item[],
  entries: readonly Entry[],
  key: Key,
): Item[] {
  if (!entries.every(hasSequenceId) || !entriesMatchItems(entries, items, key)) return items;
  return getOptimizelyDataList<string, Item>(items, entries, key);
}

export const compareSequenceIds = (a: Entry, b: Entry): number => Number(a.sequenceID) - Number(b.sequenceID);
