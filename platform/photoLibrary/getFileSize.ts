import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/** Android's picker hands over a compressed copy, but names the original's size. */
export const getFileSize = ({ uri }: ImagePickerAsset): number | null => new File(uri).size;
