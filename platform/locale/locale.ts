import { getLocales } from 'expo-localization';

export const locale = {
  /** The code of the customer's first language ("en"). */
  preferredLanguage: (): string | undefined => getLocales()[0]?.languageCode ?? undefined,
};
