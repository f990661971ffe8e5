import { AccountType } from '@corvane/core';
import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { EWalletEventTypes } from '../vocabulary/parameterValues';

const WALLET_TYPES: Partial<Record<string, EWalletEventTypes>> = {
  [AccountType.CARD]: EWalletEventTypes.CREDIT,
  [AccountType.GIFT_CARD]: EWalletEventTypes.GIFT,
};

const walletLogger = (action: string) => (accountType: AccountType, section: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.WALLET, {
    wallet_action: action,
    wallet_type: WALLET_TYPES[accountType] ?? '',
    wallet_section: section,
  });

/** `section` tells where, such as "Checkout". */
export const logAddWalletEvent = walletLogger('Add');
export const logEditWalletEvent = walletLogger('Edit');
export const logRemoveWalletEvent = (accountType: AccountType) => walletLogger('Remove')(accountType, 'Account');

/** Such as "VISA" or "GIFT_CARD". Also call `logAddWalletEvent`, which logs where the card was added. */
export const logAddCreditCardEvent = (creditType?: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ADD_NEW_CREDIT_CARD, {
    category: 'wallet',
    action: 'add new credit card',
    label: 'save',
    credit_type: creditType,
  });
