import { filterInvisibleItemsFromCategories } from '@corvane/core';
import { HeaderTwo } from '@corvane/ui-kit';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useFollowLinks } from '../../navigation/links/useDeepLinkNavigation';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { NothingLoaded } from '../placeholder/NothingLoaded';
import { CategoryStrip } from './CategoryStrip';
import { ProductTile } from './ProductTile';
import { RestaurantLine } from './RestaurantLine';

export function MenuScreen() {
  useFollowLinks();
  const servedNow = useAppSelector(select.menu.categoriesValid);
  const [chosenId, setChosenId] = useState<string>();

  const categories = filterInvisibleItemsFromCategories(servedNow).filter(({ products }) => products.length > 0);
  const chosen = categories.find(({ id }) => id === chosenId) ?? categories[0];
  if (!chosen) return <NothingLoaded />;

  return (
    <FlatList
      data={chosen.products}
      numColumns={2}
      columnWrapperStyle={styles.row}
      renderItem={({ item }) => <ProductTile {...item} />}
      ListHeaderComponent={
        <>
          <RestaurantLine />
          <CategoryStrip categories={categories} chosenId={chosen.id} onChoose={setChosenId} />
          <HeaderTwo role="heading" style={styles.heading}>
            {chosen.categoryName}
          </HeaderTwo>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 10 },
  heading: { paddingHorizontal: 16, paddingTop: 8 },
});
