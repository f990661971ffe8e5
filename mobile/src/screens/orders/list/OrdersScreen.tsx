import { EGetOrdersFixedCacheKey, type StoreState } from '@corvane/core';
import { ErrorPage, useEventCallback } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { Screen } from '../../../components/screen/Screen';
import { isBrandIn } from '../../../config/brand';
import { EXTENDED_ORDER_LIST, ORDER_LIST_WITH_ERROR_SCREEN } from '../../../config/features/orders';
import { useOrderHistoryCall } from '../../../hooks/orders/orderCalls';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { refreshOrders } from '../../../store/listeners/order/refreshOrders';
import { select } from '../../../store/select/select';
import { EmptyOrders } from './EmptyOrders';
import { OrdersList } from './OrdersList';
import { SectionedOrdersList } from './SectionedOrdersList';

const List = isBrandIn(EXTENDED_ORDER_LIST) ? OrdersList : SectionedOrdersList;

export function OrdersScreen() {
  const store = useStore<StoreState>();
  const orders = useAppSelector(select.order.list);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isFocused = useIsFocused();
  const [, { error }] = useOrderHistoryCall();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const load = useEventCallback(async () => {
    setIsRefreshing(true);
    await refreshOrders(queryApi, store, { fixedCacheKey: EGetOrdersFixedCacheKey.DEFAULT });
    setIsRefreshing(false);
  });

  useEffect(() => {
    if (isFocused) void load();
  }, [isFocused, isLoggedIn, load]);

  // A history that did not come says nothing about the orders that are held.
  if (isLoggedIn && error && orders.length === 0 && isBrandIn(ORDER_LIST_WITH_ERROR_SCREEN)) {
    return (
      <Screen>
        <ErrorPage title={t('orders.error')} subtitle={t('orders.errorMessage')} onPressLink={load} />
      </Screen>
    );
  }

  return (
    <Screen testID="ordersContainer">
      {orders.length === 0 ? (
        <EmptyOrders />
      ) : (
        <List orders={orders} refreshing={isRefreshing} onRefreshRequested={load} />
      )}
    </Screen>
  );
}
