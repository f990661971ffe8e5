import type { View } from 'react-native';
import type { PictureOptions } from './PictureOptions';

/** The copy that `html2canvas` paints lacks the fonts that a script has loaded. */
function lendFonts(copy: Document) {
  document.fonts.forEach((face) => void copy.fonts.add(face));
}

/** Downloads a PNG of the view. The large library for this is loaded at the first use. */
export async function sharePicture(view: View, { fileName }: PictureOptions): Promise<void> {
  if (!(view instanceof HTMLElement)) throw new Error('The view is not in the page');
  // In browsers, `react-native-view-shot` fails on colors that use `color-mix`.
  const { default: html2canvas } = await import('html2canvas-pro');
  const canvas = await html2canvas(view, { useCORS: true, logging: false, scale: 2, onclone: lendFonts });

  const link = document.createElement('a');
  link.href = canvas.toDataURL('image/png');
  link.download = `${fileName}.png`;
  link.click();
}

/** In browsers, the app keeps no copy of a shared picture. */
export function deleteSharedPictures() {}
