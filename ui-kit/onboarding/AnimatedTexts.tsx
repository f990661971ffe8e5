/*
 * Lays out the close button and three hint texts, each with its own opacity value, so the caller's
 * animation can reveal them in turn. The component has no timing or state: it only applies the
 * values, and reports a press on the button through `onClose`.
 */
import { Animated, View } from 'react-native';
import { Touchable } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import { ParagraphSmallStrong } from '../typography/variants';
import type { OnboardingStyles } from './onboardingStyles';

interface AnimatedTextsProps {
  styles: OnboardingStyles;
  opacities: Record<'closeButton' | 'profile' | 'rewards' | 'bag', Animated.Value>;
  /**
   * The parts of the window taken up by system bars or a notch, at the top and bottom edges.
   */
  insets: { top: number; bottom: number };
  buttonActiveOpacity?: number;
  profileText?: string;
  rewardsText?: string;
  bagText?: string;
  onClose: () => void;
}

/** The close button, and the texts that explain the profile, rewards and bag buttons. */
export function AnimatedTexts({
  styles,
  opacities,
  insets,
  buttonActiveOpacity,
  onClose,
  ...texts
}: AnimatedTextsProps) {
  // Lifts the two lower texts by the bottom inset, just as `getHintSpots` moves the circles of the
  // tab bar up by it. An inset of 34 gives a margin of -34.
  const aboveTabBar = { marginTop: -insets.bottom };
  // `name` is the React key and also part of the testID, as in "HomeOnboarding - Bag Text". In the
  // lower two, the named style follows the margin and so can override it.
  const hints = [
    { name: 'Profile', text: texts.profileText, style: styles.profileTextContainer, opacity: opacities.profile },
    {
      name: 'Rewards',
      text: texts.rewardsText,
      style: [aboveTabBar, styles.rewardsTextContainer],
      opacity: opacities.rewards,
    },
    { name: 'Bag', text: texts.bagText, style: [aboveTabBar, styles.bagTextContainer], opacity: opacities.bag },
  ];

  // The opacity comes last in each style list, so no themed style can replace the animated value.
  return (
    <View testID="HomeOnboarding -  Close Button and Texts" style={styles.textsAndCloseButtonContainer}>
      <Animated.View style={[{ marginTop: insets.top }, styles.closeButton, { opacity: opacities.closeButton }]}>
        <Touchable
          testID="HomeOnboarding - Close Button"
          aria-label="Close"
          hitSlop={15}
          activeOpacity={buttonActiveOpacity}
          onPress={onClose}
        >
          <Icon testID="HomeOnboarding - Close Button Icon" name="close" size={25} color="common.white" />
        </Touchable>
      </Animated.View>
      {hints.map(({ name, text, style, opacity }) => (
        <Animated.View key={name} style={[style, { opacity }]}>
          <ParagraphSmallStrong
            role={name === 'Profile' ? 'heading' : undefined}
            testID={`HomeOnboarding - ${name} Text`}
            textAlign="right"
            color="common.white"
          >
            {text}
          </ParagraphSmallStrong>
        </Animated.View>
      ))}
    </View>
  );
}
