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

const unchanged = <Slice>(slice: Slice) => slice;
const initialValues: Record<PropertyKey, object> = initialState;

/** A slice that was loaded longer ago than this starts afresh. One that was never loaded is kept. */
export const expiresAfter = (name: keyof typeof initialState, seconds: number) =>
  createTransform<Dated, Dated>(
    unchanged,
    (slice) => {
      const age = slice.loadedAt ? Date.now() - new Date(slice.loadedAt).getTime() : 0;
      return age > seconds * 1000 ? { ...initialValues[name] } : slice;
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

function typeOf(value: unknown): string {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'list' : typeof value;
}

/**
 * Gives a stored slice the initial values of the fields that it lacks, such as those that a new release adds. A field of
 * another type than its initial value gets that, too, and a damaged slice costs the customer none of the others.
 */
export const withInitialValues = createTransform<unknown, unknown>(unchanged, (slice, name) => {
  const initial: unknown = initialValues[name];
  if (!isRecord(initial)) return slice;
  if (!isRecord(slice) || Array.isArray(slice)) return initial;
  const fits = ([field, value]: [string, unknown]) =>
    initial[field] == null || typeOf(initial[field]) === typeOf(value);
  return { ...initial, ...Object.fromEntries(Object.entries(slice).filter(fits)) };
});
