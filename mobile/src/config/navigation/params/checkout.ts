import type { CallError, StoreInfo } from '@corvane/core';

export type CheckoutRouteParams = {
  CHECKOUT: { showAsapTime?: boolean } | undefined;
  CHECKOUT_ERROR_MODAL: {
    paymentError?: Partial<
      Pick<CallError, 'status' | 'data' | 'isUnsent' | 'isNotPlaced' | 'isOutcomeUnknown' | 'isSignedOut'>
    >;
    /** The text that the pay section has worked out for the error. */
    errorSubtitle?: string;
    /** An order may have been placed, and the app keeps a further one from being a second. After a sign-out it can't. */
    hasPendingOrder?: boolean;
    /** What the gift card held after it had been reloaded for this order, in dollars. */
    reloadedBalance?: number;
    /** In dollars, when that is all that stood in the way of the order. */
    newTotal?: number;
  };
  FAR_AWAY_MODAL: {
    store: StoreInfo;
    userLatestCoordinates: { latitude: number; longitude: number };
    handleCheckout?: () => void;
    goToLocationScreen?: () => void;
  };
};
