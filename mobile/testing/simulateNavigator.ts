import { CommonActions, type NavigationAction, StackRouter } from '@react-navigation/native';
import { EAccountScreens, EAppRoutes, EModalScreens } from '../src/config/navigation/routes';

const options = {
  routeNames: [...Object.values(EAppRoutes), ...Object.values(EModalScreens), EAccountScreens.MFA_VERIFY_OTP],
  routeParamList: {},
  routeGetIdList: {},
};

/** Call this after each start of the app, because each started app has its own `navigationRef`. */
export function connectNavigationRef(current: object) {
  const { navigationRef } = jest.requireActual<typeof import('../src/config/navigation/navigationRef')>(
    '../src/config/navigation/navigationRef',
  );
  Object.assign(navigationRef, { current });
}

/** The navigator renders nothing, and has the `opened` routes above the tabs. Call this after each `startApp`. */
export function simulateNavigator(...opened: string[]) {
  const router = StackRouter({ initialRouteName: EAppRoutes.APP_TABS });
  let state = router.getInitialState(options);

  const listeners = new Set<() => void>();

  function dispatch(action: NavigationAction) {
    const next = router.getStateForAction(state, action as Parameters<typeof router.getStateForAction>[1], options);
    if (!next) throw new Error(`The stack cannot handle ${JSON.stringify(action)}`);
    state = router.getRehydratedState(next, options);
    for (const hear of listeners) hear();
  }
  const navigate = (name: string, params?: object, how?: { pop?: boolean }) =>
    dispatch(CommonActions.navigate(name, params, how));
  const top = () => state.routes.at(-1);

  for (const name of opened) navigate(name);
  const goBack = () => dispatch(CommonActions.goBack());
  connectNavigationRef({
    dispatch,
    navigate,
    goBack,
    getCurrentRoute: top,
    getRootState: () => state,
    isReady: () => true,
    addListener(_event: 'state', hear: () => void) {
      listeners.add(hear);
      return () => listeners.delete(hear);
    },
  });

  return { top, goBack, routes: () => state.routes, names: () => state.routes.map(({ name }) => name) };
}
