import { createAction } from '@reduxjs/toolkit';
import type { EPaymentType } from '../../domain/enums/payments';
import type { AppliedGiftCard, PrepaidGiftCard } from '../../domain/records/wallet';

export const payAtLocation = createAction<{ paymentType: EPaymentType; timestamp: number }>('payments/payAtLocation');
export const prepareSavedGiftCardsAction = createAction('payments/prepareSavedGiftCards');
export const addGiftCardPrepaid = createAction<PrepaidGiftCard>('payments/addGiftCardPrepaid');
/** Updates the balance of a gift card that is already applied to the order. */
export const giftCardBalanceRefreshed = createAction<AppliedGiftCard>('payments/giftCardBalanceReread');
export const clearNativePaymentData = createAction('payments/clearNativePaymentData');
