import { isBeingPaid } from '../select/order';
import { waitForState } from './waitForState';

/** Await this before anything that could disturb a payment, such as opening another page. */
export const waitForPaymentToEnd = () => waitForState((state) => !isBeingPaid(state));
