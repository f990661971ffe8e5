import { randomUuid } from '../crypto/randomUuid';
import { os } from '../device/os';
import { createCallRecorder } from '../standIn/serviceCalls';
import { askToPay, hasWallet, WALLET_CARD } from './walletSheet';

type PricedLine = { label: string; amount: { value: string; currency: string } };

export type ApplePayOrderDetails = { id?: string; displayItems: readonly PricedLine[]; total: PricedLine };

export type ApplePaySheet = {
  canMakePayments(methodsJson: string): Promise<boolean>;
  /** Resolves with the payment data as JSON, and rejects if the customer closes the sheet. */
  show(methodJson: string, details: ApplePayOrderDetails): Promise<string>;
  /** Always call this after `show` has resolved, or else Apple's sheet stays open. */
  complete(status: 'success' | 'failure'): void;
};

const record = createCallRecorder('applePay');

function paymentResponse() {
  const { network, lastDigits, givenName, familyName, street, city, state, postalCode } = WALLET_CARD;
  const header = { transactionId: randomUuid(), publicKeyHash: randomUuid(), ephemeralPublicKey: randomUuid() };
  return {
    token: {
      paymentMethod: { network, displayName: `${network} ${lastDigits}` },
      paymentData: JSON.stringify({ data: randomUuid(), signature: randomUuid(), header, version: 'EC_v1' }),
    },
    billingContact: {
      name: { givenName, familyName },
      postalAddress: { street, city, state, postalCode, country: 'United States', isoCountryCode: 'US' },
    },
  };
}

const standIn: ApplePaySheet = {
  async canMakePayments(methodsJson) {
    record('canMakePayments', methodsJson);
    return hasWallet && methodsJson.includes(`PKPaymentNetwork${WALLET_CARD.network}`);
  },
  async show(methodJson, details) {
    record('show', methodJson, details);
    await askToPay('Apple Pay', details.total.amount.value);
    return JSON.stringify(paymentResponse());
  },
  complete: (status) => record('complete', status),
};

export const applePaySheet = os === 'ios' ? standIn : undefined;
