/*
 * Registers the account's favorites pages, together with the product pages, as one group for a
 * stack navigator.
 */
import { t } from '../../../locales/t';
import { createStack } from '../../../navigation/createStack';
import { ProductListScreen } from '../../menu/products/ProductListScreen';
import { productScreens } from '../../product/ProductScreens';
import { FavoriteLocationsScreen } from './FavoriteLocationsScreen';
import { UserFavorites } from './UserFavoritesScreen';

const { Group, Screen } = createStack();

/**
 * The group is built once, when the module loads, so `t` must know the language by then. The
 * preset `isUserFavorites` reaches the product list without the caller having to pass it.
 */
export const favoritesScreens = (
  <Group>
    <Screen name="USER_FAVORITES" getComponent={() => UserFavorites} options={{ title: t('account.favorites') }} />
    <Screen
      name="FAVORITE_LOCATIONS"
      getComponent={() => FavoriteLocationsScreen}
      options={{ title: t('account.favoriteLocations') }}
    />
    <Screen
      name="PRODUCTS"
      getComponent={() => ProductListScreen}
      initialParams={{ isUserFavorites: true }}
      options={{ title: t('account.favoriteMenuItems') }}
    />
    {productScreens}
  </Group>
);
