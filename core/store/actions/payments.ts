import { createAction } from '@reduxjs/toolkit';
import type { EPaymentType } from '../../domain/enums/payments';
import type { AppliedGiftCard, GiftCardWithNotice } from '../../domain/records/wallet';

/** Sends an order that isn't paid in the app: a free order, or one that is paid at the restaurant (the "location"). */
export const payAtLocation = createAction<{ paymentType: EPaymentType; timestamp: number }>('payments/payAtLocation');
/**
 * Applies the customer's saved gift cards to the order, to prepare its payment. Not used in the app, but a part of this
 * package's public API.
 */
export const prepareSavedGiftCardsAction = createAction('payments/prepareSavedGiftCards');
/** Applies a gift card (a prepaid card) to the order. If the card is already applied, updates its balance. */
export const addGiftCardPrepaid = createAction<GiftCardWithNotice>('payments/addGiftCardPrepaid');
/** Updates the balance of a gift card that is already applied to the order. */
export const giftCardBalanceRefreshed = createAction<AppliedGiftCard>('payments/giftCardBalanceReread');
/** Deletes the app's stored data of a payment with Apple Pay or Google Pay. */
export const clearNativePaymentData = createAction('payments/clearNativePaymentData');
