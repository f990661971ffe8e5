import type { View } from 'react-native';
import type { PictureOptions } from './PictureOptions';

/** A browser downloads the picture. The library that draws it is large, so it loads at the first use. */
export async function sharePicture(view: View, { fileName }: PictureOptions): Promise<void> {
  const { captureRef } = await import('react-native-view-shot');
  const link = document.createElement('a');
  link.href = await captureRef(view, { format: 'png', result: 'data-uri' });
  link.download = `${fileName}.png`;
  link.click();
}
