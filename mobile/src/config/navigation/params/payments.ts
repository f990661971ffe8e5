export type PaymentsRouteParams = {
  PAYMENT_METHODS: undefined;
};
