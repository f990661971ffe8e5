import type { CallError, StoreInfo } from '@corvane/core';

export type CheckoutRouteParams = {
  CHECKOUT: { showAsapTime?: boolean } | undefined;
  CHECKOUT_ERROR_MODAL: {
    paymentError?: Partial<
      Pick<CallError, 'status' | 'data' | 'isUnsent' | 'isNotPlaced' | 'isOutcomeUnknown' | 'isSignedOut'>
    >;
    /** Replaces the back end's message. At Nobix, only for the error codes in `OrderErrorCodes`. */
    errorSubtitle?: string;
    /** True while the app is still checking whether an order was placed. */
    hasPendingOrder?: boolean;
    /** In dollars, if a gift card was topped up for this order. The message then mentions it. */
    reloadedBalance?: number;
    /** In dollars, after the price has changed. The modal then shows this total instead of an error. */
    newTotal?: number;
  };
  FAR_AWAY_MODAL: {
    store: StoreInfo;
    userLatestCoordinates: { latitude: number; longitude: number };
    handleCheckout?: () => void;
    goToLocationScreen?: () => void;
  };
};
