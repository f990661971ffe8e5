import { getStorePhoneNumberFormatted } from '@corvane/format';
import { useSelectorAsTimePasses } from '../../hooks/time/useAsTimePasses';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Returns whether the selected restaurant takes online orders now, and its phone number for when it doesn't. */
export function useIsOnlineOrderingAvailable() {
  const isAvailable = !useSelectorAsTimePasses(select.user.isRestaurantBlocked);
  const phone = useAppSelector((state) => select.user.storeContactDetails(state)?.phone);
  return { isAvailable, phoneNumberFormatted: getStorePhoneNumberFormatted(phone) || undefined };
}
