import type { ListenerRegistrar } from '@corvane/core';
import { logMenuItemUnavailableError } from '../../../analytics/events/errors';
import { select } from '../../select/select';

export const addServingHoursListener: ListenerRegistrar = (startListening) => {
  // The previous Redux state can't tell these ids, because they also depend on the current time.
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
