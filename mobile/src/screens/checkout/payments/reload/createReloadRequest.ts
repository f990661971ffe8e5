import {
  EPaymentType,
  type GiftCardReloadPayment,
  type GiftCardReloadRequest,
  type RootState,
  textAt,
  type WalletPaymentData,
} from '@corvane/core';
import { getNationalPhoneNumber } from '@corvane/format';
import { os } from '@corvane/platform';
import { ECardDisplayNames, ECardNetworks } from '../../../../../libs/corvane-native-payments/walletConstants';
import { BuildConfig } from '../../../../config/BuildConfig';
import type { ChosenCard } from '../../../../config/navigation/params/payments';
import { select } from '../../../../store/select/select';
import { PHONE_WALLET } from '../order/phoneWallet';

export function createCardReloadPayment(card: ChosenCard, amount: number): GiftCardReloadPayment {
  const { sessionKey = '', cardType = '', maskedCardNumber = '', token, postalCode = '' } = card;
  return {
    // Here, `WALLET` means a credit card, not Google Pay or Apple Pay.
    paymentType: EPaymentType.WALLET,
    paymentKeys: [sessionKey],
    sessionKey,
    cardHolderName: '',
    cardIssuer: cardType,
    maskedCardNumber,
    cardToken: token,
    amount,
    description: '',
    billingPostalCode: postalCode,
  };
}

/** For example, returns "Visa" for "VISA". */
function issuerOf(network = ''): string {
  if (network.toUpperCase() === ECardNetworks.AMEX) return ECardDisplayNames.AMERICAN_EXPRESS_DISPLAY_NAME;
  return network.charAt(0).toUpperCase() + network.slice(1).toLowerCase();
}

function googlePayFields(wallet: WalletPaymentData) {
  const text = (...path: string[]) => textAt(wallet, ...path);
  return {
    cardIssuer: issuerOf(text('cardNetwork')),
    maskedCardNumber: text('cardDetails'),
    cardHolderName: text('name') ?? '',
    description: text('description') ?? '',
    cardToken: text('cardData'),
    billingPostalCode: text('postalCode'),
    data: text('googlePayInfo', 'signedMessage'),
    signature: text('googlePayInfo', 'signature'),
  };
}

function applePayFields(wallet: WalletPaymentData) {
  const contact = (field: string) => textAt(wallet, 'attributes', 'billingContact', field);
  const token = (...path: string[]) => textAt(wallet, 'applePayInfo', ...path);
  return {
    cardIssuer: issuerOf(textAt(wallet, 'attributes', 'cardIssuer')),
    maskedCardNumber: textAt(wallet, 'attributes', 'maskedCardNumber'),
    cardHolderName: `${contact('givenName') ?? ''} ${contact('familyName') ?? ''}`,
    description: '',
    cardToken: '',
    billingPostalCode: contact('postalCode'),
    data: token('data'),
    signature: token('signature'),
    header: {
      transactionId: token('header', 'transactionId'),
      publicKeyHash: token('header', 'publicKeyHash'),
      ephemeralPublicKey: token('header', 'ephemeralPublicKey'),
    },
    version: token('version'),
    decryptAlias: token('decryptAlias') ?? BuildConfig.APPLE_MERCHANT_ID,
  };
}

export const createWalletReloadPayment = (wallet: WalletPaymentData, amount: number): GiftCardReloadPayment => ({
  paymentType: PHONE_WALLET.paymentType,
  paymentKeys: [''],
  sessionKey: '',
  amount,
  ...(os === 'ios' ? applePayFields(wallet) : googlePayFields(wallet)),
});

/** `number` is the gift card's number, not the amount. */
export function createReloadRequest(
  state: RootState,
  number: string,
  payment: GiftCardReloadPayment,
): GiftCardReloadRequest {
  const { email = '', preferences } = select.user.userDetails(state);
  return {
    customerId: select.user.customerId(state),
    'corv-channel': os === 'ios' ? 'MOBIOS' : 'MOBAND',
    // These are placeholders, which the endpoint `reloadGiftCard` replaces.
    deviceInfo: { deviceIdentifier: '', ipAddress: '' },
    payments: [payment],
    giftCard: { number },
    purchaseInfo: {
      name: select.user.name(state),
      email,
      phoneNumber: getNationalPhoneNumber(select.user.activePhone(state)),
      postalCode: preferences?.postalCode ?? '',
    },
  };
}
