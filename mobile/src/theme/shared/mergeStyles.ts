import type { ThemeStyles } from '@corvane/ui-kit';

/** Returns the base styles, each merged with the style of the same name in `changes`. */
export const mergeStyles = (base: ThemeStyles, changes: ThemeStyles): ThemeStyles => ({
  ...base,
  ...Object.fromEntries(Object.entries(changes).map(([name, style]) => [name, { ...base[name], ...style }])),
});
