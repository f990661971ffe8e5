import { HeaderButtonLeft } from '@corvane/ui-kit';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT } from '../../config/features/hours';
import { goBack } from '../../config/navigation/navigationRef';
import { EAppRoutes, EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { createStack } from '../../navigation/createStack';
import { AccessibleHeaderTitle } from '../../navigation/headers/AccessibleHeaderTitle';
import { WorkingHoursAlert } from '../../navigation/headers/banners/HeaderBanners';
import { renderHeader } from '../../navigation/headers/renderHeader';
import { useCorvaneModalHeader } from '../../navigation/headers/useCorvaneModalHeader';
import { CheckoutHeaderCloseButton } from './CheckoutHeaderCloseButton';
import { CheckoutScreen } from './CheckoutScreen';
import { PaymentDetails } from './payments/card/PaymentDetails';
import { AddGiftCardPaymentScreen } from './payments/giftCards/AddGiftCardPaymentScreen';
import { GiftCardPaymentsScreen } from './payments/giftCards/GiftCardPaymentsScreen';
import { PaymentAnimation } from './payments/order/PaymentAnimation';
import { ReloadGiftCard } from './payments/reload/ReloadGiftCard';
import { LeaveCheckoutButton } from './useControlCheckoutClosing';

const Stack = createStack();

const backButton =
  (testID: string): StackNavigationOptions['headerLeft'] =>
  ({ tintColor }) => (
    <HeaderButtonLeft
      iconName="arrow-left"
      iconColor={tintColor}
      accessibilityLabel={t('common.back')}
      testID={testID}
      onPress={goBack}
    />
  );

const headerWithAlert: StackNavigationOptions['header'] = (props) =>
  renderHeader(
    props,
    isBrandIn(BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT) ? (
      <WorkingHoursAlert hostRoute={EAppRoutes.CHECKOUT_STACK} />
    ) : null,
  );

export function CheckoutStackScreen() {
  const header = useCorvaneModalHeader();
  const screenOptions: StackNavigationOptions = {
    ...header,
    headerMode: 'float',
    title: t('navigation.header.checkout'),
    headerTitle: ({ tintColor, children }) => (
      <AccessibleHeaderTitle tintColor={tintColor} headerTitleStyle={header.headerTitleStyle} testID="checkoutTitle">
        {children}
      </AccessibleHeaderTitle>
    ),
    headerLeft: ({ tintColor }) => <CheckoutHeaderCloseButton color={tintColor} onPress={goBack} />,
  };
  const giftCardTitle = { title: t('navigation.header.payWithAGiftCard') };

  return (
    <Stack.Navigator screenOptions={screenOptions}>
      <Stack.Screen
        name={EModalScreens.CHECKOUT}
        component={CheckoutScreen}
        options={{ header: headerWithAlert, headerLeft: ({ tintColor }) => <LeaveCheckoutButton color={tintColor} /> }}
      />
      <Stack.Screen
        name={EModalScreens.PAYMENT_MODAL}
        getComponent={() => PaymentDetails}
        options={({ route }) => ({
          title: t(route.params?.route ? 'checkout.addCreditDebitCard' : 'checkout.payWithCreditCard'),
          headerLeft: backButton('checkoutCloseButton'),
        })}
      />
      <Stack.Screen
        name={EModalScreens.ADD_GIFT_CARD_PAYMENT_SCREEN}
        getComponent={() => AddGiftCardPaymentScreen}
        options={giftCardTitle}
      />
      <Stack.Screen
        name={EModalScreens.PAYMENTS_SCREEN}
        getComponent={() => GiftCardPaymentsScreen}
        options={giftCardTitle}
      />
      <Stack.Screen
        name={EModalScreens.PAYMENTS_ANIMATION_SCREEN}
        getComponent={() => PaymentAnimation}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        name={EModalScreens.RELOAD_GIFT_CARD}
        getComponent={() => ReloadGiftCard}
        options={() => ({
          title: t('navigation.header.reloadGiftCard'),
          headerLeft: backButton('reloadGiftCardCloseButton'),
        })}
      />
    </Stack.Navigator>
  );
}
