import { Children } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Divider } from './Divider';

interface DividedRowProps extends ViewProps {
  /** The space on each side of a line. */
  gap?: number;
}

/** Links or short texts side by side, with a line between each two. What finds no room there goes on below. */
export function DividedRow({ gap = 14, children, ...rest }: DividedRowProps) {
  return (
    <View {...rest}>
      <View pointerEvents="box-none" style={styles.window}>
        {/* The line before each row's first child lies outside the window. */}
        <View pointerEvents="box-none" style={[styles.row, { columnGap: gap, marginLeft: -gap - 1 }]}>
          {Children.toArray(children).map((child, index) => (
            <View key={index} style={[styles.cell, { gap }]}>
              <Divider vertical color="grey.4" style={styles.line} />
              {child}
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

/** How far a child's `hitSlop` may reach over the row's edges. */
const REACH = 12;

const styles = StyleSheet.create({
  window: {
    overflow: 'hidden',
    marginVertical: -REACH,
    marginRight: -REACH,
    paddingVertical: REACH,
    paddingRight: REACH,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  cell: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  line: { height: 20 },
});
