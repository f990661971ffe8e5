import { EFacilityStatus, type RootState } from '@corvane/core';
import { getStorePhoneNumberFormatted } from '@corvane/format';
import { isBrandIn } from '../../config/brand';
import { BRANDS_TO_CHECK_ORDER_AHEAD_AVAILABILITY } from '../../config/features/hours';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Whether the chosen restaurant is outside its hours, offline or closed for a while. */
export const isRestaurantBlocked = (state: RootState): boolean =>
  select.user.isOrderingUnavailableDueWorkingHours(state) ||
  select.user.isStoreOffline(state) ||
  select.user.store(state)?.facilityStatus === EFacilityStatus.TEMP_CLOSED;

const takesOrders = (state: RootState) =>
  isBrandIn(BRANDS_TO_CHECK_ORDER_AHEAD_AVAILABILITY)
    ? select.user.orderAheadAvailable(state)
    : !isRestaurantBlocked(state);

/** Whether the chosen restaurant takes online orders now, and the number to call when it does not. */
export function useIsOnlineOrderingAvailable() {
  const isAvailable = useAppSelector(takesOrders);
  const phone = useAppSelector((state) => select.user.storeContactDetails(state)?.phone);
  return { isAvailable, phoneNumberFormatted: getStorePhoneNumberFormatted(phone) || undefined };
}
