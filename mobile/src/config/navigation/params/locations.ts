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
   * If false, the list starts with the stores around the device instead of the chosen store. After the customer has
   * chosen one, the bag opens.
   */
  shouldRefreshStoreList?: boolean;
  /** If true, the list starts with the stores around the device, even if the customer has chosen a store. */
  startsAtOwnPosition?: boolean;
  /**
   * The center of the last search, and the paging data of its last page. "View more" requests the next page with them.
   */
  persistLatLong?: Coordinates;
  storeMetadata?: StorePageMetadata;
  /** The store to highlight instead of the nearest one, which may be closed. */
  proposedStoreId?: string;
  /** The id of a store whose details open at once, from a deep link. */
  deeplinkLocationId?: string;
  /** The action that prices the bag again after the customer has chosen another store. Only checkout passes it. */
  changeLocation?: typeof changeLocation;
  /** Runs after the customer has chosen a store or a delivery address. The list itself then opens no other page. */
  viewDeals?: () => void;
  /** If true, choosing a store returns the customer to the page that opened the list. */
  viewFromOrderDetails?: true;
  /** After the choice, the lines of `reorderData` are added to the bag, and the bag opens. */
  isReordering?: boolean;
  reorderData?: { addToBagItems: NewBagLine[]; confirmationNumber?: string; customerId?: string };
};

export type LocationDetailsParams = {
  item: StoreInfo;
  /** Picks the store, and opens its menu. Without this function there are no order buttons. */
  navigateToMenu?: () => void;
  /** True if the store takes orders. It changes the text of ZAQ's button. */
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
