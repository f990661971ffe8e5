import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_JOIN_NOW_CTA } from '../../../config/features/orders';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EOrdersTabScreen } from '../../../config/navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openHome } from '../../../utils/navigation/openTab';

const { ORDERS_SUMMARY } = EOrdersTabScreen;

type Navigation = ScreenProps<'ORDER_DETAILS'>['navigation'];

/** Closes the screen if the order is gone, for example after signing out. */
export function useShownOrder(orderId: string) {
  const navigation = useNavigation<Navigation>();
  const order = useAppSelector(select.order.byId(orderId));
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // The screen stays mounted in its tab, and must not take the customer away from another tab.
  const mustLeave = useIsFocused() && !order;

  useEffect(() => {
    if (!mustLeave) return;
    navigation.popTo(ORDERS_SUMMARY);
    if (isLoggedIn && isBrandIn(BRANDS_WITH_JOIN_NOW_CTA)) openHome();
  }, [mustLeave, isLoggedIn, navigation]);

  return order;
}
