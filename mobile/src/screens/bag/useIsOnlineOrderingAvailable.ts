import { getStorePhoneNumberFormatted } from '@corvane/format';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Returns `isAvailable`, which is true if the customer can order now or for later, and the restaurant's phone number.
 */
export function useIsOnlineOrderingAvailable() {
  const isAvailable = !useTimeDependentSelector(select.user.isRestaurantClosedForOrders);
  const phone = useAppSelector((state) => select.user.storeContactDetails(state)?.phone);
  return { isAvailable, phoneNumberFormatted: getStorePhoneNumberFormatted(phone) || undefined };
}
