import {
  FORGOTTEN_CARD,
  initialState,
  isRecord,
  type LoadedAt,
  type PaymentState,
  type UserDataState,
} from '@corvane/core';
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
export const withoutSavedCards = createTransform<UserDataState, UserDataState>(
  (userData) => {
    const { creditCards: _cards, giftCards: _giftCards, ...userDetails } = userData.userDetails ?? {};
    return { ...userData, userDetails };
  },
  unchanged,
  { whitelist: ['userData'] },
);

/** Of a payment, only this outlasts the app: that the customer had chosen a card for it. */
export const withoutPaymentDetails = createTransform<PaymentState, Pick<PaymentState, 'chosenCard'>>(
  ({ chosenCard }) => ({ chosenCard: chosenCard && FORGOTTEN_CARD }),
  ({ chosenCard }) => ({ ...initialState.payment, chosenCard: chosenCard && FORGOTTEN_CARD }),
  { whitelist: ['payment'] },
);

function kindOf(value: unknown): string {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'list' : typeof value;
}

/**
 * Gives a stored section the first values of the fields that it lacks, such as those that a new release adds. A field of
 * another type than its first value gets that, too, and a damaged section costs the customer none of the others.
 */
export const withInitialValues = createTransform<unknown, unknown>(unchanged, (section, name) => {
  const first: unknown = firstValues[name];
  if (!isRecord(first)) return section;
  if (!isRecord(section) || Array.isArray(section)) return first;
  const fits = ([field, value]: [string, unknown]) => first[field] == null || kindOf(first[field]) === kindOf(value);
  return { ...first, ...Object.fromEntries(Object.entries(section).filter(fits)) };
});
