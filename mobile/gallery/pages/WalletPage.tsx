import { initPayment, PaymentButton } from '../../libs/corvane-native-payments';
import { Page, Sample } from '../Sample';

initPayment({ nonProdEnv: true, appleMerchantId: 'gallery', googleGatewayMerchantId: 'gallery' });

const payment = {
  total: 12.5,
  orderDetails: { displayItems: [], total: { label: 'Gallery', amount: { value: '12.50', currency: 'USD' } } },
  onPaymentStartShouldContinue: () => true,
  onPaymentFinish: async () => true,
};

export function WalletPage() {
  return (
    <Page>
      <Sample title="PaymentButton">
        <PaymentButton {...payment} />
      </Sample>
      <Sample title="Disabled">
        <PaymentButton {...payment} isDisabled />
      </Sample>
    </Page>
  );
}
