import { processColor } from 'react-native';

/** Accepts "FFF", "#FFFFFF", "White" and "rgb(…)". `undefined` if it isn't a color. */
export function toColor(written: string): string | undefined {
  const color = written.trim();
  return [color, `#${color}`, color.toLowerCase()].find((form) => typeof processColor(form) === 'number');
}

/** From 0 (black) to 255 (white). */
const LEAST_BRIGHTNESS = 220;

/** A transparent color counts as it looks on a white page. */
export function isNearWhite(color: string): boolean {
  const channels = Number(processColor(color));
  const [alpha = 0, red = 0, green = 0, blue = 0] = [24, 16, 8, 0].map((bits) => (channels >> bits) & 255);
  const brightness = 0.299 * red + 0.587 * green + 0.114 * blue;
  return 255 - (alpha / 255) * (255 - brightness) > LEAST_BRIGHTNESS;
}
