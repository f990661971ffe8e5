import type { MenuCategory, ValidityInterval } from '@corvane/core';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TileLabels, TileOverrides } from '../../hooks/experiments/tileExperiments';

/** The props of a product's tile, in the menu, in carousels and in the bag. */
export type ProductTileProps = {
  id: string;
  /** The name of the list that contains the tile: a category's name, "favorites", "Top Picks" or "Suggested Sell". */
  listName?: string;
  /** Where the tile is shown, such as `ERouteNames.MENU`. */
  from?: string;
  category?: MenuCategory;
  categoryValidity?: ValidityInterval[];
  /** The tile's position in the list, from 1. */
  itemPosition?: number;
  favoriteItemHashCode?: string;
  /** True if the tile shows another size than the menu lists, for example because the listed one is sold out. */
  isAnotherSize?: boolean;
  /** True if the tile is on one of the account's favorites pages. */
  isFavoriteItem?: boolean;
  /** True if an experiment marks the product as new. Only `Nobix` shows a badge for this. */
  showProductBadge?: boolean;
  recommendationId?: string;
  /**
   * Hides the happy-hour line of a tile: the crossed-out price, the reduced price and the calories. Only `Nobix` has
   * this line.
   */
  hideDescription?: boolean;
  /** Gives the tile a fixed width, for a carousel. Other tiles fill the row or about half of it. */
  inCarousel?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  topPicksProductName?: string;
  topPicksProductImage?: string;
  productDetails?: TileOverrides | null;
  productCTALabels?: TileLabels;

  /** Called after the tile's button has added the product to the bag. */
  fireAddToBagAnalyticsEvent?: () => void;
  /** Called after any press that opens the product's page, not just on the modify button. Logs an analytics event. */
  fireModifyBagAnalyticsEvent?: () => void;
  /** Called when the tile is mounted, to log an analytics event. Called again if this function changes. */
  fireViewItemAnalyticsEvent?: () => void;
  /** Called when the customer presses the modify button, to report the press to the experiment service. */
  optimizelyModifyBagEvent?: () => void;
  /** Called when a press opens the product's page, to report the press to the experiment service. */
  optimizelyViewItemEvent?: () => void;
};
