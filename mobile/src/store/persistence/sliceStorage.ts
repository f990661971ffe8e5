import { fieldAt, isRecord } from '@corvane/core';
import type { TextStorage } from '@corvane/platform';
import { shallowEqual } from 'react-redux';

export type StoredSlices = Record<string, unknown>;

/**
 * These are large and seldom change, so each has a record of its own, and a change of the bag does not write them. The
 * rest is in the main record, where the bag and an order that is under way can only change lastingSlices.
 */
const LISTS = ['order.orders', 'userData.userRewards.yourRewards'];

/** These too, and they can be loaded again. So they make way where there is no room for everything. */
const RELOADABLE = ['menu', 'storeData'];

const keyOf = (key: string, part: string) => `${key}.${part}`;

/** Gives nothing for a damaged text, so that only what it held starts afresh. */
function parse(text: unknown): unknown {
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
  // A record that still needs a migration holds the list itself.
  if (isRecord(parent)) parent[name] ??= list;
}

/** A storage for redux-persist that takes and gives the slices themselves. The main record holds each as a text. */
export function createSliceStorage(storage: TextStorage) {
  /** What each part was at its last write, or when there was no room for it. */
  const latestParts = new Map<string, unknown>();
  const latestJson = new Map<string, { slice: unknown; text: string }>();
  let mainRecord: Record<string, string> | undefined;

  /** Most changes are of one slice, and the others are not turned into text again. */
  function toJson(name: string, slice: unknown, lists: unknown[]): string {
    const latest = latestJson.get(name);
    if (latest && latest.slice === slice) return latest.text;
    const text = JSON.stringify(slice, (_name, value) => (lists.includes(value) ? undefined : value));
    latestJson.set(name, { slice, text });
    return text;
  }

  /** What the site keeps of a signed-in customer's state seldom changes, and each write holds up the screen. */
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

  /** The lists come first: an app that is killed in between still knows the order that it has just placed. */
  const writeIrreplaceable = (key: string, slices: StoredSlices) =>
    Promise.all([...LISTS.map((part) => writePart(key, part, slices)), writeMainRecord(key, slices)]);

  const removeParts = (key: string, parts: string[]) =>
    Promise.all(parts.map((part) => storage.removeItem(keyOf(key, part))));

  return {
    async getItem(key: string): Promise<StoredSlices | undefined> {
      const jsonBySlice = parse(await storage.getItem(key));
      if (!isRecord(jsonBySlice)) return undefined;
      const entries = Object.entries(jsonBySlice).map(([name, text]) => [name, parse(text)] as const);
      const slices = Object.fromEntries(entries.filter(([, slice]) => slice !== undefined));
      for (const part of LISTS) restoreList(slices, part, parse(await storage.getItem(keyOf(key, part))));
      for (const name of RELOADABLE) {
        const slice = parse(await storage.getItem(keyOf(key, name)));
        if (slice !== undefined) slices[name] ??= slice;
      }
      return slices;
    },

    async setItem(key: string, slices: StoredSlices): Promise<void> {
      try {
        await writeIrreplaceable(key, slices);
      } catch {
        await removeParts(key, RELOADABLE);
        await writeIrreplaceable(key, slices);
      }
      for (const name of RELOADABLE) {
        try {
          await writePart(key, name, slices);
        } catch {
          // It is left out until it changes, since another try at each press would hold up the screen.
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
