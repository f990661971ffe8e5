import type { ThemeStyles } from '@corvane/ui-kit';

/** The base with each of the brand's styles merged over the style of the same name. */
export const mergeStyles = (base: ThemeStyles, changes: ThemeStyles): ThemeStyles => ({
  ...base,
  ...Object.fromEntries(Object.entries(changes).map(([name, style]) => [name, { ...base[name], ...style }])),
});
