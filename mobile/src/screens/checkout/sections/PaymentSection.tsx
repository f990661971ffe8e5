import { View } from 'react-native';
import { useCheckoutHeaders } from '../../../hooks/experiments/checkoutExperiments';
import { CheckoutHeader } from '../CheckoutHeader';
import { checkoutStyles } from '../checkoutStyles';
import type { SectionProps } from '../checkoutTypes';
import { PayButtons } from '../payments/paySection/PayButtons';
import { TimeProblem } from '../time/TimeProblem';
import { usePaymentChecks } from '../usePaymentChecks';

export function PaymentSection({ order, ...props }: SectionProps) {
  const checks = usePaymentChecks(props);
  const titles = useCheckoutHeaders();

  return (
    <View style={checkoutStyles.section}>
      <CheckoutHeader order={order} text={titles.paymentInfoByOptimizely} />
      {/* The time section, which says the same, is out of sight of the buttons that wait for it. */}
      {props.time.problem ? <TimeProblem time={props.time} /> : null}
      <PayButtons {...checks} />
    </View>
  );
}
