import { View } from 'react-native';
import { useCheckoutHeaders } from '../../../hooks/experiments/checkoutExperiments';
import { CheckoutHeader } from '../CheckoutHeader';
import { checkoutStyles } from '../checkoutStyles';
import type { SectionProps } from '../checkoutTypes';
import { PayButtons } from '../payments/paySection/PayButtons';
import { usePaymentChecks } from '../usePaymentChecks';

export function PaymentSection({ order, ...props }: SectionProps) {
  const checks = usePaymentChecks(props);
  const titles = useCheckoutHeaders();

  return (
    <View style={checkoutStyles.section}>
      <CheckoutHeader order={order} text={titles.paymentInfoByOptimizely} />
      <PayButtons {...checks} />
    </View>
  );
}
