/*
 * Looks up the cached state of one `refreshMenu` request and passes on its status fields without
 * the data.
 */
import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_AUTO_DISCOUNTS } from '../../config/features/offers';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

const { useQueryState: useRefreshMenuState } = queryApi.endpoints.refreshMenu;

/** How the refresh of the chosen store's menu stands. It starts none. */
export function useIsMenuRefreshing() {
  const locationId = useAppSelector(select.user.storeId);
  const includeAutoDiscounts = useBrandFlag(BRANDS_WITH_AUTO_DISCOUNTS);
  // The arguments form the cache key, so they must match those of the request that loads the menu.
  // Otherwise the state stays uninitialized.
  const { status, isUninitialized, isLoading, isSuccess, isError } = useRefreshMenuState({
    locationId,
    includeAutoDiscounts,
  });
  return { status, isUninitialized, isLoading, isSuccess, isError };
}
