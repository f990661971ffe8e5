import { type NavigationContainerRef, StackActions } from '@react-navigation/native';
import { createRef } from 'react';
import type { RouteParams } from './routeParams';

/** Navigation for code outside screens. Empty until the container has mounted: `navigationRef.current?.navigate(…)`. */
export const navigationRef = createRef<NavigationContainerRef<ReactNavigation.RootParamList>>();

export const goBack = () => navigationRef.current?.goBack();

/** Lays a page over the one in front. For news that a customer must have wherever they are by then. */
export const push = <Name extends keyof RouteParams>(name: Name, params: RouteParams[Name]) =>
  navigationRef.current?.dispatch(StackActions.push(name, params));

/** Whether a route of the root stack was opened at this screen. Where it has moved on to since is not looked at. */
export function isScreenHasInStack(screenName: string): boolean {
  const routes = navigationRef.current?.getRootState()?.routes ?? [];
  return routes.some(({ params }) => !!params && 'screen' in params && params.screen === screenName);
}

/** The place to hook up a navigation debugger; none is in use. @public */
export const useNavigationDevTools = () => () => {};
