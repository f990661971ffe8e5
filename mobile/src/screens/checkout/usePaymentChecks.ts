/*
 * Tells the payment section whether the order can be paid: two values from the latest render, and
 * one check that runs on the press itself.
 */
import type { RootState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { EModalScreens } from '../../config/navigation/routes';
import { select } from '../../store/select/select';
import type { PaymentChecks, SectionProps } from './checkoutTypes';

export function usePaymentChecks({ time, isPriced }: Omit<SectionProps, 'order'>): PaymentChecks {
  const { getState } = useStore<RootState>();
  const navigation = useNavigation();

  const validateOnPress = useEventCallback(() => {
    // Reads the state at the press, not at the last render, so a restaurant that has closed in
    // between still opens the alert and blocks payment.
    if (!select.user.isOrderingUnavailableDueWorkingHours(getState())) return select.checkout.isTimeSettled(getState());
    navigation.navigate(EModalScreens.STORE_IS_CLOSED_ALERT);
    return false;
  });

  return { isPriced, validateOnPress, hasTime: !time.problem };
}
