import { navigationRef } from '../config/navigation/navigationRef';
import type { AppParamList } from '../config/navigation/routeParams';

/** Closes whatever lies over the tabs, and shows this one. Without `pop`, a second set of tabs would open on top. */
export const openTab = (tab: AppParamList['APP_TABS']) =>
  navigationRef.current?.navigate('APP_TABS', tab, { pop: true });

// Each of these also takes its tab back to the first screen.
export const openHome = () => openTab({ screen: 'HOME_STACK', params: { screen: 'HOME', pop: true } });
export const openMenu = () => openTab({ screen: 'MENU_STACK', params: { screen: 'MENU', pop: true } });
export const openBag = () => openTab({ screen: 'BAG_STACK', params: { screen: 'BAG_SCREEN', pop: true } });
export const openOrders = () => openTab({ screen: 'ORDERS_STACK', params: { screen: 'ORDERS_SUMMARY', pop: true } });

/** Only Mervos has this tab. */
export const openDeals = () => openTab({ screen: 'DEAL_STACK', params: { screen: 'DEALS_LIST', pop: true } });
