/*
 * Draws rings around the three highlighted buttons in one SVG. A single opacity on the wrapping
 * view fades them together, so the SVG content itself isn't animated.
 */
import { Animated } from 'react-native';
import Svg, { Circle, type CircleProps } from 'react-native-svg';
import type { OnboardingStyles } from './onboardingStyles';

interface AnimatedCirclesProps {
  styles: OnboardingStyles;
  width: number;
  height: number;
  opacity: Animated.Value;
  profileCircleProps: CircleProps;
  rewardsCircleProps: CircleProps;
  bagCircleProps: CircleProps;
}

/**
 * Without a fill, the button stays visible inside its ring. The caller must pass `stroke`, because
 * SVG draws no outline by default. Props come last, so they can override these defaults.
 */
function PrimaryCircle(props: CircleProps) {
  return <Circle fill="none" strokeWidth={2} {...props} />;
}

export function AnimatedCircles({ styles, width, height, opacity, ...circles }: AnimatedCirclesProps) {
  return (
    <Animated.View testID="HomeOnboarding - Animated Holes" style={[styles.circlesContainer, { opacity }]}>
      <Svg width={width} height={height}>
        <PrimaryCircle testID="HomeOnboarding - Profile Circle" {...circles.profileCircleProps} />
        <PrimaryCircle testID="HomeOnboarding - Rewards Circle" {...circles.rewardsCircleProps} />
        <PrimaryCircle testID="HomeOnboarding - Bag Circle" {...circles.bagCircleProps} />
      </Svg>
    </Animated.View>
  );
}
