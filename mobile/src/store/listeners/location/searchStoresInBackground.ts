import { type Coordinates, type CoreApi, type CoreDispatch, setStoreList } from '@corvane/core';
import { isStoreListOpen } from '../../../utils/stores/openLocations';
import { REFETCH_ONCE } from '../refetchOptions';

/**
 * A search that the customer has not asked for. The store list opens with what it finds, but an open one keeps what the
 * customer has searched for there.
 */
export async function searchStoresInBackground({ endpoints }: CoreApi, dispatch: CoreDispatch, center: Coordinates) {
  const search = endpoints.getStoresNearby.initiate({ lat: center.latitude, long: center.longitude }, REFETCH_ONCE);
  const answer = await dispatch(search);
  if (answer.isSuccess && !isStoreListOpen()) {
    dispatch(setStoreList({ storeList: answer.data.locations, center, loadedAt: new Date().toISOString() }));
  }
  return answer;
}
