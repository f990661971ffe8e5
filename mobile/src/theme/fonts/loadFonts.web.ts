import { Asset } from 'expo-asset';
import { iconFace, mervosFaces, nobixFaces, zaqFaces } from '../../assets/fonts/faces';
import weights from '../../assets/fonts/weights.json';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

function addFace([name, file]: [string, number]) {
  const [family = name, face = ''] = name.split('-');
  const weight = String(Object.entries(weights).find(([word]) => face.startsWith(word))?.[1] ?? 400);

  function add(family: string, style: 'normal' | 'italic') {
    const source = `url("${Asset.fromModule(file).uri}")`;
    const fontFace = new FontFace(family, source, { weight, style, display: 'block', lineGapOverride: '0%' });
    document.fonts.add(fontFace);
    return fontFace;
  }

  // A browser that is not told a face is bold or italic thickens or slants it a second time.
  const isItalic = face.endsWith('Italic');
  // As on iOS, a style may name the face, or the family and a weight.
  if (face) add(family, isItalic ? 'italic' : 'normal');
  // Whoever names an italic face need not ask for italics as well, and Safari would then draw the system's font.
  return isItalic ? [add(name, 'normal'), add(name, 'italic')] : [add(name, 'normal')];
}

/** Starts fetching the icon font and the brand's faces. Nothing waits for them: text appears as they arrive. */
export function loadFonts(): void {
  const faces = byBrand<Record<string, number>>(
    { [BRAND_IDS.ZAQ]: zaqFaces, [BRAND_IDS.Nobix]: nobixFaces },
    mervosFaces,
  );
  for (const face of Object.entries({ ...iconFace, ...faces }).flatMap(addFace)) {
    face.load().catch(() => console.warn(`The font ${face.family} did not load.`));
  }
}
