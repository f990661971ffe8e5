import {
  type NavigationContainerRef,
  type NavigationState,
  StackActions,
  type StackActionType,
} from '@react-navigation/native';
import { createRef } from 'react';
import type { RouteParams } from './routeParams';

/** Navigation for code outside screens. Empty until the container has mounted: `navigationRef.current?.navigate(…)`. */
export const navigationRef = createRef<NavigationContainerRef<ReactNavigation.RootParamList>>();

export const goBack = () => navigationRef.current?.goBack();

/** Lays a page over the one in front. For news that a customer must have wherever they are by then. */
export const pushPage = <Name extends keyof RouteParams>(name: Name, params: RouteParams[Name]) =>
  navigationRef.current?.dispatch(StackActions.push(name, params));

type Stack = Pick<NavigationState, 'key' | 'routes'>;

/** The uppermost page of that name. A stack with no other page counts as the page. */
function findPage(name: string, { key: target, routes }: Stack): { source: string; target: string } | undefined {
  for (const { key: source, name: routeName, state } of [...routes].reverse()) {
    if (routeName === name) return { source, target };
    const inner = state?.stale === false ? findPage(name, state) : undefined;
    if (inner) return state?.routes.length === 1 ? { source, target } : inner;
  }
}

/** Closes or replaces a page wherever it lies, also under others, and tells whether it was still open. */
export function dispatchToPage(name: keyof RouteParams, action: StackActionType): boolean {
  const root = navigationRef.current?.getRootState();
  const place = root && findPage(name, root);
  if (place) navigationRef.current?.dispatch({ ...action, ...place });
  return !!place;
}

/** For whoever has opened a page that the customer cannot leave, such as a loader. A page itself calls `goBack`. */
export const closePage = (name: keyof RouteParams) => dispatchToPage(name, StackActions.pop());

/** Whether a route of the root stack was opened at this screen. Where it has moved on to since is not looked at. */
export function isScreenHasInStack(screenName: string): boolean {
  const routes = navigationRef.current?.getRootState()?.routes ?? [];
  return routes.some(({ params }) => !!params && 'screen' in params && params.screen === screenName);
}

/** The place to hook up a navigation debugger; none is in use. @public */
export const useNavigationDevTools = () => () => {};
