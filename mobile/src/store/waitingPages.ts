import type { CoreDispatch, Slices } from '@corvane/core';

/** What links and campaigns will open when a payment has ended. */
export const waitingPages = new Set<object>();

/** For whoever has to see what has become of a payment: the order's page, or checkout with the reason. */
export const dropWaitingPages =
  ({ deeplink }: Pick<Slices, 'deeplink'>) =>
  (dispatch: CoreDispatch) => {
    waitingPages.clear();
    dispatch(deeplink.actions.dropDeeplinkPage());
  };
