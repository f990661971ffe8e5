/*
 * Renders the list of deals, with a note while an offer is applied in the bag and a banner while a
 * cashier code is running. `useListedDeals` decides which deals appear and which one of them owns
 * the code. Rows, badges and banner all draw on that one result, so they agree on the deal that is
 * being redeemed. Pulling the list down and retrying after a failed load go through the same
 * rewards request.
 */
import { EmptyLayoutContent, ItemSkeleton, LayoutHeader, ParagraphSmall, PullToRefresh } from '@corvane/ui-kit';
import { FlatList, StyleSheet, View } from 'react-native';
import { DealCard } from '../../../components/deals/DealCard';
import { ListFallback } from '../../../components/emptyState/ListFallback';
import { EntryBoundary } from '../../../components/errors/EntryBoundary';
import { Screen } from '../../../components/screen/Screen';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { useGetRewards } from '../../../hooks/rewards/useGetRewards';
import { usePullToRefresh } from '../../../hooks/screen/usePullToRefresh';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { FilledButton } from '../../../theme/shared/appButtons';
import { openMenu } from '../../../utils/navigation/openTab';
import { getExpiryText, getOfferBadge } from '../../../utils/offers/offerLabels';
import { DealsPicture } from './JoinDeals';
import { NotificationBanner } from './NotificationBanner';
import { useListedDeals } from './useListedDeals';

export function DealsList() {
  const { getUserRewards, getUserRewardsAsync } = useGetRewards();
  const load = useLoadState('getUserRewards');
  // The hook calls `getUserRewards` once the code has expired, so the list is loaded again without
  // a pull by the customer.
  const { deals, runningDeal, code, isInstoreOn } = useListedDeals(getUserRewards);
  const hasDealInBag = useAppSelector(select.bag.hasAppliedOffer);
  const pull = usePullToRefresh(getUserRewardsAsync);

  const startOrder = <FilledButton text={t('common.startOrder')} onPress={openMenu} style={styles.startOrder} />;

  // The banner needs both values, because a stored code can exist while no listed deal matches it.
  // Without a running deal, `runningDeal?.id` is undefined and no card is marked as being
  // redeemed.
  return (
    <Screen footer={startOrder}>
      {code && runningDeal ? <NotificationBanner code={code} deal={runningDeal} /> : null}
      <View>
        <LayoutHeader>{t('navigation.header.deals').toUpperCase()}</LayoutHeader>
        {hasDealInBag ? <ParagraphSmall style={styles.note}>{t('deals.note')}</ParagraphSmall> : null}
      </View>
      <FlatList
        data={deals}
        initialNumToRender={6}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh {...pull} />}
        contentContainerStyle={[styles.list, hasDealInBag && styles.listUnderNote]}
        ListEmptyComponent={
          <ListFallback load={load} skeleton={<ItemSkeleton style={styles.skeleton} />} onRetry={getUserRewardsAsync}>
            <EmptyDeals />
          </ListFallback>
        }
        renderItem={({ item, index }) => (
          <EntryBoundary place="deal">
            <DealCard
              offer={item}
              index={index}
              description={getExpiryText(item)}
              badgeLabel={getOfferBadge(item, isInstoreOn)}
              instoreRedemptionInProgress={item.id === runningDeal?.id}
            />
          </EntryBoundary>
        )}
      />
    </Screen>
  );
}

const EmptyDeals = () => (
  <View style={styles.empty}>
    <EmptyLayoutContent above title={t('deals.emptyDealsTitle')} subtitle={t('deals.emptyDealsSubtitle')}>
      <DealsPicture />
    </EmptyLayoutContent>
  </View>
);

/**
 * `flexGrow` stretches the content of a short list to the full height, which gives `empty` room to
 * center in. `listUnderNote` comes later in the style array and replaces just the top padding: 15
 * above the cards instead of 30, still 30 below.
 */
const styles = StyleSheet.create({
  note: { marginTop: 12, marginHorizontal: 20 },
  list: { flexGrow: 1, gap: 15, paddingHorizontal: 20, paddingVertical: 30 },
  listUnderNote: { paddingTop: 15 },
  // The list already has side padding.
  skeleton: { marginHorizontal: 0 },
  empty: { flex: 1, justifyContent: 'center' },
  startOrder: { height: 60 },
});
