import type { z } from 'zod';
import type { customerInfoSchema } from './customer/customerInfo';
import type { CheckoutTime } from './time/useCheckoutTime';

/** The values of checkout's form: a guest's contact details and the delivery instructions. */
export type CheckoutFormValues = z.input<ReturnType<typeof customerInfoSchema>>;

/** The props of each of checkout's sections. */
export type SectionProps = {
  /** The section's number on the screen, such as "2". It has nothing to do with the customer's order. */
  order: string;
  time: CheckoutTime;
  /** True if the back end has priced the order as it is now. Until then, the customer can't pay. */
  isPriced: boolean;
};

/** Two things that the pay buttons need: a current price, and a time at which the order is possible. */
export type PaymentChecks = { isPriced: boolean; hasTime: boolean };
