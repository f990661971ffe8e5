import { launchImageLibraryAsync } from 'expo-image-picker';
import type { PhotoFile } from './photoTypes';

/** Opens the system's picker, which needs no permission. A browser opens it only while a press is being handled. */
export async function pickPhoto(): Promise<PhotoFile | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images' });
  const photo = assets?.[0];
  return photo && { uri: photo.uri, fileSize: photo.fileSize ?? null };
}
