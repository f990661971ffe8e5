import { os } from '@corvane/platform';
import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { t } from '../../../locales/t';

export const PHONE_CODE_SCREEN_OPTIONS: StackNavigationOptions = {
  title: t('account.verify'),
  presentation: 'modal',
  // Use the navigator's default, because this screen closes by a vertical swipe. The distance that `createStack` sets
  // is for horizontal swipes.
  gestureResponseDistance: undefined,
  cardStyleInterpolator:
    os === 'ios' ? CardStyleInterpolators.forVerticalIOS : CardStyleInterpolators.forBottomSheetAndroid,
};
