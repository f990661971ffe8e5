import type { CallError, StoreInfo } from '@corvane/core';

export type CheckoutRouteParams = {
  CHECKOUT: { showAsapTime?: boolean } | undefined;
  CHECKOUT_ERROR_MODAL: {
    paymentError?: Partial<Pick<CallError, 'status' | 'data' | 'isUnsent'>>;
    /** The text that the pay section has worked out for the error. */
    errorSubtitle?: string;
    /** A sign-out has made the app forget the order, so it could not keep a further one from being a second. */
    isForgotten?: boolean;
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
