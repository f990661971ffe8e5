import { inZone } from '@corvane/core';
import { logCheckInSuccess } from '../../analytics/events/orders';
import { queryApi } from '../../store/appStore';

const { useUserCheckInMutation } = queryApi.hooks;

/** Returns the date for a check-in that earns points: the start of the phone's present day, as an ISO string in UTC. */
export const getCheckInDate = (): string => inZone(Date.now()).startOf('day').toJSDate().toISOString();

/**
 * Returns `postCheckIn`, which checks the customer in at a restaurant to earn points, and the state of this call. All
 * uses of this hook share the state. The message of an error is also stored in `checkInData`.
 */
export function useUserCheckIn() {
  const [checkIn, call] = useUserCheckInMutation({ fixedCacheKey: 'shared-postCheckIn' });

  async function postCheckIn(request: { checkInDate: string; showGlobalToast?: boolean }) {
    const { data } = await checkIn(request);
    if (data) logCheckInSuccess(data.store?.storeId);
  }

  return { ...call, postCheckIn };
}
