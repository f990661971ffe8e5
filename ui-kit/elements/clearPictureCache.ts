import { Image } from 'expo-image';

/** For the sign-out, because cached pictures can include the customer's avatar. */
export const clearPictureCache = (): Promise<boolean> => Image.clearDiskCache();
