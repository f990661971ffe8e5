import type { RootState } from '../../store/RootState';

/** How far the payment has come. "unknown": an order was sent, but the app doesn't know whether it was placed. */
export const paymentStage = ({ payment, order }: RootState) => payment.stage ?? (order.pending ? 'unknown' : 'none');

const isAt =
  (...stages: ReturnType<typeof paymentStage>[]) =>
  (state: RootState) =>
    stages.includes(paymentStage(state));

/** True from the press on a pay button until the payment has succeeded, failed or been canceled by the customer. */
export const isBeingPaid = isAt('approving', 'paying', 'sending');

/** True while checkout only shows that the customer must wait, from the payment until checkout has closed. */
export const showsPleaseWait = isAt('paying', 'sending', 'placed');
