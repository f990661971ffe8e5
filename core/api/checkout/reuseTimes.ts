import type { EOrderOption } from '../../domain/enums/orders';
import * as selectUser from '../../select/user';
import type { RootState } from '../../store/RootState';
import { waitForState } from '../../store/waitForState';
import { type Call, stateOf } from '../client/call';

/** Checkout can open late, because the bag may first ask about a closer restaurant. */
const MAX_AGE_MS = 30_000;

/**
 * Calls `request` unless the bag has already requested these times, with this `fixedCacheKey`, on the press on checkout.
 * Resolves with `undefined` if another request's response has come first, for example after "Try again".
 */
export async function reuseTimes<Result>(
  kind: EOrderOption | 'next',
  fixedCacheKey: string,
  call: Call,
  request: () => Promise<Result>,
): Promise<Result | undefined> {
  // Use the times for one price request only, because the restaurant may close or become busy.
  const earliest = Math.max(Date.now() - MAX_AGE_MS, call.state().checkout.timesUsedAt ?? 0);
  const runningSince = () => {
    const { status, startedTimeStamp = 0 } = stateOf(call).api.mutations[fixedCacheKey] ?? {};
    return status === 'pending' && startedTimeStamp > earliest ? startedTimeStamp : undefined;
  };
  const oldest = runningSince() ?? earliest;
  const orderOption = selectUser.orderOption(call.state());
  const canContinue = (state: RootState) => {
    // Don't wait for pickup times after a change to delivery. Checkout then requests another price.
    if (selectUser.orderOption(state) !== orderOption) return true;
    const { checkout } = state;
    const times = kind === 'next' ? checkout.nextAvailableTimeslot : checkout.timeslots?.[kind]?.times;
    return !!times?.length && (checkout.timesLoadedAt?.[kind] ?? 0) > oldest;
  };

  const waitUntil = (holds: (state: RootState) => boolean) => waitForState(holds)(call.dispatch, call.state);
  await waitUntil((state) => canContinue(state) || !runningSince());
  if (canContinue(call.state())) return undefined;
  return Promise.race([request(), waitUntil(canContinue).then(() => undefined)]);
}
