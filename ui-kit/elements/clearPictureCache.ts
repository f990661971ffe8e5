import { Image } from 'expo-image';

/**
 * Deletes the pictures that `RemoteImage` has cached on disk. Called at sign-out, because these pictures can include
 * the customer's avatar.
 */
export const clearPictureCache = (): Promise<boolean> => Image.clearDiskCache();
