import { type ComponentType, useState } from 'react';
import { type ImageSourcePropType, Image as NativeImage, StyleSheet, View } from 'react-native';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle } from '../styles/Style';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { FadingPicture } from './FadingPicture';
import { RemoteImage } from './RemoteImage';
import type { CommonImageProps } from './RemoteImageProps';

export interface ImageProps extends CommonImageProps {
  uri?: string | null;
  /** The picture to show if there is no `uri`, or if it fails to load. */
  source?: ImageSourcePropType;
  /**
   * The width that is requested from the server, so that it sends a smaller picture. Ignored if `uri` already has a
   * query.
   */
  sourceWidth?: number;
  /** Shown if `uri` is passed, but is empty or fails to load, and there is no `source`. */
  placeholder?: ImageSourcePropType | ComponentType<{ width?: string; height?: string }>;
  /**
   * If the picture loads slowly, first shows a colored circle, which then fades out. The circle suits pictures of food,
   * but not icons, logos and banners.
   */
  fadesIn?: boolean;
  /**
   * The color of the circle that `fadesIn` shows while the picture loads. Set by the theme. Without a color, `fadesIn`
   * has no effect.
   */
  tint?: string;
  style?: AnyStyle;
}

// Adds the width to the URL, so that the server can send a smaller picture. A URL with a query stays unchanged, because
// it may be signed.
const withWidth = (uri: string, width?: number) => (width && /^https?:[^?#]+$/.test(uri) ? `${uri}?w=${width}` : uri);

const withScheme = (uri: string) => (uri.startsWith('//') ? `https:${uri}` : uri);

const isRemote = (source: ImageSourcePropType): source is { uri: string } =>
  typeof source === 'object' && 'uri' in source && /^https?:/.test(source.uri ?? '');

/** Shows the picture at `uri`. Without a `uri`, or if loading fails, shows `source`, such as a bundled picture. */
export function Image(ownProps: ImageProps) {
  const { baseProps } = useComponent<ComponentThemeEntry<ImageProps>>('Image');
  const { uri, source, sourceWidth, placeholder, fadesIn, tint, style, onError, ...rest } = {
    ...baseProps,
    ...ownProps,
  };
  const { resizeMode, tintColor, ...box } = composeStyles({ box: style }).box;
  const [failedUri, setFailedUri] = useState<string>();

  const remote = uri && uri !== failedUri ? { uri: withWidth(withScheme(uri), sourceWidth) } : undefined;
  // Show the placeholder only if the `uri` prop was passed, even as `undefined`. Without this prop, the caller expects
  // no picture from a server.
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
      if (uri) setFailedUri(uri);
      onError?.();
    },
  };
  // Use React Native's `Image` for bundled pictures, because it shows them in their own size by default. expo-image
  // needs a size in `style`.
  if (!isRemote(Picture)) return <NativeImage {...imageProps} source={Picture} />;
  // The `key` resets the loading state for each new picture.
  if (fadesIn && tint) return <FadingPicture key={Picture.uri} {...imageProps} tint={tint} source={Picture} />;
  return <RemoteImage {...imageProps} source={Picture} />;
}
