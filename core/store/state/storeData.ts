import { SodiumWarningAreaEnum } from '../../domain/enums/menu';
import type { LocationPromoCard, RichTextNode, SodiumWarningData } from '../../domain/records/content';
import type { LoadedAt } from '../../domain/records/menu';
import type { Coordinates } from '../../domain/records/places';
import type { StoreInfo } from '../../domain/records/store';

/** The legal warning about dishes with much salt, which depends on the restaurant's area. */
export type SodiumWarning = {
  icon?: string;
  message?: string;
  iconUrl?: string;
  area?: string;
  richText?: RichTextNode;
};

/** The chosen restaurant is in `UserDataState`. */
export type StoreDataState = {
  /** Can also contain the restaurant that delivers to the customer's address. */
  storeList: StoreInfo[];
  /** Absent if `storeList` isn't the result of a search around a place. */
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

/** The slice is named `searchLocations`, but contains the customer's favorite restaurants, not search results. */
export type FavoriteStoresState = {
  locationList: StoreInfo[];
  loadedAt?: LoadedAt;
};

export const searchLocationInitialState: FavoriteStoresState = { locationList: [] };
