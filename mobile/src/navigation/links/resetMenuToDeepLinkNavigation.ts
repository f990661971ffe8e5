import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';
import { EAppRoutes, EAppTabsRoutes, EMenuTabScreens } from '../../config/navigation/routes';
import type { MenuNavObj, ScreenRoute } from './getMenuNavObj';

const { MENU } = EMenuTabScreens;

/** The root state with the menu tab in front and these screens on it; the category list always lies at the bottom. */
function getRootStateWithUpdatedMenuStack(
  menuRoutes: ScreenRoute[],
  root?: NavigationState,
): NavigationState | undefined {
  const tabsRoute = root?.routes.find(({ name }) => name === EAppRoutes.APP_TABS);
  const tabs = tabsRoute?.state;
  if (!root || !tabsRoute || !tabs) return undefined;

  const routes = menuRoutes.some(({ name }) => name === MENU) ? menuRoutes : [{ name: MENU }, ...menuRoutes];
  const index = tabs.routes.findIndex(({ name }) => name === EAppTabsRoutes.MENU_STACK);
  // The navigator completes a stale state with keys of its own.
  const stack = { ...tabs.routes[index]?.state, routes, index: routes.length - 1, stale: true };
  const updatedTabs = {
    ...tabs,
    index,
    routes: tabs.routes.map((tab, position) => (position === index ? { ...tab, state: stack } : tab)),
  } as PartialState<NavigationState>;

  return {
    ...root,
    index: root.routes.indexOf(tabsRoute),
    routes: root.routes.map((route) => (route === tabsRoute ? { ...route, state: updatedTabs } : route)),
  };
}

export function resetMenuToDeepLinkNavigation({ routes = [] }: MenuNavObj): void {
  const state = getRootStateWithUpdatedMenuStack(routes, navigationRef.current?.getRootState());
  if (state) navigationRef.current?.reset(state);
}
