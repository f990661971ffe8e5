import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  type ParamListBase,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';
import { createContext, Fragment, type ReactElement, type ReactNode, use } from 'react';
import * as routes from '../src/config/navigation/routes';
import { useIgnoreCoveredPages } from '../src/navigation/useIgnoreCoveredPages';
import { connectNavigationRef } from './simulateNavigator';
import type { App } from './startApp';

const ROUTE_NAMES = [...new Set(Object.values(routes).flatMap((names) => Object.values(names).map(String)))];

/** An empty screen behind the test screen, to which the tested code can go back. */
export const FIRST_SCREEN = 'FIRST';

/** An `import` would return another copy of the module, because each start loads the modules again. */
export const appHooks = () => jest.requireActual<typeof import('../src/hooks')>('../src/hooks');

/** All of the app's routes are empty screens, except `screenName`. */
function createStack(screenName: string) {
  function Navigator(props: { children: ReactNode }) {
    const UNSTABLE_router = useIgnoreCoveredPages();
    const { state, render, descriptors } = useNavigationBuilder(StackRouter, { ...props, UNSTABLE_router });
    return render(state.routes.map(({ key }) => <Fragment key={key}>{descriptors[key]?.render()}</Fragment>));
  }

  const Stack = createNavigatorFactory(Navigator)();
  const navigation = createNavigationContainerRef<ParamListBase>();
  const Content = createContext<ReactNode>(null);
  const Visited = () => use(Content);
  const Empty = () => null;
  const screens = [...new Set([FIRST_SCREEN, screenName, ...ROUTE_NAMES])].map((name) => (
    <Stack.Screen key={name} name={name} component={name === screenName ? Visited : Empty} />
  ));
  const initialState = { index: 1, routes: [{ name: FIRST_SCREEN }, { name: screenName }] };

  const Screens = ({ children }: { children: ReactNode }) => (
    <Content value={children}>
      <NavigationContainer ref={navigation} initialState={initialState}>
        <Stack.Navigator>{screens}</Stack.Navigator>
      </NavigationContainer>
    </Content>
  );
  return { Screens, navigation };
}

function createSurroundings(app: App, screenName: string) {
  const { UIComponentsProvider } = jest.requireActual<typeof import('@corvane/ui-kit')>('@corvane/ui-kit');
  const { connectedTheme } = jest.requireActual<typeof import('../src/components/theme/connectedTheme')>(
    '../src/components/theme/connectedTheme',
  );
  const { CustomOptimizelyProvider } = jest.requireActual<
    typeof import('../src/analytics/experiments/CustomOptimizelyProvider')
  >('../src/analytics/experiments/CustomOptimizelyProvider');
  const { useExperimentClient } = jest.requireActual<typeof import('../src/analytics/experiments/ExperimentContext')>(
    '../src/analytics/experiments/ExperimentContext',
  );
  const { Screens, navigation } = createStack(screenName);

  const experiments: { client?: ReturnType<typeof useExperimentClient> } = {};
  const remember = (client: typeof experiments.client) => Object.assign(experiments, { client });
  function ExperimentProbe() {
    remember(useExperimentClient());
    return null;
  }

  const wrapper = ({ children }: { children: ReactNode }) => (
    <UIComponentsProvider config={connectedTheme}>
      <CustomOptimizelyProvider>
        <ExperimentProbe />
        <Screens>{children}</Screens>
      </CustomOptimizelyProvider>
    </UIComponentsProvider>
  );

  /** Waits for the requests and renders that the action causes. */
  async function perform<Result>(action: () => Result): Promise<Awaited<Result>> {
    const result = await act(async () => action());
    await act(app.settled);
    return result;
  }

  const controls = {
    perform,
    navigation,
    /** The screen in front, with its parameters. */
    top: () => navigation.getCurrentRoute(),
    routeNames: () => navigation.getRootState()?.routes.map(({ name }) => name),
    /** Opens another screen above this one. */
    cover: () => perform(() => navigation.navigate(routes.EAppRoutes.LOCATIONS_STACK)),
    goBack: () => perform(() => navigation.goBack()),
  };

  async function opened() {
    await waitFor(() => expect(navigation.isReady()).toBe(true));
    await perform(() => experiments.client?.whenSettled());
  }

  return { wrapper, controls, opened };
}

/** Uses the store of the started app. Waits until the app has no pending requests. */
export async function renderHookOnScreen<Result, Props>(
  app: App,
  useHook: (props: Props) => Result,
  { screenName = 'VISITED', initialProps }: { screenName?: string; initialProps?: Props } = {},
) {
  const { wrapper, controls, opened } = createSurroundings(app, screenName);
  const rendered = app.renderHook(useHook, { wrapper, initialProps });
  await opened();
  return { ...rendered, ...controls };
}

export async function renderOnScreen(app: App, element: ReactElement) {
  const { wrapper, controls, opened } = createSurroundings(app, 'VISITED');
  app.render(element, wrapper);
  await opened();
  connectNavigationRef(controls.navigation);
  return controls;
}
