import { inZone } from '@corvane/core';
import { logCheckInSuccess } from '../../analytics/events/orders';
import { queryApi } from '../../store/appStore';

const { useUserCheckInMutation } = queryApi.hooks;

/** Returns the start of today in the phone's time zone, as an ISO string. Pass this date to `postCheckIn`. */
export const getCheckInDate = (): string => inZone(Date.now()).startOf('day').toJSDate().toISOString();

/** `postCheckIn` earns points for a visit to a restaurant. All components share the state of the call. */
export function useUserCheckIn() {
  const [checkIn, call] = useUserCheckInMutation({ fixedCacheKey: 'shared-postCheckIn' });

  async function postCheckIn(request: { checkInDate: string; showGlobalToast?: boolean }) {
    const { data } = await checkIn(request);
    if (data) logCheckInSuccess(data.store?.storeId);
  }

  return { ...call, postCheckIn };
}
