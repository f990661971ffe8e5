import type { RootState } from '../../store/RootState';

/** How far the payment has come. "unknown": an order was sent, but the app doesn't know whether it was placed. */
export const paymentStage = ({ payment, order }: RootState) => payment.stage ?? (order.pending ? 'unknown' : 'none');

const isAt =
  (...stages: ReturnType<typeof paymentStage>[]) =>
  (state: RootState) =>
    stages.includes(paymentStage(state));

/** True while an order is being paid or sent. This includes the customer's confirmation in Apple Pay or Google Pay. */
export const isBeingPaid = isAt('approving', 'paying', 'sending');

/**
 * True while checkout must show the message "Please wait". Also true after the order was placed, until checkout has
 * closed.
 */
export const showsPleaseWait = isAt('paying', 'sending', 'placed');
