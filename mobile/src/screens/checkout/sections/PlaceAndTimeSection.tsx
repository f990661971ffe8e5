import { View } from 'react-native';
import { useCheckoutHeaders } from '../../../hooks/experiments/checkoutExperiments';
import { CheckoutHeader } from '../CheckoutHeader';
import { checkoutStyles } from '../checkoutStyles';
import type { SectionProps } from '../checkoutTypes';

export function PlaceAndTimeSection({ order }: SectionProps) {
  const titles = useCheckoutHeaders();

  return (
    <View style={checkoutStyles.section}>
      <CheckoutHeader order={order} text={titles.pickupInfoByOptimizely} />
    </View>
  );
}
