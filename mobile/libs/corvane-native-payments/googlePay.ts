import { ECurrencyCodes, roundPriceToString } from '@corvane/core';
import { type GooglePayRequest, RNGooglePayClient } from '@corvane/platform';
import { configuration } from './configuration';
import { googlePayStatus } from './googlePayStatus';
import { EWalletPaymentType } from './walletConstants';

export async function isGooglePayReady(): Promise<boolean> {
  const { nonProdEnv, allowedCardNetworks, allowedCardAuthMethods, ifBillingAddressRequired } = configuration.get();
  const { ENVIRONMENT_TEST, ENVIRONMENT_PRODUCTION } = RNGooglePayClient;

  RNGooglePayClient.setEnvironment(nonProdEnv ? ENVIRONMENT_TEST : ENVIRONMENT_PRODUCTION);
  const isReady = await RNGooglePayClient.isReadyToPay(
    allowedCardNetworks,
    allowedCardAuthMethods,
    ifBillingAddressRequired,
  );
  googlePayStatus.set(isReady);
  return isReady;
}

function assemblePaymentRequestData(total?: number): GooglePayRequest {
  const { gateway, googleGatewayMerchantId, allowedCardNetworks, allowedCardAuthMethods, merchantName } =
    configuration.get();
  return {
    cardPaymentMethod: {
      tokenizationSpecification: {
        type: EWalletPaymentType.PAYMENT_GATEWAY,
        gateway,
        gatewayMerchantId: googleGatewayMerchantId,
      },
      allowedCardNetworks,
      allowedCardAuthMethods,
    },
    transaction: {
      totalPrice: total === undefined ? undefined : roundPriceToString(total),
      totalPriceStatus: 'FINAL',
      currencyCode: ECurrencyCodes.USD,
    },
    merchantName,
  };
}

/** `total` is in dollars. Resolves with a JSON string. Rejects if the customer closes the payment sheet. */
export const getGooglePaymentData = (total?: number): Promise<string> =>
  RNGooglePayClient.requestPayment(assemblePaymentRequestData(total), configuration.get().ifBillingAddressRequired);
