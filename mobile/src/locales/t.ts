import { BuildConfig } from '../config/BuildConfig';
import { localeResources, type Namespace } from './localeResources';
import { getTextByPath, type StringTable } from './StringTable';
import type { TextKey } from './TextKey';

/** The values of a text's placeholders, by name. */
export type TextOptions = {
  /** The brand whose texts are used instead of those of the app's own brand. */
  ns?: Namespace;
  /** A number selects the plural form. Like any other value, `count` also replaces "{{count}}". */
  count?: number | string | null;
  [placeholder: string]: string | number | null | undefined;
};

/** The type of `t`, for functions that receive it as an argument. */
export type TextLookup = (key: TextKey, options?: TextOptions) => string;

// There are only English tables. So the device's language changes neither the texts nor the plural forms.
const tables: Partial<Record<string, StringTable>> = localeResources.en;

/**
 * The names of the tables to search, in this order. A brand that is based on another one (`BRAND`) only needs the texts
 * that differ.
 */
const SEARCHED_TABLES = [...new Set([BuildConfig.BRAND_ID, BuildConfig.BRAND, 'DEFAULT'])];

const PLACEHOLDER_OR_NESTED_KEY = /\{\{\s*(\w+)\s*\}\}|\$t\(([\w.]+)\)/g;

/**
 * Returns the text at a key path, from the brand's table or else from the shared one, with its placeholders replaced.
 */
export const t: TextLookup = (key, options = {}) => getFilledText(key, options, []);

/** Like `t`, but for a key that the compiler can't check, because it comes from the core or from a server. */
export const tUnchecked = (key: string, options: TextOptions = {}): string => getFilledText(key, options, []);

// `open` lists the placeholders that are being replaced. It prevents an endless loop if a customer types a placeholder,
// such as "{{name}}" as their name. This placeholder then stays in the text.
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
