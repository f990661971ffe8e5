import { type Coordinates, type CoreApi, type CoreDispatch, setStoreList } from '@corvane/core';
import { isStoreListOpen } from '../../../utils/stores/openLocations';
import { REFETCH_ONCE } from '../refetchOptions';

/**
 * Searches for stores without an action of the customer. The store list shows the results when it is opened next. A
 * list that is open keeps the results of the customer's own search.
 */
export async function searchStoresInBackground({ endpoints }: CoreApi, dispatch: CoreDispatch, center: Coordinates) {
  const search = endpoints.getStoresNearby.initiate({ lat: center.latitude, long: center.longitude }, REFETCH_ONCE);
  const answer = await dispatch(search);
  if (answer.isSuccess && !isStoreListOpen()) {
    dispatch(setStoreList({ storeList: answer.data.locations, center, loadedAt: new Date().toISOString() }));
  }
  return answer;
}
