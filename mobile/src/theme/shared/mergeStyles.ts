import type { ThemeStyles } from '@corvane/ui-kit';

/** Merges property by property. */
export const mergeStyles = (base: ThemeStyles, changes: ThemeStyles): ThemeStyles => ({
  ...base,
  ...Object.fromEntries(Object.entries(changes).map(([name, style]) => [name, { ...base[name], ...style }])),
});
