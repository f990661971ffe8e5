import { File } from 'expo-file-system';

/** The photo could stay in the app's cache for months. The customer's photo library isn't changed. */
export function deleteCachedPhoto(uri: string): void {
  try {
    new File(uri).delete();
  } catch {
    // The system may already have deleted the file.
  }
}
