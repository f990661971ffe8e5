/*
 * Shows the customer's usable rewards as a list of cards, with the featured deals below them.
 * Mounting starts a load, and the number of rewards in the store then decides the layout. With
 * none, the load state chooses between skeleton, error and empty message; with at least one, the
 * list is shown whatever the load state is. Pulling the list down loads again through a separate
 * async function, whose progress covers the page with a loader.
 */
import {
  CardTitle,
  HeaderTwo,
  ItemSkeleton,
  Loader,
  Paragraph,
  ParagraphHint,
  PrimaryButton,
  PullToRefresh,
  useEventCallback,
} from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { logDealsWithPillNumber } from '../../../analytics/events/deals';
import { NobixRewardBadge } from '../../../assets/images/drawings/rewards';
import { DealCard } from '../../../components/deals/DealCard';
import { ListFallback } from '../../../components/emptyState/ListFallback';
import { EntryBoundary } from '../../../components/errors/EntryBoundary';
import { AfterFirstPaint } from '../../../components/screen/AfterFirstPaint';
import { Screen } from '../../../components/screen/Screen';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { useGetRewards } from '../../../hooks/rewards/useGetRewards';
import { usePullToRefresh } from '../../../hooks/screen/usePullToRefresh';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { centred, size } from '../../../theme/textStyle';
import { openStoreList } from '../../../utils/stores/openLocations';
import { FeaturedDeals, hasFeaturedDeals } from './FeaturedDeals';

export function NobixRewardsList() {
  const isFocused = useIsFocused();
  const rewards = useTimeDependentSelector(select.bag.usableOffers);
  const showsFeaturedDeals = useAppSelector(hasFeaturedDeals);
  const { getUserRewards, getUserRewardsAsync } = useGetRewards();
  const loadState = useLoadState('getUserRewards');
  // The effect below depends on this function, so its identity must stay stable. A new function at
  // each render would start a new load each time.
  const load = useEventCallback(getUserRewards);
  const pull = usePullToRefresh(getUserRewardsAsync);
  const count = rewards.length;

  // React treats whatever `load` returns as the effect's cleanup, so it must return nothing or a
  // function, not a promise.
  useEffect(load, [load]);

  // Reports once per focus, and again if the count changes while the screen is focused. Opening
  // with 0 rewards and then receiving 3 logs 0 and then 3. Losing the focus also runs the effect,
  // but logs nothing.
  useEffect(() => {
    if (isFocused) logDealsWithPillNumber(count);
  }, [isFocused, count]);

  // The count is checked before the load state, so rewards already in the store stay visible
  // during a reload or after a failed one.
  if (count === 0) {
    // `FeaturedDeals` stands outside the fallback, so it is rendered during loading and after an
    // error too. The empty message is left out if there are featured deals to show instead.
    return (
      <Screen scroll>
        {loadState === 'loading' ? <ListHeader /> : null}
        <ListFallback
          load={loadState}
          skeleton={<ItemSkeleton style={styles.skeleton} />}
          title={t('rewards.error')}
          subtitle={t('rewards.errorMessage')}
          onRetry={load}
        >
          {showsFeaturedDeals ? null : <NXDEmptyRewards />}
        </ListFallback>
        <FeaturedDeals />
      </Screen>
    );
  }

  // The keys are positions, so duplicate offers can't clash, but a card's local state stays with
  // its position when the list changes. `refreshing` is fixed at false because the `Loader` below
  // shows the progress of a pull instead.
  return (
    <Screen style={styles.screen}>
      <FlatList
        testID="rewardsList"
        data={rewards}
        initialNumToRender={6}
        keyExtractor={(_offer, index) => String(index)}
        renderItem={({ item, index }) => (
          <EntryBoundary place="deal">
            <DealCard offer={item} index={index} containerStyle={styles.card} />
          </EntryBoundary>
        )}
        ListHeaderComponent={ListHeader}
        ListFooterComponent={
          <AfterFirstPaint>
            <FeaturedDeals />
          </AfterFirstPaint>
        }
        refreshControl={<PullToRefresh refreshing={false} onRefresh={pull.onRefresh} />}
        contentContainerStyle={styles.list}
      />
      <Loader isActive={pull.refreshing} />
    </Screen>
  );
}

/**
 * Used by the list and by the loading state, so the heading is already there when the first
 * rewards replace the skeleton. It is declared outside the screen because a component created
 * during render would be mounted anew each time.
 */
function ListHeader() {
  return (
    <View style={styles.header}>
      <HeaderTwo role="heading" testID="emptyDealHeading">
        {t('deals.header')}
      </HeaderTwo>
      <ParagraphHint testID="rewards-subtitle" style={size(14, 18)}>
        {t('deals.subtitle')}
      </ParagraphHint>
    </View>
  );
}

function NXDEmptyRewards() {
  // The selector returns a boolean, so changing from one store to another doesn't render this
  // again. Without a store, the text changes and a button to choose one appears.
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));

  return (
    <View testID="noRewardsScreen - mainContainer" style={styles.empty}>
      <CardTitle role="heading" testID="noRewardsScreen - subheader" style={centred}>
        {t('rewards.noRewardsScreen.subheader')}
      </CardTitle>
      <Paragraph testID="noRewardsScreen - paragraph" style={centred}>
        {t(hasStore ? 'rewards.noRewardsScreen.paragraph' : 'rewards.noRewardsScreen.paragraphNoLoc')}
      </Paragraph>
      <NobixRewardBadge testID="noRewardsScreen - badge" style={styles.badge} />
      {hasStore ? null : (
        <PrimaryButton
          testID="noRewardsScreen - selectLocationCTA"
          text={t('rewards.noRewardsScreen.buttonTextNoLoc')}
          onPress={() => openStoreList()}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: palette.common.white },
  list: { paddingBottom: 20 },
  header: { gap: 4, padding: 20 },
  card: { marginHorizontal: 20, marginBottom: 10 },
  // Smaller than the cards' margin, because the skeleton's picture has its own margin.
  skeleton: { marginLeft: 10 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 20 },
  badge: { marginVertical: 20 },
  button: { width: 208 },
});
