import { logDisplayRewardError } from '../../analytics/events/errors';
import { queryApi } from '../../store/appStore';

const { useLazyGetUserRewardsQuery } = queryApi.hooks;

/** The returned functions log errors, and never throw. */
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
