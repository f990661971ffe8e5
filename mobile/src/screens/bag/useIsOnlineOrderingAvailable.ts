import { getStorePhoneNumberFormatted } from '@corvane/format';
import { useSelectorAsTimePasses } from '../../hooks/time/useAsTimePasses';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Whether the chosen restaurant takes online orders now, and the number to call when it does not. */
export function useIsOnlineOrderingAvailable() {
  const isAvailable = !useSelectorAsTimePasses(select.user.isRestaurantBlocked);
  const phone = useAppSelector((state) => select.user.storeContactDetails(state)?.phone);
  return { isAvailable, phoneNumberFormatted: getStorePhoneNumberFormatted(phone) || undefined };
}
