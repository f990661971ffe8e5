import type {
  Coordinates,
  changeLocation,
  EOrderOption,
  NewBagLine,
  StoreInfo,
  StorePageMetadata,
} from '@corvane/core';
import type { PermissionStatus } from '@corvane/platform';

/**
 * Where the customer goes after choosing a restaurant. "back" closes the top page of the root stack, and "tabs" closes
 * everything above the tabs.
 */
export type Destination = 'menu' | 'bag' | 'deals' | 'checkout' | 'tabs' | 'back';

/** The parameters of the list of restaurants, where the customer chooses a restaurant or a delivery address. */
export type LocationsParams = {
  /** The tab to show first, pickup or delivery. The default is the customer's current order option. */
  expectedTab?: EOrderOption;
  /**
   * Makes an already open list switch to `expectedTab` again. Pass a new number each time, such as the current time.
   */
  timestamp?: number;
  /**
   * `false` if the bag's warning about a far-away restaurant has opened the list. The list then starts with the
   * restaurants around the device, and choosing another restaurant leads back to the bag.
   */
  shouldRefreshStoreList?: false;
  /** If true, the list starts with the restaurants around the device, even if the customer has chosen a restaurant. */
  startsAtOwnPosition?: boolean;
  /**
   * The position around which the last search looked for restaurants. "View more" needs this position to request the
   * next page.
   */
  persistLatLong?: Coordinates;
  /** The last page of search results that was loaded: its number, and whether there are more pages. */
  storeMetadata?: StorePageMetadata;
  /** The id of the restaurant to highlight. By default, the nearest restaurant is highlighted, even if it is closed. */
  proposedStoreId?: string;
  /** The id of the restaurant in a deep link. The list then opens this restaurant's details. */
  deeplinkLocationId?: string;
  /**
   * Only checkout passes this Redux action creator. If it is set, choosing another restaurant usually leads back to
   * checkout.
   */
  changeLocation?: typeof changeLocation;
  /** Opens the deals after the customer has chosen a restaurant or a delivery address. */
  viewDeals?: () => void;
  /**
   * If true, choosing another restaurant or a delivery address returns the customer to the page that opened the list.
   */
  viewFromOrderDetails?: true;
  /**
   * True while a reorder from home waits for the customer to choose a restaurant. The choice then adds `reorderData` to
   * the bag. Reorders from the orders tab set `viewFromOrderDetails` instead.
   */
  isReordering?: boolean;
  reorderData?: { addToBagItems: NewBagLine[]; confirmationNumber?: string; customerId?: string };
};

export type LocationDetailsParams = {
  item: StoreInfo;
  /**
   * Selects the restaurant, and opens the next page, such as the menu. Without this function, the restaurant's details
   * have no order buttons.
   */
  navigateToMenu?: () => void;
  /**
   * If true, ZAQ's button under the restaurant's details says "Start pickup order" instead of "View Menu". Other brands
   * ignore this value.
   */
  primaryOption?: boolean;
  navigateToDeliveryPartner?: () => void;
  shouldScrollToTapList?: boolean;
};

export type LocationsRouteParams = {
  LOCATIONS: LocationsParams | undefined;
  LOCATION_DETAILS: LocationDetailsParams;
  /**
   * `onPressRequestLocation` asks for the location permission. The list of restaurants passes this function, to learn
   * the answer. Without it, the page itself asks.
   */
  SHARE_LOCATION: { onPressRequestLocation?: () => Promise<PermissionStatus> } | undefined;
  /**
   * Shows a loader until the menu has loaded, and then opens `destination`. If `redirectScreen` is set, the loader
   * closes the list of favorite restaurants instead.
   */
  FULL_LOADER: { destination?: Destination; redirectScreen?: 'FAVORITE_LOCATIONS' } | undefined;
};
