import { coreSelect, deriveEachMinute, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_BOGO_ITEMS } from '../../config/features/offers';
import { partitionByAvailability, transformFavoriteListData } from '../../utils/favorites/favoriteList';
import { menuTime } from './checkout';

const { applicationConfig, checkout, favoriteItems, menu, user } = coreSelect;

/** Whether there can be favourite items at all: they are switched on, and a customer is signed in. */
export const areFavoritesEnabled = (state: RootState): boolean =>
  user.isLoggedIn(state) && !!applicationConfig.configSelector(state).enableFavoriteItems;

/** The favourites that can be served at the order's time, in their stored order. */
export const availableFavorites = deriveEachMinute(
  [favoriteItems.list, menu.products, menu.categories, menuTime, checkout.timeslotZone],
  (...inputs) => partitionByAvailability(...inputs, isBrandIn(BRANDS_WITH_BOGO_ITEMS)).availableItems,
);

/** All favourites as their list shows them: the available ones first, each part newest first. */
export const listedFavorites = deriveEachMinute(
  [favoriteItems.list, menu.products, menu.categories, menuTime, checkout.timeslotZone],
  (...inputs) => transformFavoriteListData(...inputs, isBrandIn(BRANDS_WITH_BOGO_ITEMS)),
);
