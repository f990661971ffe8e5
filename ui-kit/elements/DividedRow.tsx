import { Children } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { AnyStyle } from '../styles/Style';
import { Divider } from './Divider';

interface DividedRowProps extends ViewProps {
  gap?: number;
  dividerStyle?: AnyStyle;
}

/** A row of links or short texts with dividers. Wraps if it is too narrow. */
export function DividedRow({ gap = 14, dividerStyle, children, ...rest }: DividedRowProps) {
  return (
    <View {...rest}>
      <View pointerEvents="box-none" style={styles.window}>
        {/* Each child has a divider on its left. The negative margin hides the first divider of each line. */}
        <View pointerEvents="box-none" style={[styles.row, { columnGap: gap, marginLeft: -gap - 1 }]}>
          {Children.toArray(children).map((child, index) => (
            <View key={index} style={[styles.cell, { gap }]}>
              <Divider vertical color="grey.4" style={[styles.line, dividerStyle]} />
              {child}
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

/** Room for the links' `hitSlop`, which `overflow: 'hidden'` would cut off. */
const HIT_SLOP_PADDING = 12;

const styles = StyleSheet.create({
  window: {
    overflow: 'hidden',
    marginVertical: -HIT_SLOP_PADDING,
    marginRight: -HIT_SLOP_PADDING,
    paddingVertical: HIT_SLOP_PADDING,
    // No padding on the left, because it would reveal the first divider of each line.
    paddingRight: HIT_SLOP_PADDING,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  cell: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  line: { height: 20 },
});
