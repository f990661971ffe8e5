import type { z } from 'zod';
import type { customerInfoSchema } from './customer/customerInfo';
import type { CheckoutTime } from './time/useCheckoutTime';

/** The values of checkout's form: a guest's contact details and the delivery instructions. */
export type CheckoutFormValues = z.input<ReturnType<typeof customerInfoSchema>>;

/** The props of each section on the checkout screen, such as `CustomerInfo` or `ReviewSection`. */
export type CheckoutSectionProps = {
  /** The section's number on the screen, such as "2". It has nothing to do with the customer's order. */
  order: string;
  time: CheckoutTime;
  /** True if the back end has priced the order as it is now. Until then, the customer can't pay. */
  isPriced: boolean;
};

/**
 * Says whether the order has a current price (`isPriced`) and a possible time (`hasTime`). The pay buttons need both.
 */
export type PaymentConditions = { isPriced: boolean; hasTime: boolean };
