import type { AppliedOffer, TallyErrorMeta } from '@corvane/core';

/** The modal's text keys begin with these values, such as `deliveryModal.header`. */
export type FeeKind = 'delivery' | 'service' | 'retail_delivery';

export type BagRouteParams = {
  /** With "REDEEM_DEAL", the bag can show a notice about the item that the deal has discounted. */
  BAG_SCREEN: { from?: string } | undefined;

  BAG_CHANGES:
    | (Pick<TallyErrorMeta, 'unavailableItemsIds' | 'priceChangesItems'> & {
        /** "hours": the items aren't available at the chosen pickup or delivery time. */
        reason?: 'hours';
        /** Shown above the disabled checkout button. */
        botMessage?: string;
        /** By closing the page, the customer returns to this time, at which all items are available. */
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
    /** Called by the button with `confirmButtonText`, after the promo code or reward was removed from the bag. */
    handleCheckout: () => void;
    /** Called by the button with `cancelButtonText`. */
    handleAddMore?: () => void;
    /** Removed before `handleCheckout`, unless there is a promo code, which is removed instead. */
    redeemedReward?: AppliedOffer;
  };

  /** `alertText` is only shown if the restaurant is closed. */
  STORE_IS_CLOSED_ALERT: { alertText?: string } | undefined;
  ORDERING_DISABLED_MODAL: { phoneNumberFormatted?: string } | undefined;
  FEE_MODAL: { info: FeeKind };
  DELIVERY_ALERT_MODAL: { storeId: string; displayName?: string };
};
