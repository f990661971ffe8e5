import { fieldAt, textAt, type WalletPaymentData } from '@corvane/core';

// Don't rename the fields of the payment data. The payment gateway needs these names, and TypeScript can't check them.

/** Throws if the result contains no token. */
export function generateGooglePaymentData(resultText: string): WalletPaymentData {
  const method = fieldAt(JSON.parse(resultText), 'paymentMethodData');
  const tokenText = textAt(method, 'tokenizationData', 'token');
  if (!tokenText) throw new Error('Google Pay answered without a token');
  const token: unknown = JSON.parse(tokenText);

  return {
    attributes: { Raw: resultText },
    cardData: tokenText,
    googlePayInfo: {
      signature: textAt(token, 'signature'),
      protocolVersion: textAt(token, 'protocolVersion'),
      signedMessage: textAt(token, 'signedMessage') ?? '',
    },
    postalCode: textAt(method, 'info', 'billingAddress', 'postalCode') ?? '',
    name: textAt(method, 'info', 'billingAddress', 'name') ?? '',
    description: textAt(method, 'description') ?? '',
    cardDetails: textAt(method, 'info', 'cardDetails'),
    cardNetwork: textAt(method, 'info', 'cardNetwork'),
  };
}

export function generateApplePaymentData(response: object): WalletPaymentData {
  const tokenText = textAt(response, 'token', 'paymentData');
  const address = (field: string) => textAt(response, 'billingContact', 'postalAddress', field);
  const name = (field: string) => textAt(response, 'billingContact', 'name', field);
  const street = address('street');

  return {
    attributes: {
      cardIssuer: textAt(response, 'token', 'paymentMethod', 'network'),
      maskedCardNumber: textAt(response, 'token', 'paymentMethod', 'displayName'),
      billingContact: {
        addressLines: street ? [street] : [],
        administrativeArea: address('state'),
        country: address('country'),
        countryCode: address('isoCountryCode'),
        givenName: name('givenName'),
        familyName: name('familyName'),
        locality: address('city'),
        postalCode: address('postalCode'),
        subAdministrativeArea: address('subAdministrativeArea'),
        subLocality: address('subLocality'),
      },
    },
    cardData: tokenText,
    applePayInfo: tokenText ? JSON.parse(tokenText) : null,
    postalCode: address('postalCode'),
  };
}
