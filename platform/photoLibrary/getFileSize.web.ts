import type { ImagePickerAsset } from 'expo-image-picker';

export const getFileSize = ({ fileSize }: ImagePickerAsset): number | null => fileSize ?? null;
