import { processColor } from 'react-native';

/** "FFF", "#FFFFFF", "White" or "rgb(…)" in a form that the system draws; `undefined` for what it doesn't know. */
export function toColor(written: string): string | undefined {
  const color = written.trim();
  return [color, `#${color}`, color.toLowerCase()].find((form) => typeof processColor(form) === 'number');
}

/** Of 255. */
const LEAST_BRIGHTNESS = 220;

/** Whether white can't be told from this color on a white page, on which what is transparent looks lighter. */
export function isNearWhite(color: string): boolean {
  const channels = Number(processColor(color));
  const [alpha = 0, red = 0, green = 0, blue = 0] = [24, 16, 8, 0].map((bits) => (channels >> bits) & 255);
  const brightness = 0.299 * red + 0.587 * green + 0.114 * blue;
  return 255 - (alpha / 255) * (255 - brightness) > LEAST_BRIGHTNESS;
}
