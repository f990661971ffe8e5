import type { CoreApi, ListenerApi, OrderRecord } from '@corvane/core';
import { orderIdOf, stageOf } from '../../../utils/orders/orderFacts';
import { select } from '../../select/select';
import { AFRESH } from '../afresh';
import { askForUnfinishedOrder } from './unfinishedOrder';

type Options = Parameters<CoreApi['endpoints']['getOrders']['initiate']>[1];
type StoreAccess = Pick<ListenerApi, 'dispatch' | 'getState'>;

/** Loads how an order stands now. A finished order no longer changes. */
export async function refreshOrder({ endpoints }: CoreApi, { dispatch, getState }: StoreAccess, order: OrderRecord) {
  if (stageOf(order) !== 'inProgress') return;
  const orderInfo = { orderId: orderIdOf(order) };
  const ask = () => dispatch(endpoints.getOrderInfo.initiate(orderInfo, AFRESH));
  // This only joins a call that is under way, whose answer may be older than the question.
  if (endpoints.getOrderInfo.select(orderInfo)(getState()).isLoading) await ask();
  await ask();
}

/** Loads the orders again, for a customer who comes back to them. */
export function refreshOrders(
  queryApi: CoreApi,
  store: StoreAccess,
  options: Options = { track: false },
): Promise<unknown> {
  const { dispatch, getState } = store;
  dispatch(askForUnfinishedOrder());
  const state = getState();
  if (select.user.isLoggedIn(state)) return dispatch(queryApi.endpoints.getOrders.initiate(undefined, options));
  // A guest has no history on the server, and an empty one would wipe the orders that this phone remembers.
  return Promise.all(select.order.list(state).map((order) => refreshOrder(queryApi, store, order)));
}
