import type { ListenerRegistrar } from '@corvane/core';
import { logMenuItemUnavailableError } from '../../../analytics/events/errors';
import { select } from '../../select/select';

/** Reports to analytics when dishes in the bag aren't served at the order's time. */
export const addServingHoursListener: ListenerRegistrar = (startListening) => {
  // The last result of `productIdsNotServedAtOrderTime`. Don't calculate it from the previous Redux state, because it
  // also depends on the current time.
  let reportedIds: string[] = [];

  startListening({
    predicate: (_action, state) => select.bag.productIdsNotServedAtOrderTime(state) !== reportedIds,
    effect(_action, { getState }) {
      const unservedIds = select.bag.productIdsNotServedAtOrderTime(getState());
      const hasNewIds = unservedIds.some((id) => !reportedIds.includes(id));
      reportedIds = unservedIds;
      if (hasNewIds) logMenuItemUnavailableError();
    },
  });
};
