import { ChannelId } from '../../domain/enums/orders';
import type { MenuPayload, UnavailableMenuItems } from '../../domain/records/menu';

type AlwaysHeld =
  'itemGroups' | 'sizeGroups' | 'productGroups' | 'images' | 'categories' | 'topPicks' | 'productSizeIcons';

export type MenuState = MenuPayload &
  Required<Pick<MenuPayload, AlwaysHeld>> & {
    unavailableMenuItems: unknown[];
    /** The restaurant whose menu this is; empty for the brand's general menu. */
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

/** The answer of the unavailable-items call when nothing is unavailable. */
export const unavailableMenuInitialState: UnavailableMenuItems = {
  brand: '',
  locationId: 0,
  channelId: ChannelId.MOBILE,
  itemUnavailabilityList: [],
};
