import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/** In bytes. On Android, the picker's `fileSize` is the size before the compression. */
export const getFileSize = ({ uri }: ImagePickerAsset): number | null => new File(uri).size;
