import type { AppliedOffer, TallyErrorMeta } from '@corvane/core';

/**
 * The fees that the fee modal can explain. The modal's text keys begin with these values, such as
 * `deliveryModal.header`.
 */
export type FeeKind = 'delivery' | 'service' | 'retail_delivery';

export type BagRouteParams = {
  /** If `from` is "REDEEM_DEAL", the bag can show a notice about the item that the deal has discounted. */
  BAG_SCREEN: { from?: string } | undefined;

  /** The page that lists the bag's unavailable items and new prices. */
  BAG_CHANGES:
    | (Pick<TallyErrorMeta, 'unavailableItemsIds' | 'priceChangesItems'> & {
        /** If "hours", the page lists the items that aren't available at the chosen pickup or delivery time. */
        reason?: 'hours';
        /** The text at the bottom of the page, above the disabled checkout button. */
        botMessage?: string;
        /**
         * The previous pickup or delivery time, for which all items are available. By closing the page, the customer
         * can return to this time.
         */
        formerTime?: string;
      })
    | undefined;

  DEALS_ALERT: { handleCheckout?: () => void } | undefined;
  APPLIED_PROMO_EXPIRED_ALERT: {
    dealTitle: string;
    dealSubTitle: string;
    description: string;
    cancelButtonText: string;
    confirmButtonText: string;
    /**
     * Called when the customer presses the button with `confirmButtonText`. Before the call, the alert removes the
     * promo code or reward from the bag.
     */
    handleCheckout: () => void;
    /** Called when the customer presses the button with `cancelButtonText`, for example to add more items. */
    handleAddMore?: () => void;
    /**
     * The reward that the alert removes before it calls `handleCheckout`. If a promo code is applied, the alert removes
     * the code instead.
     */
    redeemedReward?: AppliedOffer;
  };

  /**
   * Tells the customer why the restaurant takes no orders. For reasons other than "closed", the alert ignores
   * `alertText` and shows its own text.
   */
  STORE_IS_CLOSED_ALERT: { alertText?: string } | undefined;
  ORDERING_DISABLED_MODAL: { phoneNumberFormatted?: string } | undefined;
  FEE_MODAL: { info: FeeKind };
  DELIVERY_ALERT_MODAL: { storeId: string; displayName?: string };
};
