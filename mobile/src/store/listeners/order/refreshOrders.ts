import type { CoreApi, ListenerApi, OrderRecord } from '@corvane/core';
import { orderIdOf, stageOf } from '../../../utils/orders/orderFacts';
import { select } from '../../select/select';
import { REFETCH_ONCE } from '../refetchOptions';
import { recheckPendingOrder } from './pendingOrder';

type Options = Parameters<CoreApi['endpoints']['getOrders']['initiate']>[1];
type StoreAccess = Pick<ListenerApi, 'dispatch' | 'getState'>;

/** Does nothing for a finished order, whose status no longer changes. */
export async function refreshOrder({ endpoints }: CoreApi, { dispatch, getState }: StoreAccess, order: OrderRecord) {
  if (stageOf(order) !== 'inProgress') return;
  const orderInfo = { orderId: orderIdOf(order) };
  const load = () => dispatch(endpoints.getOrderInfo.initiate(orderInfo, REFETCH_ONCE));
  // A running call may return an outdated status. `load` only waits for its response, so load again.
  if (endpoints.getOrderInfo.select(orderInfo)(getState()).isLoading) await load();
  await load();
}

/** Also checks whether a pending order was placed. */
export async function refreshOrders(
  queryApi: CoreApi,
  store: StoreAccess,
  options: Options = { track: false },
): Promise<void> {
  const { dispatch, getState } = store;
  dispatch(recheckPendingOrder());
  // Guests have no order history on the back end.
  const hasHistory = select.user.isLoggedIn(getState());
  if (hasHistory) await dispatch(queryApi.endpoints.getOrders.initiate(undefined, options));
  // Orders that `getOrders` has loaded have no `timestamp`, and needn't be refreshed again.
  const isInHistory = ({ timestamp }: OrderRecord) => hasHistory && !timestamp;
  const otherOrders = select.order.list(getState()).filter((order) => !isInHistory(order));
  await Promise.all(otherOrders.map((order) => refreshOrder(queryApi, store, order)));
}
