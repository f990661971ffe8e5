import { isBrowser } from '@corvane/platform';
import type { FlatStyle } from './Style';

/** Wider ones of neighbouring cards would add up to grey bands between them. */
const WIDEST_BLUR = 12;

/** Browsers draw a shadow from `boxShadow` and warn about the phones' shadow properties. */
export function drawableShadow(style: FlatStyle): FlatStyle {
  const { shadowColor, shadowOffset, shadowOpacity, shadowRadius, ...rest } = style;
  if (!isBrowser || (shadowColor ?? shadowOffset ?? shadowOpacity ?? shadowRadius) === undefined) return style;

  const color = `color-mix(in srgb, ${String(shadowColor ?? '#000')} ${Number(shadowOpacity ?? 1) * 100}%, transparent)`;
  const { width = 0, height = 0 } = shadowOffset ?? {};
  return {
    ...rest,
    boxShadow: `${width}px ${height}px ${Math.min(Number(shadowRadius ?? 0), WIDEST_BLUR)}px ${color}`,
  };
}
