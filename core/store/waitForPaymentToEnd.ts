import { isBeingPaid } from '../select/order';
import { waitForState } from './waitForState';

/**
 * Resolves when no order is being paid. What would take the customer, the restaurant or the page away from under a
 * payment waits for it first: `await dispatch(waitForPaymentToEnd())`.
 */
export const waitForPaymentToEnd = () => waitForState((state) => !isBeingPaid(state));
