import type { ComponentThemeEntry, ThemeObject } from './ThemeObject';

const NO_ENTRY = {};

/**
 * Returns the styles and default props that the theme sets for a component. For a text component, pass
 * `TypographyThemeEntry` as type argument, because its entry has other fields.
 */
export function getThemeEntry<Entry = ComponentThemeEntry>(theme: ThemeObject, key: string): Entry {
  return (theme.components?.[key] ?? NO_ENTRY) as Entry;
}
