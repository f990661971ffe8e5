import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';
import { getFileSize } from './getFileSize';

/** A photo on the device. `fileSize` is in bytes, or `null` if unknown. */
export type PhotoFile = { uri: string; fileSize: number | null };

/**
 * Opens the system's photo picker, which needs no permission. Call this in a press handler, or browsers don't open the
 * picker.
 */
export async function pickPhoto(): Promise<PhotoFile | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // On iPhones, convert HEIC photos to JPEG, because the back end can't read HEIC.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    // Keep this below 1. With 1, Android returns HEIC photos unchanged, and the back end can't read them.
    quality: 0.9,
  });
  const photo = assets?.[0];
  return photo && { uri: photo.uri, fileSize: getFileSize(photo) };
}
