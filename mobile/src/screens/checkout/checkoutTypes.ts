import type { z } from 'zod';
import type { customerInfoSchema } from './customer/customerInfo';
import type { CheckoutTime } from './time/useCheckoutTime';

/** The values of the form that surrounds all sections: `useFormContext<CheckoutFormValues>()`. */
export type CheckoutFormValues = z.input<ReturnType<typeof customerInfoSchema>>;

export type SectionProps = {
  /** The step label, which counts the sections as they are shown. */
  order: string;
  time: CheckoutTime;
  /** The back end has priced the order as it is now. Until then nothing may be paid. */
  isPriced: boolean;
};

/** What the pay buttons wait for: a price, and a time for which the order can be placed. */
export type PaymentChecks = { isPriced: boolean; hasTime: boolean };
