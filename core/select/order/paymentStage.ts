import type { RootState } from '../../store/RootState';

/** How far the payment is. "unknown" is an order that was sent and whose answer never came. */
export const paymentStage = ({ payment, order }: RootState) => payment.stage ?? (order.pending ? 'unknown' : 'none');

/** From the press on a pay button, until it has led to an order or an error or the customer has closed the wallet. */
export const isBeingPaid = (state: RootState) => ['approving', 'preparing', 'sending'].includes(paymentStage(state));

/** Once the payment is approved, a "please wait" covers checkout, until that has closed for the placed order. */
export const isProcessing = (state: RootState) => ['preparing', 'sending', 'placed'].includes(paymentStage(state));
