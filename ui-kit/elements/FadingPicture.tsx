import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, View } from 'react-native';
import { RemoteImage } from './RemoteImage';
import type { RemoteImageProps } from './RemoteImageProps';

/**
 * The delay before the tint appears, a colored shape in place of the picture. A picture that loads sooner, such as one
 * from the disk cache, shows without tint and fade.
 */
const TINT_DELAY_MS = 100;
const FADE_MS = 200;

/** The URLs of the pictures that have loaded since the app's start. These pictures show at once. */
const loadedUrls = new Set<string>();

/** An empty `defaultSource`. In browsers, it hides a picture until it is complete. Phones always do that. */
const NOTHING_YET = isBrowser ? {} : undefined;

/**
 * A remote picture that fades in once it is complete. A tint is shown until then. expo-image's `transition` isn't used,
 * because it also fades cached pictures. Pass the URL as `key`, so that each picture starts with its own state.
 */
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
        defaultSource={isLoaded ? undefined : NOTHING_YET}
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
      const fade = Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: !isBrowser });
      fade.start(() => onGone(false));
    }
    if (isLeaving) void fadeOut();
  }, [isLeaving, opacity, onGone]);

  return <Animated.View style={[styles.tint, { backgroundColor: color, opacity }]} />;
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  // Round like a plate, because most pictures of food have a transparent background.
  tint: { height: '95%', maxWidth: '95%', aspectRatio: 1, borderRadius: 999 },
});
