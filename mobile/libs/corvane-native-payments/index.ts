export { getGooglePaymentData, isGooglePayReady } from './googlePay';
export { initPayment } from './initPayment';
export { PaymentButton } from './PaymentButton';
