import type { View } from 'react-native';
import type { PictureOptions } from './PictureOptions';

/** A browser downloads the picture. The library that draws it is large, so it loads at the first use. */
export async function sharePicture(view: View, { fileName }: PictureOptions): Promise<void> {
  if (!(view instanceof HTMLElement)) throw new Error('The view is not in the page');
  // The phones' capture library also runs in a browser, but fails on our colours made with `color-mix`.
  const { default: html2canvas } = await import('html2canvas-pro');
  const canvas = await html2canvas(view, { useCORS: true, logging: false, scale: 2 });

  const link = document.createElement('a');
  link.href = canvas.toDataURL('image/png');
  link.download = `${fileName}.png`;
  link.click();
}
