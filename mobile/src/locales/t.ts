import { BuildConfig } from '../config/BuildConfig';
import { localeResources, type Namespace } from './localeResources';
import { getTextByPath, type StringTable } from './StringTable';
import type { TextKey } from './TextKey';

/** Apart from `ns`, the values of the text's placeholders, by name. */
export type TextOptions = {
  /** Searches this table instead of that of the app's own brand. */
  ns?: Namespace;
  /** Selects the singular or plural text, and replaces the placeholder "{{count}}". */
  count?: number | string | null;
  [placeholder: string]: string | number | null | undefined;
};

export type TextLookup = (key: TextKey, options?: TextOptions) => string;

// All texts are English, so the device's language doesn't matter.
const tables: Partial<Record<string, StringTable>> = localeResources.en;

/** Searched in this order. An app's own brand (`BRAND_ID`) can reuse the texts of another brand (`BRAND`). */
const SEARCHED_TABLES = [...new Set([BuildConfig.BRAND_ID, BuildConfig.BRAND, 'DEFAULT'])];

const PLACEHOLDER_OR_NESTED_KEY = /\{\{\s*(\w+)\s*\}\}|\$t\(([\w.]+)\)/g;

/** For a missing text, returns "Translation missed: …". */
export const t: TextLookup = (key, options = {}) => getFilledText(key, options, []);

/** For keys that the compiler can't check, such as keys from the core or from a server. */
export const tUnchecked = (key: string, options: TextOptions = {}): string => getFilledText(key, options, []);

// `open` lists what is being replaced. Otherwise, a customer's name "{{name}}" would cause an endless loop.
function getFilledText(key: string, options: TextOptions, open: string[]): string {
  const text = findText(key, options);
  return text === undefined ? `Translation missed: ${key}` : fillPlaceholders(text, options, [...open, `$t(${key})`]);
}

function fillPlaceholders(text: string, options: TextOptions, open: string[]): string {
  return text.replace(PLACEHOLDER_OR_NESTED_KEY, (mark, name: string | undefined, nestedKey: string) => {
    if (open.includes(name ?? mark)) return mark;
    if (name === undefined) return getFilledText(nestedKey, options, open);
    const value = Object.hasOwn(options, name) ? options[name] : undefined;
    return fillPlaceholders(String(value ?? ''), options, [...open, name]);
  });
}

function findText(key: string, { ns, count }: TextOptions): string | undefined {
  const variant = typeof count === 'number' ? `${key}_${count === 1 ? 'one' : 'other'}` : key;
  for (const name of ns ? [ns, 'DEFAULT'] : SEARCHED_TABLES) {
    const text = getTextByPath(tables[name], variant) ?? getTextByPath(tables[name], key);
    if (text !== undefined) return text;
  }
  return undefined;
}
