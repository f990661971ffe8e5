// Don't change the enums' values, because Google Pay, Apple Pay and the back end expect them.

export enum ECardNetworks {
  DISCOVER = 'DISCOVER',
  JCB = 'JCB',
  AMEX = 'AMEX',
  MASTERCARD = 'MASTERCARD',
  VISA = 'VISA',
}

export enum ECardDisplayNames {
  /** Matches the back end's card type, which the app converts to capitals first. */
  AMERICANEXPRESS = 'AMERICANEXPRESS',
  /** Sent as the card's issuer when customers top up a gift card with the phone's wallet. */
  AMERICAN_EXPRESS_DISPLAY_NAME = 'AmericanExpress',
}

export enum ECardAuthMethods {
  PAN_ONLY = 'PAN_ONLY',
  CRYPTOGRAM_3DS = 'CRYPTOGRAM_3DS',
}

export enum EWalletPaymentType {
  PAYMENT_GATEWAY = 'PAYMENT_GATEWAY',
}

export enum ECountryCodes {
  US = 'US',
}

export enum PaymentMethodNameEnum {
  AndroidPay = 'android-pay',
  ApplePay = 'apple-pay',
}

export const ALLOWED_CARD_AUTH_METHODS = Object.values(ECardAuthMethods);
export const IF_BILLING_ADDRESS_REQUIRED = true;

export const DISABLED_BUTTON_OPACITY = 0.5;
export const BUTTON_BORDER_RADIUS = 24;
export const BUTTON_BORDER_RADIUS_ZERO = 0;

/** Unused. @public */
export enum SupportedNetworkEnum {
  Amex = 'amex',
  Bancontact = 'bancontact',
  CartesBancaires = 'cartesBancaires',
  ChinaUnionPay = 'chinaUnionPay',
  Dankort = 'dankort',
  Discover = 'discover',
  Eftpos = 'eftpos',
  Electron = 'electron',
  Elo = 'elo',
  Girocard = 'girocard',
  Interac = 'interac',
  Jcb = 'jcb',
  Mada = 'mada',
  Maestro = 'maestro',
  Mastercard = 'masterCard',
  Mir = 'mir',
  PrivateLabel = 'privateLabel',
  Visa = 'visa',
  Vpay = 'vPay',
}
