import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  useNavigation,
} from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';

function hasRoute(name: string, state?: NavigationState | PartialState<NavigationState>): boolean {
  return !!state && (!!state.routeNames?.includes(name) || state.routes.some((route) => hasRoute(name, route.state)));
}

/** Navigation to routes that a link or the back end names. It does nothing when this brand has no such route. */
export function useOpenRoute() {
  const navigation = useNavigation();

  function dispatchFor(name: string, action: NavigationAction) {
    if (hasRoute(name, navigationRef.current?.getRootState())) navigation.dispatch(action);
  }

  function open(name: string, params?: object) {
    // `pop` returns to a screen that is open already, in place of laying a second one on top.
    const pop = { pop: true };
    dispatchFor(name, CommonActions.navigate(name, params && 'screen' in params ? { ...params, ...pop } : params, pop));
  }

  return {
    open,
    openIn: (stack: string, screen: string, params?: object) => open(stack, { screen, params }),
    resetTo: (name: string, params: object) =>
      dispatchFor(name, CommonActions.reset({ index: 0, routes: [{ name, params }] })),
  };
}
