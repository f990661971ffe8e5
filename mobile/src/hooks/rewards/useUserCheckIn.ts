import { inZone } from '@corvane/core';
import { logCheckInSuccess } from '../../analytics/events/orders';
import { queryApi } from '../../store/appStore';

const { useUserCheckInMutation } = queryApi.hooks;

/** Names the phone's current day in check-ins: its midnight, as an ISO text in UTC. */
export const getCheckInDate = (): string => inZone(Date.now()).startOf('day').toJSDate().toISOString();

/** The loyalty check-in. All who use the hook see the one call; a failure shows in its state and in `checkInData`. */
export function useUserCheckIn() {
  const [checkIn, call] = useUserCheckInMutation({ fixedCacheKey: 'shared-postCheckIn' });

  async function postCheckIn(request: { checkInDate: string; showGlobalToast?: boolean }) {
    const { data } = await checkIn(request);
    if (data) logCheckInSuccess(data.store?.storeId);
  }

  return { ...call, postCheckIn };
}
