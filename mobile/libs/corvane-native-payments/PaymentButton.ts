import { os } from '@corvane/platform';
import { ApplePaymentButton } from './ApplePaymentButton';
import { GooglePaymentButton } from './GooglePaymentButton';

/** The button of the phone's wallet; nothing, where the wallet cannot pay. */
export const PaymentButton = os === 'ios' ? ApplePaymentButton : GooglePaymentButton;
