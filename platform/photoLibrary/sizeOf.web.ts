import type { ImagePickerAsset } from 'expo-image-picker';

export const sizeOf = ({ fileSize }: ImagePickerAsset): number | null => fileSize ?? null;
