import type { View } from 'react-native';
import type { PictureOptions } from './PictureOptions';

/** The library measures texts in a copy of the page, which lacks the fonts that were loaded by script. */
function lendFonts(copy: Document) {
  document.fonts.forEach((face) => void copy.fonts.add(face));
}

/** A browser downloads the picture. The library that draws it is large, so it loads at the first use. */
export async function sharePicture(view: View, { fileName }: PictureOptions): Promise<void> {
  if (!(view instanceof HTMLElement)) throw new Error('The view is not in the page');
  // The phones' capture library also runs in a browser, but fails on our colours made with `color-mix`.
  const { default: html2canvas } = await import('html2canvas-pro');
  const canvas = await html2canvas(view, { useCORS: true, logging: false, scale: 2, onclone: lendFonts });

  const link = document.createElement('a');
  link.href = canvas.toDataURL('image/png');
  link.download = `${fileName}.png`;
  link.click();
}

/** What a browser has downloaded belongs to the customer. */
export function deleteSharedPictures() {}
