import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/**
 * Returns the photo's size in bytes, after the picker has compressed it. On Android, the picker's `fileSize` is the
 * size before the compression.
 */
export const getFileSize = ({ uri }: ImagePickerAsset): number | null => new File(uri).size;
