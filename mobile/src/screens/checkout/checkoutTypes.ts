import type { z } from 'zod';
import type { customerInfoSchema } from './customer/customerInfo';
import type { CheckoutTime } from './time/useCheckoutTime';

/** A guest's contact details and the delivery instructions. */
export type CheckoutFormValues = z.input<ReturnType<typeof customerInfoSchema>>;

export type CheckoutSectionProps = {
  /** The section's number, such as "2". It has nothing to do with the customer's order. */
  order: string;
  time: CheckoutTime;
  /** True if the back end has priced the order as it is now. */
  isPriced: boolean;
};

/** The customer can only pay if both are true. `hasTime` means that the order's time is possible. */
export type PaymentConditions = { isPriced: boolean; hasTime: boolean };
