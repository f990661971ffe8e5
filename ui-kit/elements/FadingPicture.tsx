import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, View } from 'react-native';
import { RemoteImage } from './RemoteImage';
import type { RemoteImageProps } from './RemoteImageProps';

/** How long a picture can load before a colored circle stands in for it. */
const TINT_DELAY_MS = 100;
const FADE_MS = 200;

/** Pictures loaded since the start. They come from the cache, so they need no circle. */
const loadedUrls = new Set<string>();

/** Browsers show this empty picture instead of a half-loaded one. */
const HIDDEN_WHILE_LOADING = isBrowser ? {} : undefined;

/** A slow picture is preceded by a colored circle, which then fades out. */
export function FadingPicture({ tint, source, style, onLoad, ...picture }: RemoteImageProps & { tint: string }) {
  const [isLoaded, setIsLoaded] = useState(() => loadedUrls.has(source.uri));
  const [isTinted, setIsTinted] = useState(false);

  useEffect(() => {
    if (isLoaded) return;
    const timer = setTimeout(() => setIsTinted(true), TINT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isLoaded]);

  return (
    <View style={[style, styles.box]}>
      <RemoteImage
        {...picture}
        source={source}
        defaultSource={isLoaded ? undefined : HIDDEN_WHILE_LOADING}
        style={StyleSheet.absoluteFill}
        onLoad={() => {
          loadedUrls.add(source.uri);
          setIsLoaded(true);
          onLoad?.();
        }}
      />
      {isTinted && <Tint color={tint} isLeaving={isLoaded} onGone={setIsTinted} />}
    </View>
  );
}

type TintProps = { color: string; isLeaving: boolean; onGone: (isTinted: false) => void };

function Tint({ color, isLeaving, onGone }: TintProps) {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    async function fadeOut() {
      if (await AccessibilityInfo.isReduceMotionEnabled()) return onGone(false);
      // Not expo-image's `transition`, which would also fade in cached pictures.
      const fade = Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: !isBrowser });
      fade.start(() => onGone(false));
    }
    if (isLeaving) void fadeOut();
  }, [isLeaving, opacity, onGone]);

  return <Animated.View style={[styles.tint, { backgroundColor: color, opacity }]} />;
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  // A circle, because most pictures show food without a background.
  tint: { height: '95%', maxWidth: '95%', aspectRatio: 1, borderRadius: 999 },
});
