import type { IconName } from '@corvane/ui-kit';
import type { ComponentType } from 'react';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { EAppTabsRoutes, EHomeTabScreens, EMenuTabScreens } from '../../config/navigation/routes';
import { getOrderedTabs } from '../../config/navigation/tabsOrder';
import { t } from '../../locales/t';
import { HomeStackScreen } from '../../screens/home/HomeStackScreen';
import { later } from '../../screens/later';
import { TabBarIcon, type TabBarIconProps } from './TabBarIcon';

export type TabDescriptor = {
  name: EAppTabsRoutes;
  title: string;
  /** A function, so that the stack's code loads when its tab is first opened. */
  stack: () => ComponentType;
  icon: IconName;
  /** Only Mervos draws it. */
  activeIcon?: IconName;
  /** The accessibility label. */
  taskLabel: string;
  TabBarIcon: ComponentType<TabBarIconProps>;
};

type TabMap = Partial<Record<EAppTabsRoutes, TabDescriptor>>;

const { HOME_STACK, MENU_STACK, DEAL_STACK, REWARDS_STACK, ORDERS_STACK, BAG_STACK, CATERING_STACK } = EAppTabsRoutes;

const home = { name: HOME_STACK, title: t('home.navTitle'), taskLabel: 'Home tab', stack: () => HomeStackScreen };
const menu = { name: MENU_STACK, title: t('menu.navTitle'), taskLabel: 'menu tab', stack: later('MenuStackScreen') };
const deals = {
  name: DEAL_STACK,
  title: t('deals.navTitle'),
  taskLabel: 'deals tab',
  stack: later('DealsStackScreen'),
};
const bag = { name: BAG_STACK, title: t('bag.navTitle'), taskLabel: 'bag tab', stack: later('BagStackScreen') };
const orders = {
  name: ORDERS_STACK,
  title: t('orders.navTitle'),
  taskLabel: 'orders tab',
  stack: later('OrdersStackScreen'),
};
const rewards = {
  name: REWARDS_STACK,
  title: t('rewards.navTitle'),
  taskLabel: 'rewards tab',
  stack: later('RewardsStackScreen'),
};
const catering = { ...menu, name: CATERING_STACK, title: t('catering.navTitle'), taskLabel: 'catering tab' };

const mapOf = (tabs: Omit<TabDescriptor, 'TabBarIcon'>[]): TabMap =>
  Object.fromEntries(tabs.map((tab) => [tab.name, { ...tab, TabBarIcon }]));

const MERVOS_TABS_MAP = mapOf([
  { ...home, icon: 'cow', activeIcon: 'cow-active' },
  { ...menu, icon: 'menu', activeIcon: 'menu-active' },
  { ...deals, icon: 'deals-inactive', activeIcon: 'deals-active' },
  { ...bag, icon: 'bag-inactive', activeIcon: 'bag-active' },
  { ...orders, icon: 'orders', activeIcon: 'orders-active' },
]);

const ZAQ_TABS_MAP = mapOf([
  { ...home, icon: 'zaquin' },
  { ...menu, icon: 'zaq-menu' },
  { ...rewards, icon: 'rewards-icon' },
  { ...orders, icon: 'zaq-orders' },
  { ...bag, icon: 'zaq-bag' },
]);

const NOBIX_TABS_MAP = mapOf([
  { ...home, icon: 'cherry' },
  { ...menu, icon: 'nobix-menu', title: t('menu.tabTitle') },
  { ...rewards, icon: 'nobix-rewards' },
  { ...orders, icon: 'nobix-orders' },
  { ...bag, icon: 'nobix-bag' },
]);

const OSR_TABS_MAP = mapOf([
  { ...menu, icon: 'menu' },
  { ...bag, icon: 'bag' },
  { ...orders, icon: 'orders' },
  { ...catering, icon: 'rocket' },
]);

const MERVOS_TABS = getOrderedTabs(MERVOS_TABS_MAP);
const ZAQ_TABS = getOrderedTabs(ZAQ_TABS_MAP);
const NOBIX_TABS = getOrderedTabs(NOBIX_TABS_MAP);
const OSR_TABS = getOrderedTabs(OSR_TABS_MAP);

/** The build's tabs, left to right. */
export const tabs = byBrand(
  { [BRAND_IDS.ZAQ]: ZAQ_TABS, [BRAND_IDS.Nobix]: NOBIX_TABS, [BRAND_IDS.Vedevoz]: OSR_TABS },
  MERVOS_TABS,
);

export const initialTabsRouteParams = byBrand<{ name: EAppTabsRoutes; screen: EHomeTabScreens | EMenuTabScreens }>(
  { [BRAND_IDS.Vedevoz]: { name: MENU_STACK, screen: EMenuTabScreens.MENU } },
  { name: HOME_STACK, screen: EHomeTabScreens.HOME },
);

export const initialTabsRouteName = initialTabsRouteParams.name;
