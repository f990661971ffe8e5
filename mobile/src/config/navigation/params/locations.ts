import type {
  Coordinates,
  changeLocation,
  EOrderOption,
  NewBagLine,
  StoreInfo,
  StorePageMetadata,
} from '@corvane/core';
import type { PermissionStatus } from '@corvane/platform';

/** "back" closes the modal that the store was picked in, and "tabs" closes everything above the tabs. */
export type Destination = 'menu' | 'bag' | 'deals' | 'checkout' | 'tabs' | 'back';

/** What the list was opened for holds for whatever is chosen there, a store or a delivery address. */
export type LocationsParams = {
  /** The tab to open on. Without it, the customer's present order option decides. */
  expectedTab?: EOrderOption;
  /** A new value makes a screen that is already open apply `expectedTab` again. */
  timestamp?: number;
  /** False lists the stores around the device instead of those around the chosen store, and the choice leads to the bag. */
  shouldRefreshStoreList?: boolean;
  /** Starts at the device also when a store is chosen. */
  startsAtOwnPosition?: boolean;
  /** The centre and the paging of the last search, from which the next page is asked for. */
  persistLatLong?: Coordinates;
  storeMetadata?: StorePageMetadata;
  /** The store to highlight in place of the nearest, which may be closed. */
  proposedStoreId?: string;
  /** A store whose details open at once. */
  deeplinkLocationId?: string;
  /** The checkout passes this action, which prices the bag again after another store is picked. */
  changeLocation?: typeof changeLocation;
  /** Runs in place of any navigation. */
  viewDeals?: () => void;
  /** The choice leads back to the opener. */
  viewFromOrderDetails?: true;
  /** The lines of `reorderData` go into the bag, which opens. */
  isReordering?: boolean;
  reorderData?: { addToBagItems: NewBagLine[]; confirmationNumber?: string; customerId?: string };
};

export type LocationDetailsParams = {
  item: StoreInfo;
  /** Picks the store and leads to its menu. Without it there are no order buttons. */
  navigateToMenu?: () => void;
  /** True when the store takes orders, which changes the text of ZAQ's button. */
  primaryOption?: boolean;
  navigateToDeliveryPartner?: () => void;
  shouldScrollToTapList?: boolean;
};

export type LocationsRouteParams = {
  LOCATIONS: LocationsParams | undefined;
  LOCATION_DETAILS: LocationDetailsParams;
  /** The store list passes its own request, so that it learns the answer. */
  SHARE_LOCATION: { onPressRequestLocation?: () => Promise<PermissionStatus> } | undefined;
  /** `destination` is where the loader leads once the menu is there. Without it, it goes back. */
  FULL_LOADER: { destination?: Destination; redirectScreen?: 'FAVORITE_LOCATIONS' } | undefined;
};
