import { isBrowser, os } from '@corvane/platform';
import { type Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** A word can contain apostrophes and points, as in "Mervo's". */
const WORD = /[\p{L}\p{M}\p{N}]+(?:['’.][\p{L}\p{M}\p{N}]+)*/gu;

const raiseFirstLetters = (text: string) => text.replace(WORD, (word) => word.charAt(0).toUpperCase() + word.slice(1));

type Capitals = { write: (text: string) => string; style: TextStyle };

const IPHONE_CAPITALS: Capitals = { write: raiseFirstLetters, style: { textTransform: 'none' } };

/**
 * Returns a replacement for `textTransform: capitalize` on iPhones, or `undefined` if the style doesn't use it. An
 * iPhone also makes all other letters small, as in "Chicago, Il" (RCTAttributedTextUtils.mm). The replacement only
 * changes first letters, like browsers and Android.
 */
export function capitalizeOnIphone(style: Animated.WithAnimatedValue<StyleProp<TextStyle>>): Capitals | undefined {
  if (os !== 'ios' || isBrowser) return undefined;
  const flat = StyleSheet.flatten(style);
  return flat && 'textTransform' in flat && flat.textTransform === 'capitalize' ? IPHONE_CAPITALS : undefined;
}
