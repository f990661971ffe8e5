import { Image } from 'expo-image';
import type { RemoteImageProps } from './RemoteImageProps';

const FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'cover',
  none: 'none',
} as const;

export function RemoteImage({ source, resizeMode = 'cover', tintColor, ...rest }: RemoteImageProps) {
  return (
    <Image
      {...rest}
      source={source}
      contentFit={FIT[resizeMode]}
      tintColor={tintColor?.toString()}
      cachePolicy="memory-disk"
      // Hides the old picture at once when the URL changes.
      recyclingKey={source.uri}
    />
  );
}
