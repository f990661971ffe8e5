import type { ComponentThemeEntry, ThemeObject } from './ThemeObject';

const NO_ENTRY = {};

/** Returns a component's entry in the theme. Pass the entry's type, because it depends on the key. */
export function getThemeEntry<Entry = ComponentThemeEntry>(theme: ThemeObject, key: string): Entry {
  return (theme.components?.[key] ?? NO_ENTRY) as Entry;
}
