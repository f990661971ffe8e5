import { os } from '@corvane/platform';
import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { t } from '../../../locales/t';

export const PHONE_CODE_SCREEN_OPTIONS: StackNavigationOptions = {
  title: t('account.verify'),
  presentation: 'modal',
  // Use React Navigation's default swipe distance. `createStack` sets a distance for horizontal swipes, but on iPhones,
  // a vertical swipe closes this screen.
  gestureResponseDistance: undefined,
  cardStyleInterpolator:
    os === 'ios' ? CardStyleInterpolators.forVerticalIOS : CardStyleInterpolators.forBottomSheetAndroid,
};
