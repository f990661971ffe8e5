export type CheckoutRouteParams = {
  CHECKOUT: undefined;
};
