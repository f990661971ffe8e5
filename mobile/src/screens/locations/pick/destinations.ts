import { BRAND_IDS } from '../../../config/brandIds';
import type { Destination, LocationsParams } from '../../../config/navigation/params/locations';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

type Choice = Pick<LocationsParams, 'isReordering' | 'shouldRefreshStoreList'> & {
  /** The route from which the customer opened the list of restaurants. */
  openedFrom?: string;
  /** True if the customer came from an empty page, such as an empty bag. */
  isOpenerEmpty: boolean;
  redeemsInStore: boolean;
};

const PAGES_TO_START_AN_ORDER = ['HOME', 'FAVORITE_LOCATIONS', 'USER_FAVORITES'];

/** For another restaurant or a delivery address. For the same restaurant, use `getReturnDestination`. */
export function getDestinationAfterChoice({ openedFrom = '', ...choice }: Choice): Destination {
  if (openedFrom === 'DEAL_DETAILS' && choice.redeemsInStore) return 'deals';
  if (choice.isReordering || choice.shouldRefreshStoreList === false) return 'bag';
  return PAGES_TO_START_AN_ORDER.includes(openedFrom) || choice.isOpenerEmpty ? 'menu' : 'back';
}

type Return = { brand: string; isCheckoutAboveTabs: boolean; wasDelivery: boolean };

/** For the same restaurant, or for another one if checkout opened the list of restaurants. */
export function getReturnDestination({ brand, isCheckoutAboveTabs, wasDelivery }: Return): Destination {
  if (brand === Mervos) return isCheckoutAboveTabs ? 'checkout' : 'tabs';
  if (brand === ZAQ || brand === Nobix) return isCheckoutAboveTabs && !wasDelivery ? 'back' : 'tabs';
  return 'back';
}

type Favorite = { brand: string; isNewStore: boolean; isCheckoutAboveTabs: boolean };

export function getDestinationAfterFavorite({
  brand,
  isNewStore,
  isCheckoutAboveTabs,
}: Favorite): Destination | 'loader' {
  if (brand === Mervos || brand === ZAQ) return 'menu';
  if (brand !== Nobix) return 'back';
  if (isNewStore) return 'loader';
  return isCheckoutAboveTabs ? 'back' : 'tabs';
}
