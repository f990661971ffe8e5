import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useReloadOutdatedPoints } from '../../../hooks/rewards/useReloadOutdatedPoints';
import { queryApi } from '../../../store/appStore';

const { useLazyGetUserRewardsLoyaltyProfileQuery } = queryApi.hooks;

/** Calls `load` and refetches the points whenever this page comes to the front. Returns a function that does both. */
export function useLoadInFront(load: () => unknown): () => Promise<unknown> {
  const [loadProfile] = useLazyGetUserRewardsLoyaltyProfileQuery();
  const loadAll = useEventCallback(() => Promise.all([load(), loadProfile()]));
  useFocusEffect(useCallback(() => void loadAll(), [loadAll]));
  useReloadOutdatedPoints(loadProfile);
  return loadAll;
}
