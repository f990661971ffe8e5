import type { ComponentThemeEntry, ThemeObject } from './ThemeObject';

const NO_ENTRY = {};

/** The key decides the form of an entry, so its reader names the type. */
export function getThemeEntry<Entry = ComponentThemeEntry>(theme: ThemeObject, key: string): Entry {
  return (theme.components?.[key] ?? NO_ENTRY) as Entry;
}
