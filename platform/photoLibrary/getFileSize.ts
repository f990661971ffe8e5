import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/**
 * Reads the size from the file. The picker's own `fileSize` is wrong on Android: it is that of the uncompressed
 * original.
 */
export const getFileSize = ({ uri }: ImagePickerAsset): number | null => new File(uri).size;
