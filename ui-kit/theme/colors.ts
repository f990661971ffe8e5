import type { ColorValue } from 'react-native';
import { definedOnly } from '../styles/definedOnly';
import type { FlatStyle } from '../styles/Style';
import type { ColorToken, ThemeObject } from './ThemeObject';

/** A bright green, which shows developers that a color is missing. */
export const FALLBACK_COLOR = 'fallback.main';

const TOKEN = /^([a-z]\w*)\.(\w+)$/i;

/** Returns the CSS color of a theme token. CSS colors stay as they are, and an unknown token becomes `undefined`. */
export function transformColor(theme: ThemeObject, color?: ColorToken | null): string | undefined {
  if (color == null || color === 'none') return undefined;
  const [, groupName, shade] = TOKEN.exec(color) ?? [];
  if (!groupName || !shade) return color;
  const group = theme.palette?.[groupName];
  return typeof group === 'object' ? group[shade] : undefined;
}

/** Also accepts a `PlatformColor`, which stays as it is. */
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

/** Keeps only the background and border colors, as CSS colors. */
export function transformViewColors(theme: ThemeObject, style: FlatStyle): FlatStyle {
  return definedOnly(Object.fromEntries(VIEW_COLORS.map((name) => [name, transformStyleColor(theme, style[name])])));
}

export function withoutViewColors(style: FlatStyle): FlatStyle {
  const rest = { ...style };
  for (const name of VIEW_COLORS) delete rest[name];
  return rest;
}
