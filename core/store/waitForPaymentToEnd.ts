import { isBeingPaid } from '../select/order';
import { waitForState } from './waitForState';

/** A thunk that resolves when no order is being paid. Await it before you change the page or the restaurant. */
export const waitForPaymentToEnd = () => waitForState((state) => !isBeingPaid(state));
