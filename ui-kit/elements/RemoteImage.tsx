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

/** A picture from a server, kept on disk. A list's reused row never shows the picture of its earlier item. */
export function RemoteImage({ source, resizeMode = 'cover', tintColor, ...rest }: RemoteImageProps) {
  return (
    <Image
      {...rest}
      source={source}
      contentFit={FIT[resizeMode]}
      tintColor={tintColor?.toString()}
      cachePolicy="memory-disk"
      recyclingKey={source.uri}
    />
  );
}
