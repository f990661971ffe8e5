import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Loads the customer's profile into the Redux store. A cached profile is refetched only with `afresh`. `isLoading` is
 * true only for the first load, so that a page doesn't disappear during a refetch.
 */
export function useProfileQuery({ afresh = false } = {}): { isLoading: boolean } {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  return queryApi.hooks.useGetUserInfoQuery(undefined, {
    skip: !isLoggedIn,
    refetchOnMountOrArgChange: afresh,
    selectFromResult: ({ isLoading }) => ({ isLoading }),
  });
}
