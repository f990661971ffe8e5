import type { CoreConfig } from '../../CoreConfig';
import { defaultFiServPayment, fiServAddCardPayload } from '../../domain/constants/paymentForms';
import { OperationType } from '../../domain/enums/payments';
import type {
  AddAccountRequest,
  AddCardRequest,
  HostedFormSession,
  PaymentCard,
  SavedGiftCard,
  WalletAccount,
} from '../../domain/records/wallet';
import { fieldAt } from '../../rules/values/isRecord';
import * as selectUser from '../../select/user';
import { type Call, createQueryFn, customError } from '../client/call';
import type { ApiEndpointBuilder, ApiRequest } from '../client/request';
import { sendOnce } from '../client/sendOnce';
import { paymentFormRequest, readDeviceInfo, readWallet } from './paymentRequests';

/** For toasts and analytics. Not sent to the back end. */
export type AddCardMeta = { walletSectionName?: string; shouldHideToast?: boolean; shouldHideErrorToast?: boolean };

type SavedAccount = { account: WalletAccount };

/** Call this function before the card is saved, and the returned function afterwards. */
function createNewCardFinder(call: Call, config: CoreConfig) {
  // Compare all tokens, because the new card's token can differ from the one that the card form returned.
  const knownTokens = selectUser.userDetails(call.state()).creditCards?.map(({ token }) => token);
  return async () => {
    const { cards } = await readWallet(call, config);
    return knownTokens && cards?.find(({ token }) => !knownTokens.includes(token));
  };
}

async function saveAccount(payload: AddAccountRequest, call: Call, config: CoreConfig): Promise<SavedAccount> {
  const { accountType, giftCard, paymentCard } = payload.account;
  const isListed = (giftCards?: SavedGiftCard[]) => giftCards?.some(({ number }) => number === giftCard?.number);
  const findNewCard = createNewCardFinder(call, config);
  const body = { ...payload, deviceInfo: await readDeviceInfo(config, '') };

  return sendOnce<SavedAccount, SavedAccount>(call, {
    id: `save of ${accountType} ${giftCard?.number ?? paymentCard?.cardToken}`,
    request: {
      url: '/wallet/cards',
      method: 'POST',
      params: { brandId: config.brandId },
      body,
      isResponseBodyOptional: true,
    },
    resultOf: (response) => (response?.account ? response : undefined),
    existedBefore: !!giftCard && (isListed(selectUser.userDetails(call.state()).giftCards) ?? true),
    async findResult() {
      if (giftCard) {
        const { giftCards } = await readWallet(call, config);
        return isListed(giftCards) ? { account: { accountType, giftCard } } : undefined;
      }
      const card = await findNewCard();
      return card && { account: { accountType, paymentCard: card } };
    },
  });
}

export function cardEndpoints(build: ApiEndpointBuilder, config: CoreConfig) {
  const { brandId, use_V3: canUseV3 } = config;
  const extraOptions = { canUseV3 };
  const withoutRetries = { canUseV3, maxRetries: 0 };

  const openPaymentForm = (settings: object, call: Call) =>
    call.sendOrThrow<HostedFormSession>(paymentFormRequest(settings, selectUser.storeId(call.state()), config));
  const postToWallet = (url: string, body: object): ApiRequest => ({ url, method: 'POST', params: { brandId }, body });

  return {
    fiServPaymentInitialization: build.mutation<HostedFormSession, void>({
      queryFn: createQueryFn((_, call) => {
        const customerId = selectUser.userDetails(call.state()).customerId ?? '';
        const operationType = customerId ? OperationType.AUTH_CHECKOUT : OperationType.GUEST_CHECKOUT;
        return openPaymentForm({ ...defaultFiServPayment, operationType, customerId }, call);
      }, customError),
      extraOptions,
    }),

    FPPaymentInitialization: build.mutation<HostedFormSession, object>({
      queryFn: createQueryFn(openPaymentForm, customError),
      extraOptions,
    }),

    addFiServCardInitialization: build.mutation<HostedFormSession, void>({
      query: () => postToWallet('/wallet/init', fiServAddCardPayload),
      extraOptions,
    }),

    addFPCardInitialization: build.mutation<HostedFormSession, object>({
      query: (settings) => postToWallet('/wallet/init', settings),
      extraOptions,
    }),

    addCard: build.mutation<PaymentCard, { payload: AddCardRequest; meta?: AddCardMeta }>({
      queryFn: createQueryFn(({ payload }, call) =>
        sendOnce<PaymentCard, PaymentCard>(call, {
          id: `save of card ${payload.paymentKey}`,
          request: { ...postToWallet('/wallet/cards', payload), isResponseBodyOptional: true },
          resultOf: (card) => card ?? undefined,
          findResult: createNewCardFinder(call, config),
        }),
      ),
      extraOptions: withoutRetries,
    }),

    addCardFiServ: build.mutation<SavedAccount, { payload: AddAccountRequest; meta?: AddCardMeta }>({
      queryFn: createQueryFn(
        ({ payload }, call) => saveAccount(payload, call, config),
        (exception) => customError(fieldAt(exception, 'data')),
      ),
      extraOptions: withoutRetries,
    }),
  };
}
