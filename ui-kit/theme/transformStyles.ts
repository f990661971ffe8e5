import { definedOnly } from '../styles/definedOnly';
import type { FlatStyle } from '../styles/Style';
import { toPlatformShadow } from '../styles/toPlatformShadow';
import type { TypographyVariant } from '../typography/typographyStandardValues';
import { transformStyleColor, transformViewColors, withoutViewColors } from './colors';
import { populateFontInTextView } from './fonts';
import { getThemeEntry } from './getThemeEntry';
import type { ThemeObject, ThemeStyle, ThemeStyles, TypographyStyle, TypographyThemeEntry } from './ThemeObject';

export function transformTypographyStyles(theme: ThemeObject, style: TypographyStyle = {}): FlatStyle {
  const { color, font, transform, size, ...plain } = style;
  return definedOnly({
    ...plain,
    ...(font ? populateFontInTextView(theme, font) : undefined),
    color: transformStyleColor(theme, color),
    ...(transform ? { textTransform: transform } : undefined),
    ...(size ? { fontSize: size } : undefined),
  });
}

/** Despite its name, returns the theme's style for a text component, such as `HeaderOne`. */
export function populateTypographyInTextView(theme: ThemeObject, variant: TypographyVariant): FlatStyle {
  return transformTypographyStyles(theme, getThemeEntry<TypographyThemeEntry>(theme, variant).baseStyles);
}

const populateShadowInView = (theme: ThemeObject, name?: string) => (name ? theme.shadows?.[name] : undefined);

const populateOverlayInView = (theme: ThemeObject, name?: string) => (name ? theme.overlays?.[name] : undefined);

/** Converts the background and border colors, `shadow` and `overlay`. Other properties stay. */
export function transformViewStyle(theme: ThemeObject, { shadow, overlay, ...plain }: ThemeStyle = {}): FlatStyle {
  return {
    ...withoutViewColors(plain),
    ...populateShadowInView(theme, shadow),
    ...populateOverlayInView(theme, overlay),
    ...transformViewColors(theme, plain),
  };
}

/** Replaces theme tokens by CSS colors. */
export function transformShadows(theme: ThemeObject, shadows: ThemeObject['shadows'] = {}) {
  return transformEachStyle(shadows, ({ shadowColor, ...rest }) => ({
    ...rest,
    ...definedOnly({ shadowColor: transformStyleColor(theme, shadowColor) }),
  }));
}

function transformStyle(theme: ThemeObject, { typography, font, color, ...view }: ThemeStyle): FlatStyle {
  const fontStyle = font ? populateFontInTextView(theme, font) : {};
  return toPlatformShadow({
    ...(typography && populateTypographyInTextView(theme, typography)),
    ...transformViewStyle(theme, view),
    ...(fontStyle.fontFamily ? fontStyle : definedOnly(fontStyle)),
    ...definedOnly({ color: transformStyleColor(theme, color) }),
  });
}

/** Converts theme styles to React Native's: a token such as "primary.main" becomes a CSS color. */
export function transformStyles(theme: ThemeObject, styles: ThemeStyles = {}): Record<string, FlatStyle> {
  return transformEachStyle(styles, (style) => transformStyle(theme, style));
}

export function transformEachStyle(styles: ThemeStyles, transform: (style: ThemeStyle) => FlatStyle) {
  return Object.fromEntries(Object.entries(styles).map(([name, style]) => [name, transform(style ?? {})]));
}
