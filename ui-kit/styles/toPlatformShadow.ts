import { isBrowser } from '@corvane/platform';
import type { FlatStyle } from './Style';

/** Larger shadows of neighbouring cards would overlap and look like grey bands. */
const WIDEST_BLUR = 12;

/** Converts a style's shadow to `boxShadow` in browsers. */
export function toPlatformShadow(style: FlatStyle): FlatStyle {
  const { shadowColor, shadowOffset, shadowOpacity, shadowRadius, ...rest } = style;
  if (!isBrowser || (shadowColor ?? shadowOffset ?? shadowOpacity ?? shadowRadius) === undefined) return style;

  const color = `color-mix(in srgb, ${String(shadowColor ?? '#000')} ${Number(shadowOpacity ?? 1) * 100}%, transparent)`;
  const { width = 0, height = 0 } = shadowOffset ?? {};
  return {
    ...rest,
    boxShadow: `${width}px ${height}px ${Math.min(Number(shadowRadius ?? 0), WIDEST_BLUR)}px ${color}`,
  };
}
