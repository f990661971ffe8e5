import type { CoreConfig } from '../../CoreConfig';
import { EOrderOption, EPickupTimeType } from '../../domain/enums/orders';
import { EPaymentType } from '../../domain/enums/payments';
import type {
  OrderBasis,
  OrderData,
  OrderFulfillment,
  OrderPayment,
  OrderPaymentSummary,
  OrderRecord,
  OrderStatusResponse,
  OrderSubmitRequest,
  OrderTips,
} from '../../domain/records/order';
import type { TallyResponse } from '../../domain/records/tally';
import { completeFromSentLines } from '../../rules/orders/completeOrderLines';

export type PostOrderArgs = {
  body: OrderSubmitRequest;
  basis: OrderBasis;
  timestamp?: OrderRecord['timestamp'];
  /** When the customer pressed pay. If this was too long ago, an ASAP order isn't sent. */
  approvedAt?: number;
  shouldShowGiftCardPaymentInfo?: boolean;
  nextAvailableTimeslotEnabled?: boolean;
};

export type Submission = { orderData: OrderData; tally: Partial<TallyResponse>; response?: OrderRecord };

const tipsOf = ({ driverTip, serverTip }: OrderTips): OrderTips => ({ driverTip, serverTip });

const totalWithTips = ({ orderData: { driverTip = 0, serverTip = 0 }, tally: { total = 0 } }: Submission) =>
  Math.round((total + driverTip + serverTip) * 100) / 100;

function fulfillmentOf({ orderData, tally, response }: Submission): OrderFulfillment {
  const startTime = response?.fulfillment?.timeRange?.startTime;
  if (orderData.fulfillmentType === EOrderOption.PICKUP) {
    return {
      pickup: { pickupTime: startTime || (orderData.requestedDateTime ?? ''), locationId: orderData.locationId },
    };
  }
  return {
    pickupTime: startTime || tally.fulfillment?.pickupTime,
    deliveryTrackingURL: response?.fulfillment?.deliveryTrackingURL,
  };
}

/** Used if the back end's response didn't contain the order's record. */
export function rebuildOrder(
  submission: Submission,
  status: OrderStatusResponse,
  { brandId, orderV4 }: CoreConfig,
): OrderRecord {
  const { orderData, tally } = submission;
  const { subTotal, tax, items, sellingChannel, fees } = tally;
  const orderId = status.orderId ?? '';
  return {
    orderId,
    confirmationNumber: orderId,
    idempotentId: status.idempotentId || tally.idempotentId,
    brandId,
    customerId: orderData.customerId,
    orderStatus: status.orderStatus,
    total: orderV4 ? totalWithTips(submission) : tally.total,
    subTotal,
    tax,
    items,
    sellingChannel,
    fees,
    fulfillment: orderV4 ? { ...tally.fulfillment, ...fulfillmentOf(submission) } : tally.fulfillment,
    discounts: orderData.discounts?.discountDetails,
    instructions: orderData.instructions,
    deliveryAddress: orderData.deliveryAddress,
    appliedTips: tipsOf(orderV4 ? orderData : tally),
    created: new Date().toISOString(),
  };
}

/** The response to `/order/submit-v4` can lack these details. */
export function sentOrderDetailsOf(submission: Submission): Partial<OrderRecord> {
  const { orderData, tally, response } = submission;
  const { idempotentId, subTotal, tax, sellingChannel, currencyCode, items, fees } = tally;
  const fulfillmentSubType = response?.fulfillment?.fulfillmentSubType ?? orderData.fulfillmentSubType;
  return {
    idempotentId,
    total: totalWithTips(submission),
    subTotal,
    tax,
    sellingChannel,
    currencyCode,
    items,
    fees,
    fulfillment: { ...tally.fulfillment, fulfillmentSubType, ...fulfillmentOf(submission) },
    deliveryAddress: orderData.deliveryAddress,
    instructions: orderData.instructions,
    ...tipsOf(orderData),
    appliedTips: tipsOf(orderData),
  };
}

/** The back end's response may lack details such as removed ingredients. */
export const withSentLineDetails = (order: OrderRecord, { products }: OrderData): OrderRecord => ({
  ...order,
  items: completeFromSentLines(order.items, products),
});

function summarizePayment({ type, details }: OrderPayment, showsGiftCards?: boolean): OrderPaymentSummary {
  const isGiftCard = showsGiftCards && type === EPaymentType.GIFT_CARD;
  const cardNumber = isGiftCard ? details?.prepaidCardNumber : details?.maskedCardNumber;
  return {
    paymentType: type,
    maskedCardNumber: cardNumber?.slice(-4) ?? '',
    cardIssuer: isGiftCard ? EPaymentType.GIFT_CARD : (details?.cardIssuer ?? ''),
  };
}

/** The back end's response may lack details that the app itself knows, such as the restaurant. */
export function knownDetailsOf(args: PostOrderArgs): Partial<OrderRecord> {
  const { body, basis, timestamp, shouldShowGiftCardPaymentInfo } = args;
  const { discounts, store, customerId } = basis;
  const { email, firstName, lastName, phoneNumber, isAsap: wasAsap } = body.orderData;
  const isAsap = wasAsap && shouldShowGiftCardPaymentInfo;
  return {
    ...(email && { email }),
    ...(!customerId && { guest: { firstName, lastName, phoneNumber } }),
    multiplePayments: body.payments.map((payment) => summarizePayment(payment, shouldShowGiftCardPaymentInfo)),
    discounts,
    storeData: store,
    submittedAt: new Date().toISOString(),
    timestamp,
    ...(isAsap && { pickupTimeType: EPickupTimeType.ASAP }),
  };
}

/** Also sets `submittedAt` to the current time. */
export function addKnownDetails(order: OrderRecord, known: Partial<OrderRecord>): OrderRecord {
  const submittedAt = new Date().toISOString();
  return {
    ...order,
    ...known,
    ...(order.pickupTimeType && { pickupTimeType: order.pickupTimeType }),
    created: order.created || submittedAt,
    confirmationNumber: order.orderId,
    submittedAt,
  };
}
