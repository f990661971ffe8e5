import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Loads the customer's profile into the store, unless the request cache has it. Answers whether there is none yet: a page
 * stays while a known one is loaded again.
 */
export function useProfileQuery({ afresh = false } = {}): boolean {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  return queryApi.hooks.useGetUserInfoQuery(undefined, {
    skip: !isLoggedIn,
    refetchOnMountOrArgChange: afresh,
    selectFromResult: ({ isLoading }) => ({ isLoading }),
  }).isLoading;
}
