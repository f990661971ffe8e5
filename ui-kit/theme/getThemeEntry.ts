import type { ComponentThemeEntry, ThemeObject } from './ThemeObject';

const NO_ENTRY = {};

/**
 * Returns a component's entry in the theme. Some components have an entry type of their own, such as
 * `TypographyThemeEntry`: pass it as type argument.
 */
export function getThemeEntry<Entry = ComponentThemeEntry>(theme: ThemeObject, key: string): Entry {
  return (theme.components?.[key] ?? NO_ENTRY) as Entry;
}
