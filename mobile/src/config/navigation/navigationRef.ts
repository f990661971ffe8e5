import {
  type NavigationContainerRef,
  type NavigationState,
  StackActions,
  type StackActionType,
} from '@react-navigation/native';
import { createRef } from 'react';
import type { RouteParams } from './routeParams';

/** Also works outside the screens. `current` is null until the navigation container has mounted. */
export const navigationRef = createRef<NavigationContainerRef<ReactNavigation.RootParamList>>();

export const goBack = () => navigationRef.current?.goBack();

/** Opens a new page even if the current page has the same name. */
export const pushPage = <Name extends keyof RouteParams>(name: Name, params: RouteParams[Name]) =>
  navigationRef.current?.dispatch(StackActions.push(name, params));

type Stack = Pick<NavigationState, 'key' | 'routes'>;

/** Finds the uppermost open page with this name. */
function findPage(name: string, { key: target, routes }: Stack): { source: string; target: string } | undefined {
  for (const { key: source, name: routeName, state } of [...routes].reverse()) {
    if (routeName === name) return { source, target };
    const inner = state?.stale === false ? findPage(name, state) : undefined;
    // A stack can't be empty, so the only page of a nested stack stands for the whole stack.
    if (inner) return state?.routes.length === 1 ? { source, target } : inner;
  }
}

/** Also works for a covered page. Returns false if the page isn't open. */
export function dispatchToPage(name: keyof RouteParams, action: StackActionType): boolean {
  const root = navigationRef.current?.getRootState();
  const place = root && findPage(name, root);
  if (place) navigationRef.current?.dispatch({ ...action, ...place });
  return !!place;
}

/** Also closes a covered page. Returns false if none is open. */
export const closePage = (name: keyof RouteParams) => dispatchToPage(name, StackActions.pop());

/** True if a stack was opened with `{ screen: screenName }`, even if it now shows another screen. */
export function isScreenHasInStack(screenName: string): boolean {
  const routes = navigationRef.current?.getRootState()?.routes ?? [];
  return routes.some(({ params }) => !!params && 'screen' in params && params.screen === screenName);
}
