import { randomUuid } from '../crypto/randomUuid';
import { createCallRecorder } from '../standIn/serviceCalls';
import { askToPay, hasWallet, WALLET_CARD } from './walletSheet';

export type GooglePayRequest = {
  cardPaymentMethod: {
    tokenizationSpecification: { type: string; gateway?: string; gatewayMerchantId?: string };
    allowedCardNetworks: readonly string[];
    allowedCardAuthMethods: readonly string[];
  };
  transaction: { totalPrice?: string; totalPriceStatus: string; currencyCode: string };
  merchantName?: string;
};

const record = createCallRecorder('googlePay');

function paymentDocument(withBillingAddress: boolean) {
  const { network, lastDigits, givenName, familyName, postalCode } = WALLET_CARD;
  const token = { signature: randomUuid(), protocolVersion: 'ECv2', signedMessage: randomUuid() };
  return {
    paymentMethodData: {
      type: 'CARD',
      description: `${network} •••• ${lastDigits}`,
      info: {
        cardNetwork: network.toUpperCase(),
        cardDetails: lastDigits,
        billingAddress: withBillingAddress ? { name: `${givenName} ${familyName}`, postalCode } : undefined,
      },
      tokenizationData: { type: 'PAYMENT_GATEWAY', token: JSON.stringify(token) },
    },
  };
}

/** A stand-in, whose payment tokens only the sandbox accepts. */
export const RNGooglePayClient = {
  ENVIRONMENT_TEST: 3,
  ENVIRONMENT_PRODUCTION: 1,
  setEnvironment: (environment: number) => record('setEnvironment', environment),

  async isReadyToPay(networks: readonly string[], authMethods: readonly string[], needsBillingAddress: boolean) {
    record('isReadyToPay', networks, authMethods, needsBillingAddress);
    return hasWallet && networks.includes(WALLET_CARD.network.toUpperCase());
  },

  /** Resolves with the payment data as JSON, and rejects if the customer cancels. */
  async requestPayment(request: GooglePayRequest, needsBillingAddress: boolean): Promise<string> {
    record('requestPayment', request, needsBillingAddress);
    await askToPay('Google Pay', request.transaction.totalPrice);
    return JSON.stringify(paymentDocument(needsBillingAddress));
  },
};
