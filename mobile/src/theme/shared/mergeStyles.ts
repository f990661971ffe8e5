import type { ThemeStyles } from '@corvane/ui-kit';

/** Merges `changes` into the base styles, property by property. */
export const mergeStyles = (base: ThemeStyles, changes: ThemeStyles): ThemeStyles => ({
  ...base,
  ...Object.fromEntries(Object.entries(changes).map(([name, style]) => [name, { ...base[name], ...style }])),
});
