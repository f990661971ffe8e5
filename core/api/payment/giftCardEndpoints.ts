import type { CoreConfig } from '../../CoreConfig';
import { addGiftCardInitializationData } from '../../domain/constants/paymentForms';
import type { EOrderOption } from '../../domain/enums/orders';
import type {
  AppliedGiftCard,
  GiftCardReloadRequest,
  GiftCardReloadResponse,
  GiftCardWithNotice,
  HostedFormSession,
} from '../../domain/records/wallet';
import { addGiftCardPrepaid } from '../../store/actions/payments';
import { createQueryFn, customError } from '../client/call';
import type { ApiEndpointBuilder } from '../client/request';
import { sendOnce } from '../client/sendOnce';
import {
  checkHostedGiftCard,
  checkPrepaidCard,
  type HostedGiftCardArgs,
  type PrepaidCardArgs,
  prepaidCheckError,
  readGiftCardBalance,
  readHostedCardBalance,
  withBalanceNotice,
} from './giftCardChecks';
import { paymentFormRequest, readDeviceInfo } from './paymentRequests';

type GiftCardReloadArgs = GiftCardReloadRequest & {
  /** The balance before the top-up. If the balance rises although no response comes, the top-up was successful. */
  shownBalance: number;
};

type GiftCardFormArgs = { storeId: number | string; fulfillmentType: EOrderOption; idempotentId: string };

export function giftCardEndpoints(build: ApiEndpointBuilder, config: CoreConfig) {
  const { brandId, use_V3: canUseV3 } = config;
  const withoutRetries = { canUseV3, maxRetries: 0 };

  return {
    addGiftCardInitialization: build.mutation<HostedFormSession, GiftCardFormArgs>({
      query: ({ storeId, fulfillmentType, idempotentId }) =>
        paymentFormRequest({ ...addGiftCardInitializationData, fulfillmentType, idempotentId }, storeId, config),
      extraOptions: { canUseV3 },
    }),

    postRetrieveGiftCardPrepaidBalance: build.mutation<GiftCardWithNotice, PrepaidCardArgs>({
      queryFn: createQueryFn((args, call) => checkPrepaidCard(args, call, config), prepaidCheckError),
      extraOptions: withoutRetries,
    }),

    postRetrieveGiftCardBalance: build.mutation<AppliedGiftCard, HostedGiftCardArgs>({
      queryFn: createQueryFn((args, call) => checkHostedGiftCard(args, call, config)),
      extraOptions: withoutRetries,
    }),

    /** Somebody else may have spent from the card since it was applied to the order. */
    rereadGiftCardBalance: build.mutation<number, AppliedGiftCard>({
      queryFn: createQueryFn((card, call) => readHostedCardBalance(card, call, config)),
      extraOptions: withoutRetries,
    }),

    reloadGiftCard: build.mutation<GiftCardReloadResponse, GiftCardReloadArgs>({
      queryFn: createQueryFn(
        async ({ shownBalance, ...reload }, call) => {
          const { number } = reload.giftCard;
          const body = { ...reload, deviceInfo: await readDeviceInfo(config, '0.0.0.0') };
          // Save `paymentUnderWay`, so that a restarted app can tell the customer about the interrupted payment.
          await call.saveState();
          const value = await sendOnce<GiftCardReloadResponse, number>(call, {
            id: `reload of ${number}`,
            request: { url: '/gift-card/reload', method: 'POST', params: { brandId }, body },
            resultOf: (body) => body?.response?.balance?.value,
            async findResult() {
              const balance = await readGiftCardBalance(number, call, config);
              return balance > shownBalance ? balance : undefined;
            },
          });
          // The caller reads the new balance in the Redux state, to check whether the card can pay for the order.
          const card = { balanceValue: value, maskedCardNumber: number };
          call.dispatch(addGiftCardPrepaid(withBalanceNotice(card, call.state())));
          // The `userData` slice finds the saved card by this number. The number in the response may be masked.
          return { response: { cardNumber: number, balance: { value } } };
        },
        (exception) => customError(exception, 'Something went wrong'),
      ),
      extraOptions: withoutRetries,
    }),
  };
}
