/*
 * Lays a dark backdrop with holes over the home screen and adds rings, arrows and texts that
 * explain the buttons in those holes. One set of calculated spots feeds the holes, the rings and
 * the arrows, so they stay aligned. One animation hook supplies the progress and opacity values,
 * and ends either by itself or through `close`, which the close button and the dialog handler
 * share.
 */
import { useContext } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { useDialog } from '../modals/useDialog';
import type { StylesOf } from '../styles/Style';
import { useColor } from '../theme/themeHooks';
import { useThemed } from '../theme/useThemed';
import { AnimatedArrows } from './AnimatedArrows';
import { AnimatedCircles } from './AnimatedCircles';
import { AnimatedTexts } from './AnimatedTexts';
import { getHintSpots, getPathWithHoles } from './hintSpots';
import { defaultOnboardingStyles } from './onboardingStyles';
import { useOnboardingAnimation } from './useOnboardingAnimation';

export enum EHomeOnboardingComponents {
  HomeOnboarding = 'HomeOnboarding',
}

export interface HomeOnboardingProps {
  profileText?: string;
  rewardsText?: string;
  bagText?: string;
  /** Not called if the customer closes `HomeOnboarding` earlier. */
  onAnimationEnd?: () => void;
  onClose?: () => void;
  /**
   * Width and height default to those of the window. All positions are calculated from them, so
   * other values must match the area that is really covered.
   */
  width?: number;
  height?: number;
  buttonActiveOpacity?: number;
  styles?: StylesOf<typeof defaultOnboardingStyles>;
}

/** Shows new customers where the profile, rewards and bag buttons are. Its parent must fill the window. */
export function HomeOnboarding(ownProps: HomeOnboardingProps) {
  const [props, styles] = useThemed(EHomeOnboardingComponents.HomeOnboarding, ownProps, defaultOnboardingStyles);
  const { width: windowWidth, height: windowHeight } = useWindowDimensions();
  // What remains in `textProps`, the three texts and the button's opacity, goes on to
  // `AnimatedTexts`.
  const { width = windowWidth, height = windowHeight, onAnimationEnd, onClose, ...textProps } = props;
  // The context is null outside a safe area provider. Reading it directly with a fallback of 0
  // avoids the error that `useSafeAreaInsets` would throw there.
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  // Calculated, because there are no refs to these buttons.
  const places = getHintSpots(width, height, top, bottom);
  const white = useColor('common.white');
  const { backdrop, profile, rewards, bag, stop } = useOnboardingAnimation(onAnimationEnd);
  // Shared by the rings and arrows and equal to the backdrop's size, so one coordinate means the
  // same point in every SVG.
  const canvas = { styles, width, height };

  // Stops the animation before telling the caller, so that `onAnimationEnd` doesn't follow a
  // close.
  function close() {
    stop();
    onClose?.();
  }
  // Routes the back button to the same `close`, so it stops the animation too.
  const dialogProps = useDialog(close);

  // Later layers draw over earlier ones, so the texts and close button come last. In a 400 by 800
  // window with insets of 50 and 34, the profile hole is centred at 370, 76, and the rewards and
  // bag holes at 200, 740 and 360, 740. The even-odd rule leaves the circles unfilled, because a
  // point in one lies inside two outlines.
  return (
    <View {...dialogProps} style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.backdropContainer, { opacity: backdrop }]}>
        <Svg width={width} height={height}>
          <Path
            d={getPathWithHoles(width, height, Object.values(places))}
            fillRule="evenodd"
            fill="#000000"
            fillOpacity={0.8}
          />
        </Svg>
      </Animated.View>
      <AnimatedCircles
        {...canvas}
        opacity={backdrop}
        profileCircleProps={{ ...places.profile, stroke: white }}
        rewardsCircleProps={{ ...places.rewards, stroke: white }}
        bagCircleProps={{ ...places.bag, stroke: white }}
      />
      <AnimatedArrows
        {...canvas}
        profileArrowProps={{ target: places.profile, progress: profile.arrow, color: white }}
        rewardsArrowProps={{ target: places.rewards, progress: rewards.arrow, color: white }}
        bagArrowProps={{ target: places.bag, progress: bag.arrow, color: white }}
      />
      <AnimatedTexts
        {...textProps}
        styles={styles}
        insets={{ top, bottom }}
        opacities={{ closeButton: backdrop, profile: profile.text, rewards: rewards.text, bag: bag.text }}
        onClose={close}
      />
    </View>
  );
}
