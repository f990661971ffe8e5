import type { AppliedOffer, TallyErrorMeta } from '@corvane/core';

/** The fees that the fee modal can explain. Each is the first word of its text keys. */
export type FeeKind = 'delivery' | 'service' | 'retail_delivery';

export type BagRouteParams = {
  /** `from` is "REDEEM_DEAL" when the deal flow has just filled the bag, which then announces the discounted item. */
  BAG_SCREEN: { from?: string } | undefined;

  /**
   * Either the `meta` of a refused pricing call, or what the app has found before it. For dishes that are only served at other hours,
   * `formerTime` is the time at which all could still be had, if there was one.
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
    /** Runs on the primary button, after the promo code or the reward has left the bag. */
    handleCheckout: () => void;
    /** Runs on the secondary button. */
    handleAddMore?: () => void;
    /** The reward that leaves the bag when no promo code is applied. */
    redeemedReward?: AppliedOffer;
  };

  /** Without `alertText` the alert says that the payment cannot be processed. */
  STORE_IS_CLOSED_ALERT: { alertText?: string } | undefined;
  ORDERING_DISABLED_MODAL: { phoneNumberFormatted?: string } | undefined;
  FEE_MODAL: { info: FeeKind };
  DELIVERY_ALERT_MODAL: { storeId: string; displayName?: string };
};
