import { fieldAt, isRecord } from '@corvane/core';
import type { TextStorage } from '@corvane/platform';
import { shallowEqual } from 'react-redux';

export type StoredSlices = Record<string, unknown>;

/**
 * Don't add the bag or the pending order. A placed order changes both, so they must stay in the same record. Otherwise,
 * after a crash, the bag could still contain the ordered dishes.
 */
const LISTS = ['order.orders', 'userData.userRewards.yourRewards'];

/** The app can load these large slices again, so they are deleted first if space runs out. */
const RELOADABLE = ['menu', 'storeData'];

const keyOf = (key: string, part: string) => `${key}.${part}`;

function tryParse(text: unknown): unknown {
  try {
    return typeof text === 'string' ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

const getPart = (slices: StoredSlices, part: string) => fieldAt(slices, ...part.split('.'));

function restoreList(slices: StoredSlices, part: string, list: unknown): void {
  const path = part.split('.');
  const name = path.pop() ?? '';
  const parent = fieldAt(slices, ...path);
  // An earlier version of the app saved this list in the slice, not in its own record.
  if (isRecord(parent)) parent[name] ??= list;
}

/** Receives objects instead of JSON, so that it can skip unchanged parts. */
export function createSliceStorage(storage: TextStorage) {
  /** The last written values of `LISTS` and `RELOADABLE`, to skip unchanged parts. */
  const latestParts = new Map<string, unknown>();
  const latestJson = new Map<string, { slice: unknown; text: string }>();
  let mainRecord: Record<string, string> | undefined;

  /** Leaves out `lists`, which have records of their own. Returns the same JSON again if the slice hasn't changed. */
  function toJson(name: string, slice: unknown, lists: unknown[]): string {
    const latest = latestJson.get(name);
    if (latest && latest.slice === slice) return latest.text;
    const text = JSON.stringify(slice, (_name, value) => (lists.includes(value) ? undefined : value));
    latestJson.set(name, { slice, text });
    return text;
  }

  /** The main record contains all data except `LISTS` and `RELOADABLE`. */
  async function writeMainRecord(key: string, slices: StoredSlices): Promise<void> {
    const lists = LISTS.map((part) => getPart(slices, part)).filter(isRecord);
    const lastingSlices = Object.entries(slices).filter(([name]) => !RELOADABLE.includes(name));
    const jsonBySlice = Object.fromEntries(lastingSlices.map(([name, slice]) => [name, toJson(name, slice, lists)]));
    if (shallowEqual(jsonBySlice, mainRecord)) return;
    mainRecord = jsonBySlice;
    try {
      await storage.setItem(key, JSON.stringify(jsonBySlice));
    } catch (error) {
      mainRecord = undefined;
      throw error;
    }
  }

  async function writePart(key: string, part: string, slices: StoredSlices): Promise<void> {
    const value = getPart(slices, part);
    if (latestParts.has(part) && latestParts.get(part) === value) return;
    latestParts.set(part, value);
    try {
      if (value === undefined) await storage.removeItem(keyOf(key, part));
      else await storage.setItem(keyOf(key, part), JSON.stringify(value));
    } catch (error) {
      latestParts.delete(part);
      throw error;
    }
  }

  const writeIrreplaceable = (key: string, slices: StoredSlices) =>
    // Start with the lists, because a placed order moves there from the main record. A crash could lose the order.
    Promise.all([...LISTS.map((part) => writePart(key, part, slices)), writeMainRecord(key, slices)]);

  const removeParts = (key: string, parts: string[]) =>
    Promise.all(parts.map((part) => storage.removeItem(keyOf(key, part))));

  return {
    async getItem(key: string): Promise<StoredSlices | undefined> {
      const jsonBySlice = tryParse(await storage.getItem(key));
      if (!isRecord(jsonBySlice)) return undefined;
      const entries = Object.entries(jsonBySlice).map(([name, text]) => [name, tryParse(text)] as const);
      const slices = Object.fromEntries(entries.filter(([, slice]) => slice !== undefined));
      for (const part of LISTS) restoreList(slices, part, tryParse(await storage.getItem(keyOf(key, part))));
      for (const name of RELOADABLE) {
        const slice = tryParse(await storage.getItem(keyOf(key, name)));
        if (slice !== undefined) slices[name] ??= slice;
      }
      return slices;
    },

    async setItem(key: string, slices: StoredSlices): Promise<void> {
      try {
        await writeIrreplaceable(key, slices);
      } catch {
        // The storage may be full, so free some space before the retry.
        await removeParts(key, RELOADABLE);
        await writeIrreplaceable(key, slices);
      }
      for (const name of RELOADABLE) {
        try {
          await writePart(key, name, slices);
        } catch {
          // Retry only after the slice changes, because each failed attempt makes the app freeze for a moment.
          latestParts.set(name, slices[name]);
          await storage.removeItem(keyOf(key, name));
        }
      }
    },

    async removeItem(key: string): Promise<void> {
      latestParts.clear();
      mainRecord = undefined;
      await Promise.all([storage.removeItem(key), removeParts(key, [...LISTS, ...RELOADABLE])]);
    },
  };
}
