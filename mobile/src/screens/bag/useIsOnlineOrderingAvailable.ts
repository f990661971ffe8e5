import { getStorePhoneNumberFormatted } from '@corvane/format';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** `isAvailable` is true if the restaurant can take the order, now or for later. */
export function useIsOnlineOrderingAvailable() {
  const isAvailable = !useTimeDependentSelector(select.user.isRestaurantClosedForOrders);
  const phone = useAppSelector((state) => select.user.storeContactDetails(state)?.phone);
  return { isAvailable, phoneNumberFormatted: getStorePhoneNumberFormatted(phone) || undefined };
}
