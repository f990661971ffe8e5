import { os } from '@corvane/platform';
import { ApplePaymentButton } from './ApplePaymentButton';
import { GooglePaymentButton } from './GooglePaymentButton';

/** The pay button of the phone's wallet. It renders nothing if the wallet can't pay. */
export const PaymentButton = os === 'ios' ? ApplePaymentButton : GooglePaymentButton;
