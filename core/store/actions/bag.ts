import type { ToastShowParams } from '@corvane/platform';
import { createAction } from '@reduxjs/toolkit';
import type { PromoCodeError } from '../../domain/records/apiError';
import type { BagLine, NewBagLine } from '../../domain/records/bagLine';
import type { AppliedOffer } from '../../domain/records/offer';
import type { LineEqualityOptions } from '../../rules/bag/lineEquality';
import type { BagLineEdit } from '../../rules/bag/modifyBagData';
import type { CheckoutInputs } from '../state/bag';
import { createActionWithMeta } from './createActionWithMeta';

/** Options for the toast that tells the customer about a change of the bag. With `isHidden`, there is no toast. */
export type BagToastOptions = ToastShowParams & { isHidden?: boolean };

/** Options for `addToBag`. */
export type AddToBagMeta = LineEqualityOptions & {
  skipAvailabilityCheck?: boolean;
  shouldHideToast?: boolean;
  toastOptions?: BagToastOptions;
  productDisplayName?: string;
};

/** Options for `modifyBagWithUnavailableItems`. */
export type EditLineMeta = LineEqualityOptions & {
  toastOptions?: BagToastOptions;
  /** The line as it was when the customer opened its product page. A discount may have split or merged it since. */
  openedLine?: BagLine;
};

/** A product that is added to the bag without its product page, so the customer has chosen no modifiers. */
export type QuickAddition = Omit<NewBagLine, 'modifierGroups' | 'childItems'>;

// The types of some of the actions below.
export const ADD_OFFER_TO_BAG = 'bag/addOfferToBag';
export const CLEAR_OFFERS_FROM_BAG = 'bag/clearOffersFromBag';
export const REMOVE_APPLIED_PROMOCODE = 'bag/removeAppliedPromoCode';
export const GET_BAG_DISCOUNT = 'bag/getBagDiscount';
export const CLEAR_BAG = 'bag/clearBag';
export const CLEAR_DISCOUNT_TO_REMOVE = 'bag/clearDiscountToRemove';

/** Adds a product to the bag. The listener that does this is in `mobile`. */
export const addToBag = createActionWithMeta<NewBagLine, AddToBagMeta>('bag/addToBag');
/** Adds a product or a combo with its default choices. */
export const addToBagQuick = createAction<QuickAddition>('bag/addToBagQuick');
/** Adds several products to the bag, by one `addToBag` for each. */
export const addMultipleToBag = createActionWithMeta<NewBagLine[], LineEqualityOptions>('bag/addMultipleToBag');
/**
 * Adds the lines of an earlier order, at the menu's present prices. The app doesn't dispatch this at present: a reorder
 * uses `addMultipleToBag`.
 */
export const addReorderBagItems = createActionWithMeta<NewBagLine[], LineEqualityOptions>('bag/addReorderBagItems');
/**
 * Sets how many units of each condiment are in the bag. The payload contains the counts by product id. A count of 0
 * leaves one unit in the bag: to remove a condiment, remove its lines.
 */
export const setCondimentsCount = createActionWithMeta<Record<string, number | undefined>, LineEqualityOptions>(
  'bag/setCondimentsCount',
);
/**
 * Replaces one line of the bag after the customer has edited it on its product page. The product can also be
 * unavailable.
 */
export const modifyBagWithUnavailableItems = createActionWithMeta<BagLineEdit, EditLineMeta>(
  'bag/modifyBagWithUnavailableItems',
);
/**
 * Replaces the bag's lines. Each line whose id is missing or already used gets a new id. With `forceSet`, the lines are
 * stored unchanged. Use `forceSet` to store the prices of a calculated discount. Otherwise the app could calculate the
 * discount again and again.
 */
export const setBagItems = createActionWithMeta<BagLine[], { forceSet?: boolean }>('bag/setBagItem');
/**
 * Makes the app calculate the bag's discount itself. This only works if `isDiscountCalculatedByApp` is true. Otherwise,
 * use `getBagDiscount`.
 */
export const calculateBagDiscountAction = createAction('bag/calculateBagDiscount');
/** Makes the app request the bag's discount from the back end. */
export const getBagDiscount = createAction(GET_BAG_DISCOUNT);
/** Applies an offer to the bag. */
export const addOfferToBagAction = createAction<AppliedOffer>(ADD_OFFER_TO_BAG);
/** Removes all offers from the bag. `appliedPromoCode` stays. */
export const clearOffersFromBagAction = createAction(CLEAR_OFFERS_FROM_BAG);
/**
 * Deletes only `appliedPromoCode`. If the code's offer is also in `appliedDiscounts`, it stays there. To remove both,
 * use `removeOfferFromBagAction`.
 */
export const removeAppliedPromoCode = createAction(REMOVE_APPLIED_PROMOCODE);
/** Dispatched after a sign-in if the promo code that the customer entered as a guest already applies to the member. */
export const guestPromoCodeConfirmed = createAction('bag/guestsCodeHeld');
/** Dispatched after a sign-in if the back end rejects the promo code that the customer entered as a guest. */
export const guestPromoCodeRejected = createAction<PromoCodeError>('bag/promoCodeRefused');
/** Removes all dishes and offers from the bag, but not the promo code. */
export const clearBag = createAction(CLEAR_BAG);
/**
 * Clears what the customer has entered or chosen in checkout, for example after an order. Each slice that stores such
 * values must clear them on this action and on `logoutSuccess`.
 */
export const checkoutClearInputs = createAction('bag/checkoutClearInputs');
/**
 * Changes what the customer has entered in checkout. Dispatch this only in checkout, because it also tells the app that
 * the customer has opened checkout.
 */
export const updateCustomerInfo = createAction<Partial<CheckoutInputs>>('bag/updateCustomerInfo');
/** Deletes the calculated discount. The offers stay applied. */
export const clearDiscountToRemove = createAction(CLEAR_DISCOUNT_TO_REMOVE);
/** Not used at present. To change the pickup or delivery time, use `setFulfillmentTimeAction`. */
export const changeOrderTimeAction = createAction('bag/changeOrderTime');
