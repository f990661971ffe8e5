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
 * Where the customer goes after choosing a store. "back" closes only the store list, and "tabs" closes everything above
 * the tabs.
 */
export type Destination = 'menu' | 'bag' | 'deals' | 'checkout' | 'tabs' | 'back';

/**
 * The parameters of the store list. Those that decide which page opens next also apply if the customer chooses a
 * delivery address instead of a store.
 */
export type LocationsParams = {
  /** The tab to show first, pickup or delivery. The default is the customer's current order option. */
  expectedTab?: EOrderOption;
  /** Pass a new value to apply `expectedTab` again if the screen is already open. */
  timestamp?: number;
  /**
   * If false, the list starts with the stores around the device instead of the chosen store. If the customer then
   * chooses another store, the bag opens.
   */
  shouldRefreshStoreList?: boolean;
  /** If true, the list starts with the stores around the device, even if the customer has chosen a store. */
  startsAtOwnPosition?: boolean;
  /** The position around which the last search looked for stores. "View more" needs it to request the next page. */
  persistLatLong?: Coordinates;
  /** The last page of search results that was loaded: its number, and whether there are more pages. */
  storeMetadata?: StorePageMetadata;
  /** The store to highlight instead of the nearest one, which may be closed. */
  proposedStoreId?: string;
  /** The id of a store whose details open at once, from a deep link. */
  deeplinkLocationId?: string;
  /**
   * Checkout passes this action. The list dispatches it after the customer has chosen another store that takes orders.
   */
  changeLocation?: typeof changeLocation;
  /**
   * Opens the deals after the customer has chosen another store or a delivery address. Without this function, the list
   * itself decides which page opens next.
   */
  viewDeals?: () => void;
  /** If true, choosing another store or a delivery address returns the customer to the page that opened the list. */
  viewFromOrderDetails?: true;
  /**
   * True if the customer wants to repeat an order, but must choose a store first. After that, the lines of
   * `reorderData` are added to the bag, and the bag opens.
   */
  isReordering?: boolean;
  reorderData?: { addToBagItems: NewBagLine[]; confirmationNumber?: string; customerId?: string };
};

export type LocationDetailsParams = {
  item: StoreInfo;
  /**
   * Selects the store, and opens the next page, such as the menu. Without this function, the page has no order buttons.
   */
  navigateToMenu?: () => void;
  /** If true, ZAQ's button says that it starts an order. Otherwise, it says "View Menu". */
  primaryOption?: boolean;
  navigateToDeliveryPartner?: () => void;
  shouldScrollToTapList?: boolean;
};

export type LocationsRouteParams = {
  LOCATIONS: LocationsParams | undefined;
  LOCATION_DETAILS: LocationDetailsParams;
  /**
   * `onPressRequestLocation` requests the permission for the phone's position. The store list passes its own function,
   * so that it gets the result.
   */
  SHARE_LOCATION: { onPressRequestLocation?: () => Promise<PermissionStatus> } | undefined;
  /** `destination` is the page that opens after the menu has loaded. The default is to go back. */
  FULL_LOADER: { destination?: Destination; redirectScreen?: 'FAVORITE_LOCATIONS' } | undefined;
};
