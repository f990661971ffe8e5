import { EOrderOption } from '../enums/orders';
import { EPaymentTypeInit, EWorkflow, OperationType } from '../enums/payments';

/**
 * The settings of Fiserv's card form for guests in checkout. For signed-in customers, set `operationType` to
 * `AUTH_CHECKOUT`, and `customerId` to their id.
 */
export const defaultFiServPayment = {
  workflow: EWorkflow.STANDARD,
  paymentType: EPaymentTypeInit.CARD,
  operationType: OperationType.GUEST_CHECKOUT,
  customerId: '',
};

/** The settings of Fiserv's card form for saving a card. */
export const fiServAddCardPayload = {
  workflow: EWorkflow.STANDARD,
  paymentType: EPaymentTypeInit.CARD,
};

/** The data that initializes the payment gateway's form for paying with a gift card. */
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
