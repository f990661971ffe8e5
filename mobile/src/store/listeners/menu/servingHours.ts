import type { ListenerRegistrar } from '@corvane/core';
import { logMenuItemUnavailableError } from '../../../analytics/events/errors';
import { select } from '../../select/select';

/** Reports to analytics when dishes in the bag are no longer served at the order's time. */
export const addServingHoursListener: ListenerRegistrar = (startListening) => {
  // The result of the last check. Don't compare with the previous state instead: the selector depends on the current
  // time, and returns the same ids for both states, even if a dish's serving hours have just ended.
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
