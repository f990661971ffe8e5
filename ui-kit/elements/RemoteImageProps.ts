import type { ImageProps, ViewProps } from 'react-native';

/** What both React Native's image and expo-image support. */
export type CommonImageProps = Omit<ViewProps, 'style' | 'children'> &
  Pick<ImageProps, 'resizeMode' | 'tintColor' | 'blurRadius' | 'alt'> &
  Partial<Record<'onLoadStart' | 'onLoad' | 'onLoadEnd' | 'onError', () => void>>;

export type RemoteImageProps = CommonImageProps &
  Pick<ImageProps, 'style'> & {
    source: { uri: string };
    /** Shown until `source` has loaded. */
    defaultSource?: { uri?: string };
  };
