import type { z } from 'zod';
import type { customerInfoSchema } from '../../utils/validation/customerInfoSchema';
import type { CheckoutTime } from './time/useCheckoutTime';

/** The values of the form that surrounds all sections: `useFormContext<CheckoutFormValues>()`. */
export type CheckoutFormValues = z.input<typeof customerInfoSchema>;

export type SectionProps = {
  /** The step label, which counts the sections as they are shown. */
  order: string;
  time: CheckoutTime;
  /** The back end has priced the order as it is now. Until then nothing may be paid. */
  isPriced: boolean;
};

/** What checkout tells the pay section. */
export type PaymentChecks = Pick<SectionProps, 'isPriced'> & {
  /** On a phone a press does not take the cursor out of a field, so its text has not reached the bag yet. */
  writeFormToBag: () => void;
  /** Answers whether the store and the chosen time allow an order now. */
  validateOnPress: () => boolean;
  /** Moves the choice to the next available time. */
  onValidationError: () => void;
  /** The store takes no orders at this hour, or a delivery lacks the customer's details. */
  disableButtons: boolean;
  isStoreClosedOnExceptionDate: boolean;
  /** A time error shows, or the order is for now and the store is closed. */
  showError: boolean;
};
