import type { z } from 'zod';
import type { customerInfoSchema } from './customer/customerInfo';
import type { CheckoutTime } from './time/useCheckoutTime';

/**
 * The values of the form that contains all sections. The sections read them with
 * `useFormContext<CheckoutFormValues>()`.
 */
export type CheckoutFormValues = z.input<ReturnType<typeof customerInfoSchema>>;

export type SectionProps = {
  /** The label of the step, such as "2". The steps are numbered in the order in which they are shown. */
  order: string;
  time: CheckoutTime;
  /** True if the back end has priced the order as it is now. Until then, the customer can't pay. */
  isPriced: boolean;
};

/** What the pay buttons wait for: a current price, and a time at which the order is possible. */
export type PaymentChecks = { isPriced: boolean; hasTime: boolean };
