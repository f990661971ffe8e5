import { os } from '@corvane/platform';
import { ApplePaymentButton } from './ApplePaymentButton';
import { GooglePaymentButton } from './GooglePaymentButton';

/** Renders nothing if the phone's wallet can't pay. */
export const PaymentButton = os === 'ios' ? ApplePaymentButton : GooglePaymentButton;
