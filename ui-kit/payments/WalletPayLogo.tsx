/*
 * Draws a card outline and the word "Pay" as strokes, in the color of the given style or else in
 * white.
 */
import { isBrowser } from '@corvane/platform';
import { View } from 'react-native';
import Svg, { G, Path, Rect } from 'react-native-svg';
import type { FlatStyle } from '../styles/Style';

/**
 * Each letter starts with an absolute `M` and so can be joined to the others in one path.
 */
const LETTER_P = 'M29 18V4h4.5a4 4 0 0 1 0 8H29';
const LETTER_A = 'M49 8.5V18m0-4.75a4.5 4.75 0 1 0-9 0 4.5 4.75 0 1 0 9 0';
const LETTER_Y = 'M53 8.5 57.2 18M61 8.5l-4.8 12Q55.5 22.5 53.5 22.5';

/** In browsers, the CSS text color keeps the logo visible in high-contrast mode. */
const INHERITED_COLOR = isBrowser ? 'currentColor' : undefined;

export function WalletPayLogo({ style }: { style?: FlatStyle }) {
  // The color is also set on the `View`, because `currentColor` inherits it from there in
  // browsers. Elsewhere the stroke takes `look.color` directly.
  const look = { color: '#FFF', ...style };
  return (
    <View style={look}>
      <Svg width={63} height={24} viewBox="0 0 63 24">
        <G
          fill="none"
          stroke={INHERITED_COLOR ?? look.color}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        >
          <Rect x={1} y={4} width={21} height={14} rx={3} />
          <Path d={`M1 9h21M5 14h4${LETTER_P}${LETTER_A}${LETTER_Y}`} />
        </G>
      </Svg>
    </View>
  );
}
