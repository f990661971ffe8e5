import type { CoreConfig } from '../../CoreConfig';
import type { OrderCheckIn, OrderCheckInRequest, OrderRecord } from '../../domain/records/order';
import { failedWithoutResponse } from '../../rules/errors/failureKind';
import * as selectOrder from '../../select/order';
import * as selectUser from '../../select/user';
import type { RootState } from '../../store/RootState';
import { type Call, CallFailure } from '../client/call';

/** `timestamp` is an ISO string in the phone's time zone. */
export type OrderCheckInArgs = Pick<OrderCheckIn, 'orderId' | 'stallNumber'> & { timestamp: string };

/** `confirmationNumber` contains the order's id. */
export const findListedOrder = (state: RootState, orderId: string): OrderRecord | undefined =>
  selectOrder.list(state).find(({ confirmationNumber }) => confirmationNumber === orderId);

export async function checkInAtStall(
  { orderId, stallNumber, timestamp }: OrderCheckInArgs,
  call: Call,
  { brandId }: CoreConfig,
  /** Loads the order's current status into the list of orders. */
  readInfo: (orderId: string) => Promise<unknown>,
): Promise<OrderCheckIn> {
  const state = call.state();
  const order = findListedOrder(state, orderId);
  if (!order) throw new CallFailure({ status: 'CUSTOM_ERROR', error: 'Unknown order' });

  const { customerId, phones, profileAvatarUrl, ...member } = selectUser.userDetails(state);
  const { firstName, lastName, phoneNumber } = order.guest ?? { ...member, phoneNumber: phones?.[0]?.number };
  const body: OrderCheckInRequest = {
    fulfillment: { visit: { locationType: 'STALL', locationIdentifier: stallNumber, time: timestamp } },
    order: { idempotentId: order.idempotentId, posOrderId: orderId, id: orderId },
    customer: {
      firstName,
      lastName,
      phoneNumber: { number: phoneNumber ?? '' },
      ...(!order.guest && { id: customerId, profileAvatarUrl }),
    },
  };
  const params = { brandId, locationId: order.storeData?.storeId || selectUser.storeId(state) };
  const request = { url: '/visit/checkin', method: 'POST', params, body, isResponseBodyOptional: true } as const;
  const { data, error } = await call.send<object | null>(request);
  if (error) {
    // The order may have been cancelled or collected, so load its current status.
    if (!failedWithoutResponse(error)) await readInfo(orderId).catch(() => undefined);
    throw new CallFailure(error);
  }
  return { ...data, orderId, stallNumber };
}
