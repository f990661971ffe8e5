import { appState, network } from '@corvane/platform';
import { type ComponentType, useEffect, useState } from 'react';
import { type ImageSourcePropType, Image as NativeImage, StyleSheet, View } from 'react-native';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle } from '../styles/Style';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { FadingPicture } from './FadingPicture';
import { preloadPicture } from './preloadPicture';
import { RemoteImage } from './RemoteImage';
import type { CommonImageProps } from './RemoteImageProps';

export interface ImageProps extends CommonImageProps {
  uri?: string | null;
  /** Shown without a `uri`, or if it fails to load. */
  source?: ImageSourcePropType;
  /** The server sends a picture of this width. Ignored if `uri` already has a query. */
  sourceWidth?: number;
  /** Shown if `uri` is passed, but is empty or fails to load, and there is no `source`. */
  placeholder?: ImageSourcePropType | ComponentType<{ width?: string; height?: string }>;
  /** Shows a colored circle while the picture loads slowly. For food, not for icons, logos and banners. */
  fadesIn?: boolean;
  /** The circle's color, set by the theme. Without it, `fadesIn` has no effect. */
  tint?: string;
  style?: AnyStyle;
}

// A URL with a query stays unchanged, because it may be signed.
const withWidth = (uri: string, width?: number) => (width && /^https?:[^?#]+$/.test(uri) ? `${uri}?w=${width}` : uri);

const withScheme = (uri: string) => (uri.startsWith('//') ? `https:${uri}` : uri);

const isRemote = (source: ImageSourcePropType): source is { uri: string } =>
  typeof source === 'object' && 'uri' in source && /^https?:/.test(source.uri ?? '');

export function Image(ownProps: ImageProps) {
  const { baseProps } = useComponent<ComponentThemeEntry<ImageProps>>('Image');
  const { uri, source, sourceWidth, placeholder, fadesIn, tint, style, onError, ...rest } = {
    ...baseProps,
    ...ownProps,
  };
  const { resizeMode, tintColor, ...box } = composeStyles({ box: style }).box;
  const url = uri ? withWidth(withScheme(uri), sourceWidth) : undefined;
  const [failedUrl, setFailedUrl] = useState<string>();
  const hasFailed = !!url && url === failedUrl;

  useEffect(() => {
    if (!hasFailed) return;
    // The placeholder stays until the picture is loaded, or a missing one would flicker at each attempt.
    const retry = async () => (await preloadPicture(url)) && setFailedUrl(undefined);
    const stopNetwork = network.onReconnect(retry);
    const stopAppState = appState.onChange((state) => void (state === 'active' && retry()));
    return () => {
      stopNetwork();
      stopAppState();
    };
  }, [url, hasFailed]);

  const remote = url && !hasFailed ? { uri: url } : undefined;
  // Without the `uri` prop, the caller expects no picture from a server, and so no placeholder.
  const Picture = remote ?? source ?? ('uri' in ownProps ? placeholder : undefined);

  if (Picture === undefined || typeof Picture === 'function') {
    return (
      <View testID={rest.testID} accessibilityLabel={rest.accessibilityLabel} style={box}>
        {Picture && (
          <View style={StyleSheet.absoluteFill}>
            <Picture width="100%" height="100%" />
          </View>
        )}
      </View>
    );
  }

  const imageProps = {
    accessible: Boolean(rest.accessibilityLabel),
    tintColor,
    ...rest,
    resizeMode: rest.resizeMode ?? resizeMode,
    style: box,
    onError() {
      setFailedUrl(url);
      onError?.();
    },
  };
  // React Native's `Image` shows bundled pictures in their own size. expo-image needs a size in `style`.
  if (!isRemote(Picture)) return <NativeImage {...imageProps} source={Picture} />;
  // The `key` resets the loading state.
  if (fadesIn && tint) return <FadingPicture key={Picture.uri} {...imageProps} tint={tint} source={Picture} />;
  return <RemoteImage {...imageProps} source={Picture} />;
}
