import { createContext, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { offscreenLayoutStyle } from '../styles/offscreenLayoutStyle';
import type { AnyStyle } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { Shine } from './Shine';

const PLAIN_COLORS = { block: '#E6E6E6', shine: '#F5F5F5' };

const ShimmerColors = createContext(PLAIN_COLORS);

interface ShimmerProps {
  backgroundColor?: ColorToken;
  highlightColor?: ColorToken;
  children?: ReactNode;
}

/** Sets the colors of the placeholder boxes (`Block`) inside, and hides them from screen readers. */
export function Shimmer({ backgroundColor = 'grey.2', highlightColor = 'grey.1', children }: ShimmerProps) {
  const block = useColor(backgroundColor) ?? PLAIN_COLORS.block;
  const shine = useColor(highlightColor) ?? PLAIN_COLORS.shine;

  return (
    <View aria-hidden>
      <ShimmerColors value={{ block, shine }}>{children}</ShimmerColors>
    </View>
  );
}

/** A placeholder box with a moving shine. `style` sets its size and shape. */
export function Block({ style }: { style?: AnyStyle }) {
  const { block, shine } = useContext(ShimmerColors);

  return (
    <View style={[style, { backgroundColor: block, overflow: 'hidden' }, offscreenLayoutStyle]}>
      <Shine block={block} shine={shine} />
    </View>
  );
}
