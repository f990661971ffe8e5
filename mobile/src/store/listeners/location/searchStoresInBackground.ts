import { type Coordinates, type CoreApi, type CoreDispatch, setStoreList } from '@corvane/core';
import { isStoreListOpen } from '../../../utils/stores/openLocations';
import { REFETCH_ONCE } from '../refetchOptions';

/**
 * Searches for stores although the customer hasn't asked for it. The results replace the store list, unless the
 * customer has it open: then it keeps the results of their own search.
 */
export async function searchStoresInBackground({ endpoints }: CoreApi, dispatch: CoreDispatch, center: Coordinates) {
  const search = endpoints.getStoresNearby.initiate({ lat: center.latitude, long: center.longitude }, REFETCH_ONCE);
  const answer = await dispatch(search);
  if (answer.isSuccess && !isStoreListOpen()) {
    dispatch(setStoreList({ storeList: answer.data.locations, center, loadedAt: new Date().toISOString() }));
  }
  return answer;
}
