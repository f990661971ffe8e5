import {
  EFacilityStatus,
  GeolocationService,
  isSelectedStoreNearest,
  type StoreInfo,
  type StoreState,
  waitBriefly,
} from '@corvane/core';
import { queryApi } from '../../../store/appStore';
import type { useAppDispatch } from '../../../store/hooks';
import { searchStoresInBackground } from '../../../store/listeners/location/searchStoresInBackground';
import { select } from '../../../store/select/select';
import { isPickupAvailable } from '../../../utils/hours/isStoreOpen';
import { isOrderingUnavailableDueWorkingHours } from '../../../utils/hours/orderAhead';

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

/** Resolves with `undefined` if no closer store takes the order for pickup. */
export async function findCloserStore(dispatch: ReturnType<typeof useAppDispatch>, getState: () => StoreState) {
  try {
    const { latitude, longitude } = await GeolocationService.getRoughPosition();
    const position = { latitude, longitude };
    const search = await waitBriefly(searchStoresInBackground(queryApi, dispatch, position));
    if (!search?.isSuccess) return undefined;
    const currentSelectedStore = select.user.store(getState());
    const closer = search.data.locations.filter(takesPickupFor(acceptablePickupTimes(getState()))).find((store) => {
      const question = { nearbyStores: [store], userLatestCoordinates: position, currentSelectedStore };
      return !isSelectedStoreNearest(question);
    });
    return closer && { position, storeId: closer.storeId };
  } catch {
    return undefined;
  }
}
