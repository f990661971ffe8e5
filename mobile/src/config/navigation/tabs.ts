import type { IconName } from '@corvane/ui-kit';
import { t } from '../../locales/t';
import { byBrand } from '../brand';
import { BRAND_IDS } from '../brandIds';
import type { TabTarget } from './routeParams';
import { FIRST_SCREENS } from './stackRoutes';

export type TabDescriptor = {
  name: TabTarget['tab'];
  title: string;
  /** The test id of the tab's button. */
  taskLabel: string;
  icon: IconName;
  /** Shown while the tab is selected. Only Mervos uses this. */
  activeIcon?: IconName;
};

/** Also for the header's "more" icon. */
export const ICON_SIZE = 20;

const home = { name: 'HOME_STACK', title: t('home.navTitle'), taskLabel: 'Home tab' } as const;
const menu = { name: 'MENU_STACK', title: t('menu.navTitle'), taskLabel: 'menu tab' } as const;
const deals = { name: 'DEAL_STACK', title: t('deals.navTitle'), taskLabel: 'deals tab' } as const;
const rewards = { name: 'REWARDS_STACK', title: t('rewards.navTitle'), taskLabel: 'rewards tab' } as const;
const orders = { name: 'ORDERS_STACK', title: t('orders.navTitle'), taskLabel: 'orders tab' } as const;
const bag = { name: 'BAG_STACK', title: t('bag.navTitle'), taskLabel: 'bag tab' } as const;
const catering = { name: 'CATERING_STACK', title: t('catering.navTitle'), taskLabel: 'catering tab' } as const;

/** From left to right. By default, the app starts on the first tab (see `useInitialTab`). */
export const tabs = byBrand<readonly [TabDescriptor, ...TabDescriptor[]]>(
  {
    [BRAND_IDS.ZAQ]: [
      { ...home, icon: 'zaquin' },
      { ...menu, icon: 'zaq-menu' },
      { ...rewards, icon: 'rewards-icon' },
      { ...orders, icon: 'zaq-orders' },
      { ...bag, icon: 'zaq-bag' },
    ],
    [BRAND_IDS.Nobix]: [
      { ...home, icon: 'cherry' },
      { ...menu, icon: 'nobix-menu', title: t('menu.tabTitle') },
      { ...rewards, icon: 'nobix-rewards' },
      { ...orders, icon: 'nobix-orders' },
      { ...bag, icon: 'nobix-bag' },
    ],
    [BRAND_IDS.Vedevoz]: [
      { ...menu, icon: 'menu' },
      { ...bag, icon: 'bag' },
      { ...orders, icon: 'orders' },
      { ...catering, icon: 'rocket' },
    ],
  },
  [
    { ...home, icon: 'cow', activeIcon: 'cow-active' },
    { ...menu, icon: 'menu', activeIcon: 'menu-active' },
    { ...deals, icon: 'deals-inactive', activeIcon: 'deals-active' },
    { ...orders, icon: 'orders', activeIcon: 'orders-active' },
    { ...bag, icon: 'bag-inactive', activeIcon: 'bag-active' },
  ],
);

export const OFFERS_TAB = byBrand<'DEAL_STACK' | 'REWARDS_STACK'>(
  { [BRAND_IDS.ZAQ]: 'REWARDS_STACK', [BRAND_IDS.Nobix]: 'REWARDS_STACK' },
  'DEAL_STACK',
);

const [{ name }] = tabs;

export const initialTabsRouteParams = { name, screen: FIRST_SCREENS[name][0] };
