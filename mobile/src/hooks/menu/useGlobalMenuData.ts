import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { AFRESH } from '../../store/listeners/afresh';

export function useGlobalMenuData() {
  const dispatch = useAppDispatch();

  /** Loads the brand's menu that belongs to no store. */
  async function fetchGlobalMenuData() {
    await dispatch(queryApi.endpoints.getMenuData.initiate({ locationId: '' }, AFRESH));
  }

  return { fetchGlobalMenuData };
}
