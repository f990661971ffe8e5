import type { RootState } from '@corvane/core';
import { getStorePhoneNumberFormatted } from '@corvane/format';
import { isBrandIn } from '../../config/brand';
import { BRANDS_TO_CHECK_ORDER_AHEAD_AVAILABILITY } from '../../config/features/hours';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

const takesOrders = (state: RootState) =>
  isBrandIn(BRANDS_TO_CHECK_ORDER_AHEAD_AVAILABILITY)
    ? select.user.orderAheadAvailable(state)
    : !select.user.isRestaurantBlocked(state);

/** Whether the chosen restaurant takes online orders now, and the number to call when it does not. */
export function useIsOnlineOrderingAvailable() {
  const isAvailable = useAppSelector(takesOrders);
  const phone = useAppSelector((state) => select.user.storeContactDetails(state)?.phone);
  return { isAvailable, phoneNumberFormatted: getStorePhoneNumberFormatted(phone) || undefined };
}
