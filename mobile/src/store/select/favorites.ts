import { coreSelect, deriveEachMinute, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_BOGO_ITEMS } from '../../config/features/offers';
import { partitionByAvailability, transformFavoriteListData } from '../../utils/favorites/favoriteList';
import { menuTime } from './checkout';

const { applicationConfig, checkout, favoriteItems, menu, user } = coreSelect;

/** True if the app offers favorite items, and a customer is signed in. */
export const areFavoritesEnabled = (state: RootState): boolean =>
  user.isLoggedIn(state) && !!applicationConfig.configSelector(state).enableFavoriteItems;

/**
 * The favorites that can be ordered. For `BRANDS_WITH_BOGO_ITEMS`, favorites of any kind must also be served at the
 * order's time.
 */
export const availableFavorites = deriveEachMinute(
  [favoriteItems.list, menu.products, menu.categories, menuTime, checkout.timeslotZone],
  (...inputs) => partitionByAvailability(...inputs, isBrandIn(BRANDS_WITH_BOGO_ITEMS)).availableItems,
);

/**
 * All favorites, as the menu lists them: first the available ones, and then the others. Each part begins with the
 * newest.
 */
export const listedFavorites = deriveEachMinute(
  [favoriteItems.list, menu.products, menu.categories, menuTime, checkout.timeslotZone],
  (...inputs) => transformFavoriteListData(...inputs, isBrandIn(BRANDS_WITH_BOGO_ITEMS)),
);
