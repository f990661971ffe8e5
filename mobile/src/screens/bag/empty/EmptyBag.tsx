import { View } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { FavouriteItemsCarousel } from '../../../components/productTile/FavouriteItemsCarousel';
import { AfterFirstPaint } from '../../../components/screen/AfterFirstPaint';
import { RestsWhileCovered } from '../../../components/screen/RestsWhileCovered';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useOpenFavorites } from '../../../hooks/favorites/useOpenFavorites';
import { MervosEmptyBag } from './MervosEmptyBag';
import { NobixEmptyBag } from './NobixEmptyBag';
import { ZaqEmptyBag } from './ZaqEmptyBag';

const Layout = byBrand({ [BRAND_IDS.ZAQ]: ZaqEmptyBag, [BRAND_IDS.Nobix]: NobixEmptyBag }, MervosEmptyBag);

export function EmptyBag() {
  const viewAll = useOpenFavorites();

  // Without this `View`, the carousel could grow and fill the page.
  const favorites = (
    <View>
      <AfterFirstPaint>
        <RestsWhileCovered>
          <FavouriteItemsCarousel from={ERouteNames.EMPTY_BAG} onPressViewAll={viewAll} />
        </RestsWhileCovered>
      </AfterFirstPaint>
    </View>
  );
  return <Layout favorites={favorites} />;
}
