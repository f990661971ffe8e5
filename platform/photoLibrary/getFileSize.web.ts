import type { ImagePickerAsset } from 'expo-image-picker';

/** In bytes, or `null` if unknown. */
export const getFileSize = ({ fileSize }: ImagePickerAsset): number | null => fileSize ?? null;
