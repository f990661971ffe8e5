import { View } from 'react-native';
import { useCheckoutHeaders } from '../../../hooks/experiments/checkoutExperiments';
import { CheckoutHeader } from '../CheckoutHeader';
import { checkoutStyles } from '../checkoutStyles';
import type { SectionProps } from '../checkoutTypes';
import { PayButtons } from '../payments/paySection/PayButtons';
import { TimeProblem } from '../time/TimeProblem';

export function PaymentSection({ order, time, isPriced }: SectionProps) {
  const titles = useCheckoutHeaders();

  return (
    <View style={checkoutStyles.section}>
      <CheckoutHeader order={order} text={titles.paymentInfoByOptimizely} />
      {/* The time section, which says the same, is out of sight of the buttons that wait for it. */}
      {time.problem ? <TimeProblem time={time} /> : null}
      <PayButtons isPriced={isPriced} hasTime={!time.problem} />
    </View>
  );
}
