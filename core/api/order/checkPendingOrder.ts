import { network } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import type { OrderRecord, OrderStatusResponse, PendingOrder } from '../../domain/records/order';
import { failureKind } from '../../rules/errors/failureKind';
import { isLongPastDue } from '../../rules/time/tooLate';
import { pendingOrderGivenUp } from '../../store/actions/order';
import { type Call, CallFailure, unsentError } from '../client/call';
import { findStatusIfPlaced } from './findStatusIfPlaced';
import { rebuildOrder, sentOrderDetailsOf, withSentLineDetails } from './orderRecords';
import { type OrderStatusArgs, requestOrderStatus } from './orderStatus';

export type CheckPendingOrderArgs = PendingOrder & {
  /** True if the app repeats the check on its own. Then each check requests the status only once. */
  isBackgroundCheck?: boolean;
};

type Context = {
  call: Call;
  config: CoreConfig;
  checkStatus: (args: OrderStatusArgs) => Promise<OrderStatusResponse>;
};

/** Resolves with the order if it was placed, or with `null` if the customer may order again. Otherwise throws. */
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
    // If the status request wasn't sent, a new order couldn't be sent either. So keep the pending order.
    const isUnsent = failure instanceof CallFailure && failureKind(failure.error) === 'unsent';
    if (isBackgroundCheck || !isPastDue || isUnsent) throw failure;
    // The order was due hours ago. Give it up, so that the customer can order again.
    call.dispatch(pendingOrderGivenUp(pending));
  }
  if (!status) return null;

  const order = { ...rebuildOrder(pending, status, config), ...known, created: known.submittedAt };
  return withSentLineDetails({ ...order, ...(config.orderV4 && sentOrderDetailsOf(pending)) }, pending.orderData);
}
