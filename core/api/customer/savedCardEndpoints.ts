/*
 * Reads the customer's saved cards and changes or removes one of them. Each change goes through
 * `sendOnce` with two ways to a result: `resultOf` takes it from the response, and `findResult`
 * reads the wallet again and checks whether the change is visible there. The card as stored in the
 * app supplies the request body of a change and the result of a removal. The mutations all
 * invalidate the `PAYMENT_CARDS` tag, which the wallet query provides.
 */
import type { CoreConfig } from '../../CoreConfig';
import { AccountType } from '../../domain/enums/payments';
import { ETagTypes } from '../../domain/enums/requestCache';
import type { PaymentCard, WalletList } from '../../domain/records/wallet';
import { isDeepEqual } from '../../rules/values/isDeepEqual';
import * as selectUser from '../../select/user';
import { type Call, createQueryFn, customError, type StoreAccess } from '../client/call';
import { afterSuccess } from '../client/followUps';
import type { ApiEndpointBuilder } from '../client/request';
import { sendOnce } from '../client/sendOnce';
import { encodedPath } from '../client/urls';
import { readWallet } from '../payment/paymentRequests';

/** For a gift card, `cardToken` is the card's number. */
type SavedCard = { cardToken: string; accountType?: AccountType };

/**
 * A gift card is found by its number and any other card by its token, so `accountType` decides
 * what `cardToken` is compared with. Without an `accountType`, as in `makeDefaultUserPaymentCard`,
 * only `cards` is searched. The result is undefined if the list is missing or has no match.
 */
const findCard = ({ cardToken, accountType }: SavedCard, { cards, giftCards }: WalletList) =>
  accountType === AccountType.GIFT_CARD
    ? giftCards?.find(({ number }) => number === cardToken)
    : cards?.find(({ token }) => token === cardToken);

/**
 * Looks in the app's state, not in the back end's wallet. The state calls the list `creditCards`,
 * so it is renamed here to fit `findCard`.
 */
function findStoredCard(card: SavedCard, call: Call) {
  const { creditCards: cards, giftCards } = selectUser.userDetails(call.state());
  return findCard(card, { cards, giftCards });
}

/**
 * Sends the whole stored card with `changes` laid over it. For a stored card with nickname "Work",
 * the change `{ preferred: true }` sends the nickname too. If the card isn't stored, the body
 * contains only the changes.
 */
function changeCard(card: SavedCard, changes: Partial<PaymentCard>, call: Call, config: CoreConfig) {
  // The `id` includes the changes, so two different edits of the same card count as two
  // operations.
  return sendOnce<unknown, unknown>(call, {
    id: `change of ${card.cardToken} to ${JSON.stringify(changes)}`,
    request: {
      url: encodedPath`/wallet/cards/${card.cardToken}`,
      method: 'PUT',
      params: { brandId: config.brandId, accountType: card.accountType },
      body: { ...findStoredCard(card, call), ...changes },
      isResponseBodyOptional: true,
    },
    isIdempotent: true,
    // An empty response still counts as success. Returning undefined would instead mean that there
    // is no result.
    resultOf: (response) => response ?? {},
    async findResult() {
      const listed = findCard(card, await readWallet(call, config));
      // The back end may omit an empty nickname. Add it, or deleting the nickname would look like a failed change.
      const fields = listed && { nickname: '', ...listed };
      // Laying the changes over the listed card leaves it equal only if the back end already has
      // these values. With `{ nickname: 'Work' }` and a listed nickname "Home", the two objects
      // differ, so the result is undefined. If the card isn't listed, `fields` is undefined and
      // equals no object.
      return isDeepEqual({ ...fields, ...changes }, fields) ? listed : undefined;
    },
  });
}

/** Resolves with the removed card, as the app had stored it. */
function removeCard(card: SavedCard, call: Call, config: CoreConfig) {
  const { cardToken, accountType } = card;
  // Look the card up before the request, because the state may no longer contain it afterwards. If
  // it isn't stored, the result is an empty object, and `cardRemovalEndpoint` then sees no
  // `preferred` and picks no new default.
  const removed = findStoredCard(card, call) ?? {};

  return sendOnce<unknown, Partial<PaymentCard>>(call, {
    id: `removal of ${cardToken}`,
    request: {
      url: encodedPath`/wallet/cards/${cardToken}`,
      method: 'DELETE',
      params: { brandId: config.brandId, accountType },
      isResponseBodyOptional: true,
    },
    isIdempotent: true,
    resultOf: () => removed,
    // Here absence is the proof. A card that is still listed gives undefined, and a card that is
    // gone gives `removed`.
    findResult: async () => (findCard(card, await readWallet(call, config)) ? undefined : removed),
  });
}

// Refetch the cards even after a failed change, because the card may no longer exist.
const invalidatesTags = [ETagTypes.PAYMENT_CARDS as const];

export function savedCardEndpoints(build: ApiEndpointBuilder, config: CoreConfig) {
  const extraOptions = { canUseV3: config.use_V3 };

  return {
    getUserPaymentCards: build.query<WalletList, void>({
      queryFn: createQueryFn((_, call) => readWallet(call, config)),
      providesTags: [ETagTypes.PAYMENT_CARDS],
      extraOptions,
    }),

    makeDefaultUserPaymentCard: build.mutation<unknown, { cardToken: string }>({
      queryFn: createQueryFn((card, call) => changeCard(card, { preferred: true }, call, config), customError),
      invalidatesTags,
      extraOptions,
    }),

    editUserPaymentCard: build.mutation<unknown, Required<SavedCard> & { cardName: string }>({
      queryFn: createQueryFn(({ cardName, ...card }, call) => changeCard(card, { nickname: cardName }, call, config)),
      invalidatesTags,
      extraOptions,
    }),
  };
}

/** If the default card is removed, `nextCard` becomes the default. */
export const cardRemovalEndpoint = (
  build: ApiEndpointBuilder,
  config: CoreConfig,
  makeDefault: (card: PaymentCard, store: StoreAccess) => unknown,
) =>
  build.mutation<Partial<PaymentCard>, Required<SavedCard> & { nextCard?: PaymentCard }>({
    queryFn: createQueryFn((card, call) => removeCard(card, call, config)),
    onQueryStarted: afterSuccess(
      ({ preferred }, { nextCard }, store) => nextCard && preferred && makeDefault(nextCard, store),
    ),
    invalidatesTags,
    extraOptions: { canUseV3: config.use_V3 },
  });
