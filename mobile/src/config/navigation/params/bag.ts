import type { AppliedOffer, TallyErrorMeta } from '@corvane/core';

/** The fees that the fee modal can explain. Each value is the first part of its text keys. */
export type FeeKind = 'delivery' | 'service' | 'retail_delivery';

export type BagRouteParams = {
  /**
   * If `from` is "REDEEM_DEAL", the customer has just added a deal's items to the bag. The bag then shows a notice
   * about the discounted item.
   */
  BAG_SCREEN: { from?: string } | undefined;

  /**
   * The page lists the items of the bag that are unavailable or have a new price. If `reason` is "hours", it lists the
   * items that aren't served at the chosen pickup or delivery time. `formerTime` is then the last chosen time at which
   * all items were served.
   */
  BAG_CHANGES:
    | (Pick<TallyErrorMeta, 'unavailableItemsIds' | 'priceChangesItems'> & {
        reason?: 'hours';
        botMessage?: string;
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
     * Runs when the customer presses the primary button, after the promo code or the reward was removed from the bag.
     */
    handleCheckout: () => void;
    /** Runs when the customer presses the secondary button. */
    handleAddMore?: () => void;
    /** The reward to remove from the bag. If a promo code is applied, the promo code is removed instead. */
    redeemedReward?: AppliedOffer;
  };

  /**
   * `alertText` replaces the default text for a closed store. If the store takes no orders for another reason, the
   * alert says this reason instead.
   */
  STORE_IS_CLOSED_ALERT: { alertText?: string } | undefined;
  ORDERING_DISABLED_MODAL: { phoneNumberFormatted?: string } | undefined;
  FEE_MODAL: { info: FeeKind };
  DELIVERY_ALERT_MODAL: { storeId: string; displayName?: string };
};
