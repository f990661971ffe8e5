export { localeResources, type Namespace } from './localeResources';
export { RichText } from './RichText';
export type { TextKey } from './TextKey';
export { type TextLookup, type TextOptions, t, tUnchecked } from './t';
