import type { CoreDispatch, Slices } from '@corvane/core';

/** What `openPage` hasn't opened yet, for example because a payment is running. */
export const pendingPages = new Set<object>();

/** Cancels these pages after a payment, so that the customer sees the payment's outcome. */
export const cancelPendingPages =
  ({ deeplink }: Pick<Slices, 'deeplink'>) =>
  (dispatch: CoreDispatch) => {
    pendingPages.clear();
    dispatch(deeplink.actions.dropDeeplinkPage());
  };
