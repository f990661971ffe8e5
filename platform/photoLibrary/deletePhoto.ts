import { File } from 'expo-file-system';

/**
 * Deletes the copy that the photo picker or the camera has put into the app's cache. It would stay there for months.
 */
export function deletePhoto(uri: string): void {
  try {
    new File(uri).delete();
  } catch {
    // The system has already emptied the cache.
  }
}
