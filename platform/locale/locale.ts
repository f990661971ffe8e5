import { getLocales } from 'expo-localization';

export const locale = {
  /** The code of the language that the customer prefers, such as "en". */
  preferredLanguage: (): string | undefined => getLocales()[0]?.languageCode ?? undefined,
};
