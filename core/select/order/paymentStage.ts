import type { RootState } from '../../store/RootState';

/** "unknown": an order was sent, but the app doesn't know whether it was placed. */
export const paymentStage = ({ payment, order }: RootState) => payment.stage ?? (order.pending ? 'unknown' : 'none');

const isAt =
  (...stages: ReturnType<typeof paymentStage>[]) =>
  (state: RootState) =>
    stages.includes(paymentStage(state));

/** Also true while the customer confirms in Apple Pay or Google Pay. */
export const isBeingPaid = isAt('approving', 'paying', 'sending');

/** Also true after the order was placed, until checkout has closed. */
export const showsPleaseWait = isAt('paying', 'sending', 'placed');
