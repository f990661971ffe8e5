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
import { connectNavigationRef } from './mountNavigator';
import type { App } from './startApp';

const ROUTE_NAMES = [...new Set(Object.values(routes).flatMap((names) => Object.values(names).map(String)))];

/** The screen that lies under the visited one. */
export const FIRST_SCREEN = 'FIRST';

/** The shared hooks of the app that was started last. */
export const appHooks = () => jest.requireActual<typeof import('../src/hooks')>('../src/hooks');

/** A real stack without headers or animation. Each of the app's routes is an empty screen, but for the visited one. */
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

/** The providers that a screen finds above it: theme, experiments and a stack. */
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

  /** Does something, and waits for the calls and the drawing that follow. */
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
    /** Opens another screen above. */
    cover: () => perform(() => navigation.navigate(routes.EAppRoutes.LOCATIONS_STACK)),
    goBack: () => perform(() => navigation.goBack()),
  };

  async function opened() {
    await waitFor(() => expect(navigation.isReady()).toBe(true));
    await perform(() => experiments.client?.whenSettled());
  }

  return { wrapper, controls, opened };
}

/** Runs a hook on a screen of the started app. Ends when the experiments have decided and no call is running. */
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

/** The same for something that is drawn. */
export async function renderOnScreen(app: App, element: ReactElement) {
  const { wrapper, controls, opened } = createSurroundings(app, 'VISITED');
  app.render(element, wrapper);
  await opened();
  connectNavigationRef(controls.navigation);
  return controls;
}
