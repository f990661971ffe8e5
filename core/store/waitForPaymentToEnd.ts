import { isBeingPaid } from '../select/order';
import { waitForState } from './waitForState';

/**
 * Resolves when no order is being paid. Await this thunk before anything that could disturb a payment, such as opening
 * another page.
 */
export const waitForPaymentToEnd = () => waitForState((state) => !isBeingPaid(state));
