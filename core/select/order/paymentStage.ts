import type { RootState } from '../../store/RootState';

/** "unknown" is an order that was sent, and whose answer never came. */
export const paymentStage = ({ payment, order }: RootState) => payment.stage ?? (order.pending ? 'unknown' : 'none');

const isAt =
  (...stages: ReturnType<typeof paymentStage>[]) =>
  (state: RootState) =>
    stages.includes(paymentStage(state));

/** From the press on a pay button, until it has led to an order or an error or the customer has closed the wallet. */
export const isBeingPaid = isAt('approving', 'paying', 'sending');

/** Nothing else can be seen of checkout, until it has closed for the placed order. */
export const showsPleaseWait = isAt('paying', 'sending', 'placed');
