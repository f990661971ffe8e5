import {
  EFacilityStatus,
  EOrderOption,
  GeolocationService,
  isSelectedStoreNearest,
  type StoreInfo,
  type StoreState,
} from '@corvane/core';
import { queryApi } from '../../../store/appStore';
import type { useAppDispatch } from '../../../store/hooks';
import { searchStoresInBackground } from '../../../store/listeners/location/searchStoresInBackground';
import { select } from '../../../store/select/select';
import { isPickupAvailable } from '../../../utils/hours/isStoreOpen';
import { isOrderingUnavailableDueWorkingHours } from '../../../utils/hours/orderAhead';
import { locationPermissionGranted, NEEDS_FULL_ACCURACY } from '../../../utils/permissions/permissions';

const takesPickupFor = (times: string[]) => (store: StoreInfo) =>
  !!store.orderAheadAvailable &&
  store.facilityStatus === EFacilityStatus.OPEN &&
  !store.additionalFeatures?.isOffline &&
  // At Nobix, also exclude stores that take no orders right now. For other brands, this condition is always true.
  !isOrderingUnavailableDueWorkingHours(store) &&
  times.some((time) => isPickupAvailable(store, time));

function acceptablePickupTimes(state: StoreState): string[] {
  const orderTime = select.checkout.handOverTime(state);
  const mustChooseNewTime = !select.checkout.isOrderTimeValid(state);
  return mustChooseNewTime ? [orderTime, new Date().toISOString()] : [orderTime];
}

/** Resolves with `undefined` if no closer store takes the order for pickup, or if the position isn't known. */
export async function findCloserStore(dispatch: ReturnType<typeof useAppDispatch>, getState: () => StoreState) {
  const isPickup = select.user.orderOption(getState()) === EOrderOption.PICKUP;
  if (!isPickup || !select.remoteConfig.enableFarAwayModal(getState())) return undefined;
  try {
    if (!(await locationPermissionGranted(NEEDS_FULL_ACCURACY))) return undefined;
    const { latitude, longitude } = await GeolocationService.getRoughPosition();
    const position = { latitude, longitude };
    const search = await searchStoresInBackground(queryApi, dispatch, position);
    const store = select.user.store(getState());
    if (!search.isSuccess || !store) return undefined;
    const closer = search.data.locations.filter(takesPickupFor(acceptablePickupTimes(getState()))).find((other) => {
      const question = { nearbyStores: [other], userLatestCoordinates: position, currentSelectedStore: store };
      return !isSelectedStoreNearest(question);
    });
    return closer && { store, position, closerStoreId: closer.storeId };
  } catch {
    return undefined;
  }
}
