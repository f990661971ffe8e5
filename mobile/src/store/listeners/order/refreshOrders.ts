import type { CoreApi, ListenerApi } from '@corvane/core';
import { orderIdOf, stageOf } from '../../../utils/orders/orderFacts';
import { select } from '../../select/select';
import { AFRESH } from '../afresh';
import { askForUnfinishedOrder } from './unfinishedOrder';

type Options = Parameters<CoreApi['endpoints']['getOrders']['initiate']>[1];

/** Loads the orders again, for a customer who comes back to them. A finished order no longer changes. */
export function refreshOrders(
  { endpoints }: CoreApi,
  { dispatch, getState }: Pick<ListenerApi, 'dispatch' | 'getState'>,
  options: Options = { track: false },
): Promise<unknown> {
  dispatch(askForUnfinishedOrder());
  const state = getState();
  if (select.user.isLoggedIn(state)) return dispatch(endpoints.getOrders.initiate(undefined, options));
  // A guest has no history on the server, and an empty one would wipe the orders that this phone remembers.
  const open = select.order.list(state).filter((order) => stageOf(order) === 'inProgress');
  return Promise.all(
    open.map((order) => dispatch(endpoints.getOrderInfo.initiate({ orderId: orderIdOf(order) }, AFRESH))),
  );
}
