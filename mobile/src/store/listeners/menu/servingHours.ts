import type { ListenerRegistrar } from '@corvane/core';
import { logMenuItemUnavailableError } from '../../../analytics/events/errors';
import { select } from '../../select/select';

/** Reports to analytics when dishes in the bag are no longer served at the order's time. */
export const addServingHoursListener: ListenerRegistrar = (startListening) => {
  // Compare with this value and not with the previous state. The selector reads the clock, so both states give the same
  // result.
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
