import { EFacilityStatus, GeolocationService, type StoreInfo, type StoreState } from '@corvane/core';
import { queryApi } from '../../../store/appStore';
import type { useAppDispatch } from '../../../store/hooks';
import { searchStoresInBackground } from '../../../store/listeners/location/searchStoresInBackground';
import { select } from '../../../store/select/select';
import { isPickupAvailable } from '../../../utils/hours/isStoreOpen';
import { isOrderingUnavailableDueWorkingHours } from '../../../utils/hours/orderAhead';
import { isSelectedStoreNearest } from '../../../utils/stores/storeDistance';

/**
 * True for a store that takes orders now and offers pickup at one of these times. Data that the search response lacks
 * counts as "no".
 */
const takesPickupFor = (times: string[]) => (store: StoreInfo) =>
  !!store.orderAheadAvailable &&
  store.facilityStatus === EFacilityStatus.OPEN &&
  !store.additionalFeatures?.isOffline &&
  !isOrderingUnavailableDueWorkingHours(store) &&
  times.some((time) => isPickupAvailable(store, time));

/**
 * Returns the times to check: a closer store must offer pickup at one of them. The first is the order's time. If the
 * customer still has to choose a time, for example because the selected store is closed, the second is now.
 */
const wantedTimes = (state: StoreState) => [
  select.checkout.handOverTime(state),
  ...(select.checkout.isOrderTimeValid(state) ? [] : [new Date().toISOString()]),
];

/**
 * Resolves with the customer's position and a closer store that takes the order. Resolves with `undefined` if there is
 * none, or if the search fails.
 */
export async function findCloserStore(dispatch: ReturnType<typeof useAppDispatch>, getState: () => StoreState) {
  try {
    const { latitude, longitude } = await GeolocationService.getRoughPosition();
    const position = { latitude, longitude };
    const search = await searchStoresInBackground(queryApi, dispatch, position);
    if (!search.isSuccess) return undefined;
    const currentSelectedStore = select.user.store(getState());
    const closer = search.data.locations.filter(takesPickupFor(wantedTimes(getState()))).find((store) => {
      const question = { nearbyStores: [store], userLatestCoordinates: position, currentSelectedStore };
      return !isSelectedStoreNearest(question);
    });
    return closer && { position, storeId: closer.storeId };
  } catch {
    return undefined;
  }
}
