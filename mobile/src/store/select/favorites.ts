import { coreSelect, deriveEachMinute, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_BOGO_ITEMS } from '../../config/features/offers';
import { partitionByAvailability, transformFavoriteListData } from '../../utils/favorites/favoriteList';
import { menuTime } from './checkout';

const { applicationConfig, checkout, favoriteItems, menu, user } = coreSelect;

export const areFavoritesEnabled = (state: RootState): boolean =>
  user.isLoggedIn(state) && !!applicationConfig.configSelector(state).enableFavoriteItems;

/** For `BRANDS_WITH_BOGO_ITEMS`, all favorites must also be served at the order's time. */
export const availableFavorites = deriveEachMinute(
  [favoriteItems.list, menu.products, menu.categories, menuTime, checkout.timeslotZone],
  (...inputs) => partitionByAvailability(...inputs, isBrandIn(BRANDS_WITH_BOGO_ITEMS)).availableItems,
);

/** The available favorites come first, and then the others. Each part begins with the newest. */
export const listedFavorites = deriveEachMinute(
  [favoriteItems.list, menu.products, menu.categories, menuTime, checkout.timeslotZone],
  (...inputs) => transformFavoriteListData(...inputs, isBrandIn(BRANDS_WITH_BOGO_ITEMS)),
);
