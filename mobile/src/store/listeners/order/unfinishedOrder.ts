import type { ListenerRegistrar } from '@corvane/core';
import { isFirstRestore } from '../isFirstRestore';

/** The app may have been closed while an order was on its way. Until that is known, the bag must not be paid again. */
export const addUnfinishedOrderListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    predicate: isFirstRestore,
    effect(_action, { dispatch, getState }) {
      if (getState().order.pending) void dispatch(endpoints.resumeOrder.initiate());
    },
  });
