import type { StackNavigationOptions } from '@react-navigation/stack';
import { Animated } from 'react-native';
import { hexToRGB } from '../../theme/colors/hexToRGB';
import { MODAL_OPACITY } from '../constants/layout';

const fadeIn = (progress: Animated.AnimatedInterpolation<number>) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });

/** For a screen that slides up over a half-transparent backdrop of `color`, and stays when another one covers it. */
export const createModalOptions = (color: string): StackNavigationOptions => ({
  gestureEnabled: false,
  cardOverlayEnabled: true,
  cardStyle: { backgroundColor: 'transparent' },
  cardStyleInterpolator: ({ current: { progress }, inverted, layouts: { screen } }) => {
    const offset = progress.interpolate({
      inputRange: [0, 1, 2],
      outputRange: [screen.height, 0, 0],
      extrapolate: 'clamp',
    });
    return {
      cardStyle: { overflow: 'hidden', transform: [{ translateY: Animated.multiply(offset, inverted) }, { scale: 1 }] },
      overlayStyle: { opacity: fadeIn(progress), backgroundColor: hexToRGB(color, MODAL_OPACITY) },
    };
  },
});

/** For a screen that renders its own blurred backdrop (`BlurModal`). */
export const createBlurModalOptions = (): StackNavigationOptions => ({
  gestureEnabled: false,
  cardStyleInterpolator: ({ current: { progress } }) => ({ cardStyle: { opacity: fadeIn(progress) } }),
});
