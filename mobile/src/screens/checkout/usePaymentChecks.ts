import { EPickupType, type RootState, selectNextAvailableFulfillmentTime } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { EModalScreens } from '../../config/navigation/routes';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isOrderingUnavailableDueWorkingHours } from '../../utils/hours/orderAhead';
import type { PaymentChecks, SectionProps } from './checkoutTypes';

/** ZAQ's delivery fields never set the pickup type, so there it may be left from an earlier pickup. */
function isOrderForNow(state: RootState): boolean {
  const goesByTime = isBrandIn(BRAND_IDS.ZAQ) && select.user.isDelivery(state);
  return goesByTime ? select.checkout.isAsapSelected(state) : select.checkout.pickupType(state) === EPickupType.ASAP;
}

export function usePaymentChecks({ time, isPriced }: Omit<SectionProps, 'order'>): PaymentChecks {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const store = useAppSelector(select.user.store);
  const isOutsideWorkingHours = useAppSelector(select.user.isOrderingUnavailableDueWorkingHours);
  const isForNow = useAppSelector(isOrderForNow);

  const validateOnPress = useEventCallback(() => {
    if (!isOrderingUnavailableDueWorkingHours(store)) return time.validateSelectedTime();
    dispatch(slices.userData.actions.recalculateIsOrderingUnavailableDueWorkingHours(true));
    navigation.navigate(EModalScreens.STORE_IS_CLOSED_ALERT);
    return false;
  });

  return {
    isPriced,
    validateOnPress,
    onValidationError: () => void dispatch(selectNextAvailableFulfillmentTime()),
    disableButtons: !!isOutsideWorkingHours,
    isStoreClosedOnExceptionDate: time.isNoTimeslotsAvailable,
    showError: time.showError || (time.isClosedNow && isForNow),
  };
}
