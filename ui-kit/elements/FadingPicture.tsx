import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, View } from 'react-native';
import { RemoteImage } from './RemoteImage';
import type { RemoteImageProps } from './RemoteImageProps';

/**
 * How long a picture can load before a colored circle appears in its place. The circle fades out when the picture has
 * loaded.
 */
const TINT_DELAY_MS = 100;
const FADE_MS = 200;

/**
 * The URLs of pictures that have been loaded since the app's start. They usually come from the cache now, so
 * `FadingPicture` shows no colored circle for them.
 */
const loadedUrls = new Set<string>();

/**
 * Browsers show this empty picture (`{}`) until the real one has loaded. Otherwise, they would show a half-loaded
 * picture, which phones never do.
 */
const HIDDEN_WHILE_LOADING = isBrowser ? {} : undefined;

/** Shows a remote picture. If it loads slowly, a colored circle is shown first, and then fades out. */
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
      // Fade out the circle instead of fading in the picture. expo-image's `transition` would also fade in cached
      // pictures, which should appear at once.
      const fade = Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: !isBrowser });
      fade.start(() => onGone(false));
    }
    if (isLeaving) void fadeOut();
  }, [isLeaving, opacity, onGone]);

  return <Animated.View style={[styles.tint, { backgroundColor: color, opacity }]} />;
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  // A colored circle, shown while the picture loads. Most pictures show food without a background, so a rectangle would
  // look wrong.
  tint: { height: '95%', maxWidth: '95%', aspectRatio: 1, borderRadius: 999 },
});
