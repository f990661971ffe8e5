import type {
  Coordinates,
  changeLocation,
  EOrderOption,
  NewBagLine,
  StoreInfo,
  StorePageMetadata,
} from '@corvane/core';
import type { PermissionStatus } from '@corvane/platform';

/** Where a chosen restaurant leads. "back" closes the top page of the root stack, and "tabs" all above the tabs. */
export type Destination = 'menu' | 'bag' | 'deals' | 'checkout' | 'tabs' | 'back';

/** For the list where the customer chooses a restaurant or a delivery address. */
export type LocationsParams = {
  /** The default is the customer's current order option. */
  expectedTab?: EOrderOption;
  /** A new number makes an open list switch to `expectedTab` again. */
  timestamp?: number;
  /**
   * `false`: the bag's warning about a far-away restaurant has opened the list, and the choice leads back to the bag.
   */
  shouldRefreshStoreList?: false;
  /** If true, the list starts with the restaurants around the device, even if one is chosen. */
  startsAtOwnPosition?: boolean;
  /** Where the last search looked for restaurants, for "view more". */
  persistLatLong?: Coordinates;
  /** The last page of search results that was loaded. */
  storeMetadata?: StorePageMetadata;
  /** The restaurant to highlight. By default the nearest one, even if it is closed. */
  proposedStoreId?: string;
  /** From a deep link. The list then opens this restaurant's details. */
  deeplinkLocationId?: string;
  /** Set only by checkout, to which choosing another restaurant then usually leads back. */
  changeLocation?: typeof changeLocation;
  /** Called after the customer has chosen a restaurant or a delivery address. */
  viewDeals?: () => void;
  /** If true, the choice returns the customer to the page that opened the list. */
  viewFromOrderDetails?: true;
  /** True if a reorder from home waits for the choice, which then adds `reorderData` to the bag. */
  isReordering?: boolean;
  reorderData?: { addToBagItems: NewBagLine[]; confirmationNumber?: string; customerId?: string };
};

export type LocationDetailsParams = {
  item: StoreInfo;
  /** Selects the restaurant, and opens the next page. Without this function, there are no order buttons. */
  navigateToMenu?: () => void;
  /** If true, ZAQ's button says "Start pickup order" instead of "View Menu". */
  primaryOption?: boolean;
  navigateToDeliveryPartner?: () => void;
  shouldScrollToTapList?: boolean;
};

export type LocationsRouteParams = {
  LOCATIONS: LocationsParams | undefined;
  LOCATION_DETAILS: LocationDetailsParams;
  /** Asks for the location permission. Without this function, the page itself asks. */
  SHARE_LOCATION: { onPressRequestLocation?: () => Promise<PermissionStatus> } | undefined;
  /**
   * Opens `destination` after the menu has loaded. `redirectScreen` closes the list of favorite restaurants instead.
   */
  FULL_LOADER: { destination?: Destination; redirectScreen?: 'FAVORITE_LOCATIONS' } | undefined;
};
