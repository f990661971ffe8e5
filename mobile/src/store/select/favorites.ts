import { coreSelect, derive } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_BOGO_ITEMS } from '../../config/features/offers';
import { partitionByAvailability, transformFavoriteListData } from '../../utils/favorites/favoriteList';

const { checkout, favoriteItems, menu } = coreSelect;

/** The favourites that can be served at the order's time, in their stored order. */
export const availableFavorites = derive(
  [favoriteItems.list, menu.products, menu.categories, checkout.menuTime, checkout.timezone],
  (...inputs) => partitionByAvailability(...inputs, isBrandIn(BRANDS_WITH_BOGO_ITEMS)).availableItems,
);

/** All favourites as their list shows them: the available ones first, each part newest first. */
export const listedFavorites = derive(
  [favoriteItems.list, menu.products, menu.categories, checkout.menuTime, checkout.timezone],
  (...inputs) => transformFavoriteListData(...inputs, isBrandIn(BRANDS_WITH_BOGO_ITEMS)),
);
