import { getStorePhoneNumberFormatted } from '@corvane/format';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Returns whether the selected restaurant takes online orders, even if only for later. Also returns its phone number,
 * so that the customer can call it instead.
 */
export function useIsOnlineOrderingAvailable() {
  const isAvailable = !useTimeDependentSelector(select.user.isRestaurantClosedForOrders);
  const phone = useAppSelector((state) => select.user.storeContactDetails(state)?.phone);
  return { isAvailable, phoneNumberFormatted: getStorePhoneNumberFormatted(phone) || undefined };
}
