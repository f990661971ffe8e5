import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/**
 * Returns the file's size in bytes. Don't use the picker's `fileSize`, which is the original photo's size on Android.
 */
export const getFileSize = ({ uri }: ImagePickerAsset): number | null => new File(uri).size;
