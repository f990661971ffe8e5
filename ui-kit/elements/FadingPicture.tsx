import { isBrowser } from '@corvane/platform';
import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, View } from 'react-native';
import { RemoteImage } from './RemoteImage';
import type { RemoteImageProps } from './RemoteImageProps';

/** A picture from the disk's cache is complete sooner, and shows without tint and fade. */
const SOON_MS = 100;
const FADE_MS = 200;

/** The URLs of the pictures that have loaded since the app's start. They show at once. */
const loadedUrls = new Set<string>();

/** Keeps browsers from showing the part of a picture that has arrived. Phones never do. */
const NOTHING_YET = isBrowser ? {} : undefined;

/**
 * A remote picture that fades in when it is complete. Until then, a tint stands in its place. The `transition` of expo-image
 * would fade cached pictures, too. Another URL needs another `key`.
 */
export function FadingPicture({ tint, source, style, onLoadEnd, ...picture }: RemoteImageProps & { tint: string }) {
  const [isKnown] = useState(() => loadedUrls.has(source.uri));
  const [tintOpacity, setTintOpacity] = useState<Animated.Value>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (isKnown) return;
    timer.current = setTimeout(() => setTintOpacity(new Animated.Value(1)), SOON_MS);
    return () => clearTimeout(timer.current);
  }, [isKnown]);

  async function fadeIn() {
    clearTimeout(timer.current);
    if (!tintOpacity) return;
    if (await AccessibilityInfo.isReduceMotionEnabled()) return setTintOpacity(undefined);
    const fade = Animated.timing(tintOpacity, { toValue: 0, duration: FADE_MS, useNativeDriver: !isBrowser });
    fade.start(() => setTintOpacity(undefined));
  }

  return (
    <View style={[style, styles.box]}>
      <RemoteImage
        {...picture}
        source={source}
        defaultSource={isKnown ? undefined : NOTHING_YET}
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => {
          loadedUrls.add(source.uri);
          void fadeIn();
          onLoadEnd?.();
        }}
      />
      {tintOpacity && <Animated.View style={[styles.tint, { backgroundColor: tint, opacity: tintOpacity }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  // As round as a plate, because most pictures of food have a transparent ground.
  tint: { height: '95%', maxWidth: '95%', aspectRatio: 1, borderRadius: 999 },
});
