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

export type OrderTips = { driverTip?: number; serverTip?: number };

export type OrderData = OrderTips &
  Omit<TallyRequest, 'udpCorrelationId' | 'deviceInfo'> & {
    fulfillmentSubType?: EPickUpOptions;
    marketingSignup?: boolean;
    idempotentId?: string;
  };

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

/** Paying at the restaurant and paying nothing have no details. */
export type OrderPayment = { type: EPaymentType; details?: OrderPaymentDetails };

export type OrderSubmitRequest = {
  orderData: OrderData;
  payments: OrderPayment[];
  cartId?: string;
  ipAddress?: string;
  deviceId?: string;
};

export type OrderFulfillment = TallyFulfillment & {
  fulfillmentSubType?: EPickUpOptions;
  timeRange?: { startTime?: string };
  pickup?: { pickupTime?: string; locationId?: string };
  deliveryTrackingURL?: string;
  statusUrl?: string;
  instructions?: string[];
  pickupInstructions?: string[];
};

export type OrderPaymentSummary = { paymentType?: EPaymentType; maskedCardNumber?: string; cardIssuer?: string };

/** With what its pricing said of amounts and items. */
export type OrderRecord = Partial<Omit<TallyResponse, 'tips' | 'preselectedTip' | 'maxTip' | 'fulfillment'>> & {
  orderId: string;
  /** The number by which screens name the order. */
  confirmationNumber?: string;
  customerId?: string;
  email?: string;
  /** Whom a guest's order is for; empty once it is over. A member's order has none: the profile tells that. */
  guest?: Partial<Omit<ContactDetails, 'email'>>;
  orderStatus?: EOrderStatuses;
  displayStatus?: string;
  created?: string;
  /** When this phone received the answer to its submission. */
  submittedAt?: string;
  /** When the customer has pressed the pay button. */
  timestamp?: number;
  storeData?: StoreInfo;
  fulfillment?: OrderFulfillment;
  pickupTime?: string;
  pickupTimeType?: EPickupTimeType;
  deliveryAddress?: RequestDeliveryAddress;
  instructions?: string[];
  appliedTips?: OrderTips;
  multiplePayments?: OrderPaymentSummary[];
  isMBDP?: boolean;
};

/** What was true besides the order's body when the customer approved it. */
export type OrderBasis = {
  tally: Partial<TallyResponse>;
  /** Those of the pricing that applied. */
  discounts: TallyDiscount[];
  store?: StoreInfo;
  /** Empty for a guest. */
  customerId: string;
};

/** What the press on a pay button fixes. The payment itself is made ready after it, which can take minutes. */
export type ApprovedOrder = {
  approvedAt: number;
  orderData: OrderData;
  basis: OrderBasis;
  /** In dollars, tip included. */
  total: number;
  nextAvailableTimeslotEnabled: boolean;
};

/** What the listeners of a submitted or failed order are told about the submission. */
export type OrderSubmitMeta = {
  correlationId: string;
  tallyOriginal: Partial<TallyResponse>;
  nextAvailableTimeslotEnabled?: boolean;
  order?: OrderRecord;
  err?: unknown;
  discounts?: TallyDiscount[];
  /** The customer who paid has signed out since. */
  hasSessionEnded?: boolean;
};

/** An order that the back end has taken, whether its answer said so or it was found later. */
export type PlacedOrder = Pick<OrderSubmitMeta, 'tallyOriginal' | 'hasSessionEnded'> & {
  order: OrderRecord;
  orderData: OrderData;
  payments: OrderPayment[];
};

/** An order whose outcome is open, stored so that it can be asked for after a restart. It holds no means of payment. */
export type PendingOrder = {
  orderData: OrderData;
  tally: Partial<TallyResponse>;
  /** What only this phone knows about the order. */
  known: Partial<OrderRecord>;
};

export type OrderStatusResponse = {
  /** Absent counts as false. */
  isOrderExists?: boolean;
  orderStatus?: EOrderStatuses;
  orderId?: string;
  idempotentId?: string;
};

export type OrderInfo = { id: string; items?: PricedLine[]; orderStatus?: EOrderStatuses };

export type OrderHistory = { orders: OrderRecord[]; totalElements: number; totalPages: number; page: number };
export type OrderHistoryPage = Partial<OrderHistory>;

/** A plain list, or a page where the back end pages the history. */
export type OrderHistoryResponse = OrderRecord[] | OrderHistoryPage;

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
  /** The back end spells it so. */
  fullfillment?: OrderFulfillment;
};
export type CancelledOrder = { orderId: string; order?: { status?: EOrderStatuses } };
