/*
 * Shows the orders in two titled sections, received and completed, in a native section list.
 * Unlike `OrdersList`, it groups by filtering instead of sorting, and it shows all loaded orders
 * at once: paging serves just to fetch more. Guests without a completed order get an invitation to
 * sign in or sign up in place of the second section.
 */
import type { OrderRecord } from '@corvane/core';
import { HeaderThree, LayoutHeader, Paragraph, PullToRefresh } from '@corvane/ui-kit';
import { useRef } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { AuthActionButtonGroup } from '../../../components/emptyState/AuthActionButtonGroup';
import { ORDER_ITEMS_TO_SHOW } from '../../../config/constants/orders';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { orderIdOf, stageOf } from '../../../utils/orders/orderFacts';
import { ListFooter, OrderRow, type OrdersListProps } from './listParts';
import { useOrderPaging } from './useOrderPaging';

const Title = ({ text }: { text: string }) => (
  <HeaderThree role="heading" style={styles.title}>
    {text}
  </HeaderThree>
);

/** Not used at present, because all brands are in `EXTENDED_ORDER_LIST`. */
export function SectionedOrdersList({ orders, refreshing, onRefreshRequested }: OrdersListProps) {
  // The type argument for the section adds `title`, which the header renderer reads.
  const list = useRef<SectionList<OrderRecord, { title: string }>>(null);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // The row limit from the hook isn't used, since both sections contain all loaded orders.
  const { hasMore, showMore } = useOrderPaging({ loadedCount: orders.length, initialRows: 1 });
  const completed = orders.filter((order) => stageOf(order) === 'fulfilled');
  // The two filters are exact opposites, so an order is in one section and never in both or
  // neither. The order within a section is that of the incoming list.
  const sections = [
    { title: t('orders.categories.received'), data: orders.filter((order) => stageOf(order) !== 'fulfilled') },
    { title: t('orders.categories.completed'), data: completed },
  ];

  // The index refers to the sections after empty ones are removed. The link needs at least one
  // loaded batch of orders, so there is a section 0 to scroll to.
  const scrollToTop = () => list.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0 });

  // A section without orders is removed, or its title would stand above nothing. `index` restarts
  // in each section, so the position, and the test ID made from it, is relative to the section.
  return (
    <SectionList
      ref={list}
      sections={sections.filter(({ data }) => data.length > 0)}
      keyExtractor={orderIdOf}
      renderItem={({ item, index }) => <OrderRow order={item} position={index} />}
      renderSectionHeader={({ section }) => <Title text={section.title} />}
      ListHeaderComponent={<LayoutHeader testID="ordersTabHeading">{t('orders.navTitle')}</LayoutHeader>}
      ListFooterComponent={
        <>
          {isLoggedIn || completed.length > 0 ? null : <EmptyCompletedSection />}
          <ListFooter
            onMore={hasMore ? showMore : undefined}
            onBackToTop={orders.length >= ORDER_ITEMS_TO_SHOW ? scrollToTop : undefined}
          />
        </>
      }
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefreshRequested} />}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * Has its own title, because the empty section was filtered out together with its header. It is
 * placed in the list's footer, which puts it where the completed orders would be.
 */
function EmptyCompletedSection() {
  return (
    <>
      <Title text={t('orders.categories.completed', { ns: 'ZAQ' })} />
      <View style={styles.invitation}>
        <Paragraph>{t('orders.emptyCompletedOrdersMessage', { ns: 'ZAQ' })}</Paragraph>
        <AuthActionButtonGroup originalRoute={ERouteNames.ORDERS_LIST} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 20, marginVertical: 15 },
  invitation: { alignItems: 'flex-start', marginHorizontal: 20, marginBottom: 15 },
});
