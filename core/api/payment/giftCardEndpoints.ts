import type { CoreConfig } from '../../CoreConfig';
import { addGiftCardInitializationData } from '../../domain/constants/paymentForms';
import type { EOrderOption } from '../../domain/enums/orders';
import type {
  AppliedGiftCard,
  GiftCardReload,
  GiftCardReloadRequest,
  HostedFormSession,
  PrepaidGiftCard,
} from '../../domain/records/wallet';
import { addGiftCardPrepaid } from '../../store/actions/payments';
import { customError, inSteps } from '../client/inSteps';
import type { Builder } from '../client/request';
import {
  checkHostedGiftCard,
  checkPrepaidCard,
  type HostedGiftCardArgs,
  type PrepaidCardArgs,
  prepaidCheckFailed,
  withBalanceNotice,
} from './giftCardChecks';
import { paymentFormRequest, readDeviceInfo } from './paymentRequests';

type GiftCardFormArgs = { storeId: number | string; fulfillmentType: EOrderOption; idempotentId: string };

export function giftCardEndpoints(build: Builder, config: CoreConfig) {
  const { brandId, use_V3: canUseV3 } = config;
  const once = { canUseV3, maxRetries: 0 };

  return {
    addGiftCardInitialization: build.mutation<HostedFormSession, GiftCardFormArgs>({
      query: ({ storeId, fulfillmentType, idempotentId }) =>
        paymentFormRequest({ ...addGiftCardInitializationData, fulfillmentType, idempotentId }, storeId, config),
      extraOptions: { canUseV3 },
    }),

    postRetrieveGiftCardPrepaidBalance: build.mutation<PrepaidGiftCard, PrepaidCardArgs>({
      queryFn: inSteps((args, call) => checkPrepaidCard(args, call, config), prepaidCheckFailed),
      extraOptions: once,
    }),

    postRetrieveGiftCardBalance: build.mutation<AppliedGiftCard, HostedGiftCardArgs>({
      queryFn: inSteps((args, call) => checkHostedGiftCard(args, call, config)),
      extraOptions: once,
    }),

    reloadGiftCard: build.mutation<GiftCardReload, GiftCardReloadRequest>({
      queryFn: inSteps(
        async (reload, call) => {
          const state = call.state();
          const body = { ...reload, deviceInfo: await readDeviceInfo(config, '0.0.0.0') };
          const answer = await call.request<GiftCardReload>({
            url: '/gift-card/reload',
            method: 'POST',
            params: { brandId },
            body,
          });
          // The card is applied before the call ends, because the order that follows reads its new balance.
          const reloaded = answer?.response;
          if (reloaded?.balance) {
            const card = {
              balanceValue: Number(reloaded.balance.value),
              maskedCardNumber: String(reloaded.cardNumber),
            };
            call.dispatch(addGiftCardPrepaid(withBalanceNotice(card, state)));
          }
          return answer;
        },
        (exception) => customError(exception, 'Something went wrong'),
      ),
      extraOptions: once,
    }),
  };
}
