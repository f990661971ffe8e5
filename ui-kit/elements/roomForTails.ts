import { isBrowser, os } from '@corvane/platform';
import { PixelRatio, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** A font's letters, from the top of its capitals' accents to the end of its tails, are up to this much higher than its size. */
const LETTER_HEIGHT = 1.2;
/** How far the tails of g and p can reach below a line, with text enlarged by the phone as well. */
const TAIL = 0.3;

const lengthOf = (...lengths: unknown[]) => lengths.find((length) => length !== undefined) ?? 0;

/**
 * In lines that are lower than the letters, Android lets the tails hang out below (CustomLineHeightSpan), where the text's
 * view cuts them off. This makes the view higher, and leaves all that follows in its place.
 */
export function roomForTails(style: StyleProp<TextStyle>): TextStyle | undefined {
  if (os !== 'android' || isBrowser) return undefined;
  const { fontSize = 14, lineHeight, ...flat } = StyleSheet.flatten(style) ?? {};
  if (!lineHeight || lineHeight >= fontSize * LETTER_HEIGHT) return undefined;

  // A text view draws into its padding only when text and padding fill it to the pixel (TextView.onDraw).
  const room = PixelRatio.roundToNearestPixel(Math.ceil(fontSize * TAIL));
  const padding = lengthOf(flat.paddingBottom, flat.paddingVertical, flat.padding);
  const margin = lengthOf(flat.marginBottom, flat.marginVertical, flat.margin);
  if (typeof padding !== 'number' || typeof margin !== 'number' || padding >= room) return undefined;
  return { paddingBottom: room, marginBottom: margin - (room - padding) };
}
