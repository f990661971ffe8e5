import { initialState, isRecord, type LoadedAt, type UserDataState } from '@corvane/core';
import { createTransform } from 'redux-persist';

type Dated = { loadedAt?: LoadedAt | null };

const unchanged = <Section>(section: Section) => section;
const firstValues: Record<PropertyKey, object> = initialState;

/** A section that was loaded longer ago than this starts afresh. One that was never loaded is kept. */
export const expiresAfter = (name: keyof typeof initialState, seconds: number) =>
  createTransform<Dated, Dated>(
    unchanged,
    (section) => {
      const age = section.loadedAt ? Date.now() - new Date(section.loadedAt).getTime() : 0;
      return age > seconds * 1000 ? { ...firstValues[name] } : section;
    },
    { whitelist: [name] },
  );

/** The file is not encrypted, so card tokens and gift-card numbers stay out of it. They are loaded again. */
export const withoutWallet = createTransform<UserDataState, UserDataState>(
  (userData) => {
    const { creditCards: _cards, giftCards: _giftCards, ...userDetails } = userData.userDetails ?? {};
    return { ...userData, userDetails };
  },
  unchanged,
  { whitelist: ['userData'] },
);

/** A damaged section starts afresh and costs the customer none of the others. */
export const onlyReadableSections = createTransform<unknown, unknown>(unchanged, (section, name) =>
  isRecord(section) ? section : firstValues[name],
);
