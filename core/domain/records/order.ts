import type { ContactDetails } from '../constants/contactFields';
import type { EOrderStatuses, EPickUpOptions, EPickupTimeType } from '../enums/orders';
import type { EPaymentType } from '../enums/payments';
import type { StoreInfo } from './store';
import type {
  PricedLine,
  RequestDeliveryAddress,
  TallyDiscount,
  TallyFulfillment,
  TallyRequest,
  TallyResponse,
} from './tally';

/** The customer's tip in dollars: `driverTip` for a delivery, or `serverTip` for a pickup. */
export type OrderTips = { driverTip?: number; serverTip?: number };

/** The part of an order request that describes the order. The payments are in a separate field. */
export type OrderData = OrderTips &
  Omit<TallyRequest, 'udpCorrelationId' | 'deviceInfo'> & {
    fulfillmentSubType?: EPickUpOptions;
    marketingSignup?: boolean;
    idempotentId?: string;
  };

/** The data for charging one payment of an order, such as the amount and the card's token. */
export type OrderPaymentDetails = {
  amount?: number;
  keys?: string[];
  sessionKey?: string;
  cardIssuer?: string;
  cardToken?: string;
  maskedCardNumber?: string;
  cardHolderName?: string;
  billingPostalCode?: string;
  prepaidCardNumber?: string;
  prepaidCardPin?: string;
  applePayInfo?: unknown;
  googlePayInfo?: unknown;
};

/** One of the payments for an order. `details` can be missing, for example for the type `NO_PAYMENT` (a free order). */
export type OrderPayment = { type: EPaymentType; details?: OrderPaymentDetails };

export type OrderSubmitRequest = {
  orderData: OrderData;
  payments: OrderPayment[];
  cartId?: string;
  ipAddress?: string;
  deviceId?: string;
};

/** How, where and when the customer gets the order. */
export type OrderFulfillment = TallyFulfillment & {
  fulfillmentSubType?: EPickUpOptions;
  timeRange?: { startTime?: string };
  pickup?: { pickupTime?: string; locationId?: string };
  deliveryTrackingURL?: string;
  statusUrl?: string;
  instructions?: string[];
  pickupInstructions?: string[];
};

/** One payment of an order, as the order's details show it to the customer. */
export type OrderPaymentSummary = { paymentType?: EPaymentType; maskedCardNumber?: string; cardIssuer?: string };

/** A placed order. */
export type OrderRecord = Partial<Omit<TallyResponse, 'tips' | 'preselectedTip' | 'maxTip' | 'fulfillment'>> & {
  orderId: string;
  /** The order number, copied from `orderId`. The app finds orders by this field, and shows it to the customer. */
  confirmationNumber?: string;
  customerId?: string;
  email?: string;
  /**
   * A guest's contact details, or `undefined` for a member. Becomes `{}` after the order was handed over or cancelled,
   * to protect the guest's privacy.
   */
  guest?: Partial<Omit<ContactDetails, 'email'>>;
  orderStatus?: EOrderStatuses;
  displayStatus?: string;
  created?: string;
  /** Approximately when the order was placed, by the phone's clock. If this field is missing, use `created`. */
  submittedAt?: string;
  /**
   * When the customer pressed pay, in milliseconds. Missing if the order was placed on another device, or was loaded
   * from the order history.
   */
  timestamp?: number;
  storeData?: StoreInfo;
  fulfillment?: OrderFulfillment;
  pickupTime?: string;
  /** The first pickup time, if the restaurant has changed it since. */
  firstPickupTime?: string;
  pickupTimeType?: EPickupTimeType;
  deliveryAddress?: RequestDeliveryAddress;
  instructions?: string[];
  appliedTips?: OrderTips;
  multiplePayments?: OrderPaymentSummary[];
  /**
   * Set by the back end if the details of the ordered items are unavailable. The customer can't reorder such an order.
   */
  isMBDP?: boolean;
};

/**
 * What an order is based on: its price (tally), restaurant and customer id, as they were when the customer pressed pay.
 */
export type OrderBasis = {
  tally: Partial<TallyResponse>;
  /** Only the discounts that the back end has applied. The list in `tally` can also contain rejected ones. */
  discounts: TallyDiscount[];
  store?: StoreInfo;
  /** Empty for a guest. */
  customerId: string;
};

/**
 * A copy of the order, made when the customer pressed pay. So changes in the app during the payment can't affect the
 * order.
 */
export type ApprovedOrder = {
  approvedAt: number;
  orderData: OrderData;
  basis: OrderBasis;
  /** The total in dollars, including the tip. */
  total: number;
  nextAvailableTimeslotEnabled: boolean;
};

/** Details about an attempt to place an order, for the app's listeners. The attempt may have failed. */
export type OrderSubmitMeta = {
  correlationId: string;
  tallyOriginal: Partial<TallyResponse>;
  nextAvailableTimeslotEnabled?: boolean;
  order?: OrderRecord;
  err?: unknown;
  discounts?: TallyDiscount[];
  /** True if the customer who placed the order is no longer signed in. */
  hasSessionEnded?: boolean;
};

/** A placed order, with what the customer ordered and how they paid. */
export type PlacedOrder = Pick<OrderSubmitMeta, 'tallyOriginal' | 'hasSessionEnded'> & {
  order: OrderRecord;
  orderData: OrderData;
  /**
   * The payments have no `details` if `checkPendingOrder` has found the order. Pending orders are stored without
   * `details`, which can contain card tokens.
   */
  payments: OrderPayment[];
};

/** An order that was sent, but may not have been placed. It is stored, so add no card tokens or full card numbers. */
export type PendingOrder = {
  orderData: OrderData;
  tally: Partial<TallyResponse>;
  /** Details that the back end's order record may lack, such as the restaurant and the payment methods. */
  known: Partial<OrderRecord>;
};

export type OrderStatusResponse = {
  /** True if the back end knows the order. Some servers omit this instead of sending false. */
  isOrderExists?: boolean;
  orderStatus?: EOrderStatuses;
  orderId?: string;
  idempotentId?: string;
};

export type OrderInfo = { id: string; items?: PricedLine[]; orderStatus?: EOrderStatuses };

/** The loaded orders of the customer's order history, and how many there are in total. */
export type OrderHistory = { orders: OrderRecord[]; totalElements: number; totalPages: number; page: number };
/** One page of the customer's order history, with the total number of orders and pages. */
export type OrderHistoryPage = Partial<OrderHistory>;

/** The response with the customer's order history. This can be a list of all orders, or one page. */
export type OrderHistoryResponse = OrderRecord[] | OrderHistoryPage;

/** The request body that tells the restaurant in which parking space (stall) the customer is waiting. */
export type OrderCheckInRequest = {
  fulfillment: { visit: { locationType: 'STALL'; locationIdentifier: number; time: string } };
  order: { idempotentId?: string; posOrderId: string; id: string };
  customer: {
    id?: string;
    firstName?: string;
    lastName?: string;
    phoneNumber: { number: string };
    profileAvatarUrl?: string;
  };
};

/** The response to the customer's check-in at the restaurant, where they wait in a numbered parking space (stall). */
export type OrderCheckIn = {
  orderId: string;
  stallNumber: number;
  order?: EOrderStatuses;
  /** Misspelled, because the back end sends this name. */
  fullfillment?: OrderFulfillment;
};
/** The response to a cancellation. */
export type CancelledOrder = { orderId: string; order?: { status?: EOrderStatuses } };
