/*
 * Lays out its children in rows of three equal cells, below an optional header with a title and an
 * action.
 */
import { HeaderThree } from '@corvane/ui-kit';
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  title?: string;
  titleTestID?: string;
  /** An element at the end of the title's row. */
  action?: ReactNode;
  /**
   * A `null` among several children still takes up a cell, so leave out unwanted tiles before
   * passing them.
   */
  children: ReactNode;
};

/**
 * Each cell has half of it, 4, as padding, so neighbours are 8 apart. The negative margin takes
 * back the outer 4 at both sides.
 */
const GAP = 8;

export function TileGrid({ title, titleTestID, action, children }: Props) {
  return (
    <View style={styles.section}>
      {title || action ? (
        <View style={styles.header}>
          <HeaderThree role={title ? 'heading' : undefined} testID={titleTestID} style={styles.title}>
            {title}
          </HeaderThree>
          {action}
        </View>
      ) : null}
      <View style={styles.tiles}>
        {Children.map(children, (tile) => (
          <View style={styles.cell}>{tile}</View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 20 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8 },
  title: { flex: 1, textAlign: 'left' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -GAP / 2 },
  cell: { width: '33.33%', padding: GAP / 2 },
});
