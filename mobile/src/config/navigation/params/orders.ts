type CompletedOrderParams = {
  /** The order's confirmation number. */
  orderId: string;
  /** At least one of the order's lines can be ordered again from the present menu. */
  hasAvailableProducts?: boolean;
  /** The home tab opened the order. */
  isFromForYou?: boolean;
};

type OrderDetailsParams = CompletedOrderParams & {
  /** The order was placed a moment ago. */
  isFromPaymentConfirmation?: boolean;
  /** A list of orders opened it. */
  isOrderHistory?: boolean;
};

export type OrdersRouteParams = {
  ORDER_DETAILS: OrderDetailsParams;
  COMPLETED_ORDER_DETAILS: CompletedOrderParams;
  CANCEL_ORDER: { onSubmit: () => void };
  CANCEL_ORDER_CONFIRMATION_MODAL: { orderId: string };
  STORE_INFO: {
    storeName?: string;
    storeAddress?: string;
    storePhoneNumber?: string;
    orderId?: string;
    storeId?: string;
  };
};
