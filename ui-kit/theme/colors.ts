import type { ColorValue } from 'react-native';
import { definedOnly } from '../styles/definedOnly';
import type { FlatStyle } from '../styles/Style';
import type { ColorToken, ThemeObject } from './ThemeObject';

export const FALLBACK_COLOR = 'fallback.main';

const TOKEN = /^([a-z]\w*)\.(\w+)$/i;

/** A token's palette colour; a literal colour passes. A token that the palette lacks, and "none", give nothing. */
export function transformColor(theme: ThemeObject, color?: ColorToken | null): string | undefined {
  if (color == null || color === 'none') return undefined;
  const [, groupName, shade] = TOKEN.exec(color) ?? [];
  if (!groupName || !shade) return color;
  const group = theme.palette?.[groupName];
  return typeof group === 'object' ? group[shade] : undefined;
}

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

/** The style's view colours, resolved. Those that resolve to nothing are left out. */
export function transformViewColors(theme: ThemeObject, style: FlatStyle): FlatStyle {
  return definedOnly(Object.fromEntries(VIEW_COLORS.map((name) => [name, transformStyleColor(theme, style[name])])));
}

export function withoutViewColors(style: FlatStyle): FlatStyle {
  const rest = { ...style };
  for (const name of VIEW_COLORS) delete rest[name];
  return rest;
}
