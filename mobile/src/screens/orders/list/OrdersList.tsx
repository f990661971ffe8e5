/*
 * Shows the orders as one flat, paged list, with headings between current and past orders for the
 * brands that group them. The orders are sorted first, then cut to the number of rows that
 * `useOrderPaging` allows, and the group headings are derived from a row's position alone. This
 * works only as long as the sort puts the current orders in front and `currentCount` counts the
 * same orders. The footer asks for more rows, and a pull hands control back to the screen that
 * owns the loading.
 */
import type { OrderRecord } from '@corvane/core';
import { HeaderThree, Icon, Loader, PullToRefresh, ToTopButton, useBackToTop } from '@corvane/ui-kit';
import { useRef } from 'react';
import { FlatList, type ListRenderItemInfo, StyleSheet } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { SCROLL_EVENT_THROTTLE } from '../../../config/constants/layout';
import { ORDER_ITEMS_TO_SHOW } from '../../../config/constants/orders';
import { BRANDS_WITH_CATEGORIZED_ORDER_HISTORY } from '../../../config/features/orders';
import { useIsCancellingOrder } from '../../../hooks/orders/orderCalls';
import { useOrdersSortByStatus } from '../../../hooks/orders/useOrdersSortByStatus';
import { t } from '../../../locales/t';
import { isCurrentOrder } from '../../../utils/orders/currentOrders';
import { orderIdOf } from '../../../utils/orders/orderFacts';
import { ListFooter, OrderRow, type OrdersListProps } from './listParts';
import { OrdersHeading } from './OrdersHeading';
import { useOrderPaging } from './useOrderPaging';

const isNobix = isBrandIn(BRAND_IDS.Nobix);

/** At present, all brands use this list, not `SectionedOrdersList`. */
export function OrdersList({ orders, refreshing, onRefreshRequested }: OrdersListProps) {
  const list = useRef<FlatList<OrderRecord>>(null);
  const sorted = useOrdersSortByStatus(BRANDS_WITH_CATEGORIZED_ORDER_HISTORY, orders);
  // Also the index of the first past order after sorting: with 3 current orders, positions 0 to 2
  // are current and position 3 is the first past one. It is counted over all loaded orders, not
  // just the visible rows.
  const currentCount = orders.filter(isCurrentOrder).length;
  // `onScroll` is attached to the list only at Nobix, where the floating button takes the place of
  // the link in the footer.
  const { isShowToTopButton, onScroll } = useBackToTop();
  const isCancelling = useIsCancellingOrder();
  // At Nobix, show all orders in progress from the start, and some past orders below them.
  const { rows, hasMore, showMore } = useOrderPaging({
    loadedCount: orders.length,
    initialRows: ORDER_ITEMS_TO_SHOW + (isNobix ? currentCount : 0),
  });

  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  // Nobix has the floating button instead. For the others, a list shorter than the first batch of
  // rows gets no link.
  const hasTopLink = !isNobix && orders.length >= ORDER_ITEMS_TO_SHOW;

  // The heading is part of the row rather than an item of its own, so `index` stays the position
  // among the orders and can be compared with `currentCount`.
  const renderItem = ({ item, index }: ListRenderItemInfo<OrderRecord>) => (
    <>
      <GroupTitle position={index} currentCount={currentCount} />
      <OrderRow order={item} position={index} />
    </>
  );

  // `rows` may be larger than the number of loaded orders, for example while a further page is
  // loading; `slice` then just returns what there is.
  return (
    <>
      <FlatList
        ref={list}
        testID="ordersList"
        data={sorted.slice(0, rows)}
        keyExtractor={orderIdOf}
        renderItem={renderItem}
        ListHeaderComponent={<OrdersHeading testID="ordersTabHeading" showDivider={isNobix} />}
        ListHeaderComponentStyle={isBrandIn(BRANDS_WITH_CATEGORIZED_ORDER_HISTORY) && styles.heading}
        ListFooterComponent={
          <ListFooter onMore={hasMore ? showMore : undefined} onBackToTop={hasTopLink ? scrollToTop : undefined} />
        }
        refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefreshRequested} />}
        onScroll={isNobix ? onScroll : undefined}
        scrollEventThrottle={SCROLL_EVENT_THROTTLE}
        showsVerticalScrollIndicator={false}
      />
      {isShowToTopButton ? (
        <ToTopButton accessibilityLabel={t('orders.backToTop', { ns: 'ZAQ' })} onPress={scrollToTop}>
          <Icon name="expand_less" size={11} color="common.white" />
        </ToTopButton>
      ) : null}
      <Loader isActive={isCancelling} />
    </>
  );
}

/** Only the first order in progress and the first past order get a heading. */
function GroupTitle({ position, currentCount }: { position: number; currentCount: number }) {
  // Without current orders, `currentCount` is 0, so position 0 counts as the first past order and
  // the list starts with the "past" heading. If all orders are current, no position reaches the
  // count and that heading is left out.
  const isFirstPast = position === currentCount;
  if (!isBrandIn(BRANDS_WITH_CATEGORIZED_ORDER_HISTORY) || (position > 0 && !isFirstPast)) return null;

  // A heading below position 0 follows another group, so it gets extra space above it.
  return (
    <HeaderThree
      role="heading"
      testID={`Order title - ${isFirstPast ? 'Past' : 'Current'}`}
      style={[styles.title, position > 0 && styles.laterTitle]}
    >
      {isFirstPast ? t('orders.past') : t('orders.current')}
    </HeaderThree>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 20 },
  title: { marginHorizontal: 20, marginBottom: 15 },
  laterTitle: { marginTop: 15 },
});
