import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { TOAST_FADE_MS } from './toastConstants';

const CENTRED = { alignSelf: 'stretch', alignItems: 'center' } as const;

/** Hides an invisible toast from screen readers, because the toast library keeps it rendered. */
export function ToastBody({ isVisible, children }: { isVisible: boolean; children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration: TOAST_FADE_MS,
      useNativeDriver: true,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, isVisible]);

  return (
    <Animated.View
      aria-hidden={!isVisible}
      style={[CENTRED, { opacity, pointerEvents: isVisible ? 'box-none' : 'none' }]}
    >
      {children}
    </Animated.View>
  );
}
