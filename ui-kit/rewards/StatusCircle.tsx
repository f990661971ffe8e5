import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Icon } from '../icon/Icon';
import { useColor } from '../theme/themeHooks';

interface CircleLook {
  /** True once the bonus is unlocked. The circle then gets `activeColor`. */
  needFill: boolean;
  inactiveColor?: string;
  activeColor?: string;
}

function useCircleAnimation({ needFill, inactiveColor, activeColor }: CircleLook) {
  const grey = useColor('grey.1') ?? 'transparent';
  const inactive = inactiveColor ?? grey;
  const [driver] = useState(() => new Animated.Value(0));
  const [settledGlyphColor, setSettledGlyphColor] = useState<string>();

  useEffect(() => {
    const animation = Animated.timing(driver, {
      toValue: needFill ? 1 : 0,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver: !isBrowser,
    });
    animation.start(() => setSettledGlyphColor(needFill ? 'common.white' : 'common.black'));
    return () => animation.stop();
  }, [driver, needFill]);

  return {
    backgroundColor: driver.interpolate({
      inputRange: [0, 0.9, 1],
      outputRange: [inactive, inactive, activeColor ?? inactive],
    }),
    scale: driver.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.85, 1] }),
    glyphColor: settledGlyphColor ?? inactive,
  };
}

/** The round badge at the end of `ProgressBar`. */
export function StatusCircle({ height, ...look }: CircleLook & { height: number }) {
  const { backgroundColor, scale, glyphColor } = useCircleAnimation(look);
  const shape = { width: height * 2, height: height * 2, borderRadius: height, marginStart: -height / 2 };

  return (
    <Animated.View style={[styles.circle, shape, { backgroundColor, transform: [{ scale }] }]}>
      <Icon name="new_fire" size={28} color={glyphColor} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', zIndex: 1, left: -2 },
});
