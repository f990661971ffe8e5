import { logDisplayRewardError } from '../../analytics/events/errors';
import { queryApi } from '../../store/appStore';

const { useLazyGetUserRewardsQuery } = queryApi.hooks;

/**
 * Loads the customer's offers and certificates. An error is logged and returned in the call's state, but never thrown.
 */
export function useGetRewards() {
  const [loadRewards, call] = useLazyGetUserRewardsQuery();

  async function getUserRewardsAsync() {
    const { isError, error } = await loadRewards();
    if (isError) logDisplayRewardError(error);
  }

  function getUserRewards() {
    void getUserRewardsAsync();
  }

  return { ...call, getUserRewards, getUserRewardsAsync };
}
