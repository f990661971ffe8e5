/*
 * Decides what the orders tab shows and when its data is loaded. Orders come from the store, not
 * from the result of the request, so the list stays visible while a reload runs or after it fails;
 * the error page and the empty state are reached only with no orders at all. Gaining focus, a
 * change of login, a pull and a retry all go through the same `load`.
 */
import { useEventCallback } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ListFallback } from '../../../components/emptyState/ListFallback';
import { Screen } from '../../../components/screen/Screen';
import { isBrandIn } from '../../../config/brand';
import { EXTENDED_ORDER_LIST } from '../../../config/features/orders';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { useRefreshOrders } from '../../../hooks/orders/orderCalls';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { EmptyOrders } from './EmptyOrders';
import { OrdersList } from './OrdersList';
import { PendingOrderNotice } from './PendingOrderNotice';
import { SectionedOrdersList } from './SectionedOrdersList';

const List = isBrandIn(EXTENDED_ORDER_LIST) ? OrdersList : SectionedOrdersList;

export function OrdersScreen() {
  const refreshOrders = useRefreshOrders();
  const orders = useAppSelector(select.order.list);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isFocused = useIsFocused();
  const historyLoad = useLoadState('getOrders');
  const [isRefreshing, setIsRefreshing] = useState(false);

  // The effect below depends on this function, so it must keep its identity between renders.
  // Otherwise, each change of `isRefreshing` would start another load.
  const load = useEventCallback(async () => {
    setIsRefreshing(true);
    await refreshOrders();
    setIsRefreshing(false);
  });

  // Runs on losing focus too, but loads nothing then. A login or logout while the tab is in front
  // loads again, because the orders to show depend on the account.
  useEffect(() => {
    if (isFocused) void load();
  }, [isFocused, isLoggedIn, load]);

  return (
    <Screen testID="ordersContainer">
      <PendingOrderNotice />
      {orders.length > 0 ? (
        <List orders={orders} refreshing={isRefreshing} onRefreshRequested={load} />
      ) : (
        // Guests have no order history on the back end.
        <ListFallback
          load={isLoggedIn ? historyLoad : 'loaded'}
          title={t('orders.error')}
          subtitle={t('orders.errorMessage')}
          onRetry={load}
        >
          <EmptyOrders />
        </ListFallback>
      )}
    </Screen>
  );
}
