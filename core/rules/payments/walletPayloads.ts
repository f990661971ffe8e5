import { roundToCents } from '@corvane/format';
import { EExternalPaymentMethods, EPaymentType } from '../../domain/enums/payments';
import type { TallyResponse } from '../../domain/records/tally';
import type { GatewayKeyResponse, NativePaymentDetails } from '../../domain/records/wallet';
import { isIos } from '../device';
import { fieldAt, isRecord, textAt } from '../values/isRecord';

/** Opens a Google Pay or Apple Pay session at the payment gateway. */
export function assembleInitExternalPaymentRequestPayload(tally: Partial<TallyResponse>, amountToPay: number) {
  const { idempotentId, sellingChannel, fulfillment } = tally;
  return {
    body: {
      idempotentId,
      sellingChannel,
      totalAmount: roundToCents(amountToPay),
      fulfillmentType: fulfillment?.fulfillmentType,
      buttonType: '1',
      buttonColor: '1',
      styles: '',
      billingAddressFormat: '1',
      isPhoneNumberRequired: '1',
      isBillingAddressRequired: '1',
      isEmailRequired: '1',
      responseType: '1',
      isAutoFinalizePayment: true,
    },
    params: {
      paymentMethod: isIos ? EExternalPaymentMethods.APPLE_PAY : EExternalPaymentMethods.GOOGLE_PAY,
      locationId: fulfillment?.storeLocation?.locationId || fulfillment?.locationId,
    },
  };
}

/** Returns the card's details in the format of Google Pay, even for Apple Pay. */
function cardInfoOf({ Attributes }: GatewayKeyResponse): unknown {
  const attribute = (name: string) => Attributes?.find(({ Key }) => Key === name)?.Value;
  // Only Google Pay sends `Raw`.
  const raw = attribute('Raw');
  const googlePay: unknown = typeof raw === 'string' ? JSON.parse(raw) : raw;
  if (isRecord(googlePay)) return fieldAt(googlePay, 'paymentMethodData', 'info');

  const contact = attribute('billingContact');
  return {
    cardNetwork: attribute('cardIssuer'),
    cardDetails: attribute('maskedCardNumber'),
    billingAddress: {
      ...(isRecord(contact) && contact),
      name: [textAt(contact, 'givenName'), textAt(contact, 'familyName')].filter(Boolean).join(' '),
      address1: textAt(contact, 'addressLines', '0'),
    },
  };
}

export function assembleNativePaymentDetails(response: GatewayKeyResponse, sessionKey = ''): NativePaymentDetails {
  if (!response.PaymentKeys?.length) throw new Error('The gateway returned no payment key');
  const card = cardInfoOf(response);
  const billing = (field: string) => textAt(card, 'billingAddress', field) ?? '';
  return {
    paymentKeys: response.PaymentKeys,
    paymentType: isIos ? EPaymentType.APPLE : EPaymentType.GOOGLE,
    cardIssuer: textAt(card, 'cardNetwork') ?? '',
    nameOnCard: billing('name'),
    maskedCardNumber: textAt(card, 'cardDetails') ?? '',
    paymentSession: sessionKey,
    billingAddress: {
      line1: billing('address1'),
      line2: billing('address2'),
      city: billing('locality'),
      stateProvinceCode: billing('administrativeArea'),
      postalCode: billing('postalCode'),
    },
    postalCode: billing('postalCode'),
  };
}
