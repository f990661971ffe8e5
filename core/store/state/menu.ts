import { ChannelId } from '../../domain/enums/orders';
import type { StoredMenu, UnavailableMenuItems } from '../../domain/records/menu';

type AlwaysPresent =
  'itemGroups' | 'sizeGroups' | 'productGroups' | 'images' | 'categories' | 'topPicks' | 'productSizeIcons';

export type MenuState = StoredMenu &
  Required<Pick<StoredMenu, AlwaysPresent>> & {
    unavailableMenuItems: unknown[];
    /** The restaurant for which the menu was loaded. Empty if none was selected. */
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

/** Unused. */
export const unavailableMenuInitialState: UnavailableMenuItems = {
  brand: '',
  locationId: 0,
  channelId: ChannelId.MOBILE,
  itemUnavailabilityList: [],
};
