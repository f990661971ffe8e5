import type { ListenerRegistrar } from '@corvane/core';
import { logMenuItemUnavailableError } from '../../../analytics/events/errors';
import { select } from '../../select/select';

/** Reports that dishes in the bag are no longer served at the chosen time. */
export const addServingHoursListener: ListenerRegistrar = (startListening) => {
  // As time passes, the state before an action would already show the same dishes.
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
