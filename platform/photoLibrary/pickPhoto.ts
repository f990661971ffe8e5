import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';
import { getFileSize } from './getFileSize';

/** `fileSize` counts bytes. */
export type PhotoFile = { uri: string; fileSize: number | null };

/** Opens the system's picker, which needs no permission. A browser opens it only while a press is being handled. */
export async function pickPhoto(): Promise<PhotoFile | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // Many cameras store HEIC, which the back end does not read. These two have it handed over as JPEG, on an iPhone and on
    // Android, which copies the file as it is unless it is asked to compress it.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    quality: 0.9,
  });
  const photo = assets?.[0];
  return photo && { uri: photo.uri, fileSize: getFileSize(photo) };
}
