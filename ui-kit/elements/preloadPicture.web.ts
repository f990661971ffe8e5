import { Image } from 'react-native';

/** Resolves with false if the picture can't be loaded. */
export const preloadPicture = (url: string): Promise<boolean> =>
  Image.prefetch(url).then(
    () => true,
    () => false,
  );
