import { type CoreApi, type CoreDispatch, ECheckoutFixedCacheKeys, type RootState } from '@corvane/core';
import { select } from '../../select/select';
import { usesNextAvailableTimeslot } from './usesNextAvailableTimeslot';

/** Also true after a failed call. */
export const lacksTimeSlots = (state: RootState): boolean =>
  select.checkout.usesTimeSlots(state) && !state.checkout.timeslots?.[select.user.orderOption(state)];

/** Does nothing if the order needs no time slots, which depends on the brand and feature flags. */
export function loadTimeSlots({ endpoints }: CoreApi, dispatch: CoreDispatch, state: RootState): void {
  const locationId = select.user.storeId(state);
  if (!locationId || !select.checkout.usesTimeSlots(state)) return;
  const args = {
    locationId,
    fulfillmentType: select.user.orderOption(state),
    nextAvailableTimeslotEnabled: usesNextAvailableTimeslot(state),
  };
  void dispatch(
    endpoints.getTimeSlots.initiate(args, { fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT }),
  );
}
