import type { ComponentThemeEntry, ThemeObject } from './ThemeObject';

const NO_ENTRY = {};

/** For a text component, pass `TypographyThemeEntry` as type argument. */
export function getThemeEntry<Entry = ComponentThemeEntry>(theme: ThemeObject, key: string): Entry {
  return (theme.components?.[key] ?? NO_ENTRY) as Entry;
}
