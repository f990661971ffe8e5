// `styles/index.ts` re-exports everything from here. Elsewhere, import the files below directly, because this file
// loads every component's theme.
export * from '../config/constants/layout';
export { TOP_PADDING_CARD_PAYMENT, TOP_PADDING_CARD_PAYMENT_NON_SAFEAREA } from '../config/constants/unused';
export * from './brandedCommonStyle';
export * from './colors/colors';
export * from './colors/mervos';
export * from './colors/nobix';
export * from './colors/palette';
export * from './colors/zaq';
export * from './constants';
export * from './fonts/FontTypes';
export * from './fonts/fontRegistry';
export { BrandedFonts, MervosFonts } from './fonts/fontSets';
export * from './fonts/mervosTypographyMapper';
export * from './navigationTheme';
export * from './shadows';
export * from './shared/appButtons';
export { QUANTUM_COMPONENT_ENCRYPT_PROPS } from './shared/privacy';
export { commonTheme } from './shared/products';
export { CARD_TYPE_ICONS } from './shared/savedCards';
export * from './sheets/descriptions';
export * from './sheets/headers';
export * from './sheets/inputs';
export * from './sheets/links';
export * from './sheets/subheaders';
export * from './sheets/unused';
export * from './uiTheme';
