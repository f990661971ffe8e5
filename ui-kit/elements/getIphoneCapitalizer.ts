import { isBrowser, os } from '@corvane/platform';
import { type Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** Matches a word, even if it contains an apostrophe or a dot. Otherwise, "mervo's" would become "Mervo'S". */
const WORD = /[\p{L}\p{M}\p{N}]+(?:['’.][\p{L}\p{M}\p{N}]+)*/gu;

const raiseFirstLetters = (text: string) => text.replace(WORD, (word) => word.charAt(0).toUpperCase() + word.slice(1));

/**
 * `write` capitalizes the first letter of each word. `style` turns off `textTransform`, because `write` replaces it.
 */
type Capitals = { write: (text: string) => string; style: TextStyle };

// Changes only the first letter of each word. On iPhones, `textTransform: 'capitalize'` also lowercases the other
// letters, so "Chicago, IL" becomes "Chicago, Il".
const IPHONE_CAPITALS: Capitals = { write: raiseFirstLetters, style: { textTransform: 'none' } };

/**
 * Returns a function and a style that replace `textTransform: 'capitalize'` on iPhones. Returns `undefined` if no
 * replacement is needed.
 */
export function getIphoneCapitalizer(style: Animated.WithAnimatedValue<StyleProp<TextStyle>>): Capitals | undefined {
  if (os !== 'ios' || isBrowser) return undefined;
  const flat = StyleSheet.flatten(style);
  return flat && 'textTransform' in flat && flat.textTransform === 'capitalize' ? IPHONE_CAPITALS : undefined;
}
