import { EOrderStatuses } from '@corvane/core';
import type { StoreLocationCardProps, StoreStatusSourceProps, ThemeStyles } from '@corvane/ui-kit';
import { orderCancelledStatusSet, orderFulfilledStatusSet } from '../../config/constants/orders';
import { EStoreStatus } from '../../config/constants/time';
import { useStoreWorkingSchedule } from '../../hooks/useStoreWorkingSchedule';
import { showInformativeImageInStoreStatus } from '../../utils/hours/statusLine';
import type { MaybeStore } from '../../utils/hours/zonedTime';
import { underlined } from '../textStyle';
import { UnderlinedButton } from './appButtons';
import { centredRow } from './boxes';

const CONTAINER_TYPES: Partial<Record<string, 'fulfilled' | 'cancelled'>> = {
  [EOrderStatuses.FULFILLED]: 'fulfilled',
  [EOrderStatuses.CANCELLED]: 'cancelled',
};

/** Tells the kit's store card what only the app knows: whether the store is open, and how the order stands. */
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

const statusMessages = EStoreStatus;

export const storeLocationCardCommonProps: StoreLocationCardProps = {
  statusMessages,
  storeStatusConsumer: StoreStatusConsumer,
  linkButtonComponent: UnderlinedButton,
  phoneButtonComponent: UnderlinedButton,
  temporaryHoursEnabled: true,
};

export const commonStoreRowStyles: ThemeStyles = {
  listItem: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 20,
    paddingLeft: 20,
    paddingRight: 20,
    borderBottomWidth: 1,
    borderBottomColor: 'grey.4',
  },
  // The mark takes its width from the padding, so that the text stays where a plain row has it.
  listItemHighlighted: { borderLeftWidth: 5, paddingLeft: 15 },
  leftColumn: { flex: 1, gap: 4 },
  rightColumn: { justifyContent: 'center' },
  mainTitle: underlined,
  storeStatusWrapper: { ...centredRow, gap: 4 },
  details: { fontStyle: 'normal', color: 'grey.6' },
  distance: { textAlign: 'right', color: 'grey.6' },
};
