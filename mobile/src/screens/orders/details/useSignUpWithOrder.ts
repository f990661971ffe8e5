import { ELoginOptions, type OrderRecord } from '@corvane/core';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { useAuthorization } from '../../../hooks/account/useAuthorization';

/** By the order's id, the server can link the order to the new account. */
export function useSignUpWithOrder({ idempotentId = '' }: OrderRecord) {
  const { getAuth } = useAuthorization();

  return () =>
    void getAuth({
      loginOption: ELoginOptions.SIGNUP,
      originalRoute: ERouteNames.ORDER_DETAILS,
      params: { orderId: idempotentId },
    });
}
