import { type Coordinates, type CoreApi, type CoreDispatch, setStoreList } from '@corvane/core';
import { isStoreListOpen } from '../../../utils/stores/openLocations';
import { REFETCH_ONCE } from '../refetchOptions';

export async function searchStoresInBackground({ endpoints }: CoreApi, dispatch: CoreDispatch, center: Coordinates) {
  const search = endpoints.getStoresNearby.initiate({ lat: center.latitude, long: center.longitude }, REFETCH_ONCE);
  const answer = await dispatch(search);
  // Don't change the list of stores while the customer chooses one.
  if (answer.isSuccess && !isStoreListOpen()) {
    dispatch(setStoreList({ storeList: answer.data.locations, center, loadedAt: new Date().toISOString() }));
  }
  return answer;
}
