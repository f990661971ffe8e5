import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';
import { getFileSize } from './getFileSize';

/** A photo on the device. `fileSize` is in bytes, or `null` if unknown. */
export type PhotoFile = { uri: string; fileSize: number | null };

/**
 * Opens the system's photo picker, which needs no permission. Resolves with `undefined` if the customer picks no photo.
 * Call this in a press handler, or browsers don't open the picker.
 */
export async function pickPhoto(): Promise<PhotoFile | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // These two options convert HEIC photos to JPEG, the first on iPhones and the second on Android. Many phones store
    // photos as HEIC, which the back end can't read.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    quality: 0.9,
  });
  const photo = assets?.[0];
  return photo && { uri: photo.uri, fileSize: getFileSize(photo) };
}
