import { isBrowser, os } from '@corvane/platform';
import { PixelRatio, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** The smallest line height at which Android shows whole letters, relative to the font size. */
const LETTER_HEIGHT = 1.2;
/** The part of "g" below the line, relative to the font size. */
const TAIL = 0.3;

const lengthOf = (...lengths: unknown[]) => lengths.find((length) => length !== undefined) ?? 0;

/** Stops Android from cutting off letters such as "g". `undefined` if the text doesn't need it. */
export function addRoomForDescenders(style: StyleProp<TextStyle>): TextStyle | undefined {
  if (os !== 'android' || isBrowser) return undefined;
  const { fontSize = 14, lineHeight, ...flat } = StyleSheet.flatten(style) ?? {};
  if (!lineHeight || lineHeight >= fontSize * LETTER_HEIGHT) return undefined;

  // In whole physical pixels. Otherwise, Android may still cut off the letters.
  const room = PixelRatio.roundToNearestPixel(Math.ceil(fontSize * TAIL));
  const padding = lengthOf(flat.paddingBottom, flat.paddingVertical, flat.padding);
  const margin = lengthOf(flat.marginBottom, flat.marginVertical, flat.margin);
  if (typeof padding !== 'number' || typeof margin !== 'number' || padding >= room) return undefined;
  // Less margin, so that the elements below don't move.
  return { paddingBottom: room, marginBottom: margin - (room - padding) };
}
