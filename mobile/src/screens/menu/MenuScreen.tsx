import { filterInvisibleItemsFromCategories } from '@corvane/core';
import { HeaderTwo, Paragraph } from '@corvane/ui-kit';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { t } from '../../locales/t';
import { useFollowLinks } from '../../navigation/links/useDeepLinkNavigation';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { CategoryStrip } from './CategoryStrip';
import { ProductTile } from './ProductTile';
import { RestaurantLine } from './RestaurantLine';

export function MenuScreen() {
  useFollowLinks();
  const servedNow = useAppSelector(select.menu.categoriesValid);
  const [chosenId, setChosenId] = useState<string>();

  const categories = filterInvisibleItemsFromCategories(servedNow).filter(({ products }) => products.length > 0);
  const chosen = categories.find(({ id }) => id === chosenId) ?? categories[0];

  return (
    <FlatList
      data={chosen?.products}
      numColumns={2}
      columnWrapperStyle={styles.row}
      renderItem={({ item }) => <ProductTile {...item} />}
      ListHeaderComponent={
        <>
          <RestaurantLine />
          <CategoryStrip categories={categories} chosenId={chosen?.id} onChoose={setChosenId} />
          <HeaderTwo role="heading" style={styles.text}>
            {chosen?.categoryName}
          </HeaderTwo>
        </>
      }
      ListEmptyComponent={<Paragraph style={styles.text}>{t('menu.errorMessage')}</Paragraph>}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 10 },
  text: { paddingHorizontal: 16, paddingTop: 8 },
});
