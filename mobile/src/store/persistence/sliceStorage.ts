import { fieldAt, isRecord } from '@corvane/core';
import type { TextStorage } from '@corvane/platform';
import { shallowEqual } from 'react-redux';

export type StoredSlices = Record<string, unknown>;

/**
 * These are large and seldom change, so each has a record of its own, and a change of the bag does not write them. The
 * rest is in the main record, where the bag and an order that is under way can only change together.
 */
const LISTS = ['order.orders', 'userData.userRewards.yourRewards'];

/** These too, and they can be loaded again. So they make way where there is no room for everything. */
const REPLACEABLE = ['menu', 'storeData'];

const keyOf = (key: string, part: string) => `${key}.${part}`;

/** Gives nothing for a damaged text, so that only what it held starts afresh. */
function parse(text: unknown): unknown {
  try {
    return typeof text === 'string' ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

const partOf = (sections: StoredSlices, part: string) => fieldAt(sections, ...part.split('.'));

function restoreList(sections: StoredSlices, part: string, list: unknown): void {
  const path = part.split('.');
  const name = path.pop() ?? '';
  const parent = fieldAt(sections, ...path);
  // A record that still needs a migration holds the list itself.
  if (isRecord(parent)) parent[name] ??= list;
}

/** A storage for redux-persist that takes and gives the sections themselves. The main record holds each as a text. */
export function createSliceStorage(storage: TextStorage) {
  /** What each part was at its last write, or when there was no room for it. */
  const latestParts = new Map<string, unknown>();
  const latestTexts = new Map<string, { section: unknown; text: string }>();
  let mainRecord: Record<string, string> | undefined;

  /** Most changes are of one section, and the others are not turned into text again. */
  function textOf(name: string, section: unknown, lists: unknown[]): string {
    const known = latestTexts.get(name);
    if (known && known.section === section) return known.text;
    const text = JSON.stringify(section, (_name, value) => (lists.includes(value) ? undefined : value));
    latestTexts.set(name, { section, text });
    return text;
  }

  /** What the site keeps of a signed-in customer's state seldom changes, and each write holds up the screen. */
  async function writeMainRecord(key: string, sections: StoredSlices): Promise<void> {
    const lists = LISTS.map((part) => partOf(sections, part)).filter(isRecord);
    const together = Object.entries(sections).filter(([name]) => !REPLACEABLE.includes(name));
    const texts = Object.fromEntries(together.map(([name, section]) => [name, textOf(name, section, lists)]));
    if (shallowEqual(texts, mainRecord)) return;
    mainRecord = texts;
    try {
      await storage.setItem(key, JSON.stringify(texts));
    } catch (error) {
      mainRecord = undefined;
      throw error;
    }
  }

  async function writePart(key: string, part: string, sections: StoredSlices): Promise<void> {
    const value = partOf(sections, part);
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
  const writeLasting = (key: string, sections: StoredSlices) =>
    Promise.all([...LISTS.map((part) => writePart(key, part, sections)), writeMainRecord(key, sections)]);

  const removeParts = (key: string, parts: string[]) =>
    Promise.all(parts.map((part) => storage.removeItem(keyOf(key, part))));

  return {
    async getItem(key: string): Promise<StoredSlices | undefined> {
      const texts = parse(await storage.getItem(key));
      if (!isRecord(texts)) return undefined;
      const entries = Object.entries(texts).map(([name, text]) => [name, parse(text)] as const);
      const sections = Object.fromEntries(entries.filter(([, section]) => section !== undefined));
      for (const part of LISTS) restoreList(sections, part, parse(await storage.getItem(keyOf(key, part))));
      for (const name of REPLACEABLE) {
        const section = parse(await storage.getItem(keyOf(key, name)));
        if (section !== undefined) sections[name] ??= section;
      }
      return sections;
    },

    async setItem(key: string, sections: StoredSlices): Promise<void> {
      try {
        await writeLasting(key, sections);
      } catch {
        await removeParts(key, REPLACEABLE);
        await writeLasting(key, sections);
      }
      for (const name of REPLACEABLE) {
        try {
          await writePart(key, name, sections);
        } catch {
          // It is left out until it changes, since another try at each press would hold up the screen.
          latestParts.set(name, sections[name]);
          await storage.removeItem(keyOf(key, name));
        }
      }
    },

    async removeItem(key: string): Promise<void> {
      latestParts.clear();
      mainRecord = undefined;
      await Promise.all([storage.removeItem(key), removeParts(key, [...LISTS, ...REPLACEABLE])]);
    },
  };
}
