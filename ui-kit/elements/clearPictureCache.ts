import { Image } from 'expo-image';

/** Deletes the pictures that `RemoteImage` has cached on disk, which can include the customer's avatar. */
export const clearPictureCache = (): Promise<boolean> => Image.clearDiskCache();
