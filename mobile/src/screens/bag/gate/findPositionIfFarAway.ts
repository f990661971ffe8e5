import { EFacilityStatus, GeolocationService, type StoreInfo, type StoreState } from '@corvane/core';
import { queryApi } from '../../../store/appStore';
import type { useAppDispatch } from '../../../store/hooks';
import { searchInBackground } from '../../../store/listeners/location/searchInBackground';
import { select } from '../../../store/select/select';
import { isPickupAvailable } from '../../../utils/hours/isStoreOpen';
import { isOrderingUnavailableDueWorkingHours } from '../../../utils/hours/orderAhead';
import { isSelectedStoreNearest } from '../../../utils/stores/storeDistance';

/** Whether an order placed now can be picked up there at that time. What the search leaves out counts as a no. */
const takesPickupFor = (time: string) => (store: StoreInfo) =>
  !!store.orderAheadAvailable &&
  store.facilityStatus === EFacilityStatus.OPEN &&
  !store.additionalFeatures?.isOffline &&
  !isOrderingUnavailableDueWorkingHours(store) &&
  isPickupAvailable(store, time);

/** The customer's position when a closer restaurant takes the order, too. A failure counts as "not far". */
export async function findPositionIfFarAway(dispatch: ReturnType<typeof useAppDispatch>, getState: () => StoreState) {
  try {
    const { latitude, longitude } = await GeolocationService.getRoughPosition();
    const search = await searchInBackground(queryApi, dispatch, { latitude, longitude });
    if (!search.isSuccess) return undefined;
    const isNearest = isSelectedStoreNearest({
      nearbyStores: search.data.locations.filter(takesPickupFor(select.checkout.handOverTime(getState()))),
      userLatestCoordinates: { latitude, longitude },
      currentSelectedStore: select.user.store(getState()),
    });
    return isNearest ? undefined : { latitude, longitude };
  } catch {
    return undefined;
  }
}
