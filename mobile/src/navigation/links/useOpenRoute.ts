import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  useNavigation,
} from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';

type Navigation = NavigationProp<ParamListBase>;
type State = NavigationState | PartialState<NavigationState>;

function isEnclosing(navigation: Navigation | undefined, name: string): boolean {
  if (!navigation) return false;
  return navigation.getState().routeNames.includes(name) || isEnclosing(navigation.getParent(), name);
}

/** The key of the outermost mounted navigator that has the route. */
function holderOf(states: State[], name: string): string | undefined {
  if (states.length === 0) return undefined;
  const nested = states.flatMap(({ routes }) => routes.flatMap(({ state }) => state ?? []));
  return states.find(({ routeNames }) => routeNames?.includes(name))?.key ?? holderOf(nested, name);
}

/**
 * Navigation to routes that a link or the back end names. It reaches the tabs from a modal too,
 * and does nothing when this brand has no such route.
 */
export function useOpenRoute() {
  const navigation = useNavigation<Navigation>();

  function dispatchFor(name: string, action: NavigationAction) {
    if (isEnclosing(navigation, name)) return navigation.dispatch(action);
    const root = navigationRef.current?.getRootState();
    const target = root && holderOf([root], name);
    if (target) navigation.dispatch({ ...action, target });
  }

  // `pop` returns to a screen that is open already, in place of laying a second one on top.
  const open = (name: string, params?: object) =>
    dispatchFor(
      name,
      CommonActions.navigate(name, params && 'screen' in params ? { ...params, pop: true } : params, { pop: true }),
    );

  return {
    open,
    openIn: (stack: string, screen: string, params?: object) => open(stack, { screen, params }),
    resetTo: (name: string, params: object) =>
      dispatchFor(name, CommonActions.reset({ index: 0, routes: [{ name, params }] })),
  };
}
