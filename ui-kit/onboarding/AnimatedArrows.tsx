/*
 * Draws the three arrows of the onboarding in one SVG of the given size. Each arrow gets its
 * target circle and its own progress value from the caller, so the arrows can be drawn one after
 * another. The targets are in the coordinates of this SVG, so its size must match that used to
 * calculate them.
 */
import { View } from 'react-native';
import Svg from 'react-native-svg';
import { type ArrowProps, PrimaryBottomArrow, RightArrow, SecondaryBottomArrow } from './arrows';
import type { OnboardingStyles } from './onboardingStyles';

interface AnimatedArrowsProps {
  styles: OnboardingStyles;
  width: number;
  height: number;
  profileArrowProps: ArrowProps;
  rewardsArrowProps: ArrowProps;
  bagArrowProps: ArrowProps;
}

/** Each arrow points from a text to the button that it explains. */
export function AnimatedArrows({ styles, width, height, ...arrows }: AnimatedArrowsProps) {
  return (
    <View testID="HomeOnboarding - Arrows" style={styles.arrowsContainer}>
      <Svg width={width} height={height}>
        <RightArrow testID="HomeOnboarding - Profile Arrow" {...arrows.profileArrowProps} />
        <PrimaryBottomArrow testID="HomeOnboarding - Rewards Arrow" {...arrows.rewardsArrowProps} />
        <SecondaryBottomArrow testID="HomeOnboarding - Bag Arrow" {...arrows.bagArrowProps} />
      </Svg>
    </View>
  );
}
