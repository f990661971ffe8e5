import { Carousel, SecondaryLink } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EntryBoundary } from '../../../components/errors/EntryBoundary';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_CATEGORIZED_ORDER_HISTORY } from '../../../config/features/orders';
import { useRefreshOrders } from '../../../hooks/orders/orderCalls';
import { useOrdersSortByStatus } from '../../../hooks/orders/useOrdersSortByStatus';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openOrders } from '../../../utils/navigation/openTab';
import { orderIdOf, stageOf } from '../../../utils/orders/orderFacts';
import { SectionCaption } from '../SectionCaption';
import { HomeOrderCard } from './HomeOrderCard';
import { OrderItem } from './OrderItem';
import { useOnReturn } from './useOnReturn';

const ORDERS_SHOWN = byBrand({ [BRAND_IDS.Nobix]: 5 }, 3);

export function RecentOrdersList() {
  const refreshOrders = useRefreshOrders();
  const newest = useAppSelector(select.order.recentList(ORDERS_SHOWN));
  const orders = useOrdersSortByStatus(BRANDS_WITH_CATEGORIZED_ORDER_HISTORY, newest).filter(
    ({ items }) => items?.length,
  );

  // A loader covers home during the first load, but not when the customer returns (`isSilent`).
  useEffect(() => {
    void refreshOrders();
  }, [refreshOrders]);
  useOnReturn(() => void refreshOrders({ isSilent: true }));

  const [latest] = newest;
  if (!latest || orders.length === 0) return null;

  return (
    <View testID="RecentOrders - container">
      <SectionCaption title={t('menu.recentOrders')}>
        <SecondaryLink text={t('common.viewAll')} testID="view-all-recent-orders" hitSlop={12} onPress={openOrders} />
      </SectionCaption>
      <Carousel
        // After a new order, this key remounts the carousel, which then starts at the first card again.
        key={orderIdOf(latest)}
        data={orders}
        keyExtractor={orderIdOf}
        renderItem={({ item }) => (
          <EntryBoundary place="recent order">
            {stageOf(item) === 'fulfilled' ? <OrderItem order={item} /> : <HomeOrderCard order={item} />}
          </EntryBoundary>
        )}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { paddingTop: 12, paddingBottom: 30, paddingRight: 10 },
});
