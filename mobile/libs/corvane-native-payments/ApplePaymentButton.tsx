import type { ApplePayOrderDetails } from '@corvane/platform';
import { ApplePayButton } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { waitFor } from '../../src/utils/time/promises';
import { generateMethodData, initApplePaymentRequest } from './applePay';
import { APPLE_PAY_OPTIONS } from './applePayConstants';
import { configuration } from './configuration';
import type { PaymentButtonProps } from './PaymentButtonProps';
import { generateApplePaymentData } from './paymentData';
import { DISABLED_BUTTON_OPACITY } from './walletConstants';

const createRequest = (orderDetails: ApplePayOrderDetails, options: object) =>
  initApplePaymentRequest(orderDetails, generateMethodData(configuration.get().appleMerchantId, options));

/** The sheet shows a longer payment as "success", because after a "failure" the customer might pay twice. */
const MAX_SHEET_MS = 20_000;

async function payInSheet(
  request: ReturnType<typeof createRequest>,
  charge: PaymentButtonProps['onPaymentFinish'],
): Promise<void> {
  const response = await request.makePayment();
  let isPaid = false;
  try {
    const outcome = charge(generateApplePaymentData(response));
    isPaid = await Promise.race([outcome, waitFor(MAX_SHEET_MS).then(() => true)]);
  } finally {
    response.complete(isPaid ? 'success' : 'failure');
  }
}

function useIsReady(orderDetails: ApplePayOrderDetails, options: object): boolean {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    if (!configuration.isValid()) return;
    let isCurrent = true;
    void createRequest(orderDetails, options)
      .checkPaymentReadiness()
      .then((answer) => isCurrent && setIsReady(answer));
    return () => {
      isCurrent = false;
    };
  }, [orderDetails, options]);

  return isReady;
}

export function ApplePaymentButton(props: PaymentButtonProps) {
  const { style, isDisabled = false, orderDetails, applePayOptions = APPLE_PAY_OPTIONS } = props;
  const { onPaymentStartShouldContinue, onPaymentFinish, onPaymentError } = props;
  const isReady = useIsReady(orderDetails, applePayOptions);

  async function pay() {
    if (onPaymentStartShouldContinue()) await payInSheet(createRequest(orderDetails, applePayOptions), onPaymentFinish);
  }

  if (!isReady) return null;
  return (
    <View style={[style, isDisabled && { opacity: DISABLED_BUTTON_OPACITY }]}>
      <ApplePayButton isDisabled={isDisabled} onPress={() => pay().catch((error) => onPaymentError?.(error))} />
    </View>
  );
}
