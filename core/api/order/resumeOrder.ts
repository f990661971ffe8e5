import { network } from '@corvane/platform';
import type { OrderRecord, PendingOrder } from '../../domain/records/order';
import { CallFailure, unsentError } from '../client/inSteps';
import { findPendingOrder } from './findPendingOrder';
import { pricedPartOf, rebuildOrder } from './orderRecords';
import type { Ordering } from './postOrder';

/** Finds out what became of an order whose outcome was left open. Null when it was not placed. */
export async function resumeOrder(
  pending: PendingOrder,
  { config, checkStatus }: Pick<Ordering, 'config' | 'checkStatus'>,
): Promise<OrderRecord | null> {
  if (!(await network.state()).isConnected) throw new CallFailure(unsentError('The phone is offline'));
  const status = await findPendingOrder(pending, checkStatus);
  if (!status) return null;

  const { known } = pending;
  const order = { ...rebuildOrder(pending, status, config), ...known, created: known.submittedAt };
  return { ...order, ...(config.orderV4 && pricedPartOf(pending)) };
}
