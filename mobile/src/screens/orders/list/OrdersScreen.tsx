import { ErrorPage } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { EmptyContainer } from '../../../assets/images/brandImages';
import { Screen } from '../../../components/screen/Screen';
import { isBrandIn } from '../../../config/brand';
import { EXTENDED_ORDER_LIST, ORDER_LIST_WITH_ERROR_SCREEN } from '../../../config/features/orders';
import { useOrderHistoryCall } from '../../../hooks/orders/orderCalls';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { EmptyOrders } from './EmptyOrders';
import { OrdersList } from './OrdersList';
import { SectionedOrdersList } from './SectionedOrdersList';

const List = isBrandIn(EXTENDED_ORDER_LIST) ? OrdersList : SectionedOrdersList;

export function OrdersScreen() {
  const orders = useAppSelector(select.order.list);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isFocused = useIsFocused();
  const [getOrders, { error, isLoading }] = useOrderHistoryCall();

  useEffect(() => {
    if (isFocused && isLoggedIn) void getOrders();
  }, [isFocused, isLoggedIn, getOrders]);

  // A guest has no history on the server. The list holds the orders that were placed on this phone.
  function load() {
    if (isLoggedIn) void getOrders();
  }

  // A history that did not come says nothing about the orders that are held.
  if (isLoggedIn && error && orders.length === 0 && isBrandIn(ORDER_LIST_WITH_ERROR_SCREEN)) {
    return (
      <Screen>
        <ErrorPage
          title={t('orders.error')}
          subtitle={t('orders.errorMessage')}
          emptyImageSource={EmptyContainer}
          onPressLink={load}
        />
      </Screen>
    );
  }

  return (
    <Screen testID="ordersContainer">
      {orders.length === 0 ? (
        <EmptyOrders />
      ) : (
        <List orders={orders} refreshing={isLoading} onRefreshRequested={load} />
      )}
    </Screen>
  );
}
