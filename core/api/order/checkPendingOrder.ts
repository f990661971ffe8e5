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
  /**
   * True for the app's repeated checks in the background. Otherwise, the customer wants to pay and waits for the
   * result.
   */
  isBackgroundCheck?: boolean;
};

type Context = {
  call: Call;
  config: CoreConfig;
  checkStatus: (args: OrderStatusArgs) => Promise<OrderStatusResponse>;
};

/**
 * Finds out whether the pending order was placed. Throws if this stays unknown. Then the customer must not pay for
 * anything else. Otherwise resolves with:
 *
 * - `OrderRecord`: The order was placed.
 * - `null`: The customer may send another order. The pending one was not placed, or the app has given it up, because
 *   its food was due hours ago.
 */
export async function checkPendingOrder(
  { isBackgroundCheck, ...pending }: CheckPendingOrderArgs,
  { call, config, checkStatus }: Context,
): Promise<OrderRecord | null> {
  if (!(await network.state()).isConnected) throw new CallFailure(unsentError('The phone is offline'));
  const { known } = pending;
  const isPastDue = isLongPastDue(pending, Date.now());
  const checkOnce = (args: OrderStatusArgs) => requestOrderStatus(args, call, config);
  let status: OrderStatusResponse | undefined;
  try {
    status = await findStatusIfPlaced(pending, isBackgroundCheck || isPastDue ? checkOnce : checkStatus);
  } catch (failure) {
    // If the check wasn't even sent, for example without a connection, keep the pending order. The customer couldn't
    // send another one now anyway.
    const isUnsent = failure instanceof CallFailure && failureKind(failure.error) === 'unsent';
    if (isBackgroundCheck || !isPastDue || isUnsent) throw failure;
    call.dispatch(pendingOrderGivenUp(pending));
  }
  if (!status) return null;

  const order = { ...rebuildOrder(pending, status, config), ...known, created: known.submittedAt };
  return withSentLineDetails({ ...order, ...(config.orderV4 && tallyDetailsOf(pending)) }, pending.orderData);
}
