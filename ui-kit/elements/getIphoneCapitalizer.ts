import { isBrowser, os } from '@corvane/platform';
import { type Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** With apostrophes and dots. Otherwise, "mervo's" would become "Mervo'S". */
const WORD = /[\p{L}\p{M}\p{N}]+(?:['’.][\p{L}\p{M}\p{N}]+)*/gu;

const raiseFirstLetters = (text: string) => text.replace(WORD, (word) => word.charAt(0).toUpperCase() + word.slice(1));

/** `write` changes the text itself, so `style` turns off the iPhone's `textTransform`. */
type Capitals = { write: (text: string) => string; style: TextStyle };

// On iPhones, `textTransform: 'capitalize'` also turns "Chicago, IL" into "Chicago, Il".
const IPHONE_CAPITALS: Capitals = { write: raiseFirstLetters, style: { textTransform: 'none' } };

/** Replaces `textTransform: 'capitalize'` on iPhones. `undefined` if nothing needs replacing. */
export function getIphoneCapitalizer(style: Animated.WithAnimatedValue<StyleProp<TextStyle>>): Capitals | undefined {
  if (os !== 'ios' || isBrowser) return undefined;
  const flat = StyleSheet.flatten(style);
  return flat && 'textTransform' in flat && flat.textTransform === 'capitalize' ? IPHONE_CAPITALS : undefined;
}
