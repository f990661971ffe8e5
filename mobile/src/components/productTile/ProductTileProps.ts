import type { MenuCategory, ValidityInterval } from '@corvane/core';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TileLabels, TileOverrides } from '../../hooks/experiments/tileExperiments';

export type ProductTileProps = {
  id: string;
  /** A category's name, "favorites", "Top Picks" or "Suggested Sell". The bag line keeps it. */
  listName?: string;
  /** The page that shows the tile, as `ERouteNames` calls it. */
  from?: string;
  category?: MenuCategory;
  categoryValidity?: ValidityInterval[];
  /** Counts from 1. */
  itemPosition?: number;
  favoriteItemHashCode?: string;
  /** The tile stands on one of the account's favourites pages. */
  isFavoriteItem?: boolean;
  /** The product is new. */
  showProductBadge?: boolean;
  recommendationId?: string;
  /** Leaves out the struck-through price of the happy hour. */
  hideDescription?: boolean;
  /** The card has a fixed width instead of its share of a row. */
  inCarousel?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  topPicksProductName?: string;
  topPicksProductImage?: string;
  productDetails?: TileOverrides | null;
  productCTALabels?: TileLabels;

  /** Runs after a quick add. */
  fireAddToBagAnalyticsEvent?: () => void;
  /** Runs whenever the tile opens the product's page. */
  fireModifyBagAnalyticsEvent?: () => void;
  /** Runs when the tile first shows, and again for each new function. */
  fireViewItemAnalyticsEvent?: () => void;
  /** Runs at a press on the modify button. */
  optimizelyModifyBagEvent?: () => void;
  /** Runs at every press that opens the product's page. */
  optimizelyViewItemEvent?: () => void;
};
