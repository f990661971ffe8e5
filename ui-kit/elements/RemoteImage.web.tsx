import { useEffect, useRef, useState } from 'react';
import { Image } from 'react-native';
import { arePicturesDeferred, loadWhenVisible } from './deferredPictures';
import type { RemoteImageProps } from './RemoteImageProps';

/** Not `expo-image`, which would enlarge the web bundle. Browsers cache pictures themselves. */
export function RemoteImage({ source, ...rest }: RemoteImageProps) {
  const image = useRef<Image>(null);
  const [isWaiting, setIsWaiting] = useState(arePicturesDeferred);

  useEffect(() => {
    const element: unknown = image.current;
    if (isWaiting && element instanceof Element) return loadWhenVisible(element, () => setIsWaiting(false));
  }, [isWaiting]);

  return <Image {...rest} ref={image} source={isWaiting ? undefined : source} />;
}
