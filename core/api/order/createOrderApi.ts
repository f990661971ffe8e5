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

const AFRESH = { forceRefetch: true, subscribe: false };

const isCancelled = ({ orderStatus }: OrderRecord) => orderStatus === EOrderStatuses.CANCELLED;

export function createOrderApi(api: RootApi, config: CoreConfig) {
  const { brandId, use_V3: canUseV3 } = config;
  const extraOptions = { canUseV3 };
  const once = { canUseV3, maxRetries: 0 };
  const formatOrderHistory = config.utilities?.order?.formatOrderHistory ?? formatOrderHistoryDefault;
  let historyCall: Call | undefined;

  async function loadHistory(call: Call): Promise<OrderHistory> {
    const params = { brandId, size: config.orderItemsInitialCount };
    const held = () => selectOrder.list(call.state());
    // Who never ordered may have no history. All others have one, so for them a 404 is a failure.
    const request = { url: '/order/history', params, acceptsNotFound: held().length === 0 };
    const answer = await call.sendOrThrow<OrderHistoryResponse | null>(request);
    const { orders, totalElements, totalPages, page } = formatOrderHistory(answer ?? [], held());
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
        // It repeats the question by itself, and thousands may ask when the service is down.
        extraOptions: { canUseV3, maxRetries: 1 },
      }),

      getOrders: build.mutation<OrderHistory, void>({
        queryFn: createQueryFn(async (_, call) => {
          // An earlier answer could arrive last, and would bring back how the orders stood before.
          historyCall?.abort();
          historyCall = call;
          const before = selectOrder.list(call.state());
          const { orders, ...pages } = await loadHistory(call).finally(() => {
            // In Chromium, an aborted call holds on to the one that aborted it, so ended calls would pile up in a chain.
            if (historyCall === call) historyCall = undefined;
          });
          const held = selectOrder.list(call.state());
          // A history that was asked for before a cancellation does not know of it.
          const cancelled = held.filter((order) => isCancelled(order) && !before.includes(order));
          const latest = (order: OrderRecord) => cancelled.find(({ orderId }) => orderId === order.orderId) ?? order;
          return { ...pages, orders: orders.map(latest) };
        }, customError),
        extraOptions,
      }),

      loadMoreOrders: build.query<OrderHistoryPage, void>({
        queryFn: createQueryFn(async (_, call) => {
          const params = { brandId, size: config.orderItemsPageSize, page: (call.state().order.page ?? 0) + 1 };
          const answer = await call.sendOrThrow<OrderHistoryPage>({ url: '/order/history', params });
          return { ...answer, orders: answer.orders && (await completeHistory(answer.orders, call, config)) };
        }),
        // The page comes from the state, so the cached answer is always of another one.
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
        extraOptions: once,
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
    call.dispatch(orders.endpoints.getOrderInfo.initiate({ orderId }, AFRESH)).unwrap();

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
      extraOptions: once,
    }),

    cancelOrder: build.mutation<CancelledOrder, { orderId: string }>({
      queryFn: createQueryFn(({ orderId }, call) => cancelOrder(orderId, call, config, readInfoIn(call))),
      extraOptions: once,
    }),

    postOrderCheckIn: build.mutation<OrderCheckIn, OrderCheckInArgs>({
      queryFn: createQueryFn((args, call) => checkInAtStall(args, call, config, readInfoIn(call))),
      extraOptions,
    }),
  }));
}
