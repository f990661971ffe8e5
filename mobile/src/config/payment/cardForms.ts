import { EPaymentTypeInit, EWorkflow } from '@corvane/core/domain';
import { addCardStyles, cardOnFileStyles, cardPaymentStyles } from './cardFormStyles';

// FreedomPay defines what the codes in `labelType` and `placeholderType` mean.
const fields = {
  cardNumber: { labelType: '1', placeholderType: '3' },
  expirationDate: { labelType: '1', placeholderType: '2' },
  postalCode: { labelType: '1', placeholderType: '3' },
  securityCode: { labelType: '1', placeholderType: '3' },
};

/** For paying with a new card. */
export const brandedDefaultCardPayment = {
  paymentType: EPaymentTypeInit.CARD,
  workflow: EWorkflow.VERIFY_AUTH,
  ...fields,
  styles: cardPaymentStyles,
};

/** For paying with a saved card. */
export const defaultCardOnFilePayment = {
  paymentType: EPaymentTypeInit.CARD_ON_FILE,
  workflow: EWorkflow.VERIFY_AUTH,
  ...fields,
  styles: cardOnFileStyles,
};

export const brandedDefaultAddCardPayload = {
  paymentType: EPaymentTypeInit.CARD,
  workflow: EWorkflow.STANDARD,
  buttonType: 'SAVE',
  cardIconDisplayType: 'DYNAMIC',
  styles: addCardStyles,
};
