import { getAccessibilityLabel, HeaderButtonLeft } from '@corvane/ui-kit';
import type { EventArg, NavigationAction } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_RECENT_ORDERS_FOR_YOU_NAVIGATION } from '../../config/features/home';
import { ORDER_DISPLAY_CROSS_ICON_ATOP } from '../../config/features/orders';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { EOrdersTabScreen } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { createStack } from '../../navigation/createStack';
import { AccessibilityRole } from '../../navigation/headers/AccessibilityRole';
import { AccessibleHeaderTitle } from '../../navigation/headers/AccessibleHeaderTitle';
import { renderHeader } from '../../navigation/headers/renderHeader';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { headers } from '../../theme/sheets/headers';
import { showHomeTab } from '../../utils/navigation/openTab';
import { CompletedOrderDetails } from './completed/CompletedOrderDetails';
import { OrderDetailsScreen } from './details/OrderDetailsScreen';
import { OrdersScreen } from './list/OrdersScreen';

const Stack = createStack();

const closeButton = (testID: string): StackNavigationOptions => ({
  headerLeft: ({ tintColor, onPress }) => (
    <HeaderButtonLeft
      {...getAccessibilityLabel(t('common.close'), testID, true, AccessibilityRole.button)}
      closeButton
      iconColor={tintColor}
      onPress={onPress}
    />
  ),
});

function orderDetailsHeader(): StackNavigationOptions {
  if (isBrandIn(ORDER_DISPLAY_CROSS_ICON_ATOP)) return closeButton('headerButtonLeft');
  if (!isBrandIn(BRAND_IDS.ZAQ)) return {};
  return {
    ...closeButton('orderConfirmationCloseButton'),
    headerTitle: (title) => (
      <AccessibleHeaderTitle {...title}>{t('orders.orderConfirmation', { ns: 'ZAQ' })}</AccessibleHeaderTitle>
    ),
    headerTitleStyle: headers.cardHeader,
    headerTitleContainerStyle: { alignItems: 'center' },
    header: renderHeader,
  };
}

/** A Back button or a swipe dispatches these actions. */
const CLOSING_ACTIONS = ['GO_BACK', 'POP'];

/** At Mervos, closing an order that was opened from the home tab leads back to the home tab. */
const returnHomeOnClose = ({ route }: Pick<ScreenProps<'ORDER_DETAILS' | 'COMPLETED_ORDER_DETAILS'>, 'route'>) => ({
  beforeRemove({ data: { action } }: EventArg<'beforeRemove', true, { action: NavigationAction }>) {
    if (!route.params.isFromForYou || !isBrandIn(BRANDS_WITH_RECENT_ORDERS_FOR_YOU_NAVIGATION)) return;
    if (CLOSING_ACTIONS.includes(action.type)) showHomeTab();
  },
});

export function OrdersStackScreen() {
  return (
    <Stack.Navigator screenOptions={{ ...useTabStackHeader(), headerMode: undefined }}>
      <Stack.Screen name={EOrdersTabScreen.ORDERS_SUMMARY} component={OrdersScreen} />
      <Stack.Screen
        name={EOrdersTabScreen.ORDER_DETAILS}
        getComponent={() => OrderDetailsScreen}
        options={orderDetailsHeader}
        listeners={returnHomeOnClose}
      />
      <Stack.Screen
        name={EOrdersTabScreen.COMPLETED_ORDER_DETAILS}
        getComponent={() => CompletedOrderDetails}
        listeners={returnHomeOnClose}
      />
    </Stack.Navigator>
  );
}
