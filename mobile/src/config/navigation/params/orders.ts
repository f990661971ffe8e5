type CompletedOrderParams = {
  /** The order's `confirmationNumber`. */
  orderId: string;
  /** True if the order was opened from home. */
  isFromForYou?: boolean;
};

type OrderDetailsParams = CompletedOrderParams & {
  /** True if the order was opened from its card. The page then leaves out `JoinBanner`, which is for new orders. */
  isOrderHistory?: boolean;
};

export type OrdersRouteParams = {
  ORDER_DETAILS: OrderDetailsParams;
  COMPLETED_ORDER_DETAILS: CompletedOrderParams;
  CANCEL_ORDER: { onSubmit?: () => void };
  CANCEL_ORDER_CONFIRMATION_MODAL: { orderId: string };
  USER_CHECKIN_WRAPPER: { orderId: string };
  CHECKIN_MULTIPLE_ORDERS_MODAL: { orderId: string };
  CHECKIN_STALL_NUMBER: { orderId: string };
  /** The error of a failed check-in, or the response to a successful one. */
  CHECKIN_RESPONSE_MODAL: { error?: unknown; data?: unknown };
  USER_CHECK_IN_INFO: { topic: 'stallNumber' | 'expressNumber' | 'insidePickup' };
  STORE_INFO: {
    storeName?: string;
    storeAddress?: string;
    storePhoneNumber?: string;
    orderId?: string;
    storeId?: string;
  };
};
