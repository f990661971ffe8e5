import { getLocales } from 'expo-localization';

export const locale = {
  /** Such as "en". */
  preferredLanguage: (): string | undefined => getLocales()[0]?.languageCode ?? undefined,
};
