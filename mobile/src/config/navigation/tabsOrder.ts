import { byBrand } from '../brand';
import { BRAND_IDS } from '../brandIds';
import { EAppTabsRoutes } from './routes';

const { HOME_STACK, MENU_STACK, DEAL_STACK, PLAY_STACK, REWARDS_STACK, ORDERS_STACK, BAG_STACK, CATERING_STACK } =
  EAppTabsRoutes;

/** Of the bottom tabs' icons and the header's "more" icon. */
export const ICON_SIZE = 20;

export const TABS_ORDER_MERVOS = [HOME_STACK, MENU_STACK, DEAL_STACK, ORDERS_STACK, BAG_STACK];
export const TABS_ORDER_ZAQ = [HOME_STACK, MENU_STACK, PLAY_STACK, REWARDS_STACK, ORDERS_STACK, BAG_STACK];
export const TABS_ORDER_VEDEVOZ = [MENU_STACK, BAG_STACK, ORDERS_STACK, CATERING_STACK];
export const TABS_ORDER_NOBIX = [HOME_STACK, MENU_STACK, REWARDS_STACK, ORDERS_STACK, BAG_STACK];

export const tabsOrder = byBrand<readonly EAppTabsRoutes[]>(
  { [BRAND_IDS.ZAQ]: TABS_ORDER_ZAQ, [BRAND_IDS.Vedevoz]: TABS_ORDER_VEDEVOZ, [BRAND_IDS.Nobix]: TABS_ORDER_NOBIX },
  TABS_ORDER_MERVOS,
);

/** The tabs that are both in the map and in the brand's order, left to right. */
export const getOrderedTabs = <Tab>(tabs: Partial<Record<EAppTabsRoutes, Tab>>): Tab[] =>
  tabsOrder.flatMap((route) => tabs[route] ?? []);
