import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useReloadOutdatedPoints } from '../../../hooks/rewards/useReloadOutdatedPoints';
import { queryApi } from '../../../store/appStore';

const { useLazyGetUserRewardsLoyaltyProfileQuery } = queryApi.hooks;

/** Calls `load` and refetches the points whenever this page comes to the front. */
export function useLoadInFront(load: () => unknown): () => void {
  const [loadProfile] = useLazyGetUserRewardsLoyaltyProfileQuery();
  const loadAll = useEventCallback(() => {
    load();
    void loadProfile();
  });
  useFocusEffect(loadAll);
  useReloadOutdatedPoints(loadProfile);
  return loadAll;
}
