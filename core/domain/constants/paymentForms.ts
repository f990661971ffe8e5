import { EOrderOption } from '../enums/orders';
import { EPaymentTypeInit, EWorkflow, OperationType } from '../enums/payments';

/** For guests. For members, set `operationType` to `AUTH_CHECKOUT`, and `customerId` to their id. */
export const defaultFiServPayment = {
  workflow: EWorkflow.STANDARD,
  paymentType: EPaymentTypeInit.CARD,
  operationType: OperationType.GUEST_CHECKOUT,
  customerId: '',
};

export const fiServAddCardPayload = {
  workflow: EWorkflow.STANDARD,
  paymentType: EPaymentTypeInit.CARD,
};

export const addGiftCardInitializationData = {
  idempotentId: '',
  paymentType: EPaymentTypeInit.GIFT_CARD,
  workflow: EWorkflow.VERIFY_AUTH,
  cardNumber: { labelType: 'Default', placeholderType: 'Blank' },
  expirationDate: { labelType: 'Default', placeholderType: 'Blank' },
  postalCode: { labelType: 'Default', placeholderType: 'Blank' },
  securityCode: { labelType: 'pinDefault', placeholderType: 'Blank' },
  fulfillmentType: EOrderOption.PICKUP,
  cardIconDisplayType: 'DYNAMIC',
  validationMessageType: 'FEEDBACK',
  buttonType: 'PAY',
};
