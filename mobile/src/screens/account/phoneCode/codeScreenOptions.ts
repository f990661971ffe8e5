import { os } from '@corvane/platform';
import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { t } from '../../../locales/t';

export const PHONE_CODE_SCREEN_OPTIONS: StackNavigationOptions = {
  title: t('account.verify'),
  presentation: 'modal',
  // The distance from the edge within which a closing swipe must begin. `undefined` means the navigator's default: this
  // screen closes by a vertical swipe, and the stack's own value is for horizontal ones.
  gestureResponseDistance: undefined,
  cardStyleInterpolator:
    os === 'ios' ? CardStyleInterpolators.forVerticalIOS : CardStyleInterpolators.forBottomSheetAndroid,
};
