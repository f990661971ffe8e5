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
  /** Beside `uri`, the picture for when the remote one is missing or fails. */
  source?: ImageSourcePropType;
  /** The width of the remote picture to ask for. */
  sourceWidth?: number;
  /** A picture or a drawing for when `uri` is missing or fails and there is no `source`. */
  placeholder?: ImageSourcePropType | ComponentType<{ width?: string; height?: string }>;
  /** For dishes: until the remote picture is complete, `tint` stands in its place. Not for icons, logos and banners. */
  fadesIn?: boolean;
  /** A soft colour of the brand, given by the theme. */
  tint?: string;
  style?: AnyStyle;
}

// An address with a query of its own may be signed, and would break by one more parameter.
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
  const [failedUri, setFailedUri] = useState<string>();

  const remote = uri && uri !== failedUri ? { uri: withWidth(withScheme(uri), sourceWidth) } : undefined;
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
  // Bundled pictures need no cache, and only React Native's image takes its size from them.
  if (!isRemote(Picture)) return <NativeImage {...imageProps} source={Picture} />;
  if (fadesIn && tint) return <FadingPicture key={Picture.uri} {...imageProps} tint={tint} source={Picture} />;
  return <RemoteImage {...imageProps} source={Picture} />;
}
