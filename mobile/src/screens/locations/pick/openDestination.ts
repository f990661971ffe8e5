import { findFocusedRoute, StackActions, type StackActionType } from '@react-navigation/native';
import { navigationRef } from '../../../config/navigation/navigationRef';
import type { Destination } from '../../../config/navigation/params/locations';
import type { RouteParams } from '../../../config/navigation/routeParams';
import { EAppRoutes, EModalScreens } from '../../../config/navigation/routes';
import { closeAllOverTabs, openBag, openDeals, openMenu } from '../../../utils/navigation/openTab';

/** Returns the open routes of the root navigator, beginning at the bottom of the stack. */
export const rootRoutes = () => navigationRef.current?.getRootState()?.routes ?? [];

/** Returns the name of the page that shows again when the list of restaurants closes. */
export function pageBeneathList(): string | undefined {
  const routes = rootRoutes();
  const index = routes.findIndex(({ name }) => name === EAppRoutes.LOCATIONS_STACK);
  return findFocusedRoute({ routes: routes.slice(0, index) })?.name;
}

/**
 * True if checkout is the first page above the tabs. Another page, such as the list of restaurants, may cover checkout.
 */
export const isCheckoutAboveTabs = () => rootRoutes()[1]?.name === EAppRoutes.CHECKOUT_STACK;

/**
 * Dispatches a stack action to the root navigator. Sets `target`, because an inner navigator could otherwise apply the
 * action to its own pages.
 */
export const dispatchOnRoot = (action: StackActionType) =>
  navigationRef.current?.dispatch({ ...action, target: navigationRef.current.getRootState()?.key });

const WAYS: Record<Destination, () => void> = {
  menu: openMenu,
  bag: openBag,
  deals: openDeals,
  checkout: () => navigationRef.current?.navigate('CHECKOUT_STACK', { screen: 'CHECKOUT', pop: true }, { pop: true }),
  tabs: closeAllOverTabs,
  back: () => dispatchOnRoot(StackActions.pop()),
};

/**
 * Opens the next page, such as the menu, after the customer has chosen a restaurant or an address. "loader" opens
 * `LoaderScreen`, which waits for the new menu.
 */
export function openDestination(destination: Destination | 'loader', loaderParams?: RouteParams['FULL_LOADER']): void {
  if (destination === 'loader') dispatchOnRoot(StackActions.replace(EModalScreens.FULL_LOADER, loaderParams));
  else WAYS[destination]();
}
