export { localeResources, type Namespace } from './localeResources';
export { RichText } from './RichText';
export { type TextLookup, type TextOptions, t } from './t';
export { useTranslation } from './useTranslation';
