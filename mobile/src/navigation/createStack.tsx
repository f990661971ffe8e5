import type { NavigationAction, NavigationState, ParamListBase, Router } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { navigationRef } from '../config/navigation/navigationRef';
import type { RouteParams } from '../config/navigation/routeParams';

function isInFront(pageKey: string): boolean {
  let state = navigationRef.current?.getRootState();
  while (state) {
    const front = state.routes[state.index];
    if (front?.key === pageKey) return true;
    state = front?.state as typeof state;
  }
  return false;
}

// A page may change its own parameters at any time.
const OWN_PARAMETERS = ['SET_PARAMS', 'REPLACE_PARAMS'];

/**
 * A page that is covered or closing opens and closes nothing: neither by the second of two quick presses, nor by an
 * answer that comes after the customer has moved on. A gesture names its target, and means that page.
 */
export const heedPageInFront = <State extends NavigationState, Action extends NavigationAction>({
  getStateForAction,
}: Router<State, Action>): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { type, source, target } = action;
    const isLate = source && !target && !OWN_PARAMETERS.includes(type) && !isInFront(source);
    return isLate ? state : getStateForAction(state, action, options);
  },
});

/** Every stack of the app is made by this. */
export function createStack<Params extends ParamListBase = RouteParams>() {
  const { Navigator, Screen, Group } = createStackNavigator<Params>();
  return {
    Navigator: (props: ComponentProps<typeof Navigator>) => <Navigator UNSTABLE_router={heedPageInFront} {...props} />,
    Screen,
    Group,
  };
}
