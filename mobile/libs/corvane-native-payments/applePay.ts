import { ECurrencyCodes } from '@corvane/core';
import type { ApplePayOrderDetails } from '@corvane/platform';
import { defaultMerchants, supportedNetworkMap } from './applePayConstants';
import { configuration } from './configuration';
import { NativePayments } from './NativePayments';
import { ECountryCodes, PaymentMethodNameEnum } from './walletConstants';

type MethodData = [{ supportedMethods: PaymentMethodNameEnum; data: object }];

const NETWORKS = new Map(Object.entries(supportedNetworkMap));

export const generateMethodData = (merchantIdentifier: string | undefined, options: object): MethodData => [
  {
    supportedMethods: PaymentMethodNameEnum.ApplePay,
    data: {
      ...options,
      merchantIdentifier,
      supportedNetworks: configuration.get().allowedCardNetworks.flatMap((network) => NETWORKS.get(network) ?? []),
      countryCode: ECountryCodes.US,
      currencyCode: ECurrencyCodes.USD,
      merchantCapabilities: defaultMerchants,
    },
  },
];

export const initApplePaymentRequest = (orderDetails: ApplePayOrderDetails, methodData: MethodData) => ({
  async checkPaymentReadiness(): Promise<boolean> {
    try {
      return await NativePayments.canMakePayments(JSON.stringify(methodData));
    } catch {
      return false;
    }
  },

  /** Resolves with the response of the payment sheet, which stays open until `complete` is called. */
  async makePayment() {
    const responseText = await NativePayments.show(JSON.stringify(methodData[0].data), orderDetails);
    const { complete } = NativePayments;
    try {
      const response: object = JSON.parse(responseText);
      return { ...response, complete };
    } catch (error) {
      complete('failure');
      throw error;
    }
  },
});
