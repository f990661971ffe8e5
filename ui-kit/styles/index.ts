export { composeStyles } from './composeStyles';
export { drawableShadow } from './drawableShadow';
export type { AnyStyle, FlatStyle, FlatStyles, StyleMap } from './Style';
