import type { MenuCategory, ValidityInterval } from '@corvane/core';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TileLabels, TileOverrides } from '../../hooks/experiments/tileExperiments';

export type ProductTileProps = {
  id: string;
  /** The name of the list that contains the tile: a category's name, "favorites", "Top Picks" or "Suggested Sell". */
  listName?: string;
  /** Where the tile is shown, such as `ERouteNames.MENU`. */
  from?: string;
  category?: MenuCategory;
  categoryValidity?: ValidityInterval[];
  /** Counts from 1. */
  itemPosition?: number;
  favoriteItemHashCode?: string;
  /** True if the tile shows another size than the menu lists, for example because the listed one is sold out. */
  isAnotherSize?: boolean;
  /** Only true on the account's favorites pages, not for every favorite. */
  isFavoriteItem?: boolean;
  /** True if an experiment marks the product as new. Only `Nobix` shows a badge for this. */
  showProductBadge?: boolean;
  recommendationId?: string;
  /** Hides the happy-hour line: the old price, the new price and the calories. Only `Nobix` has this line. */
  hideDescription?: boolean;
  /** Gives the tile a fixed width. Other tiles fill the row or about half of it. */
  inCarousel?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  topPicksProductName?: string;
  topPicksProductImage?: string;
  productDetails?: TileOverrides | null;
  productCTALabels?: TileLabels;

  fireAddToBagAnalyticsEvent?: () => void;
  /** Called after any press that opens the product's page, not just on the modify button. */
  fireModifyBagAnalyticsEvent?: () => void;
  /** Called when the tile is mounted, and again if this function changes. */
  fireViewItemAnalyticsEvent?: () => void;
  /** Called only for a press on the modify button. */
  optimizelyModifyBagEvent?: () => void;
  /** Called after any press that opens the product's page. */
  optimizelyViewItemEvent?: () => void;
};
