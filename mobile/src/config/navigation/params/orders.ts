export type OrdersRouteParams = {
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
