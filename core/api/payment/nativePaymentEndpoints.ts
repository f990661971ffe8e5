import type { CoreConfig } from '../../CoreConfig';
import type { TallyResponse } from '../../domain/records/tally';
import type { GatewayKeyResponse, NativePaymentDetails, WalletPaymentData } from '../../domain/records/wallet';
import {
  assembleInitExternalPaymentRequestPayload,
  assembleNativePaymentDetails,
} from '../../rules/payments/walletPayloads';
import { initiatePostOrderRequest } from '../../store/actions/order';
import { clearNativePaymentData } from '../../store/actions/payments';
import { type Call, createQueryFn, customError, type StoreAccess } from '../client/call';
import type { ApiEndpointBuilder } from '../client/request';

type NativePaymentArgs<Data = object> = {
  paymentData: Data;
  totalAmount: number;
  /** The price (tally) that the customer approved in the phone's wallet. */
  tally: Partial<TallyResponse>;
  timestamp: number;
};

/** The back end charges the customer later, with these payment keys. */
async function exchangeForPaymentKeys(
  { paymentData, totalAmount, tally }: NativePaymentArgs,
  call: Call,
  { brandId, freedomPayUrl }: CoreConfig,
): Promise<NativePaymentDetails> {
  const { body, params } = assembleInitExternalPaymentRequestPayload(tally, totalAmount);
  const { sessionKey } = await call.sendOrThrow<{ sessionKey: string }>({
    url: '/payment/apple-google-pay/init',
    method: 'POST',
    params: { brandId, ...params },
    body,
    isSafeToResend: true,
  });
  const keys = await call.sendOrThrow<GatewayKeyResponse>({
    url: `${freedomPayUrl}/api/v1.5/payments/key`,
    method: 'POST',
    headers: { Authorization: `Bearer ${sessionKey}` },
    body: paymentData,
    isSafeToResend: true,
  });
  return assembleNativePaymentDetails(keys, sessionKey);
}

async function placeOrderAfterSuccess(
  { timestamp }: NativePaymentArgs,
  { dispatch, queryFulfilled }: StoreAccess & { queryFulfilled: PromiseLike<unknown> },
): Promise<void> {
  await queryFulfilled.then(
    () => dispatch(initiatePostOrderRequest({ timestamp })),
    () => dispatch(clearNativePaymentData()),
  );
}

export const nativePaymentEndpoints = (build: ApiEndpointBuilder, config: CoreConfig) => ({
  nativePaymentFP: build.mutation<NativePaymentDetails, NativePaymentArgs>({
    queryFn: createQueryFn((args, call) => exchangeForPaymentKeys(args, call, config), customError),
    onQueryStarted: placeOrderAfterSuccess,
    extraOptions: { canUseV3: config.use_V3 },
  }),

  nativePaymentFiServ: build.mutation<WalletPaymentData, NativePaymentArgs<WalletPaymentData>>({
    queryFn: ({ paymentData }) => ({ data: paymentData }),
    onQueryStarted: placeOrderAfterSuccess,
  }),
});
