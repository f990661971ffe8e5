import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/**
 * Returns the size of the picked file. Don't use the picker's `fileSize`: on Android, it is the size of the original
 * photo, and not of the compressed copy.
 */
export const getFileSize = ({ uri }: ImagePickerAsset): number | null => new File(uri).size;
