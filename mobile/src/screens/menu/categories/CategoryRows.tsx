/*
 * Provides the page title and the list of category rows that the main and the nested menu pages
 * share. `CategoryRows` takes categories in their final order, turns them into `CategoryItem`s and
 * passes a press on with the row's position. Sorting and filtering are up to the caller.
 */
import type { MenuCategory } from '@corvane/core';
import { DetailsHeader, Divider, useFirstFew } from '@corvane/ui-kit';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useHandleCategoryPress } from '../../../hooks/menu/useHandleCategoryPress';
import { EmptyCategory } from '../EmptyCategory';
import { CategoryItem } from './CategoryItem';

export function MenuPageTitle({ children, testID }: { children: string; testID: string }) {
  return (
    <DetailsHeader testID={testID} style={styles.heading}>
      {children}
    </DetailsHeader>
  );
}

/** A phone shows approximately this many rows at once. */
const INITIAL_ROW_COUNT = 6;

/**
 * Without `badgeOf`, or when it returns undefined, a row can still have the menu's own badge.
 */
type RowsProps = {
  categories: readonly MenuCategory[];
  badgeOf?: (category: MenuCategory) => string | undefined;
};

/**
 * Positions count from 0 and include a favorites row that hides itself. If that row is first and
 * hidden, the next category still reports position 1 and, for Nobix, still gets a divider above
 * it.
 */
export function CategoryRows({ categories, badgeOf }: RowsProps) {
  const openCategory = useHandleCategoryPress();
  const shown = useFirstFew(categories, INITIAL_ROW_COUNT);
  // Tests the full list rather than `shown`, so the empty state depends on the menu and not on how
  // many rows are rendered so far.
  if (categories.length === 0) return <EmptyCategory />;

  return (
    <View style={styles.rows}>
      {shown.map((category, position) => (
        <Fragment key={`${category.id}_${category.categoryId}`}>
          {position > 0 && isBrandIn(BRAND_IDS.Nobix) ? <Divider style={styles.divider} /> : null}
          <CategoryItem
            category={category}
            categoryBadge={badgeOf?.(category)}
            onPress={() => openCategory(category, position)}
          />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: 20, marginTop: 24, marginBottom: 20 },
  rows: { paddingBottom: 16 },
  // If `CategoryItem` hides the row of the favorites, this margin merges the two dividers that meet.
  divider: { marginHorizontal: 20, marginTop: -1 },
});
