/*
 * Holds the row and the footer that both forms of the orders list share, so that they differ only
 * in grouping. A row picks its card by the stage of the order.
 */
import type { OrderRecord } from '@corvane/core';
import { StyleSheet, View } from 'react-native';
import { EntryBoundary } from '../../../components/errors/EntryBoundary';
import { t } from '../../../locales/t';
import { stageOf } from '../../../utils/orders/orderFacts';
import { OrderHistoryCard } from '../cards/OrderHistoryCard';
import { CancelledOrderCard, OrderCard } from '../cards/PastOrderCard';
import { ArrowLink } from '../shared/ArrowLink';

export type OrdersListProps = { orders: OrderRecord[]; refreshing: boolean; onRefreshRequested: () => void };

/**
 * Needs an entry for each stage that `stageOf` can return, as the row renders the result without a
 * fallback.
 */
const CARDS = { inProgress: OrderHistoryCard, fulfilled: OrderCard, cancelled: CancelledOrderCard };

export function OrderRow({ order, position }: { order: OrderRecord; position: number }) {
  // An order without items has nothing to show on a card. Its position still counts, so the
  // numbers in the test IDs can have gaps.
  if (!order.items) return null;
  const Card = CARDS[stageOf(order)];

  return (
    <View testID={`Order ${position + 1} Container`} style={styles.row}>
      <EntryBoundary place="order">
        <Card order={order} />
      </EntryBoundary>
    </View>
  );
}

export function ListFooter({ onMore, onBackToTop }: { onMore?: () => void; onBackToTop?: () => void }) {
  // The empty view holds the left place: without it, `space-between` would move a lone link to the
  // top over to the left.
  return (
    <View style={styles.footer}>
      {onMore ? <ArrowLink text={t('orders.more')} testID="moreOrders" onPress={onMore} /> : <View />}
      {onBackToTop ? <ArrowLink pointsUp text={t('orders.backToTop')} onPress={onBackToTop} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: 20, marginBottom: 15 },
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 20,
    marginTop: 5,
    marginBottom: 30,
  },
});
