import type { ColorValue } from 'react-native';
import { definedOnly } from '../styles/definedOnly';
import type { FlatStyle } from '../styles/Style';
import type { ColorToken, ThemeObject } from './ThemeObject';

/** The theme token of a bright green, for components that get no color. It shows developers that a color is missing. */
export const FALLBACK_COLOR = 'fallback.main';

const TOKEN = /^([a-z]\w*)\.(\w+)$/i;

/**
 * Returns the CSS color of a theme token, such as "primary.main". Returns a CSS color unchanged, and `undefined` for an
 * unknown token.
 */
export function transformColor(theme: ThemeObject, color?: ColorToken | null): string | undefined {
  if (color == null || color === 'none') return undefined;
  const [, groupName, shade] = TOKEN.exec(color) ?? [];
  if (!groupName || !shade) return color;
  const group = theme.palette?.[groupName];
  return typeof group === 'object' ? group[shade] : undefined;
}

/** Like `transformColor`, but also accepts a `PlatformColor`, which it returns unchanged. */
export const transformStyleColor = (theme: ThemeObject, color?: ColorValue): ColorValue | undefined =>
  typeof color === 'string' ? transformColor(theme, color) : color;

const VIEW_COLORS = [
  'backgroundColor',
  'borderColor',
  'borderTopColor',
  'borderRightColor',
  'borderBottomColor',
  'borderLeftColor',
] as const;

/** Returns only the background and border colors of a style, with CSS colors instead of theme tokens. */
export function transformViewColors(theme: ThemeObject, style: FlatStyle): FlatStyle {
  return definedOnly(Object.fromEntries(VIEW_COLORS.map((name) => [name, transformStyleColor(theme, style[name])])));
}

/** Returns the style without its background and border colors. */
export function withoutViewColors(style: FlatStyle): FlatStyle {
  const rest = { ...style };
  for (const name of VIEW_COLORS) delete rest[name];
  return rest;
}
