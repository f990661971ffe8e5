import { os } from '@corvane/platform';
import type { FontEntry, FontToken, ThemeObject, WeightMapper } from './ThemeObject';

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

const face =
  (suffix: string) =>
  (family: string, style = '') =>
    `${family}-${suffix}${capitalize(style)}`;

/** `fontWeightPostfix.bold('Roboto')` returns "Roboto-Bold", the name of the font file. */
export const fontWeightPostfix = {
  light: face('Light'),
  thin: face('Thin'),
  ultralight: face('ExtraLight'),
  medium: face('Medium'),
  regular: face('Regular'),
  semibold: face('SemiBold'),
  condensedBold: face('ExtraBold'),
  condensed: face('Bold'),
  heavy: face('Black'),
  black: face('Black'),
  normal: face('Regular'),
  bold: face('Bold'),
  '100': face('Thin'),
  '200': face('ExtraLight'),
  '300': face('Light'),
  '400': face('Regular'),
  '500': face('Medium'),
  '600': face('SemiBold'),
  '700': face('Bold'),
  '800': face('ExtraBold'),
  '900': face('Black'),
  defaultFont: face('Regular'),
} satisfies WeightMapper;

export function getFontStyleForWeight(
  fontFamily: string,
  fontWeight?: FontEntry['fontWeight'],
  fontStyle?: FontEntry['fontStyle'],
  mapper: WeightMapper = fontWeightPostfix,
): FontEntry {
  const faceOfWeight = mapper[String(fontWeight)] ?? mapper.defaultFont ?? fontWeightPostfix.defaultFont;
  if (os === 'ios') {
    // iOS finds the bold font by `fontWeight`, so `universalFont` can return the same name for all weights.
    return { fontFamily: (mapper.universalFont ?? faceOfWeight)(fontFamily, fontStyle), fontWeight, fontStyle };
  }
  // `undefined` overrides other styles' `fontWeight`. Otherwise, "Roboto-Bold" could become even bolder.
  return { fontFamily: faceOfWeight(fontFamily, fontStyle), fontWeight: undefined };
}

/** Despite its name, returns the text style for a font token, such as "primary.bold". */
export function populateFontInTextView(theme: ThemeObject, token: FontToken = 'primary.main'): FontEntry {
  const [role = '', weightKey = ''] = token.split('.');
  const { fontFamily, fontWeight, fontStyle } = theme.typography?.[role]?.[weightKey] ?? {};
  if (!fontFamily) return { fontWeight, fontStyle };
  return getFontStyleForWeight(fontFamily, fontWeight, fontStyle, theme.typographyMappers?.[fontFamily]);
}
