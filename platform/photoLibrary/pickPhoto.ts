import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';
import { getFileSize } from './getFileSize';

/** `fileSize` is in bytes, or `null` if unknown. */
export type PhotoFile = { uri: string; fileSize: number | null };

/** Needs no permission. Call this in a press handler, or browsers don't open the picker. */
export async function pickPhoto(): Promise<PhotoFile | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // iPhones then convert HEIC photos to JPEG, because the back end can't read HEIC.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    // With 1, Android returns HEIC photos unchanged, which the back end can't read.
    quality: 0.9,
  });
  const photo = assets?.[0];
  return photo && { uri: photo.uri, fileSize: getFileSize(photo) };
}
