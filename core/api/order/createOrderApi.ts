import type { CoreConfig } from '../../CoreConfig';
import { EOrderStatuses } from '../../domain/enums/orders';
import type {
  CancelledOrder,
  OrderCheckIn,
  OrderHistory,
  OrderHistoryPage,
  OrderHistoryResponse,
  OrderInfo,
  OrderRecord,
  OrderStatusResponse,
  PendingOrder,
} from '../../domain/records/order';
import { withNormalizedStatus } from '../../rules/orders/orderStatus';
import * as selectOrder from '../../select/order';
import { addEndpoints } from '../client/addEndpoints';
import { asCallError, type Call, CallFailure, createCall, createQueryFn, customError } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import { cancelOrder } from './cancelOrder';
import { checkInAtStall, type OrderCheckInArgs } from './checkInAtStall';
import { type CheckPendingOrderArgs, checkPendingOrder } from './checkPendingOrder';
import { formatOrderHistoryDefault } from './formatOrderHistoryDefault';
import type { PostOrderArgs } from './orderRecords';
import { type OrderStatusArgs, pollOrderStatus } from './orderStatus';
import { completeHistory } from './pastOrders';
import { postOrder } from './postOrder';

const UNCACHED = { forceRefetch: true, subscribe: false };

const isCancelled = ({ orderStatus }: OrderRecord) => orderStatus === EOrderStatuses.CANCELLED;

export function createOrderApi(api: RootApi, config: CoreConfig) {
  const { brandId, use_V3: canUseV3 } = config;
  const extraOptions = { canUseV3 };
  const withoutRetries = { canUseV3, maxRetries: 0 };
  const formatOrderHistory = config.utilities?.order?.formatOrderHistory ?? formatOrderHistoryDefault;
  let latestHistoryCall: Call | undefined;

  async function loadHistory(call: Call): Promise<OrderHistory> {
    const params = { brandId, size: config.orderItemsInitialCount };
    const listedOrders = () => selectOrder.list(call.state());
    // A 404 means that the customer has no orders yet. But if the app already knows some orders, the 404 is an error.
    const request = { url: '/order/history', params, acceptsNotFound: listedOrders().length === 0 };
    const history = await call.sendOrThrow<OrderHistoryResponse | null>(request);
    const { orders, totalElements, totalPages, page } = formatOrderHistory(history ?? [], listedOrders());
    return { orders: await completeHistory(orders, call, config), totalElements, totalPages, page };
  }

  const orders = api.injectEndpoints({
    endpoints: (build) => ({
      getOrderInfo: build.query<OrderInfo, { orderId: string }>({
        query: (params) => ({ url: '/orderinfo', params }),
        transformResponse: withNormalizedStatus<OrderInfo>,
      }),

      checkPostOrderStatus: build.mutation<OrderStatusResponse, OrderStatusArgs>({
        queryFn: createQueryFn((args, call) => pollOrderStatus(args, call, config)),
        // `pollOrderStatus` already repeats the request. More retries would add load during an outage.
        extraOptions: { canUseV3, maxRetries: 1 },
      }),

      getOrders: build.mutation<OrderHistory, void>({
        queryFn: createQueryFn(async (_, call) => {
          // Abort the earlier call, because its stale response could arrive last.
          latestHistoryCall?.abort();
          latestHistoryCall = call;
          const ordersBefore = selectOrder.list(call.state());
          const { orders, ...pages } = await loadHistory(call).finally(() => {
            // On the web, aborting a finished call leaks memory (in Chromium).
            if (latestHistoryCall === call) latestHistoryCall = undefined;
          });
          // For an order that was cancelled during the request, the history may still have the old status.
          const cancelledSince = selectOrder
            .list(call.state())
            .filter((order) => isCancelled(order) && !ordersBefore.includes(order));
          const withCancellation = (order: OrderRecord) =>
            cancelledSince.find(({ orderId }) => orderId === order.orderId) ?? order;
          return { ...pages, orders: orders.map(withCancellation) };
        }, customError),
        extraOptions,
      }),

      loadMoreOrders: build.query<OrderHistoryPage, void>({
        queryFn: createQueryFn(async (_, call) => {
          const params = { brandId, size: config.orderItemsPageSize, page: (call.state().order.page ?? 0) + 1 };
          const page = await call.sendOrThrow<OrderHistoryPage>({ url: '/order/history', params });
          return { ...page, orders: page.orders && (await completeHistory(page.orders, call, config)) };
        }),
        // The page number comes from the state, so a cached response may be another page.
        forceRefetch: () => true,
        extraOptions,
      }),
    }),
  });

  const checkStatusIn = (call: Call) => async (args: OrderStatusArgs) => {
    const { data, error } = await call.dispatch(orders.endpoints.checkPostOrderStatus.initiate(args, { track: false }));
    if (error) throw new CallFailure(asCallError(error));
    return data;
  };

  const resuming = orders.injectEndpoints({
    endpoints: (build) => ({
      checkPendingOrder: build.mutation<OrderRecord | null, CheckPendingOrderArgs>({
        queryFn: createQueryFn((args, call) =>
          checkPendingOrder(args, { call, config, checkStatus: checkStatusIn(call) }),
        ),
        extraOptions: withoutRetries,
      }),
    }),
  });

  const resumeOrderIn = (call: Call) => async (pending: PendingOrder) => {
    const { data, error } = await call.dispatch(
      resuming.endpoints.checkPendingOrder.initiate(pending, { track: false }),
    );
    if (error) throw new CallFailure(asCallError(error));
    return data;
  };

  const readInfoIn = (call: Call) => (orderId: string) =>
    call.dispatch(orders.endpoints.getOrderInfo.initiate({ orderId }, UNCACHED)).unwrap();

  return addEndpoints(resuming, (build) => ({
    postOrder: build.mutation<OrderRecord, PostOrderArgs>({
      queryFn(args, context, _options, baseQuery) {
        const call = createCall(context, baseQuery);
        return postOrder(args, {
          call,
          config,
          checkStatus: checkStatusIn(call),
          checkPendingOrder: resumeOrderIn(call),
        });
      },
      extraOptions: withoutRetries,
    }),

    cancelOrder: build.mutation<CancelledOrder, { orderId: string }>({
      queryFn: createQueryFn(({ orderId }, call) => cancelOrder(orderId, call, config, readInfoIn(call))),
      extraOptions: withoutRetries,
    }),

    postOrderCheckIn: build.mutation<OrderCheckIn, OrderCheckInArgs>({
      queryFn: createQueryFn((args, call) => checkInAtStall(args, call, config, readInfoIn(call))),
      extraOptions,
    }),
  }));
}
