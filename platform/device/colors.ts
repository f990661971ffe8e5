import { processColor } from 'react-native';

/** "FFF", "#FFFFFF", "White" or "rgb(…)" in a form that the system draws; `undefined` for what it doesn't know. */
export function toColor(written: string): string | undefined {
  const color = written.trim();
  return [color, `#${color}`, color.toLowerCase()].find((form) => typeof processColor(form) === 'number');
}

const LIGHT = 220;

/** So light that white texts can't be read on it. */
export function isNearWhite(color: string): boolean {
  const channels = Number(processColor(color));
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map((bits) => (channels >> bits) & 255);
  return 0.299 * red + 0.587 * green + 0.114 * blue > LIGHT;
}
