export { baseTheme } from './baseTheme';
export { FALLBACK_COLOR } from './colors';
export { createTheme } from './createTheme';
export { fontWeightPostfix, getFontStyleForWeight, populateFontInTextView } from './fonts';
export type * from './ThemeObject';
export * from './themeHooks';
export { populateTypographyInTextView, transformTypographyStyles } from './transformStyles';
export { UIComponentsProvider, useConfig } from './UIComponentsProvider';
