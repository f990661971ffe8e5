import { findFocusedRoute, StackActions, type StackActionType } from '@react-navigation/native';
import { navigationRef } from '../../../config/navigation/navigationRef';
import type { Destination } from '../../../config/navigation/params/locations';
import type { RouteParams } from '../../../config/navigation/routeParams';
import { EAppRoutes, EModalScreens } from '../../../config/navigation/routes';
import { closeAllOverTabs, openBag, openDeals, openMenu } from '../../../utils/navigation/openTab';

/** The bottom of the stack comes first. */
export const rootRoutes = () => navigationRef.current?.getRootState()?.routes ?? [];

export function pageBeneathList(): string | undefined {
  const routes = rootRoutes();
  const index = routes.findIndex(({ name }) => name === EAppRoutes.LOCATIONS_STACK);
  return findFocusedRoute({ routes: routes.slice(0, index) })?.name;
}

/** Another page, such as the list of restaurants, may cover checkout. */
export const isCheckoutAboveTabs = () => rootRoutes()[1]?.name === EAppRoutes.CHECKOUT_STACK;

/** Without `target`, an inner navigator could apply the action to its own pages. */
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

/** "loader" opens `LoaderScreen`, which waits for the new menu. */
export function openDestination(destination: Destination | 'loader', loaderParams?: RouteParams['FULL_LOADER']): void {
  if (destination === 'loader') dispatchOnRoot(StackActions.replace(EModalScreens.FULL_LOADER, loaderParams));
  else WAYS[destination]();
}
