import { isBrowser, os } from '@corvane/platform';
import { type Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** Apostrophes and points stand inside a word, as in "Mervo's". */
const WORD = /[\p{L}\p{M}\p{N}]+(?:['’.][\p{L}\p{M}\p{N}]+)*/gu;

const raiseFirstLetters = (text: string) => text.replace(WORD, (word) => word.charAt(0).toUpperCase() + word.slice(1));

type Capitals = { write: (text: string) => string; style: TextStyle };

const IPHONE_CAPITALS: Capitals = { write: raiseFirstLetters, style: { textTransform: 'none' } };

/**
 * An iPhone's `capitalize` makes all other letters small: "Chicago, Il", "Backyard Bbq" (RCTAttributedTextUtils.mm). For a
 * text in that style, this gives what raises only the first letters there, as browsers and Android do by themselves.
 */
export function iphoneCapitals(style: Animated.WithAnimatedValue<StyleProp<TextStyle>>): Capitals | undefined {
  if (os !== 'ios' || isBrowser) return undefined;
  const flat = StyleSheet.flatten(style);
  return flat && 'textTransform' in flat && flat.textTransform === 'capitalize' ? IPHONE_CAPITALS : undefined;
}
