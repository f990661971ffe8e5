import { File } from 'expo-file-system';

/**
 * Deletes the app's copy of a photo from the photo picker or the camera. Otherwise, it could stay in the cache for
 * months.
 */
export function deletePhoto(uri: string): void {
  try {
    new File(uri).delete();
  } catch {
    // Ignore an error, because the system may already have deleted the file from the cache.
  }
}
