import { BRAND_IDS } from '../../../config/brandIds';
import type { Destination, LocationsParams } from '../../../config/navigation/params/locations';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

type Choice = Pick<LocationsParams, 'isReordering' | 'shouldRefreshStoreList'> & {
  /** The page on which the list was opened. */
  openedFrom?: string;
  /** That page has nothing to show before the customer orders. */
  isOpenerEmpty: boolean;
  redeemsInStore: boolean;
};

/** Whoever chooses a store from these begins an order. */
const STARTS_OF_AN_ORDER = ['HOME', 'FAVORITE_LOCATIONS', 'USER_FAVORITES'];

/** Where the list leads once the customer has another store or a delivery address, unless its opener decides that itself. */
export function afterChoice({ openedFrom = '', ...choice }: Choice): Destination {
  if (openedFrom === 'DEAL_DETAILS' && choice.redeemsInStore) return 'deals';
  if (choice.isReordering || choice.shouldRefreshStoreList === false) return 'bag';
  return STARTS_OF_AN_ORDER.includes(openedFrom) || choice.isOpenerEmpty ? 'menu' : 'back';
}

type Return = { brand: string; isCheckoutAboveTabs: boolean; wasDelivery: boolean };

/** Where the list leads when the chosen store was picked again, or when the checkout asked for another. */
export function afterReturn({ brand, isCheckoutAboveTabs, wasDelivery }: Return): Destination {
  if (brand === Mervos) return isCheckoutAboveTabs ? 'checkout' : 'tabs';
  if (brand === ZAQ || brand === Nobix) return isCheckoutAboveTabs && !wasDelivery ? 'back' : 'tabs';
  return 'back';
}

type Favorite = { brand: string; isNewStore: boolean; isCheckoutAboveTabs: boolean };

export function afterFavorite({ brand, isNewStore, isCheckoutAboveTabs }: Favorite): Destination | 'loader' {
  if (brand === Mervos || brand === ZAQ) return 'menu';
  if (brand !== Nobix) return 'back';
  if (isNewStore) return 'loader';
  return isCheckoutAboveTabs ? 'back' : 'tabs';
}
