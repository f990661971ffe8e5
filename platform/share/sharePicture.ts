import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { PictureOptions } from './PictureOptions';

/** In a folder of their own, these pictures can be found and deleted even after a restart. */
const sharedPictures = () => new Directory(Paths.cache, 'shared-pictures');

/** Offers a PNG picture of the view through the share sheet. Closing the sheet without a choice is no failure. */
export async function sharePicture(view: View, { fileName, title }: PictureOptions): Promise<void> {
  const address = await captureRef(view, { fileName, format: 'png', result: 'tmpfile' });
  if (!address) return;

  // iOS gives a bare path.
  const picture = new File(address.startsWith('/') ? `file://${address}` : address);
  const folder = sharedPictures();
  folder.create({ idempotent: true });
  const older = folder.list();
  await picture.move(folder);
  await shareAsync(picture.uri, { dialogTitle: title, mimeType: 'image/png', UTI: 'public.png' });
  // On Android the sheet closes before the chosen app reads the picture, so only those of earlier shares can go.
  for (const file of older) if (file.exists) file.delete();
}

export function deleteSharedPictures(): void {
  const folder = sharedPictures();
  if (folder.exists) folder.delete();
}
