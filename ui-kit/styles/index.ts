export { composeStyles } from './composeStyles';
export type { AnyStyle, FlatStyle, FlatStyles, StyleMap } from './Style';
export { toPlatformShadow } from './toPlatformShadow';
