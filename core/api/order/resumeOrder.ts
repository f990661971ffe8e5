import { network } from '@corvane/platform';
import { orderDeclinedStatusSet } from '../../domain/constants/orderStatusSets';
import type { OrderRecord } from '../../domain/records/order';
import { pricedPartOf, rebuildOrder } from './orderRecords';
import type { Ordering } from './postOrder';

async function whenOnline(): Promise<void> {
  if ((await network.state()).isConnected) return;
  let release = () => {};
  await new Promise<void>((resolve) => {
    release = network.onChange(({ isConnected }) => isConnected && resolve());
  });
  release();
}

/** Finds out what became of an order that was on its way when the app was closed. Null when none was placed. */
export async function resumeOrder({ call, config, checkStatus }: Ordering): Promise<OrderRecord | null> {
  const { pending } = call.state().order;
  if (!pending) return null;

  await whenOnline();
  const { lastName, phoneNumber } = pending.orderData;
  const status = await checkStatus({
    body: { lastName, phoneNumber },
    correlationId: pending.tally.idempotentId ?? '',
  });
  if (!status.isOrderExists || orderDeclinedStatusSet.has(status.orderStatus)) return null;

  const { known } = pending;
  const order = { ...rebuildOrder(pending, status, config), ...known, created: known.submittedAt };
  return { ...order, ...(config.orderV4 && pricedPartOf(pending)) };
}
