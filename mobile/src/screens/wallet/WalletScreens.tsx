import { t } from '../../locales/t';
import { createStack } from '../../navigation/createStack';
import { AddCardScreen } from './AddCardScreen';
import { AddGiftCardScreen } from './AddGiftCardScreen';
import { PaymentMethodsScreen } from './PaymentMethodsScreen';

const Stack = createStack();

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
