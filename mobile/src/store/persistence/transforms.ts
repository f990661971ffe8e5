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

/** Resets a restored slice if its data is older than `seconds`. */
export const expiresAfter = (name: keyof typeof initialState, seconds: number) =>
  createTransform<Dated, Dated>(
    unchanged,
    (slice) => {
      // Without `loadedAt`, the app hasn't loaded the data yet. The age 0 then keeps the slice.
      const age = slice.loadedAt ? Date.now() - new Date(slice.loadedAt).getTime() : 0;
      return age > seconds * 1000 ? { ...initialValues[name] } : slice;
    },
    { whitelist: [name] },
  );

/** The storage isn't encrypted, so leave out payment cards and gift cards. The app loads them again. */
export const withoutSavedCards = createTransform<UserDataState, UserDataState>(
  (userData) => {
    const { creditCards: _cards, giftCards: _giftCards, ...userDetails } = userData.userDetails ?? {};
    return { ...userData, userDetails };
  },
  unchanged,
  { whitelist: ['userData'] },
);

/** Only remembers that the customer had chosen a card, not which one. */
export const withoutPaymentDetails = createTransform<PaymentState, Pick<PaymentState, 'chosenCard'>>(
  ({ chosenCard }) => ({ chosenCard: chosenCard && FORGOTTEN_CARD }),
  ({ chosenCard }) => ({ ...initialState.payment, chosenCard: chosenCard && FORGOTTEN_CARD }),
  { whitelist: ['payment'] },
);

function typeOf(value: unknown): string {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'list' : typeof value;
}

/** An older release may have saved other fields, so missing and invalid ones get their initial values. */
export const withInitialValues = createTransform<unknown, unknown>(unchanged, (slice, name) => {
  const initial: unknown = initialValues[name];
  if (!isRecord(initial)) return slice;
  if (!isRecord(slice) || Array.isArray(slice)) return initial;
  const fits = ([field, value]: [string, unknown]) =>
    initial[field] == null || typeOf(initial[field]) === typeOf(value);
  return { ...initial, ...Object.fromEntries(Object.entries(slice).filter(fits)) };
});
