import { isBrowser } from '@corvane/platform';
import { useEffectAfterMount } from '@corvane/ui-kit';
import { useState } from 'react';
import { Animated, Easing } from 'react-native';
import { palette } from '../../theme/colors/palette';

const easing = Easing.in(Easing.cubic);

export function useTierContainerAnimation(isElite: boolean) {
  const elite = isElite ? 1 : 0;
  const [eliteTierOpacity] = useState(() => new Animated.Value(elite));
  const [baseTierOpacity] = useState(() => new Animated.Value(1 - elite));
  const [background] = useState(() => new Animated.Value(elite));

  useEffectAfterMount(() => {
    const useNativeDriver = !isBrowser;
    Animated.parallel([
      Animated.timing(eliteTierOpacity, { toValue: elite, duration: 1200, easing, useNativeDriver }),
      Animated.timing(baseTierOpacity, { toValue: 1 - elite, duration: 500, easing, useNativeDriver }),
      Animated.timing(background, { toValue: elite, duration: 1200, easing, useNativeDriver: false }),
    ]).start();
  }, [elite]);

  // By design, the elite card isn't quite black: `background` ends at 1, and 1.05 would be black.
  const animatedBackgroundColor = background.interpolate({
    inputRange: [0, 1.05],
    outputRange: [palette.common.white, palette.common.black],
  });
  return { animatedBackgroundColor, baseTierOpacity, eliteTierOpacity };
}
