import type { CallError, StoreInfo } from '@corvane/core';

export type CheckoutRouteParams = {
  CHECKOUT: { showAsapTime?: boolean } | undefined;
  CHECKOUT_ERROR_MODAL: {
    paymentError?: Partial<
      Pick<CallError, 'status' | 'data' | 'isUnsent' | 'isNotPlaced' | 'isOutcomeUnknown' | 'isSignedOut'>
    >;
    /** The text that replaces the back end's message for some errors. */
    errorSubtitle?: string;
    /**
     * True if there is a pending order: it was sent, and the app doesn't know yet whether it was placed. The app keeps
     * checking, and doesn't place it twice. After a sign-out this is false, because the app can't check any more.
     */
    hasPendingOrder?: boolean;
    /** The gift card's balance in dollars after it was topped up for this order. */
    reloadedBalance?: number;
    /**
     * The order's new total in dollars. If it is set, the modal isn't about an error: it asks the customer to check the
     * new total before paying.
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
