import type { CoreConfig } from '../../CoreConfig';
import { AccountType } from '../../domain/enums/payments';
import { ETagTypes } from '../../domain/enums/requestCache';
import type { PaymentCard, SavedGiftCard, WalletList } from '../../domain/records/wallet';
import * as selectUser from '../../select/user';
import { path } from '../client/address';
import { afterSuccess, invalidatesOnSuccess } from '../client/followUps';
import { type Call, customError, inSteps, type StoreAccess } from '../client/inSteps';
import type { Builder } from '../client/request';

/** `cardToken` is a card's token or a gift card's number. */
type SavedCard = { cardToken: string; accountType: AccountType };

export type CardRemoval = {
  cards: { creditCards: PaymentCard[]; giftCards: SavedGiftCard[] };
  removedCreditCard?: PaymentCard;
};

function walletOf(call: Call) {
  const { creditCards = [], giftCards = [] } = selectUser.userDetails(call.state());
  return { creditCards, giftCards };
}

function storedEntry({ cardToken, accountType }: SavedCard, call: Call) {
  const { creditCards, giftCards } = walletOf(call);
  return accountType === AccountType.CARD
    ? creditCards.find(({ token }) => token === cardToken)
    : giftCards.find(({ number }) => number === cardToken);
}

async function removeCard(
  { cardToken, accountType }: SavedCard,
  call: Call,
  { brandId }: CoreConfig,
): Promise<CardRemoval> {
  const { creditCards, giftCards } = walletOf(call);
  await call.request({ url: path`/wallet/cards/${cardToken}`, method: 'DELETE', params: { brandId, accountType } });
  if (accountType === AccountType.GIFT_CARD) {
    return { cards: { creditCards, giftCards: giftCards.filter(({ number }) => number !== cardToken) } };
  }
  return {
    cards: { creditCards: creditCards.filter(({ token }) => token !== cardToken), giftCards },
    removedCreditCard: creditCards.find(({ token }) => token === cardToken),
  };
}

export function savedCardEndpoints(build: Builder, { brandId, use_V3 }: CoreConfig) {
  const extraOptions = { canUseV3: use_V3 };
  const invalidatesTags = invalidatesOnSuccess(ETagTypes.PAYMENT_CARDS as const);

  return {
    getUserPaymentCards: build.query<WalletList, void>({
      query: () => ({ url: '/wallet/cards', params: { brandId } }),
      providesTags: [ETagTypes.PAYMENT_CARDS],
      extraOptions,
    }),

    makeDefaultUserPaymentCard: build.mutation<unknown, { cardToken: string }>({
      queryFn: inSteps(({ cardToken }, call) => {
        const body = { ...storedEntry({ cardToken, accountType: AccountType.CARD }, call), preferred: true };
        return call.request({ url: path`/wallet/cards/${cardToken}`, method: 'PUT', params: { brandId }, body });
      }, customError),
      invalidatesTags,
      extraOptions,
    }),

    editUserPaymentCard: build.mutation<unknown, SavedCard & { cardName: string }>({
      queryFn: inSteps(({ cardName, ...card }, call) =>
        call.request({
          url: path`/wallet/cards/${card.cardToken}`,
          method: 'PUT',
          params: { brandId, accountType: card.accountType },
          body: { ...storedEntry(card, call), nickname: cardName },
        }),
      ),
      invalidatesTags,
      extraOptions,
    }),
  };
}

/** When the default card goes, `nextCard` becomes the default. */
export const cardRemovalEndpoint = (
  build: Builder,
  config: CoreConfig,
  makeDefault: (card: PaymentCard, store: StoreAccess) => unknown,
) =>
  build.mutation<CardRemoval, SavedCard & { nextCard?: PaymentCard }>({
    queryFn: inSteps((card, call) => removeCard(card, call, config)),
    onQueryStarted: afterSuccess(
      ({ removedCreditCard }, { nextCard }, store) =>
        nextCard && removedCreditCard?.preferred && makeDefault(nextCard, store),
    ),
    extraOptions: { canUseV3: config.use_V3 },
  });
