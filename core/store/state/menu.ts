import { ChannelId } from '../../domain/enums/orders';
import type { StoredMenu, UnavailableMenuItems } from '../../domain/records/menu';

type AlwaysPresent =
  'itemGroups' | 'sizeGroups' | 'productGroups' | 'images' | 'categories' | 'topPicks' | 'productSizeIcons';

export type MenuState = StoredMenu &
  Required<Pick<StoredMenu, AlwaysPresent>> & {
    unavailableMenuItems: unknown[];
    /** The id of the restaurant for which the menu was loaded. Empty if no restaurant was selected. */
    storeId?: string;
  };

export const menuInitialState: MenuState = {
  products: {},
  itemGroups: {},
  sizeGroups: {},
  productGroups: {},
  images: {},
  categories: [],
  topPicks: [],
  productSizeIcons: {},
  unavailableMenuItems: [],
};

/** An empty list of a restaurant's sold-out products. Not used in the app, but a part of this package's interface. */
export const unavailableMenuInitialState: UnavailableMenuItems = {
  brand: '',
  locationId: 0,
  channelId: ChannelId.MOBILE,
  itemUnavailabilityList: [],
};
