import type { ImagePickerAsset } from 'expo-image-picker';

/** Returns the photo's size in bytes, or `null` if the photo picker doesn't report it. */
export const getFileSize = ({ fileSize }: ImagePickerAsset): number | null => fileSize ?? null;
