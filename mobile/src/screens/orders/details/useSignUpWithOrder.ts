import { ELoginOptions, type OrderRecord } from '@corvane/core';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { useAuthorization } from '../../../hooks/account/useAuthorization';

/**
 * Returns a function that opens the sign-up page for a guest. The page gets the id of the guest's order, so that the
 * order can be credited to the new account.
 */
export function useSignUpWithOrder({ idempotentId = '' }: OrderRecord) {
  const { getAuth } = useAuthorization();

  return () =>
    void getAuth({
      loginOption: ELoginOptions.SIGNUP,
      originalRoute: ERouteNames.ORDER_DETAILS,
      params: { orderId: idempotentId },
    });
}
