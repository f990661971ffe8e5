import {
  createNavigatorFactory,
  NavigationContainer,
  type NavigationState,
  type PartialState,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { type ComponentType, Fragment, type ReactNode, useState } from 'react';
import type { App } from './startApp';

const MENU_SCREENS = ['NESTED_MENU', 'PRODUCTS', 'SINGLE_PRODUCT_DETAILS', 'COMBO_PRODUCT_DETAILS'];

const TAB_SCREENS: Record<string, string[]> = {
  HOME_STACK: ['HOME', ...MENU_SCREENS],
  MENU_STACK: ['MENU', ...MENU_SCREENS],
  DEAL_STACK: ['DEALS_LIST', 'DEAL_DETAILS'],
  ORDERS_STACK: ['ORDERS_SUMMARY'],
  BAG_STACK: ['BAG_SCREEN'],
};

const OVER_TABS = ['ROOT_DEALS_STACK', 'APP_MENU_SCREEN', 'REWARD_DETAILS', 'COMMUNICATION_MODAL', 'AUTH_MODAL'];

type State = NavigationState | PartialState<NavigationState>;

/** The open routes from bottom to top, without `APP_TABS` and the tabs that aren't in front. */
function namesIn(state?: State): string[] {
  const routes = state?.type === 'tab' ? state.routes.slice(state.index).slice(0, 1) : (state?.routes ?? []);
  return routes.flatMap(({ name, state: inner }) => [...(name === 'APP_TABS' ? [] : [name]), ...namesIn(inner)]);
}

/** Uses React Navigation's real routers, but no headers and no tab bar. Screens that aren't in `screens` are empty. */
export async function mountTabs(app: App, screens: Record<string, ComponentType>, Beside: ComponentType = Fragment) {
  const { UIComponentsProvider } = jest.requireActual<typeof import('@corvane/ui-kit')>('@corvane/ui-kit');
  const { connectedTheme } = jest.requireActual<typeof import('../src/components/theme/connectedTheme')>(
    '../src/components/theme/connectedTheme',
  );
  const { navigationRef, tabs } = jest.requireActual<typeof import('../src/config')>('../src/config');

  function StackNavigator(props: { children: ReactNode }) {
    const { state, render, descriptors } = useNavigationBuilder(StackRouter, props);
    return render(state.routes.map(({ key }) => <Fragment key={key}>{descriptors[key]?.render()}</Fragment>));
  }

  /** As in the app, a tab is mounted when it is first opened, and stays mounted. */
  function TabNavigator(props: { children: ReactNode }) {
    const { state, render, descriptors } = useNavigationBuilder(TabRouter, props);
    const [visited, setVisited] = useState<string[]>([]);
    const inFront = state.routes[state.index]?.key ?? '';
    if (!visited.includes(inFront)) setVisited([...visited, inFront]);
    return render(visited.map((key) => <Fragment key={key}>{descriptors[key]?.render()}</Fragment>));
  }

  const Empty = () => null;
  function navigatorOf(Navigator: typeof StackNavigator, names: string[], components = screens) {
    const Routes = createNavigatorFactory(Navigator)();
    return () => (
      <Routes.Navigator>
        {names.map((name) => (
          <Routes.Screen key={name} name={name} component={components[name] ?? Empty} />
        ))}
      </Routes.Navigator>
    );
  }

  const REWARDS_STACK = [app.read(app.select.user.isLoggedIn) ? 'USER_REWARDS' : 'GUEST_USER_REWARDS'];
  const stacks = Object.entries({ ...TAB_SCREENS, REWARDS_STACK }).map(([tab, names]) => [
    tab,
    navigatorOf(StackNavigator, names),
  ]);
  const APP_TABS = navigatorOf(
    TabNavigator,
    tabs.map(({ name }) => name),
    Object.fromEntries(stacks),
  );
  const Root = navigatorOf(StackNavigator, ['APP_TABS', ...OVER_TABS], { ...screens, APP_TABS });
  const unhandled: unknown[] = [];

  async function perform(action: () => unknown) {
    await act(async () => void action());
    await act(app.settled);
    expect(unhandled).toEqual([]);
  }

  app.render(
    <UIComponentsProvider config={connectedTheme}>
      <NavigationContainer ref={navigationRef} onUnhandledAction={(action) => unhandled.push(action)}>
        <Root />
        <Beside />
      </NavigationContainer>
    </UIComponentsProvider>,
  );
  await act(app.settled);

  return {
    /** Waits for the function's effects. Fails if no navigator handles an action that the function dispatches. */
    perform,
    navigate: (name: 'MENU_STACK' | 'APP_MENU_SCREEN' | 'COMMUNICATION_MODAL') =>
      perform(() => navigationRef.current?.dispatch({ type: 'NAVIGATE', payload: { name } })),
    place: () => namesIn(navigationRef.current?.getRootState()).join(' '),
    params: () => navigationRef.current?.getCurrentRoute()?.params,
  };
}
