import { ChannelId } from '../../domain/enums/orders';
import type { MenuPayload, UnavailableMenuItems } from '../../domain/records/menu';

type AlwaysPresent =
  'itemGroups' | 'sizeGroups' | 'productGroups' | 'images' | 'categories' | 'topPicks' | 'productSizeIcons';

export type MenuState = MenuPayload &
  Required<Pick<MenuPayload, AlwaysPresent>> & {
    unavailableMenuItems: unknown[];
    /** The id of the restaurant that has this menu. Absent for the brand's general menu. */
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

/** The app never reads this. It is kept because `state/index.ts` exports it. */
export const unavailableMenuInitialState: UnavailableMenuItems = {
  brand: '',
  locationId: 0,
  channelId: ChannelId.MOBILE,
  itemUnavailabilityList: [],
};
