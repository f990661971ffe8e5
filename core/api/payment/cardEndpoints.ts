import type { CoreConfig } from '../../CoreConfig';
import { defaultFiServPayment, fiServAddCardPayload } from '../../domain/constants/paymentForms';
import { OperationType } from '../../domain/enums/payments';
import type {
  AddAccountRequest,
  AddCardRequest,
  HostedFormSession,
  PaymentCard,
  WalletAccount,
} from '../../domain/records/wallet';
import { fieldAt } from '../../rules/values/isRecord';
import * as selectUser from '../../select/user';
import { type Call, customError, inSteps } from '../client/inSteps';
import type { ApiRequest, Builder } from '../client/request';
import { paymentFormRequest, readDeviceInfo } from './paymentRequests';

/** For the app's listeners; never sent. */
export type AddCardMeta = { walletSectionName?: string; shouldHideToast?: boolean; shouldHideErrorToast?: boolean };

export function cardEndpoints(build: Builder, config: CoreConfig) {
  const { brandId, use_V3: canUseV3 } = config;
  const extraOptions = { canUseV3 };
  const once = { canUseV3, maxRetries: 0 };

  const openPaymentForm = (settings: object, call: Call) =>
    call.request<HostedFormSession>(paymentFormRequest(settings, selectUser.storeId(call.state()), config));
  const postToWallet = (url: string, body: object): ApiRequest => ({ url, method: 'POST', params: { brandId }, body });

  return {
    fiServPaymentInitialization: build.mutation<HostedFormSession, void>({
      queryFn: inSteps((_, call) => {
        const customerId = selectUser.userDetails(call.state()).customerId ?? '';
        const operationType = customerId ? OperationType.AUTH_CHECKOUT : OperationType.GUEST_CHECKOUT;
        return openPaymentForm({ ...defaultFiServPayment, operationType, customerId }, call);
      }, customError),
      extraOptions,
    }),

    FPPaymentInitialization: build.mutation<HostedFormSession, object>({
      queryFn: inSteps(openPaymentForm, customError),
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
      query: ({ payload }) => postToWallet('/wallet/cards', payload),
      extraOptions: once,
    }),

    addCardFiServ: build.mutation<{ account: WalletAccount }, { payload: AddAccountRequest; meta?: AddCardMeta }>({
      queryFn: inSteps(
        async ({ payload }, call) =>
          call.request(postToWallet('/wallet/cards', { ...payload, deviceInfo: await readDeviceInfo(config, '') })),
        (exception) => customError(fieldAt(exception, 'data')),
      ),
      extraOptions: once,
    }),
  };
}
