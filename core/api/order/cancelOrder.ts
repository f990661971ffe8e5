import type { CoreConfig } from '../../CoreConfig';
import { EOrderStatuses } from '../../domain/enums/orders';
import type { CancelledOrder, OrderInfo } from '../../domain/records/order';
import { getNormalizedOrderStatus } from '../../rules/orders/orderStatus';
import { type Call, CallFailure } from '../client/call';
import { sendOnce } from '../client/sendOnce';
import { findListedOrder } from './checkInAtStall';

/** If the response doesn't confirm the cancellation, `readInfo` must fetch the current status, not a cached one. */
export async function cancelOrder(
  orderId: string,
  call: Call,
  { brandId }: CoreConfig,
  readInfo: (orderId: string) => Promise<OrderInfo>,
): Promise<CancelledOrder> {
  const order = findListedOrder(call.state(), orderId);
  const body = { idempotentId: order?.idempotentId ?? '' };
  try {
    return await sendOnce<Partial<CancelledOrder>, CancelledOrder>(call, {
      id: `cancellation of ${orderId}`,
      request: { url: '/order/cancel', method: 'POST', params: { brandId }, body },
      resultOf(response) {
        const status = getNormalizedOrderStatus({ orderStatus: response?.order?.status });
        return status && { orderId, order: { ...response?.order, status } };
      },
      async findResult() {
        const { orderStatus: status } = await readInfo(orderId);
        return status === EOrderStatuses.CANCELLED ? { orderId, order: { status } } : undefined;
      },
    });
  } catch (failure) {
    throw failure instanceof CallFailure ? new CallFailure({ ...failure.error, meta: { orderId } }) : failure;
  }
}
