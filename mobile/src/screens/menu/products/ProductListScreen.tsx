import { EToastTypes, showToast } from '@corvane/ui-kit';
import { StackActions, useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { AccountBanner } from '../../../components/account/AccountBanner';
import { ListFallback } from '../../../components/emptyState/ListFallback';
import { EmptyFavoriteItems } from '../../../components/favorites/EmptyFavoriteItems';
import { RestsWhileCovered } from '../../../components/screen/RestsWhileCovered';
import { Screen } from '../../../components/screen/Screen';
import { FAVORITES_CATEGORY_ID } from '../../../config/constants/menu';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { useRefreshFavorites } from '../../../hooks/favorites/useRefreshFavorites';
import { useProductsFetching } from '../../../hooks/menu/useProductsFetching';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isCategoryEqual } from '../../../utils/menu/productCategories';
import { ProductList } from './ProductList';
import { useHasCategoryEnded, useIsCategoryAvailable, useListedCategory } from './useListedCategory';

/** `isUserFavorites` is true for the account's favorites, but not for the menu's category of favorites. */
export function ProductListScreen({ route, navigation }: ScreenProps<'PRODUCTS'>) {
  const { category: openedCategory, isUserFavorites = false } = route.params;
  const category = useListedCategory(openedCategory);
  const isFavorites = isCategoryEqual(openedCategory.categoryId, FAVORITES_CATEGORY_ID);
  const refreshFavorites = useRefreshFavorites(isFavorites);
  const favoritesLoad = useLoadState('getFavoriteItems');
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const lacksFavorites = useAppSelector((state) => isFavorites && !select.favoriteItems.list(state)?.length);
  const isOffered = useIsCategoryAvailable(category.categoryId);
  const { isLoading } = useProductsFetching();
  const hasJustEnded = useHasCategoryEnded(category.categoryId);

  const mustLeave = useIsFocused() && !isUserFavorites && (lacksFavorites || !(isOffered || isLoading));
  useEffect(() => {
    const [first] = navigation.getState().routeNames;
    if (!mustLeave || !first) return;
    if (hasJustEnded) showToast(t('menu.categoryIsOver', { name: category.categoryName }), EToastTypes.INFO);
    navigation.dispatch(StackActions.popTo(first, undefined, { merge: true }));
  }, [mustLeave, hasJustEnded, category.categoryName, navigation]);

  return (
    <Screen testID="productListScreenContainer">
      {isUserFavorites && lacksFavorites ? (
        <>
          <AccountBanner bannerText={t('account.favoriteMenuItemsBanner')} />
          <ListFallback load={favoritesLoad} onRetry={refreshFavorites}>
            <EmptyFavoriteItems />
          </ListFallback>
        </>
      ) : (
        <RestsWhileCovered>
          <ProductList
            openedCategory={openedCategory}
            category={category}
            isUserFavorites={isUserFavorites}
            onRefresh={isFavorites && isLoggedIn ? refreshFavorites : undefined}
          />
        </RestsWhileCovered>
      )}
    </Screen>
  );
}
