import { createStackNavigator } from '@react-navigation/stack';
import type { RouteParams } from '../../config/navigation/routeParams';
import { t } from '../../locales/t';
import { AddCardScreen } from './AddCardScreen';
import { AddGiftCardScreen } from './AddGiftCardScreen';
import { PaymentMethodsScreen } from './PaymentMethodsScreen';

const Stack = createStackNavigator<RouteParams>();

/** The wallet's routes, for the account stack. */
export const walletScreens = (
  <>
    <Stack.Screen
      name="PAYMENT_METHODS"
      component={PaymentMethodsScreen}
      options={{ title: t('paymentMethods.title') }}
    />
    <Stack.Screen name="ADD_CARD" component={AddCardScreen} options={{ title: t('account.addCard') }} />
    <Stack.Screen
      name="ADD_GIFT_CARD"
      component={AddGiftCardScreen}
      options={() => ({ title: t('account.newGiftCard'), headerRight: undefined })}
    />
  </>
);
