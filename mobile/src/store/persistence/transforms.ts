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

/** Returns a redux-persist transform that resets a restored slice if its data is older than `seconds`. */
export const expiresAfter = (name: keyof typeof initialState, seconds: number) =>
  createTransform<Dated, Dated>(
    unchanged,
    (slice) => {
      // If the app hasn't loaded the data yet, `loadedAt` is missing. Then use the age 0, which keeps the slice.
      const age = slice.loadedAt ? Date.now() - new Date(slice.loadedAt).getTime() : 0;
      return age > seconds * 1000 ? { ...initialValues[name] } : slice;
    },
    { whitelist: [name] },
  );

/**
 * Removes payment cards and gift cards from the state before it is stored, because the storage isn't encrypted. The app
 * loads them again.
 */
export const withoutSavedCards = createTransform<UserDataState, UserDataState>(
  (userData) => {
    const { creditCards: _cards, giftCards: _giftCards, ...userDetails } = userData.userDetails ?? {};
    return { ...userData, userDetails };
  },
  unchanged,
  { whitelist: ['userData'] },
);

/** A transform for the stored `payment` slice. Keeps only whether the customer had chosen a card. */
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
 * When a slice is restored, sets missing or invalid fields to their initial values. An older release may have saved
 * different fields.
 */
export const withInitialValues = createTransform<unknown, unknown>(unchanged, (slice, name) => {
  const initial: unknown = initialValues[name];
  if (!isRecord(initial)) return slice;
  if (!isRecord(slice) || Array.isArray(slice)) return initial;
  const fits = ([field, value]: [string, unknown]) =>
    initial[field] == null || typeOf(initial[field]) === typeOf(value);
  return { ...initial, ...Object.fromEntries(Object.entries(slice).filter(fits)) };
});
