import { isOrderAvailable } from '@corvane/core';
import { CaloriesLegal } from '@corvane/ui-kit';
import { FavouriteItemsCarousel } from '../../components/productTile/FavouriteItemsCarousel';
import { BuildConfig } from '../../config/BuildConfig';
import { isBrandIn } from '../../config/brand';
import { FILTER_INVISIBLE_PRODUCTS } from '../../config/features/menu';
import { EHomeTabScreens } from '../../config/navigation/routes';
import { useLoadState } from '../../hooks/app/useLoadState';
import { useOpenFavorites } from '../../hooks/favorites/useOpenFavorites';
import { useAreFavoritesEnabled } from '../../hooks/favorites/useRefreshFavorites';
import { useProductsFetching } from '../../hooks/menu/useProductsFetching';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { brandedCommonStyle } from '../../theme/brandedCommonStyle';
import { TopPicksList } from './TopPicksList';

const hidesInvisible = isBrandIn(FILTER_INVISIBLE_PRODUCTS);

function useIsMenuLoading(): boolean {
  const { isLoading } = useProductsFetching();
  const isLoadingFirstMenu = useAppSelector(
    (state) =>
      select.menu.categories(state).length === 0 &&
      queryApi.endpoints.refreshMenu.select({ locationId: select.user.storeId(state) })(state).isLoading,
  );
  return isLoading || isLoadingFirstMenu;
}

/** True until the app knows whether home shows favorites. */
export function useIsWaitingForFavorites(): boolean {
  const hasFavorites = useAreFavoritesEnabled();
  const isMenuLoading = useIsMenuLoading();
  const isListLoading = useLoadState('getFavoriteItems') === 'loading';

  return useAppSelector((state) => {
    if (!hasFavorites || select.favoriteItems.availableFavorites(state).length > 0) return false;
    return isListLoading || (isMenuLoading && select.favoriteItems.list(state).length > 0);
  });
}

export function HomeFavorites() {
  const onPressViewAllFavourites = useOpenFavorites();

  return <FavouriteItemsCarousel from={EHomeTabScreens.HOME} onPressViewAll={onPressViewAllFavourites} />;
}

export function HomeTopPicks() {
  const [topPicks] = useAppSelector(hidesInvisible ? select.menu.topPicksFilteredInvisibleItems : select.menu.topPicks);
  const canOrder = useAppSelector(
    (state) => !select.user.storeId(state) || !!isOrderAvailable(select.user.store(state)),
  );
  // While the menu loads, the old top picks stay visible.
  const isLoading = useIsMenuLoading() && !topPicks;
  return canOrder ? <TopPicksList topPicks={topPicks} isLoading={isLoading} /> : null;
}

export function CalorieStatements() {
  const statement = useAppSelector(select.caloriesLegal.state);
  const { isLoading } = useProductsFetching();

  return (
    <CaloriesLegal
      data={statement}
      loading={isLoading}
      baseUrl={BuildConfig.WEB_URL}
      richTextTextStyles={brandedCommonStyle.caloriesLegalContent}
    />
  );
}
