import { File } from 'expo-file-system';

/** Deletes a photo from the app's cache, where it could stay for months. The customer's photo library isn't changed. */
export function deleteCachedPhoto(uri: string): void {
  try {
    new File(uri).delete();
  } catch {
    // Ignore an error, because the system may already have deleted the file from the cache.
  }
}
