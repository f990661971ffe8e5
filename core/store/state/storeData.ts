import { SodiumWarningAreaEnum } from '../../domain/enums/menu';
import type { LocationPromoCard, RichTextNode, SodiumWarningData } from '../../domain/records/content';
import type { LoadedAt } from '../../domain/records/menu';
import type { Coordinates } from '../../domain/records/places';
import type { StoreInfo } from '../../domain/records/store';

/** The legal warning about dishes with much salt. It depends on the restaurant's area. */
export type SodiumWarning = {
  icon?: string;
  message?: string;
  iconUrl?: string;
  area?: string;
  richText?: RichTextNode;
};

/**
 * The restaurants that the app has found, and texts such as the sodium warning. The chosen restaurant is in
 * `UserDataState`.
 */
export type StoreDataState = {
  /**
   * The restaurants that a search has found. The list can also contain the restaurant that delivers to the customer's
   * address.
   */
  storeList: StoreInfo[];
  /** The center of the search for `storeList`. Absent if the list isn't the result of a search around a place. */
  center?: Coordinates;
  loadedAt?: LoadedAt;
  deeplinkStore?: StoreInfo;
  locationPromoInfo: LocationPromoCard[];
  sodiumWarningData: SodiumWarning;
  allSodiumWarningItems?: SodiumWarningData;
  pdpCaloriesDisclaimer?: RichTextNode;
};

export const storeDataInitialState: StoreDataState = {
  storeList: [],
  locationPromoInfo: [],
  sodiumWarningData: { icon: '', message: '', iconUrl: '', area: SodiumWarningAreaEnum.NYC },
};

/**
 * The details of the customer's favorite restaurants. The slice is named `searchLocations`, but contains no search
 * results.
 */
export type FavoriteStoresState = {
  locationList: StoreInfo[];
  loadedAt?: LoadedAt;
};

/**
 * The initial state of the slice `searchLocations`, which holds the customer's favorite restaurants, not search
 * results.
 */
export const searchLocationInitialState: FavoriteStoresState = { locationList: [] };
