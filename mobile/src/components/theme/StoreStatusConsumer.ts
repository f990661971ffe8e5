import { EOrderStatuses } from '@corvane/core';
import type { StoreStatusSourceProps } from '@corvane/ui-kit';
import { orderCancelledStatusSet, orderFulfilledStatusSet } from '../../config/constants/orders';
import { useStoreWorkingSchedule } from '../../hooks/stores/useStoreWorkingSchedule';
import { showInformativeImageInStoreStatus } from '../../utils/hours/statusLine';
import type { MaybeStore } from '../../utils/hours/zonedTime';

const CONTAINER_TYPES: Partial<Record<string, 'fulfilled' | 'cancelled'>> = {
  [EOrderStatuses.FULFILLED]: 'fulfilled',
  [EOrderStatuses.CANCELLED]: 'cancelled',
};

/** Tells the ui-kit's store card what only the app knows: whether the restaurant is open, and the order's status. */
export function StoreStatusConsumer(props: StoreStatusSourceProps & { store?: MaybeStore }) {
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
