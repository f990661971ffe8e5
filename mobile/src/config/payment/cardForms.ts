import { EPaymentTypeInit, EWorkflow } from '@corvane/core/domain';
import { addCardStyles, cardOnFileStyles, cardPaymentStyles } from './cardFormStyles';

// The fields of FreedomPay's card form. FreedomPay defines what the codes in `labelType` and `placeholderType` mean.
const fields = {
  cardNumber: { labelType: '1', placeholderType: '3' },
  expirationDate: { labelType: '1', placeholderType: '2' },
  postalCode: { labelType: '1', placeholderType: '3' },
  securityCode: { labelType: '1', placeholderType: '3' },
};

/** The default request body that opens FreedomPay's form for paying with a new card, in the brand's colors. */
export const brandedDefaultCardPayment = {
  paymentType: EPaymentTypeInit.CARD,
  workflow: EWorkflow.VERIFY_AUTH,
  ...fields,
  styles: cardPaymentStyles,
};

/** The request body that opens FreedomPay's card form for a payment with a saved card ("card on file"). */
export const defaultCardOnFilePayment = {
  paymentType: EPaymentTypeInit.CARD_ON_FILE,
  workflow: EWorkflow.VERIFY_AUTH,
  ...fields,
  styles: cardOnFileStyles,
};

/** The request body that opens FreedomPay's form for saving a new card. The form has the brand's colors. */
export const brandedDefaultAddCardPayload = {
  paymentType: EPaymentTypeInit.CARD,
  workflow: EWorkflow.STANDARD,
  buttonType: 'SAVE',
  cardIconDisplayType: 'DYNAMIC',
  styles: addCardStyles,
};
