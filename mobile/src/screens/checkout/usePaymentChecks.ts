import type { RootState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { EModalScreens } from '../../config/navigation/routes';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isOrderingUnavailableDueWorkingHours } from '../../utils/hours/orderAhead';
import type { PaymentChecks, SectionProps } from './checkoutTypes';

export function usePaymentChecks({ time, isPriced }: Omit<SectionProps, 'order'>): PaymentChecks {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useNavigation();
  const store = useAppSelector(select.user.store);
  const isOutsideWorkingHours = useAppSelector(select.user.isOrderingUnavailableDueWorkingHours);

  const validateOnPress = useEventCallback(() => {
    if (!isOrderingUnavailableDueWorkingHours(store)) return select.checkout.isTimeSettled(getState());
    dispatch(slices.userData.actions.recalculateIsOrderingUnavailableDueWorkingHours(true));
    navigation.navigate(EModalScreens.STORE_IS_CLOSED_ALERT);
    return false;
  });

  return {
    isPriced,
    validateOnPress,
    disableButtons: !!isOutsideWorkingHours,
    isStoreClosedOnExceptionDate: time.isNoTimeslotsAvailable,
    showError: time.showError || time.status === 'missing',
  };
}
