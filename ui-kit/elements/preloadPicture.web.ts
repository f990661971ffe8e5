import { Image } from 'react-native';

export const preloadPicture = (url: string): Promise<boolean> =>
  Image.prefetch(url).then(
    () => true,
    () => false,
  );
