import type { CoreConfig } from '../../CoreConfig';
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
import * as selectOrder from '../../select/order';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';
import { asCallError, type Call, CallFailure, createCall, customError, inSteps } from '../client/inSteps';
import { checkInAtStall, listedOrder, type OrderCheckInArgs } from './checkInAtStall';
import { formatOrderHistoryDefault } from './formatOrderHistoryDefault';
import type { PostOrderArgs } from './orderRecords';
import { awaitOrderStatus, type OrderStatusArgs } from './orderStatus';
import { postOrder } from './postOrder';
import { resumeOrder } from './resumeOrder';

export function createOrder(api: RootApi, config: CoreConfig) {
  const { brandId, use_V3: canUseV3 } = config;
  const extraOptions = { canUseV3 };
  const formatOrderHistory = config.utilities?.order?.formatOrderHistory ?? formatOrderHistoryDefault;

  const orders = api.injectEndpoints({
    endpoints: (build) => ({
      getOrderInfo: build.query<OrderInfo, { orderId: string }>({ query: (params) => ({ url: '/orderinfo', params }) }),

      postOrderCheckIn: build.mutation<OrderCheckIn, OrderCheckInArgs>({
        queryFn: inSteps((args, call) => checkInAtStall(args, call, config)),
        extraOptions,
      }),

      checkPostOrderStatus: build.mutation<OrderStatusResponse, OrderStatusArgs>({
        queryFn: inSteps((args, call) => awaitOrderStatus(args, call, config)),
        extraOptions,
      }),

      getOrders: build.mutation<OrderHistory, void>({
        queryFn: inSteps(async (_, call) => {
          const params = { brandId, size: config.orderItemsInitialCount };
          const answer = await call.request<OrderHistoryResponse>({ url: '/order/history', params });
          const { orders, totalElements, totalPages, page } = formatOrderHistory(
            answer,
            selectOrder.list(call.state()),
          );
          return { orders, totalElements, totalPages, page };
        }, customError),
        extraOptions,
      }),

      loadMoreOrders: build.query<OrderHistoryPage, void>({
        queryFn: inSteps((_, call) => {
          const params = { brandId, size: config.orderItemsPageSize, page: (call.state().order.page ?? 0) + 1 };
          return call.request({ url: '/order/history', params });
        }),
        // The page comes from the state, so the cached answer is always of another one.
        forceRefetch: () => true,
        extraOptions,
      }),

      cancelOrder: build.mutation<CancelledOrder, { orderId: string }>({
        queryFn: inSteps(async ({ orderId }, call) => {
          const body = { idempotentId: listedOrder(call.state(), orderId)?.idempotentId ?? '' };
          const { data, error } = await call.send<Partial<CancelledOrder>>({
            url: '/order/cancel',
            method: 'POST',
            params: { brandId },
            body,
          });
          if (error) throw new CallFailure({ ...error, meta: { orderId } });
          return { ...data, orderId };
        }),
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
      resumeOrder: build.mutation<OrderRecord | null, PendingOrder>({
        queryFn: inSteps((pending, call) => resumeOrder(pending, { config, checkStatus: checkStatusIn(call) })),
      }),
    }),
  });

  const resumeOrderIn = (call: Call) => async (pending: PendingOrder) => {
    const { data, error } = await call.dispatch(resuming.endpoints.resumeOrder.initiate(pending, { track: false }));
    if (error) throw new CallFailure(asCallError(error));
    return data;
  };

  const injected = resuming.injectEndpoints({
    endpoints: (build) => ({
      postOrder: build.mutation<OrderRecord, PostOrderArgs>({
        queryFn(args, context, _options, baseQuery) {
          const call = createCall(context, baseQuery);
          return postOrder(args, { call, config, checkStatus: checkStatusIn(call), resumeOrder: resumeOrderIn(call) });
        },
        extraOptions: { canUseV3, maxRetries: 0 },
      }),
    }),
  });
  return asFamily(injected);
}
