import {
  type NavigationContainerRef,
  type NavigationState,
  StackActions,
  type StackActionType,
} from '@react-navigation/native';
import { createRef } from 'react';
import type { RouteParams } from './routeParams';

/**
 * The navigation object for code outside the screens: `navigationRef.current?.navigate(…)`. `current` is null until the
 * navigation container has mounted.
 */
export const navigationRef = createRef<NavigationContainerRef<ReactNavigation.RootParamList>>();

export const goBack = () => navigationRef.current?.goBack();

/**
 * Opens a new page over the current one, even if both have the same name. In this case, `navigate` would only change
 * the parameters of the current page.
 */
export const pushPage = <Name extends keyof RouteParams>(name: Name, params: RouteParams[Name]) =>
  navigationRef.current?.dispatch(StackActions.push(name, params));

type Stack = Pick<NavigationState, 'key' | 'routes'>;

/**
 * Returns the `source` and `target` for an action on the uppermost open page with this name. If this page is the only
 * one in its stack, returns those of the whole stack, because a stack can't close its last page.
 */
function findPage(name: string, { key: target, routes }: Stack): { source: string; target: string } | undefined {
  for (const { key: source, name: routeName, state } of [...routes].reverse()) {
    if (routeName === name) return { source, target };
    const inner = state?.stale === false ? findPage(name, state) : undefined;
    if (inner) return state?.routes.length === 1 ? { source, target } : inner;
  }
}

/**
 * Dispatches a stack action, such as a pop or a replacement, to an open page, even if other pages cover it. Returns
 * false if the page isn't open.
 */
export function dispatchToPage(name: keyof RouteParams, action: StackActionType): boolean {
  const root = navigationRef.current?.getRootState();
  const place = root && findPage(name, root);
  if (place) navigationRef.current?.dispatch({ ...action, ...place });
  return !!place;
}

/**
 * Closes the uppermost open page with this name, even if other pages cover it. Returns false if no such page is open.
 */
export const closePage = (name: keyof RouteParams) => dispatchToPage(name, StackActions.pop());

/**
 * True if a route of the root stack was opened with `{ screen: screenName }`. This route may show another of its
 * screens by now.
 */
export function isScreenHasInStack(screenName: string): boolean {
  const routes = navigationRef.current?.getRootState()?.routes ?? [];
  return routes.some(({ params }) => !!params && 'screen' in params && params.screen === screenName);
}

/** Does nothing, and no code calls it. You can connect a navigation debugger here. @public */
export const useNavigationDevTools = () => () => {};
