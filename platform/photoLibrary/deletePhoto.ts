import { File } from 'expo-file-system';

/**
 * Deletes the copy of a photo that the photo picker or the camera has put into the app's cache. Otherwise, it could
 * stay there for months.
 */
export function deletePhoto(uri: string): void {
  try {
    new File(uri).delete();
  } catch {
    // Ignore the error: the system has already deleted the file, because it can empty the cache at any time.
  }
}
