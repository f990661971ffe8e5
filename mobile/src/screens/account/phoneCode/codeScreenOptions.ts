import { os } from '@corvane/platform';
import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { t } from '../../../locales/t';

export const PHONE_CODE_SCREEN_OPTIONS: StackNavigationOptions = {
  title: t('account.verify'),
  presentation: 'modal',
  // How far from the edge a swipe can begin that closes the screen. Use the navigator's default, because this screen
  // closes by a vertical swipe, and the stack's value is for horizontal ones.
  gestureResponseDistance: undefined,
  cardStyleInterpolator:
    os === 'ios' ? CardStyleInterpolators.forVerticalIOS : CardStyleInterpolators.forBottomSheetAndroid,
};
