import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** With `afresh`, also refetches a cached profile. */
export function useProfileQuery({ afresh = false } = {}): { isLoading: boolean } {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  return queryApi.hooks.useGetUserInfoQuery(undefined, {
    skip: !isLoggedIn,
    refetchOnMountOrArgChange: afresh,
    // With `isFetching`, each refetch would replace the account page with a loader.
    selectFromResult: ({ isLoading }) => ({ isLoading }),
  });
}
