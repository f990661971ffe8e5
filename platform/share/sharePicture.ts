import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { PictureOptions } from './PictureOptions';

/** The folder for shared pictures. It contains nothing else, so that the app can delete all pictures at once. */
const sharedPictures = () => new Directory(Paths.cache, 'shared-pictures');

/** Opens the share sheet with a PNG of the view. Also resolves if the customer closes the sheet without sharing. */
export async function sharePicture(view: View, { fileName, title }: PictureOptions): Promise<void> {
  const address = await captureRef(view, { fileName, format: 'png', result: 'tmpfile' });
  if (!address) return;

  // `File` needs a URL, but on iOS, `captureRef` returns a path.
  const picture = new File(address.startsWith('/') ? `file://${address}` : address);
  const folder = sharedPictures();
  folder.create({ idempotent: true });
  const older = folder.list();
  await picture.move(folder);
  await shareAsync(picture.uri, { dialogTitle: title, mimeType: 'image/png', UTI: 'public.png' });
  // Delete earlier pictures, but keep the new one: on Android, the receiving app reads it after the share sheet has
  // closed (SharingModule.kt).
  for (const file of older) if (file.exists) file.delete();
}

/** Deletes the pictures that `sharePicture` has left in the app's cache. */
export function deleteSharedPictures(): void {
  const folder = sharedPictures();
  if (folder.exists) folder.delete();
}
