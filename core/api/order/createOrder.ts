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
} from '../../domain/records/order';
import * as selectOrder from '../../select/order';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';
import { asCallError, type Call, CallFailure, createCall, customError, inSteps } from '../client/inSteps';
import { checkInAtStall, listedOrder, type OrderCheckInArgs } from './checkInAtStall';
import { formatOrderHistoryDefault } from './formatOrderHistoryDefault';
import type { PostOrderArgs } from './orderRecords';
import { awaitOrderStatus, type OrderStatusArgs } from './orderStatus';
import { type Ordering, postOrder } from './postOrder';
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

  async function checkStatus(args: OrderStatusArgs, call: Call): Promise<OrderStatusResponse> {
    const { data, error } = await call.dispatch(orders.endpoints.checkPostOrderStatus.initiate(args, { track: false }));
    if (error) throw new CallFailure(asCallError(error));
    return data;
  }

  const ordering = (call: Call): Ordering => ({ call, config, checkStatus: (args) => checkStatus(args, call) });

  const isResuming = ({ dispatch }: Call) =>
    dispatch(api.util.getRunningMutationsThunk()).some(({ arg }) => arg.endpointName === 'resumeOrder');

  const injected = orders.injectEndpoints({
    endpoints: (build) => ({
      postOrder: build.mutation<OrderRecord, PostOrderArgs>({
        queryFn(args, context, _options, baseQuery) {
          const call = createCall(context, baseQuery);
          if (isResuming(call)) return { error: customError(undefined, 'An earlier order is still being checked') };
          return postOrder(args, ordering(call));
        },
        extraOptions: { canUseV3, maxRetries: 0 },
      }),

      resumeOrder: build.mutation<OrderRecord | null, void>({
        queryFn: inSteps((_, call) => resumeOrder(ordering(call))),
      }),
    }),
  });
  return asFamily(injected);
}
