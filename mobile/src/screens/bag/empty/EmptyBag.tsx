import type { RootState } from '@corvane/core';
import { View } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { FavouriteItemsCarousel } from '../../../components/productTile/FavouriteItemsCarousel';
import { BelowTheFold } from '../../../components/screen/BelowTheFold';
import { RestsWhileCovered } from '../../../components/screen/RestsWhileCovered';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { FAVORITES_CATEGORY_ID } from '../../../config/constants/menu';
import { FILTER_INVISIBLE_PRODUCTS } from '../../../config/features/menu';
import { useHandleCategoryPress } from '../../../hooks/menu/useHandleCategoryPress';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { MervosEmptyBag } from './MervosEmptyBag';
import { NobixEmptyBag } from './NobixEmptyBag';
import { ZaqEmptyBag } from './ZaqEmptyBag';

const Layout = byBrand({ [BRAND_IDS.ZAQ]: ZaqEmptyBag, [BRAND_IDS.Nobix]: NobixEmptyBag }, MervosEmptyBag);

const categories = isBrandIn(FILTER_INVISIBLE_PRODUCTS)
  ? select.menu.menuListFilteredInvisibleItems
  : select.menu.menuList;

const favoritesCategory = (state: RootState) =>
  categories(state).find(({ categoryId }) => categoryId === FAVORITES_CATEGORY_ID);

export function EmptyBag() {
  const openCategory = useHandleCategoryPress();
  const category = useAppSelector(favoritesCategory);
  const viewAll = () => category && openCategory(category);

  // The carousel fills its parent, so it gets one of its own height.
  const favorites = (
    <View>
      <BelowTheFold>
        <RestsWhileCovered>
          <FavouriteItemsCarousel from={ERouteNames.EMPTY_BAG} onPressViewAll={viewAll} />
        </RestsWhileCovered>
      </BelowTheFold>
    </View>
  );
  return <Layout favorites={favorites} />;
}
