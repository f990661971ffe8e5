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

/** Options for `addToBag`, for example which lines of the bag count as equal. */
export type AddToBagMeta = LineEqualityOptions & {
  skipAvailabilityCheck?: boolean;
  shouldHideToast?: boolean;
  toastOptions?: BagToastOptions;
  productDisplayName?: string;
};

/**
 * Options for `modifyBagWithUnavailableItems`, which saves an edited bag line, whether its product is available or not.
 */
export type EditLineMeta = LineEqualityOptions & {
  toastOptions?: BagToastOptions;
  /**
   * A copy of the line, made when its product page opened. If a discount has split or merged the line since, the copy
   * helps to find the edited units.
   */
  openedLine?: BagLine;
};

/** A product that the customer adds without opening its page. The app then uses the product's default choices. */
export type QuickAddition = Omit<NewBagLine, 'modifierGroups' | 'childItems'>;

// Each constant is the `type` of an action below. See the action for the constant's meaning.
export const ADD_OFFER_TO_BAG = 'bag/addOfferToBag';
export const CLEAR_OFFERS_FROM_BAG = 'bag/clearOffersFromBag';
export const REMOVE_APPLIED_PROMOCODE = 'bag/removeAppliedPromoCode';
export const GET_BAG_DISCOUNT = 'bag/getBagDiscount';
export const CLEAR_BAG = 'bag/clearBag';
/** The `type` of `clearDiscountToRemove`, which deletes the bag's calculated discount, but keeps the applied offers. */
export const CLEAR_DISCOUNT_TO_REMOVE = 'bag/clearDiscountToRemove';

/** Adds a product to the bag. The listener that does this is in `mobile`. */
export const addToBag = createActionWithMeta<NewBagLine, AddToBagMeta>('bag/addToBag');
/** Adds a product or a combo with its default choices. */
export const addToBagQuick = createAction<QuickAddition>('bag/addToBagQuick');
/** Adds several products to the bag. A listener dispatches `addToBag` for each of them. */
export const addMultipleToBag = createActionWithMeta<NewBagLine[], LineEqualityOptions>('bag/addMultipleToBag');
/**
 * Adds the lines of an earlier order, at the menu's present prices. The app doesn't dispatch this at present: a reorder
 * uses `addMultipleToBag`.
 */
export const addReorderBagItems = createActionWithMeta<NewBagLine[], LineEqualityOptions>('bag/addReorderBagItems');
/**
 * Sets the quantities of condiments in the bag, keyed by product id. The quantity 0 doesn't remove a condiment: for
 * this, use `markItemsToRemove` and `removeMarkedItems`.
 */
export const setCondimentsCount = createActionWithMeta<Record<string, number | undefined>, LineEqualityOptions>(
  'bag/setCondimentsCount',
);
/**
 * Replaces a bag line after the customer has edited it on the product page. Despite the name, also works for available
 * products.
 */
export const modifyBagWithUnavailableItems = createActionWithMeta<BagLineEdit, EditLineMeta>(
  'bag/modifyBagWithUnavailableItems',
);
/**
 * Replaces the bag's lines. Set `forceSet` for lines from the discount calculation. Otherwise, they could start this
 * calculation again, in an endless loop.
 */
export const setBagItems = createActionWithMeta<BagLine[], { forceSet?: boolean }>('bag/setBagItem');
/**
 * Makes the app calculate the bag's discount itself. Only works if `select.bag.isDiscountCalculatedByApp` in `mobile`
 * is true. Otherwise, use `getBagDiscount`.
 */
export const calculateBagDiscountAction = createAction('bag/calculateBagDiscount');
/** Makes the app request the bag's discount from the back end. */
export const getBagDiscount = createAction(GET_BAG_DISCOUNT);
/** Adds an offer to the bag's `appliedDiscounts`. Doesn't check whether the customer can use the offer. */
export const addOfferToBagAction = createAction<AppliedOffer>(ADD_OFFER_TO_BAG);
/**
 * Deletes all offers in `appliedDiscounts`, but not `appliedPromoCode`. To delete the promo code, too, also dispatch
 * `removeAppliedPromoCode`.
 */
export const clearOffersFromBagAction = createAction(CLEAR_OFFERS_FROM_BAG);
/**
 * Deletes `appliedPromoCode`, but not the code's offer in `appliedDiscounts`. To remove both, use
 * `removeOfferFromBagAction`.
 */
export const removeAppliedPromoCode = createAction(REMOVE_APPLIED_PROMOCODE);
/**
 * Keeps a promo code that was entered before the sign-in. Dispatched if the back end says that this code is already
 * applied.
 */
export const guestPromoCodeConfirmed = createAction('bag/guestsCodeHeld');
/** Removes a promo code that was entered before the sign-in. Dispatched if the back end now rejects the code. */
export const guestPromoCodeRejected = createAction<PromoCodeError>('bag/promoCodeRefused');
/** Removes all dishes and offers from the bag, but not the promo code. */
export const clearBag = createAction(CLEAR_BAG);
/**
 * Clears inputs in checkout, such as the tip. Reducers must also clear them at `logoutSuccess`, because a sign-out
 * doesn't dispatch this action.
 */
export const checkoutClearInputs = createAction('bag/checkoutClearInputs');
/**
 * Stores checkout inputs, such as contact details. Dispatch this only in checkout. Otherwise, the inputs of a sent
 * order could stay for the next order.
 */
export const updateCustomerInfo = createAction<Partial<CheckoutInputs>>('bag/updateCustomerInfo');
/** Empties the bag's calculated discount, but keeps the applied offers. */
export const clearDiscountToRemove = createAction(CLEAR_DISCOUNT_TO_REMOVE);
/**
 * Reports that the pickup or delivery time has changed. Not used at present. To change the time, use
 * `setFulfillmentTimeAction`.
 */
export const changeOrderTimeAction = createAction('bag/changeOrderTime');
