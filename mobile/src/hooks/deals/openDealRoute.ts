import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';
import { EAppRoutes, EAppTabsRoutes } from '../../config/navigation/routes';
import { STACK_ROUTES } from '../../config/navigation/stackRoutes';
import type { DealRoute } from './useDealNavigationSolver';

const MENU_SCREENS: readonly string[] = STACK_ROUTES.MENU_STACK;
const SCREENS_WITHOUT_PRODUCT_PAGES: readonly string[] = [...STACK_ROUTES.DEAL_STACK, ...STACK_ROUTES.REWARDS_STACK];

/**
 * Opens the route that leads to a deal's items. The action starts from the screen in front, so a product page opens in
 * that screen's own stack, also right after an alert over it has closed. Where that stack has none, it opens in the menu.
 */
export function openDealRoute({ name, params }: DealRoute) {
  const navigation = navigationRef.current;
  const front = navigation?.getCurrentRoute()?.name ?? '';

  if (MENU_SCREENS.includes(name) && SCREENS_WITHOUT_PRODUCT_PAGES.includes(front)) {
    // Without `initial: false`, a menu that was never opened would hold the page alone, with no way back.
    const page = { screen: EAppTabsRoutes.MENU_STACK, params: { screen: name, params, initial: false } };
    return navigation?.dispatch(CommonActions.navigate(EAppRoutes.APP_TABS, page, { pop: true }));
  }
  navigation?.dispatch(CommonActions.navigate(name, 'screen' in params ? { ...params, pop: true } : params));
}

/** Opens a deal's details over the tabs. */
export const openDealDetails = (id: string) =>
  navigationRef.current?.navigate('DEALS_STACK', { screen: 'DEAL_DETAILS', params: { id } });
