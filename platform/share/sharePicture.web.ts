import type { View } from 'react-native';
import type { PictureOptions } from './PictureOptions';

/**
 * Adds the page's fonts to the copy of the page that `html2canvas` paints. The copy lacks the fonts that a script has
 * loaded.
 */
function lendFonts(copy: Document) {
  document.fonts.forEach((face) => void copy.fonts.add(face));
}

/**
 * Downloads a PNG of the view, instead of opening the share sheet as on phones. The library for this is large, so it is
 * loaded at the first use.
 */
export async function sharePicture(view: View, { fileName }: PictureOptions): Promise<void> {
  if (!(view instanceof HTMLElement)) throw new Error('The view is not in the page');
  // Don't use `react-native-view-shot` here: in browsers, it fails on colors that use `color-mix`.
  const { default: html2canvas } = await import('html2canvas-pro');
  const canvas = await html2canvas(view, { useCORS: true, logging: false, scale: 2, onclone: lendFonts });

  const link = document.createElement('a');
  link.href = canvas.toDataURL('image/png');
  link.download = `${fileName}.png`;
  link.click();
}

/** Does nothing in browsers. On phones, deletes the pictures that `sharePicture` has left in the app's cache. */
export function deleteSharedPictures() {}
