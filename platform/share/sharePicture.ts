import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { PictureOptions } from './PictureOptions';

/** Contains nothing else, so that the app can delete all pictures at once. */
const sharedPictures = () => new Directory(Paths.cache, 'shared-pictures');

/** Opens the share sheet with a PNG of the view. Also resolves if the customer closes the sheet. */
export async function sharePicture(view: View, { fileName, title }: PictureOptions): Promise<void> {
  const address = await captureRef(view, { fileName, format: 'png', result: 'tmpfile' });
  if (!address) return;

  // On iOS, `captureRef` returns a path, but `File` needs a URL.
  const picture = new File(address.startsWith('/') ? `file://${address}` : address);
  const folder = sharedPictures();
  folder.create({ idempotent: true });
  const older = folder.list();
  await picture.move(folder);
  await shareAsync(picture.uri, { dialogTitle: title, mimeType: 'image/png', UTI: 'public.png' });
  // Keep the new picture, which the receiving app reads after Android's share sheet has closed (SharingModule.kt).
  for (const file of older) if (file.exists) file.delete();
}

export function deleteSharedPictures(): void {
  const folder = sharedPictures();
  if (folder.exists) folder.delete();
}
