import { type Coordinates, type CoreApi, type CoreDispatch, setStoreList } from '@corvane/core';
import { isStoreListOpen } from '../../../utils/stores/openLocations';
import { REFETCH_ONCE } from '../refetchOptions';

/** Searches for stores near `center`. Updates the store list, unless its page is open. */
export async function searchStoresInBackground({ endpoints }: CoreApi, dispatch: CoreDispatch, center: Coordinates) {
  const search = endpoints.getStoresNearby.initiate({ lat: center.latitude, long: center.longitude }, REFETCH_ONCE);
  const answer = await dispatch(search);
  // Don't change the list while it is open. Otherwise, the stores would change while the customer chooses one.
  if (answer.isSuccess && !isStoreListOpen()) {
    dispatch(setStoreList({ storeList: answer.data.locations, center, loadedAt: new Date().toISOString() }));
  }
  return answer;
}
