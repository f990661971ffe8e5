import { ENextAvailableTimeslotCacheKey, isEmptyRecord, useDeliveryDisabledStatus } from '@corvane/core';
import { useBrandFlag } from '../../config/Flag';
import {
  BRANDS_WITH_ASAP_TIMESLOTS,
  BRANDS_WITH_NEXT_AVAILABLE_TIMESLOT,
  BRANDS_WITH_TIMESLOTS,
  CHECK_OA_AND_STORE_OPEN_STATUS,
  FUTURE_ORDERING_BRANDS,
} from '../../config/features/hours';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isOrderAheadOpen } from '../../utils/hours/orderAhead';
import { useTimeDependentValue } from '../time/useTimeDependentValue';
import { useStoreOpenStatus } from './useStoreOpenStatus';

/** Why the customer can or can't check out. */
export enum EReason {
  noTimeslots = 'noTimeslots',
  noStoreSelected = 'noStoreSelected',
  /** At Mervos and ZAQ, the customer can check out. At Nobix, the store is outside its hours for app orders. */
  futureOrderAvailability = 'futureOrderAvailability',
  /** Orders in the app ("order ahead") are turned off, for this store or for all stores. */
  noOrderAheadAvailable = 'noOrderAheadAvailable',
  deliveryDisabled = 'deliveryDisabled',
  /** The store can't take the order now. Checkout may still be available, for a later time. */
  storeUnavailable = 'storeUnavailable',
  /** The earliest pickup time is unknown. Checkout is still available, because the list of pickup times has loaded. */
  noNextAvailableTimeslot = 'noNextAvailableTimeslot',
  storeAvailableForOrdering = 'storeAvailableForOrdering',
}

/** `reason` is always set, even if the customer can check out. */
export type CheckoutAvailability = { isAvailable: boolean; reason: EReason };

const { useGetNextAvailableTimeSlotMutation } = queryApi.hooks;

function useOfferedTimes() {
  const isPickup = isEmptyRecord(useAppSelector(select.user.deliveryAddress));
  const startsAtNextTime = useBrandFlag(BRANDS_WITH_NEXT_AVAILABLE_TIMESLOT) && isPickup;
  const needsTimes = useBrandFlag(BRANDS_WITH_TIMESLOTS);
  const hasTimes = useAppSelector(select.checkout.hasAvailableTimeForOrder);
  const nextTime = useAppSelector(select.checkout.nextAvailableTimeslot);
  const [, nextTimeCall] = useGetNextAvailableTimeSlotMutation({
    fixedCacheKey: ENextAvailableTimeslotCacheKey.DEFAULT,
  });

  return {
    lacksTimes: needsTimes && !hasTimes,
    lacksNextTime: startsAtNextTime && (!nextTime || nextTimeCall.isError),
  };
}

/** Without a store, `isAvailable` is true, because the checkout button then opens the store list. */
export function useIsCheckoutAvailable(): CheckoutAvailability {
  const store = useAppSelector(select.user.store);
  const isOrderAheadOn = useAppSelector((state) => select.applicationConfig.configSelector(state)?.enableOA);
  const showFutureOrder = useAppSelector(select.remoteConfig.showFutureOrder);
  const isDeliveryDisabled = useDeliveryDisabledStatus();
  const isOpen = useStoreOpenStatus();
  const { lacksTimes, lacksNextTime } = useOfferedTimes();

  const hasOrderAheadHours = useBrandFlag(CHECK_OA_AND_STORE_OPEN_STATUS);
  const ordersAsap = useBrandFlag(BRANDS_WITH_ASAP_TIMESLOTS);
  const takesFutureOrders = useBrandFlag(FUTURE_ORDERING_BRANDS);
  const option = useAppSelector(select.user.orderOption);
  const isWithinOrderAheadHours = useTimeDependentValue(
    () => hasOrderAheadHours && !!store && isOrderAheadOpen(store, undefined, option),
  );

  if (!store) return { isAvailable: true, reason: EReason.noStoreSelected };
  const takesOrdersAhead = store.orderAheadAvailable && isOrderAheadOn;
  // A store that doesn't deliver also lacks delivery times, but customers should see the real reason.
  if (isDeliveryDisabled && takesOrdersAhead) return { isAvailable: false, reason: EReason.deliveryDisabled };
  if (lacksTimes) return { isAvailable: false, reason: EReason.noTimeslots };
  if (!takesOrdersAhead) return { isAvailable: false, reason: EReason.noOrderAheadAvailable };
  if (isOpen && isWithinOrderAheadHours) return { isAvailable: true, reason: EReason.storeAvailableForOrdering };
  if (!isOpen) return { isAvailable: showFutureOrder || !ordersAsap, reason: EReason.storeUnavailable };
  if (lacksNextTime) return { isAvailable: true, reason: EReason.noNextAvailableTimeslot };
  return { isAvailable: takesFutureOrders, reason: EReason.futureOrderAvailability };
}
