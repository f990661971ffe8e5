import { isBrowser, os } from '@corvane/platform';
import { type Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** Matches a word, including the apostrophes and points inside it. Otherwise, "mervo's" would become "Mervo'S". */
const WORD = /[\p{L}\p{M}\p{N}]+(?:['’.][\p{L}\p{M}\p{N}]+)*/gu;

const raiseFirstLetters = (text: string) => text.replace(WORD, (word) => word.charAt(0).toUpperCase() + word.slice(1));

type Capitals = { write: (text: string) => string; style: TextStyle };

const IPHONE_CAPITALS: Capitals = { write: raiseFirstLetters, style: { textTransform: 'none' } };

/**
 * Returns a replacement for `textTransform: 'capitalize'` on iPhones, or `undefined` if the text doesn't need it. React
 * Native for iPhones also changes all other letters to lower case: "Chicago, IL" becomes "Chicago, Il"
 * (RCTAttributedTextUtils.mm). The replacement only changes first letters, like browsers and Android.
 */
export function capitalizeOnIphone(style: Animated.WithAnimatedValue<StyleProp<TextStyle>>): Capitals | undefined {
  if (os !== 'ios' || isBrowser) return undefined;
  const flat = StyleSheet.flatten(style);
  return flat && 'textTransform' in flat && flat.textTransform === 'capitalize' ? IPHONE_CAPITALS : undefined;
}
