import { Image } from 'expo-image';

/** Deletes what `RemoteImage` keeps on disk, the customer's own picture among it. */
export const clearPictureCache = (): Promise<boolean> => Image.clearDiskCache();
