import { shareAsync } from 'expo-sharing';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { PictureOptions } from './PictureOptions';

/** Offers a PNG picture of the view through the share sheet. Closing the sheet without a choice is no failure. */
export async function sharePicture(view: View, { fileName, title }: PictureOptions): Promise<void> {
  const address = await captureRef(view, { fileName, format: 'png', result: 'tmpfile' });
  // iOS gives a bare path, which the share sheet does not take.
  const url = address.startsWith('/') ? `file://${address}` : address;
  if (url) await shareAsync(url, { dialogTitle: title, mimeType: 'image/png', UTI: 'public.png' });
}
