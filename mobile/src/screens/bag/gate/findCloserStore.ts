import { EFacilityStatus, GeolocationService, type StoreInfo, type StoreState } from '@corvane/core';
import { queryApi } from '../../../store/appStore';
import type { useAppDispatch } from '../../../store/hooks';
import { searchInBackground } from '../../../store/listeners/location/searchInBackground';
import { select } from '../../../store/select/select';
import { isPickupAvailable } from '../../../utils/hours/isStoreOpen';
import { isOrderingUnavailableDueWorkingHours } from '../../../utils/hours/orderAhead';
import { isSelectedStoreNearest } from '../../../utils/stores/storeDistance';

/** Whether an order placed now can be picked up there at one of the times. What the search leaves out counts as a no. */
const takesPickupFor = (times: string[]) => (store: StoreInfo) =>
  !!store.orderAheadAvailable &&
  store.facilityStatus === EFacilityStatus.OPEN &&
  !store.additionalFeatures?.isOffline &&
  !isOrderingUnavailableDueWorkingHours(store) &&
  times.some((time) => isPickupAvailable(store, time));

/** While the chosen restaurant is closed, nobody has chosen its first time, and one that is open now serves the customer, too. */
const wantedTimes = (state: StoreState) => [
  select.checkout.handOverTime(state),
  ...(select.checkout.isTimeSettled(state) ? [] : [new Date().toISOString()]),
];

/** A closer restaurant that takes the order, too, and the customer's position. A failure counts as "not far". */
export async function findCloserStore(dispatch: ReturnType<typeof useAppDispatch>, getState: () => StoreState) {
  try {
    const { latitude, longitude } = await GeolocationService.getRoughPosition();
    const position = { latitude, longitude };
    const search = await searchInBackground(queryApi, dispatch, position);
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
