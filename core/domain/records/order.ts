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

/** In dollars: `driverTip` for a delivery, or `serverTip` for a pickup. */
export type OrderTips = { driverTip?: number; serverTip?: number };

/** An order request without its payments. */
export type OrderData = OrderTips &
  Omit<TallyRequest, 'udpCorrelationId' | 'deviceInfo'> & {
    fulfillmentSubType?: EPickUpOptions;
    marketingSignup?: boolean;
    idempotentId?: string;
  };

/** For charging one payment, such as the card's token. */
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

/** `details` can be missing, for example for `NO_PAYMENT`. */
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

/** A payment, as the order's details show it to the customer. */
export type OrderPaymentSummary = { paymentType?: EPaymentType; maskedCardNumber?: string; cardIssuer?: string };

export type OrderRecord = Partial<Omit<TallyResponse, 'tips' | 'preselectedTip' | 'maxTip' | 'fulfillment'>> & {
  orderId: string;
  /** Copied from `orderId`. The app finds orders by this field, and shows it to the customer. */
  confirmationNumber?: string;
  customerId?: string;
  email?: string;
  /**
   * Missing for a member. Becomes `{}` after the order was handed over or cancelled, to protect the guest's privacy.
   */
  guest?: Partial<Omit<ContactDetails, 'email'>>;
  orderStatus?: EOrderStatuses;
  displayStatus?: string;
  created?: string;
  /** By the phone's clock. If missing, use `created`. */
  submittedAt?: string;
  /** When the customer pressed pay on this phone, in milliseconds. Missing for orders from the order history. */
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
  /** Details of the ordered items are unavailable, so the customer can't reorder. */
  isMBDP?: boolean;
};

/** The price, the restaurant and the customer, as they were when the customer pressed pay. */
export type OrderBasis = {
  tally: Partial<TallyResponse>;
  /** Only those that the back end has applied. `tally` can also contain rejected ones. */
  discounts: TallyDiscount[];
  store?: StoreInfo;
  /** Empty for a guest. */
  customerId: string;
};

/** A copy, made when the customer pressed pay, so that later changes in the app can't affect the order. */
export type ApprovedOrder = {
  approvedAt: number;
  orderData: OrderData;
  basis: OrderBasis;
  /** In dollars, with the tip. */
  total: number;
  nextAvailableTimeslotEnabled: boolean;
};

/** About an attempt to place an order, which may have failed. */
export type OrderSubmitMeta = {
  correlationId: string;
  tallyOriginal: Partial<TallyResponse>;
  nextAvailableTimeslotEnabled?: boolean;
  order?: OrderRecord;
  err?: unknown;
  discounts?: TallyDiscount[];
  /** The customer who placed the order is no longer signed in. */
  hasSessionEnded?: boolean;
};

export type PlacedOrder = Pick<OrderSubmitMeta, 'tallyOriginal' | 'hasSessionEnded'> & {
  order: OrderRecord;
  orderData: OrderData;
  /** Without `details` if `checkPendingOrder` has found the order, because they can contain card tokens. */
  payments: OrderPayment[];
};

/** Sent, but perhaps not placed. Stored on the phone, so add no card tokens or full card numbers. */
export type PendingOrder = {
  orderData: OrderData;
  tally: Partial<TallyResponse>;
  /** What the back end's order record may lack, such as the restaurant and the payment methods. */
  known: Partial<OrderRecord>;
};

export type OrderStatusResponse = {
  /** Some servers omit this instead of sending false. */
  isOrderExists?: boolean;
  orderStatus?: EOrderStatuses;
  orderId?: string;
  idempotentId?: string;
};

export type OrderInfo = { id: string; items?: PricedLine[]; orderStatus?: EOrderStatuses };

/** `orders` are only those that are loaded. */
export type OrderHistory = { orders: OrderRecord[]; totalElements: number; totalPages: number; page: number };
export type OrderHistoryPage = Partial<OrderHistory>;

/** A list of all orders, or one page. */
export type OrderHistoryResponse = OrderRecord[] | OrderHistoryPage;

/** Tells the restaurant in which parking space (stall) the customer is waiting. */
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

export type OrderCheckIn = {
  orderId: string;
  stallNumber: number;
  order?: EOrderStatuses;
  /** Misspelled, because the back end sends this name. */
  fullfillment?: OrderFulfillment;
};
export type CancelledOrder = { orderId: string; order?: { status?: EOrderStatuses } };
