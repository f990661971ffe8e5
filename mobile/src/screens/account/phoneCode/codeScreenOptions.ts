import { os } from '@corvane/platform';
import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { t } from '../../../locales/t';

export const PHONE_CODE_SCREEN_OPTIONS: StackNavigationOptions = {
  title: t('account.verify'),
  presentation: 'modal',
  // On iPhones, a vertical swipe closes this screen. Use the navigator's default, because `createStack` sets a distance
  // for horizontal swipes.
  gestureResponseDistance: undefined,
  cardStyleInterpolator:
    os === 'ios' ? CardStyleInterpolators.forVerticalIOS : CardStyleInterpolators.forBottomSheetAndroid,
};
