import type { CoreApi, ListenerApi, OrderRecord } from '@corvane/core';
import { orderIdOf, stageOf } from '../../../utils/orders/orderFacts';
import { select } from '../../select/select';
import { REFETCH_ONCE } from '../refetchOptions';
import { recheckPendingOrder } from './pendingOrder';

type Options = Parameters<CoreApi['endpoints']['getOrders']['initiate']>[1];
type StoreAccess = Pick<ListenerApi, 'dispatch' | 'getState'>;

/** Loads how an order stands now. A finished order no longer changes. */
export async function refreshOrder({ endpoints }: CoreApi, { dispatch, getState }: StoreAccess, order: OrderRecord) {
  if (stageOf(order) !== 'inProgress') return;
  const orderInfo = { orderId: orderIdOf(order) };
  const load = () => dispatch(endpoints.getOrderInfo.initiate(orderInfo, REFETCH_ONCE));
  // This only joins a call that is under way, whose answer may be older than the question.
  if (endpoints.getOrderInfo.select(orderInfo)(getState()).isLoading) await load();
  await load();
}

/** Loads the orders again, for a customer who comes back to them. */
export async function refreshOrders(
  queryApi: CoreApi,
  store: StoreAccess,
  options: Options = { track: false },
): Promise<void> {
  const { dispatch, getState } = store;
  dispatch(recheckPendingOrder());
  // A guest has no history on the server, and an empty one would wipe the orders that this phone remembers.
  const hasHistory = select.user.isLoggedIn(getState());
  if (hasHistory) await dispatch(queryApi.endpoints.getOrders.initiate(undefined, options));
  // Only what was placed on this phone has a timestamp, until it is in the history.
  const localOrders = select.order.list(getState()).filter(({ timestamp }) => timestamp || !hasHistory);
  await Promise.all(localOrders.map((order) => refreshOrder(queryApi, store, order)));
}
