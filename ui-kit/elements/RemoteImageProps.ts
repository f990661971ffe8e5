import type { ImageProps, ViewProps } from 'react-native';

/** What React Native's image and Expo's both understand. */
export type CommonImageProps = Omit<ViewProps, 'style' | 'children'> &
  Pick<ImageProps, 'resizeMode' | 'tintColor' | 'blurRadius' | 'alt'> &
  Partial<Record<'onLoadStart' | 'onLoad' | 'onLoadEnd' | 'onError', () => void>>;

export type RemoteImageProps = CommonImageProps &
  Pick<ImageProps, 'style'> & {
    source: { uri: string };
    /** Shows until the picture has loaded. */
    defaultSource?: { uri?: string };
  };
