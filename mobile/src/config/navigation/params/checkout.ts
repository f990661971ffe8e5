import type { CallError, StoreInfo } from '@corvane/core';

export type CheckoutRouteParams = {
  CHECKOUT: { showAsapTime?: boolean } | undefined;
  CHECKOUT_ERROR_MODAL: {
    paymentError?: Partial<
      Pick<CallError, 'status' | 'data' | 'isUnsent' | 'isNotPlaced' | 'isOutcomeUnknown' | 'isSignedOut'>
    >;
    /** The text that replaces the back end's message. At Nobix, only used for the error codes in `OrderErrorCodes`. */
    errorSubtitle?: string;
    /** True if the app is still checking whether an order was placed. The modal can then tell this to the customer. */
    hasPendingOrder?: boolean;
    /**
     * The new balance in dollars if a gift card was topped up for this order. The error message then mentions the
     * balance.
     */
    reloadedBalance?: number;
    /**
     * The order's total in dollars after its price has changed. If set, the modal shows this total instead of an error.
     */
    newTotal?: number;
  };
  FAR_AWAY_MODAL: {
    store: StoreInfo;
    userLatestCoordinates: { latitude: number; longitude: number };
    handleCheckout?: () => void;
    goToLocationScreen?: () => void;
  };
};
