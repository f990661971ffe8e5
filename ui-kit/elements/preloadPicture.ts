import { Image } from 'expo-image';

/** Resolves with false if the picture can't be loaded. */
export const preloadPicture = (url: string): Promise<boolean> => Image.prefetch(url).catch(() => false);
