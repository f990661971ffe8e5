/*
 * Provides two animated pieces for the top of the points page: a background that fades out before
 * it changes its picture, and a link that fades in again whenever its text changes. Both drive an
 * opacity value through the same timing helper and stop a running animation when their input
 * changes or they unmount.
 */
import { isBrowser } from '@corvane/platform';
import { Image, PrimaryLink, useEffectAfterMount } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

/**
 * Builds the animation without starting it, so that it can also be a step in a sequence. The
 * native driver is turned off in the browser, which has none.
 */
function fade(opacity: Animated.Value, toValue: 0 | 1, duration: number) {
  const easing = toValue === 0 ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic);
  return Animated.timing(opacity, { toValue, duration, easing, useNativeDriver: !isBrowser });
}

export function ImageBackgroundWithTransition({ source }: { source: ImageSourcePropType }) {
  // The picture on screen, which lags behind `source` until the old one has faded out.
  const [shown, setShown] = useState(source);
  const [opacity] = useState(() => new Animated.Value(1));

  // Runs twice for a change. First `source` differs from `shown`, so the old picture fades to 0 in
  // 900 ms and `setShown` swaps it; that re-runs the effect, which now fades to 1. The comparison
  // is by identity, so callers should pass a stable source such as an imported image.
  useEffectAfterMount(() => {
    const animation = fade(opacity, source === shown ? 1 : 0, 900);
    // A stopped animation reports `finished` as false. If the source changes back halfway, the
    // swap is skipped and the old picture fades in again.
    animation.start(({ finished }) => finished && setShown(source));
    return () => animation.stop();
  }, [source, shown]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <Image source={shown} resizeMode="stretch" style={styles.picture} />
    </Animated.View>
  );
}

type LinkProps = { text: string; onPress: () => void; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

export function FadeInOutPrimaryLink({ text, onPress, style, textStyle }: LinkProps) {
  // Starts invisible, and stays so until there is a text to show.
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!text) return;
    // The new text is already rendered when this starts, so it is the new text that fades out and
    // back in. On first showing, the opacity is already 0, and the first step is just a pause of
    // 500 ms before the link appears over 1500 ms.
    const animation = Animated.sequence([fade(opacity, 0, 500), fade(opacity, 1, 1500)]);
    animation.start();
    return () => animation.stop();
  }, [opacity, text]);

  return (
    <Animated.View style={[style, { opacity }]}>
      <PrimaryLink text={text} hitSlop={12} onPress={onPress} textStyle={textStyle} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
});
