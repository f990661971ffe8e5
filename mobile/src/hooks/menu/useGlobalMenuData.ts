import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { REFETCH_ONCE } from '../../store/listeners/refetchOptions';

/** Returns a function that loads the brand's general menu, which doesn't belong to a store. */
export function useGlobalMenuData() {
  const dispatch = useAppDispatch();

  async function fetchGlobalMenuData() {
    await dispatch(queryApi.endpoints.getMenuData.initiate({ locationId: '' }, REFETCH_ONCE));
  }

  return { fetchGlobalMenuData };
}
