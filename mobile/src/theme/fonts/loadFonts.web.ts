import { Asset } from 'expo-asset';
import { iconFontFile, mervosFontFiles, nobixFontFiles, zaqFontFiles } from '../../assets/fonts/faces';
import weights from '../../assets/fonts/weights.json';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

function addFace([name, file]: [string, number]) {
  const [family = name, face = ''] = name.split('-');
  // With another weight, browsers could make bold letters even bolder.
  const weight = String(Object.entries(weights).find(([word]) => face.startsWith(word))?.[1] ?? 400);

  function add(family: string, style: 'normal' | 'italic') {
    const source = `url("${Asset.fromModule(file).uri}")`;
    const fontFace = new FontFace(family, source, { weight, style, display: 'block', lineGapOverride: '0%' });
    document.fonts.add(fontFace);
    return fontFace;
  }

  // Mark italic fonts as italic, or browsers would slant their letters again.
  const isItalic = face.endsWith('Italic');
  // "Barlow-Bold" is also "Barlow" with weight 700, so that styles can set a `fontWeight`, as on iOS.
  if (face) add(family, isItalic ? 'italic' : 'normal');
  // If a style names an italic font without `fontStyle`, Safari would otherwise use the system's font.
  return isItalic ? [add(name, 'normal'), add(name, 'italic')] : [add(name, 'normal')];
}

/** Doesn't wait for the fonts. Browsers briefly hide the texts instead of showing them in another font. */
export function loadFonts(): void {
  const faces = byBrand<Record<string, number>>(
    { [BRAND_IDS.ZAQ]: zaqFontFiles, [BRAND_IDS.Nobix]: nobixFontFiles },
    mervosFontFiles,
  );
  for (const face of Object.entries({ ...iconFontFile, ...faces }).flatMap(addFace)) {
    face.load().catch(() => console.warn(`The font ${face.family} did not load.`));
  }
}
