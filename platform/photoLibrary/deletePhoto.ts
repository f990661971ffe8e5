import { File } from 'expo-file-system';

/** Deletes what the picker or the camera has put into the app's cache, where it would stay for months. */
export function deletePhoto(uri: string): void {
  try {
    new File(uri).delete();
  } catch {
    // The system has emptied the cache first.
  }
}
