import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { REFETCH_ONCE } from '../../store/listeners/refetchOptions';

/** The "global" menu belongs to no restaurant. */
export function useGlobalMenuData() {
  const dispatch = useAppDispatch();

  async function fetchGlobalMenuData() {
    await dispatch(queryApi.endpoints.getMenuData.initiate({ locationId: '' }, REFETCH_ONCE));
  }

  return { fetchGlobalMenuData };
}
