export * from './AddNewPaymentItemButton';
export * from './ApplePayButton';
export * from './CreditCard';
export * from './CreditCardDetails';
export * from './GiftCard';
export { checkIsCardExpired, formatCardNumber } from './savedCards';
export * from './WalletPayLogo';
