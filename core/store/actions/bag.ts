import type { ToastShowParams } from '@corvane/platform';
import { createAction } from '@reduxjs/toolkit';
import type { PromoCodeError } from '../../domain/records/apiError';
import type { BagLine, NewBagLine } from '../../domain/records/bagLine';
import type { AppliedOffer } from '../../domain/records/offer';
import type { LineEqualityOptions } from '../../rules/bag/lineEquality';
import type { BagLineEdit } from '../../rules/bag/modifyBagData';
import type { CheckoutInputs } from '../state/bag';
import { createActionWithMeta } from './createActionWithMeta';

/** With `isHidden`, there is no toast. */
export type BagToastOptions = ToastShowParams & { isHidden?: boolean };

export type AddToBagMeta = LineEqualityOptions & {
  skipAvailabilityCheck?: boolean;
  shouldHideToast?: boolean;
  toastOptions?: BagToastOptions;
  productDisplayName?: string;
};

export type EditLineMeta = LineEqualityOptions & {
  toastOptions?: BagToastOptions;
  /** The line when its page opened. If a discount has split or merged the line since, this copy helps to find it. */
  openedLine?: BagLine;
};

/** Gets the product's default choices, because the customer doesn't open its page. */
export type QuickAddition = Omit<NewBagLine, 'modifierGroups' | 'childItems'>;

// Each constant is the `type` of an action below.
export const ADD_OFFER_TO_BAG = 'bag/addOfferToBag';
export const CLEAR_OFFERS_FROM_BAG = 'bag/clearOffersFromBag';
export const REMOVE_APPLIED_PROMOCODE = 'bag/removeAppliedPromoCode';
export const GET_BAG_DISCOUNT = 'bag/getBagDiscount';
export const CLEAR_BAG = 'bag/clearBag';
export const CLEAR_DISCOUNT_TO_REMOVE = 'bag/clearDiscountToRemove';

/** The listener that adds the product is in `mobile`. */
export const addToBag = createActionWithMeta<NewBagLine, AddToBagMeta>('bag/addToBag');
export const addToBagQuick = createAction<QuickAddition>('bag/addToBagQuick');
/** A listener dispatches `addToBag` for each product. */
export const addMultipleToBag = createActionWithMeta<NewBagLine[], LineEqualityOptions>('bag/addMultipleToBag');
/** Unused. A reorder uses `addMultipleToBag`. */
export const addReorderBagItems = createActionWithMeta<NewBagLine[], LineEqualityOptions>('bag/addReorderBagItems');
/** By product id. To remove a condiment, use `markItemsToRemove` and `removeMarkedItems`, not the quantity 0. */
export const setCondimentsCount = createActionWithMeta<Record<string, number | undefined>, LineEqualityOptions>(
  'bag/setCondimentsCount',
);
/** Replaces a line after an edit. Despite the name, also works for available products. */
export const modifyBagWithUnavailableItems = createActionWithMeta<BagLineEdit, EditLineMeta>(
  'bag/modifyBagWithUnavailableItems',
);
/** `forceSet` starts no new discount calculation, which would loop endlessly. It also keeps equal ids of lines. */
export const setBagItems = createActionWithMeta<BagLine[], { forceSet?: boolean }>('bag/setBagItem');
/** Only works if `select.bag.isDiscountCalculatedByApp` in `mobile` is true. Otherwise, use `getBagDiscount`. */
export const calculateBagDiscountAction = createAction('bag/calculateBagDiscount');
/** Requests the discount from the back end. */
export const getBagDiscount = createAction(GET_BAG_DISCOUNT);
/** Doesn't check whether the customer can use the offer. */
export const addOfferToBagAction = createAction<AppliedOffer>(ADD_OFFER_TO_BAG);
/** Keeps `appliedPromoCode`. To delete the promo code, too, also dispatch `removeAppliedPromoCode`. */
export const clearOffersFromBagAction = createAction(CLEAR_OFFERS_FROM_BAG);
/** Keeps the code's offer in `appliedDiscounts`. To remove both, use `removeOfferFromBagAction`. */
export const removeAppliedPromoCode = createAction(REMOVE_APPLIED_PROMOCODE);
/** Keeps a promo code from before the sign-in, because the back end says that it is already applied. */
export const guestPromoCodeConfirmed = createAction('bag/guestsCodeHeld');
/** Removes a promo code from before the sign-in, because the back end now rejects it. */
export const guestPromoCodeRejected = createAction<PromoCodeError>('bag/promoCodeRefused');
/** Keeps the promo code. */
export const clearBag = createAction(CLEAR_BAG);
/** Reducers must also clear these inputs at `logoutSuccess`, because a sign-out doesn't dispatch this action. */
export const checkoutClearInputs = createAction('bag/checkoutClearInputs');
/** Only dispatch this in checkout. Otherwise, the inputs of a sent order could stay for the next order. */
export const updateCustomerInfo = createAction<Partial<CheckoutInputs>>('bag/updateCustomerInfo');
/** Deletes the calculated discount, but keeps the applied offers. */
export const clearDiscountToRemove = createAction(CLEAR_DISCOUNT_TO_REMOVE);
/** Unused. To change the time, use `setFulfillmentTimeAction`. */
export const changeOrderTimeAction = createAction('bag/changeOrderTime');
