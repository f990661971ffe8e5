import { EOrderOption, EPickUpOptions, type OrderRecord } from '@corvane/core';
import {
  checkInOrderStatusSet,
  NOBIX_CHECKIN_EXCLUDING_PICKUP,
  pickupOptionsWithCheckIn,
} from '../../config/constants/orders';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

function takesCheckIn({ fulfillment, orderStatus }: OrderRecord): boolean {
  const subType = fulfillment?.fulfillmentSubType ?? EPickUpOptions.STALL;
  const kind = Object.hasOwn(NOBIX_CHECKIN_EXCLUDING_PICKUP, subType) ? subType : EPickUpOptions.STALL;
  return (
    fulfillment?.fulfillmentType !== EOrderOption.DELIVERY &&
    pickupOptionsWithCheckIn.has(kind) &&
    checkInOrderStatusSet.has(orderStatus)
  );
}

/** Whether the customer may check in for the order on arrival. Which brands offer that is for the caller to say. */
export function useCheckInOrder(orderId = '') {
  const order = useAppSelector(select.order.byId(orderId));
  const stalls = useAppSelector(select.order.checkedInOffline);

  return {
    // A check-in that only the phone knows of is an entry without a number.
    shouldShowCheckIn: !!order && takesCheckIn(order) && !Object.hasOwn(stalls ?? {}, orderId),
    stallNumber: stalls?.[orderId],
  };
}
