/*
 * Lists the customer's own offers and certificates, and lets them be loaded again by pulling or by
 * retrying from the empty list. Both ways share one load function, while the fallback takes its
 * state from the `getUserRewards` request. Each tile has its own error boundary, so one reward
 * that fails to render doesn't take down the others.
 */
import { Paragraph, PullToRefresh } from '@corvane/ui-kit';
import { FlatList, StyleSheet } from 'react-native';
import { ListFallback } from '../../../components/emptyState/ListFallback';
import { EntryBoundary } from '../../../components/errors/EntryBoundary';
import { Screen } from '../../../components/screen/Screen';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { useGetRewards } from '../../../hooks/rewards/useGetRewards';
import { usePullToRefresh } from '../../../hooks/screen/usePullToRefresh';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { useLoadInFront } from '../shared/useLoadInFront';
import { rewardKey, YourRewardsTile } from './YourRewardsTile';

export function ZaqYourRewardsListScreen() {
  // Depends on the time as well as the store, since a reward can end while the screen is open
  // without any new data arriving.
  const rewards = useTimeDependentSelector(select.user.currentRewards);
  const { getUserRewardsAsync } = useGetRewards();
  const loadState = useLoadState('getUserRewards');
  // Shared by the pull gesture and the retry button, so both go through the same wrapper around
  // the request.
  const load = useLoadInFront(getUserRewardsAsync);
  const pull = usePullToRefresh(load);

  return (
    <Screen>
      <FlatList
        testID="ownRewards"
        data={rewards}
        keyExtractor={rewardKey}
        renderItem={({ item }) => (
          <EntryBoundary place="reward">
            <YourRewardsTile reward={item} />
          </EntryBoundary>
        )}
        ListEmptyComponent={
          <ListFallback load={loadState} onRetry={load}>
            <Paragraph>{t('rewards.noRewards')}</Paragraph>
          </ListFallback>
        }
        refreshControl={<PullToRefresh {...pull} />}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { padding: 20, gap: 10 },
});
