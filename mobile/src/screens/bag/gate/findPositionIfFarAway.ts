import { GeolocationService, type StoreState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_SHOULD_CHECK_NEARBY_AVAILABILITY_ONLINE_ORDERING_ON_FAR_AWAY_MODAL } from '../../../config/features/locations';
import { queryApi } from '../../../store/appStore';
import type { useAppDispatch } from '../../../store/hooks';
import { searchInBackground } from '../../../store/listeners/location/searchInBackground';
import { select } from '../../../store/select/select';
import { isSelectedStoreNearest } from '../../../utils/stores/storeDistance';

/** The customer's position when another restaurant is closer than the chosen one. A failure counts as "not far". */
export async function findPositionIfFarAway(dispatch: ReturnType<typeof useAppDispatch>, getState: () => StoreState) {
  try {
    const { latitude, longitude } = await GeolocationService.getRoughPosition();
    const search = await searchInBackground(queryApi, dispatch, { latitude, longitude });
    if (!search.isSuccess) return undefined;
    const isNearest = isSelectedStoreNearest({
      nearbyStores: search.data.locations,
      userLatestCoordinates: { latitude, longitude },
      currentSelectedStore: select.user.store(getState()),
      shouldCheckNearbyOnlineOrderingAvailable: isBrandIn(
        BRANDS_SHOULD_CHECK_NEARBY_AVAILABILITY_ONLINE_ORDERING_ON_FAR_AWAY_MODAL,
      ),
    });
    return isNearest ? undefined : { latitude, longitude };
  } catch {
    return undefined;
  }
}
