import { network } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import type { OrderRecord, OrderStatusResponse, PendingOrder } from '../../domain/records/order';
import { failureKind } from '../../rules/errors/failureKind';
import { isLongPastDue } from '../../rules/time/tooLate';
import { pendingOrderGivenUp } from '../../store/actions/order';
import { type Call, CallFailure, unsentError } from '../client/call';
import { findStatusIfPlaced } from './findStatusIfPlaced';
import { rebuildOrder, tallyDetailsOf, withSentLineDetails } from './orderRecords';
import { type OrderStatusArgs, requestOrderStatus } from './orderStatus';

export type CheckPendingOrderArgs = PendingOrder & {
  /** One of the app's own questions, which come again and again. Without it, the customer waits for the answer to pay. */
  isBackgroundCheck?: boolean;
};

type Resuming = {
  call: Call;
  config: CoreConfig;
  checkStatus: (args: OrderStatusArgs) => Promise<OrderStatusResponse>;
};

/**
 * Finds out what became of an order whose outcome was left open. Null when it keeps nobody from the next one: it was not
 * placed, or nobody can tell hours after its food was due. The call fails while that is unknown, and then nothing may be paid.
 */
export async function checkPendingOrder(
  { isBackgroundCheck, ...pending }: CheckPendingOrderArgs,
  { call, config, checkStatus }: Resuming,
): Promise<OrderRecord | null> {
  if (!(await network.state()).isConnected) throw new CallFailure(unsentError('The phone is offline'));
  const { known } = pending;
  const isOld = isLongPastDue(pending, Date.now());
  const askOnce = (args: OrderStatusArgs) => requestOrderStatus(args, call, config);
  let status: OrderStatusResponse | undefined;
  try {
    status = await findStatusIfPlaced(pending, isBackgroundCheck || isOld ? askOnce : checkStatus);
  } catch (failure) {
    // Where the question can't be sent, the next order can't either. So this one may as well stay open.
    const isUnsent = failure instanceof CallFailure && failureKind(failure.error) === 'unsent';
    if (isBackgroundCheck || !isOld || isUnsent) throw failure;
    call.dispatch(pendingOrderGivenUp(pending));
  }
  if (!status) return null;

  const order = { ...rebuildOrder(pending, status, config), ...known, created: known.submittedAt };
  return withSentLineDetails({ ...order, ...(config.orderV4 && tallyDetailsOf(pending)) }, pending.orderData);
}
