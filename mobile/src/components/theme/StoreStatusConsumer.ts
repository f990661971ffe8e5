import { EOrderStatuses, orderCancelledStatusSet, orderFulfilledStatusSet } from '@corvane/core';
import type { StoreStatusConsumerProps } from '@corvane/ui-kit';
import { useStoreWorkingSchedule } from '../../hooks/stores/useStoreWorkingSchedule';
import { showInformativeImageInStoreStatus } from '../../utils/hours/statusLine';
import type { MaybeStore } from '../../utils/hours/zonedTime';

const CONTAINER_TYPES: Partial<Record<string, 'fulfilled' | 'cancelled'>> = {
  [EOrderStatuses.FULFILLED]: 'fulfilled',
  [EOrderStatuses.CANCELLED]: 'cancelled',
};

/** For the ui-kit's store card, which can't read the app's data itself. */
export function StoreStatusConsumer(props: StoreStatusConsumerProps & { store?: MaybeStore }) {
  const { storeStatus } = useStoreWorkingSchedule({ store: props.store, storeId: props.storeId ?? undefined });
  const orderStatus = props.orderStatus ?? EOrderStatuses.VOID;

  return props.children({
    storeStatus,
    ...showInformativeImageInStoreStatus(storeStatus),
    orderFulfilled: orderFulfilledStatusSet.has(orderStatus),
    orderCancelled: orderCancelledStatusSet.has(orderStatus),
    containerType: CONTAINER_TYPES[orderStatus],
  });
}
