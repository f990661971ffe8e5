import { ELoginOptions, type OrderRecord } from '@corvane/core';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { useAuthorization } from '../../../hooks/account/useAuthorization';

/** Opens the sign-up page with the guest's order attached, so that the new account can be credited with it. */
export function useSignUpWithOrder({ idempotentId = '' }: OrderRecord) {
  const { getAuth } = useAuthorization();

  return () =>
    void getAuth({
      loginOption: ELoginOptions.SIGNUP,
      originalRoute: ERouteNames.ORDER_DETAILS,
      params: { orderId: idempotentId },
    });
}
