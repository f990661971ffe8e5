/*
 * Shows a category's products as rows of tiles under section headings. `useProductsSections`
 * supplies the sections, a resolver picks the product for each tile, and `groupIntoRows` turns the
 * sections into the rows that the `SectionList` renders. Two versions of the category run side by
 * side: the current one decides the content and the valid times, and the opened one provides the
 * names for headers, analytics and the bag.
 */
import type { MenuCategory, StoreState } from '@corvane/core';
import { PullToRefresh } from '@corvane/ui-kit';
import { SectionList, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { OPTIMIZELY_DEFAULT_WING_COUNT_EXPERIMENT } from '../../../analytics/experiments/flags';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { ProductItemContainer } from '../../../components/productTile/ProductItemContainer';
import { hasWideTiles } from '../../../components/productTile/tileStyles';
import { FAVORITES_CATEGORY_ID } from '../../../config/constants/menu';
import { useProductAndBadgeCustomization, useProductListCTA } from '../../../hooks/experiments/tileExperiments';
import { useGatedDecision } from '../../../hooks/experiments/useGatedDecision';
import { usePullToRefresh } from '../../../hooks/screen/usePullToRefresh';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isCategoryEqual } from '../../../utils/menu/productCategories';
import { EmptyCategory } from '../EmptyCategory';
import { createTileProductResolver, groupIntoRows, type ListedTile } from './listRows';
import { logListItemView } from './logListItemView';
import { ProductListFooter } from './ProductListFooter';
import { ProductListHeader } from './ProductListHeader';
import { useProductsSections } from './useProductsSections';

type Props = {
  /** Analytics events and bag lines use this category's name. */
  openedCategory: MenuCategory;
  /** Like `openedCategory`, but updated after a change of restaurant or order time. */
  category: MenuCategory;
  /**
   * Affects the display: tiles are marked as favorites and show their descriptions, and the
   * section header is told too. Which products the tiles get depends on `openedCategory` instead.
   */
  isUserFavorites: boolean;
  /**
   * Without it, the list has no pull-to-refresh control.
   */
  onRefresh?: () => Promise<void>;
};

export function ProductList({ openedCategory, category, isUserFavorites, onRefresh }: Props) {
  const appStore = useStore<StoreState>();
  const products = useAppSelector(select.menu.products);
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  const sections = useProductsSections(category);
  const wantedSizes = useGatedDecision(OPTIMIZELY_DEFAULT_WING_COUNT_EXPERIMENT);
  const labels = useProductListCTA();
  const { getProductDetails } = useProductAndBadgeCustomization();
  const pull = usePullToRefresh(async () => onRefresh?.());
  // True also when there are no sections at all, since `every` holds for an empty array. The
  // footer then shows the empty state.
  const isEmpty = sections.every(({ data }) => data.length === 0);

  const isFavorites = isCategoryEqual(openedCategory.categoryId, FAVORITES_CATEGORY_ID);
  // A favorite keeps the exact product that the customer saved. In other categories the resolver
  // may choose another size, following the experiment's wanted sizes; with no decision it gets an
  // empty object.
  const productOf = isFavorites
    ? (id: string) => id
    : createTileProductResolver(sections, products, sizeGroups, wantedSizes ?? {});

  // `productId` is the resolved product, so the tile, its experiment details and the analytics
  // event all refer to the same one. The event reads the state at the moment it fires, which
  // spares the list a subscription to the whole store.
  const renderTile = ({ key, productId, isAnotherSize, favHashCode, position }: ListedTile) => (
    <ProductItemContainer
      key={key}
      id={productId}
      isAnotherSize={isAnotherSize}
      favoriteItemHashCode={favHashCode}
      itemPosition={position}
      from={ERouteNames.MENU}
      listName={isFavorites ? openedCategory.categoryId : openedCategory.categoryName}
      category={openedCategory}
      categoryValidity={category.validityIntervals}
      isFavoriteItem={isUserFavorites}
      hideDescription={!isUserFavorites}
      productCTALabels={labels}
      productDetails={getProductDetails(productId)}
      fireModifyBagAnalyticsEvent={() => logListItemView(appStore.getState(), productId, openedCategory)}
    />
  );

  // A row is an array of tiles, so its key joins theirs: tiles "a" and "b" give "a,b". Tile keys
  // therefore have to be unique within the list, or rows could end up with the same key.
  return (
    <SectionList
      sections={groupIntoRows(sections, productOf)}
      keyExtractor={(row) => row.map(({ key }) => key).join()}
      renderItem={({ item }) => <View style={styles.row}>{item.map(renderTile)}</View>}
      renderSectionHeader={({ section }) => (
        <ProductListHeader
          title={section.title}
          subTitle={section.subTitle}
          category={openedCategory}
          isUserFavorites={isUserFavorites}
        />
      )}
      ListFooterComponent={isEmpty ? <EmptyCategory /> : <ProductListFooter sections={sections} />}
      refreshControl={onRefresh && <PullToRefresh {...pull} />}
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * With wide tiles, a row stacks its tiles and `rowGap` separates them. Otherwise they stand side
 * by side, pushed to the two edges.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: hasWideTiles ? 'column' : 'row',
    justifyContent: 'space-between',
    rowGap: 20,
    marginHorizontal: 20,
    marginBottom: 20,
  },
});
