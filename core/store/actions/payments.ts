import { createAction } from '@reduxjs/toolkit';
import type { EPaymentType } from '../../domain/enums/payments';
import type { AppliedGiftCard, GiftCardWithNotice } from '../../domain/records/wallet';

/** For an order that is free, or paid at the restaurant (the "location"). */
export const payAtLocation = createAction<{ paymentType: EPaymentType; timestamp: number }>('payments/payAtLocation');
/** Unused. */
export const prepareSavedGiftCardsAction = createAction('payments/prepareSavedGiftCards');
/** If the gift card is already applied to the order, updates its balance. */
export const addGiftCardPrepaid = createAction<GiftCardWithNotice>('payments/addGiftCardPrepaid');
export const giftCardBalanceRefreshed = createAction<AppliedGiftCard>('payments/giftCardBalanceReread');
export const clearNativePaymentData = createAction('payments/clearNativePaymentData');
