import { EPickupType, type RootState, selectNextAvailableFulfillmentTime } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useFormContext } from 'react-hook-form';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { EModalScreens } from '../../config/navigation/routes';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isOrderingUnavailableDueWorkingHours } from '../../utils/hours/orderAhead';
import type { CheckoutFormValues, PaymentChecks, SectionProps } from './checkoutTypes';
import { getMissingProfileFields } from './customer/missingProfileFields';

function lacksDetailsForDelivery(state: RootState): boolean {
  const { phoneNumber, ...person } = select.bag.requiredCheckout(state);
  return select.user.isDelivery(state) && getMissingProfileFields(person, phoneNumber).length > 0;
}

/** ZAQ's delivery fields never set the pickup type, so there it may be left from an earlier pickup. */
function isOrderForNow(state: RootState): boolean {
  const goesByTime = isBrandIn(BRAND_IDS.ZAQ) && select.user.isDelivery(state);
  return goesByTime ? select.checkout.isAsapSelected(state) : select.checkout.pickupType(state) === EPickupType.ASAP;
}

export function usePaymentChecks({ time, isPriced }: Omit<SectionProps, 'order'>): PaymentChecks {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { getValues } = useFormContext<CheckoutFormValues>();
  const store = useAppSelector(select.user.store);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isOutsideWorkingHours = useAppSelector(select.user.isOrderingUnavailableDueWorkingHours);
  const lacksDetails = useAppSelector(lacksDetailsForDelivery);
  const isForNow = useAppSelector(isOrderForNow);

  function writeFormToBag() {
    const { instructions, ...guest } = getValues();
    dispatch(slices.bag.actions.updateCustomerInfo({ instructions, ...(!isLoggedIn && guest) }));
  }

  const validateOnPress = useEventCallback(() => {
    if (!isOrderingUnavailableDueWorkingHours(store)) return time.validateSelectedTime();
    dispatch(slices.userData.actions.recalculateIsOrderingUnavailableDueWorkingHours(true));
    navigation.navigate(EModalScreens.STORE_IS_CLOSED_ALERT);
    return false;
  });

  return {
    isPriced,
    writeFormToBag,
    validateOnPress,
    onValidationError: () => void dispatch(selectNextAvailableFulfillmentTime()),
    disableButtons: !!isOutsideWorkingHours || lacksDetails,
    isStoreClosedOnExceptionDate: time.isNoTimeslotsAvailable,
    showError: time.showError || (time.isClosedNow && isForNow),
  };
}
