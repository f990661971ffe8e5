import { isRecord } from '@corvane/core';
import type { TextStorage } from '@corvane/platform';
import { shallowEqual } from 'react-redux';

export type Sections = Record<string, unknown>;

/** These are large and seldom change, so each has a file of its own and a change of the bag does not write them. */
const SECTIONS_APART = ['menu', 'storeData'];

const keyOf = (key: string, section: string) => `${key}.${section}`;

/** Gives nothing for a damaged text, so that only what it held starts afresh. */
function parse(text: unknown): unknown {
  try {
    return typeof text === 'string' ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** A storage for redux-persist that takes and gives the sections themselves. The main record holds each as a text. */
export function createSectionStorage(storage: TextStorage, sectionsApart = SECTIONS_APART) {
  const written: Sections = {};
  const latestTexts = new Map<string, { section: unknown; text: string }>();
  let mainRecord: Record<string, string> | undefined;

  /** A change of the bag does not turn the customer's orders and offers into text again. */
  function textOf(name: string, section: unknown): string {
    const known = latestTexts.get(name);
    const text = known && known.section === section ? known.text : JSON.stringify(section);
    latestTexts.set(name, { section, text });
    return text;
  }

  /** What the site keeps of a signed-in customer's state seldom changes, and each write holds up the screen. */
  async function writeMainRecord(key: string, texts: Record<string, string>): Promise<void> {
    if (shallowEqual(texts, mainRecord)) return;
    mainRecord = texts;
    try {
      await storage.setItem(key, JSON.stringify(texts));
    } catch (error) {
      mainRecord = undefined;
      throw error;
    }
  }

  return {
    async getItem(key: string): Promise<Sections | undefined> {
      const texts = parse(await storage.getItem(key));
      if (!isRecord(texts)) return undefined;
      // Earlier releases kept every section in the main record.
      for (const name of sectionsApart) texts[name] ??= await storage.getItem(keyOf(key, name));
      const sections = Object.entries(texts).map(([name, text]) => [name, parse(text)] as const);
      return Object.fromEntries(sections.filter(([, section]) => section !== undefined));
    },

    async setItem(key: string, sections: Sections): Promise<void> {
      const entries = Object.entries(sections);
      const together = entries.flatMap(([name, section]) =>
        sectionsApart.includes(name) ? [] : [[name, textOf(name, section)]],
      );
      const changed = entries.filter(([name, section]) => sectionsApart.includes(name) && written[name] !== section);
      await Promise.all([
        writeMainRecord(key, Object.fromEntries(together)),
        ...changed.map(async ([name, section]) => {
          await storage.setItem(keyOf(key, name), JSON.stringify(section));
          written[name] = section;
        }),
      ]);
    },

    async removeItem(key: string): Promise<void> {
      for (const name of sectionsApart) delete written[name];
      mainRecord = undefined;
      const keys = [key, ...sectionsApart.map((name) => keyOf(key, name))];
      await Promise.all(keys.map((each) => storage.removeItem(each)));
    },
  };
}
