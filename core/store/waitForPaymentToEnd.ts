import { isBeingPaid } from '../select/order';
import { waitForState } from './waitForState';

/**
 * Resolves when no order is being paid. Await this before you sign out the customer, or change the restaurant or the
 * page: `await dispatch(waitForPaymentToEnd())`.
 */
export const waitForPaymentToEnd = () => waitForState((state) => !isBeingPaid(state));
