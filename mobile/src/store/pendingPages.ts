import type { CoreDispatch, Slices } from '@corvane/core';

/** What links and campaigns will open when a payment has ended. */
export const pendingPages = new Set<object>();

/** For whoever has to see what has become of a payment: the order's page, or checkout with the reason. */
export const cancelPendingPages =
  ({ deeplink }: Pick<Slices, 'deeplink'>) =>
  (dispatch: CoreDispatch) => {
    pendingPages.clear();
    dispatch(deeplink.actions.dropDeeplinkPage());
  };
