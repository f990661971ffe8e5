import { Asset } from 'expo-asset';
import { iconFace, mervosFaces, nobixFaces, zaqFaces } from '../../assets/fonts/faces';
import weights from '../../assets/fonts/weights.json';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

function addFace([name, file]: [string, number]) {
  const [family = name, face = ''] = name.split('-');
  // A browser that is not told a face is bold or italic thickens or slants it a second time.
  const descriptors = {
    weight: String(Object.entries(weights).find(([word]) => face.startsWith(word))?.[1] ?? 400),
    style: face.endsWith('Italic') ? 'italic' : 'normal',
    display: 'block',
    lineGapOverride: '0%',
  } as const;
  const source = `url("${Asset.fromModule(file).uri}")`;
  // As on iOS, a style may name the face, or the family and a weight.
  if (face) document.fonts.add(new FontFace(family, source, descriptors));
  const fontFace = new FontFace(name, source, descriptors);
  document.fonts.add(fontFace);
  return fontFace;
}

/** Starts fetching the icon font and the brand's faces. Nothing waits for them: text appears as they arrive. */
export function loadFonts(): void {
  const faces = byBrand<Record<string, number>>(
    { [BRAND_IDS.ZAQ]: zaqFaces, [BRAND_IDS.Nobix]: nobixFaces },
    mervosFaces,
  );
  for (const face of Object.entries({ ...iconFace, ...faces }).map(addFace)) {
    face.load().catch(() => console.warn(`The font ${face.family} did not load.`));
  }
}
