import { File } from 'expo-file-system';

/**
 * Deletes the copy of a photo that the photo picker or the camera has put into the app's cache. Otherwise, it could
 * stay there for months.
 */
export function deletePhoto(uri: string): void {
  try {
    new File(uri).delete();
  } catch {
    // Ignore an error, because the system may have deleted the file already. It can empty the app's cache at any time.
  }
}
