import { BRAND_IDS } from '../../../config/brandIds';
import type { LocationsParams } from '../../../config/navigation/params/locations';

/** "back" closes the modal that the store was picked in, and "tabs" closes everything above the tabs. */
export type Destination = 'menu' | 'bag' | 'deals' | 'checkout' | 'tabs' | 'back';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

type NewStore = Pick<LocationsParams, 'isReordering' | 'shouldRefreshStoreList'> & {
  brand: string;
  /** The screen from which the store list was opened. */
  openedFrom?: string;
  redeemsInStore: boolean;
};

/** Where the list leads after another store was picked, unless its opener decides that itself. */
export function afterNewStore(pick: NewStore): Destination | 'loader' {
  if (pick.brand === Nobix) return 'loader';
  if (pick.brand !== Mervos && pick.brand !== ZAQ) return 'back';
  if (pick.openedFrom === 'DEAL_DETAILS' && pick.redeemsInStore) return 'deals';
  if (pick.isReordering || pick.shouldRefreshStoreList === false) return 'bag';
  return pick.openedFrom === 'HOME' ? 'menu' : 'back';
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

type Confirmed = { openedFrom?: string; lastVisitedScreen?: string; isBagEmpty: boolean };

export function afterConfirmedAddress({ openedFrom, lastVisitedScreen, isBagEmpty }: Confirmed): Destination {
  if (openedFrom === 'CHECKOUT' || lastVisitedScreen === 'HEADS_UP') return isBagEmpty ? 'menu' : 'bag';
  return openedFrom === 'HOME' ? 'menu' : 'back';
}

const STARTS_OF_AN_ORDER = ['HOME', 'BAG_SCREEN', 'ORDERING_DISABLED_MODAL'];

type Loaded = { hasFailed: boolean; openedFrom?: string; isReordering?: boolean };

/** Where the loader leads once the new store's menu has answered. */
export function afterLoader({ hasFailed, openedFrom = '', isReordering }: Loaded): Destination {
  if (hasFailed) return 'menu';
  if (!STARTS_OF_AN_ORDER.includes(openedFrom)) return 'back';
  return isReordering ? 'bag' : 'menu';
}
