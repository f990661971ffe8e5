import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { act, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { connectNavigationRef } from './simulateNavigator';
import type { App } from './startApp';

const PHONE_WITH_NOTCH = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 24, right: 0, bottom: 0, left: 0 },
};

const loadModules = () => ({
  kit: jest.requireActual<typeof import('@corvane/ui-kit')>('@corvane/ui-kit'),
  ...jest.requireActual<typeof import('../src/components/theme/connectedTheme')>(
    '../src/components/theme/connectedTheme',
  ),
  ...jest.requireActual<typeof import('../src/navigation/useTabStackHeader')>('../src/navigation/useTabStackHeader'),
  ...jest.requireActual<typeof import('../src/analytics/experiments/CustomOptimizelyProvider')>(
    '../src/analytics/experiments/CustomOptimizelyProvider',
  ),
  ...jest.requireActual<typeof import('../src/analytics/experiments/ExperimentContext')>(
    '../src/analytics/experiments/ExperimentContext',
  ),
});

type Visit = {
  /** The tab whose header is rendered, such as "BAG_STACK". */
  host?: string;
  /** Returns the header's options. By default, the tabs' main header is rendered. */
  useOptions?: () => StackNavigationOptions;
};

/** The phone's top inset is 24. The stack's two screens, FIRST and SECOND, are empty. */
export async function mountHeader(app: App, { host = 'HOME_STACK', useOptions }: Visit = {}) {
  const modules = loadModules();
  const { CustomOptimizelyProvider, kit, connectedTheme, useExperimentClient } = modules;
  const useHeader = useOptions ?? modules.useTabStackHeader;
  const navigation = createNavigationContainerRef<ParamListBase>();
  const [Root, Inner] = [createStackNavigator(), createStackNavigator()];
  const Empty = () => null;

  const experiments: { client?: ReturnType<typeof modules.useExperimentClient> } = {};
  const remember = (client: typeof experiments.client) => Object.assign(experiments, { client });

  function Host() {
    remember(useExperimentClient());
    return (
      <Inner.Navigator screenOptions={{ ...useHeader(), animation: 'none' }}>
        <Inner.Screen name="FIRST" component={Empty} />
        <Inner.Screen name="SECOND" component={Empty} />
      </Inner.Navigator>
    );
  }

  app.render(
    <SafeAreaProvider initialMetrics={PHONE_WITH_NOTCH}>
      <kit.UIComponentsProvider config={connectedTheme}>
        <CustomOptimizelyProvider>
          <NavigationContainer ref={navigation}>
            <Root.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              <Root.Screen name={host} component={Host} />
              <Root.Screen name="LOCATIONS_STACK" component={Empty} />
              <Root.Screen name="APP_MENU_SCREEN" component={Empty} />
            </Root.Navigator>
          </NavigationContainer>
        </CustomOptimizelyProvider>
      </kit.UIComponentsProvider>
    </SafeAreaProvider>,
  );

  /** Waits for the requests and renders that the action causes. */
  async function perform(action: () => unknown) {
    await act(async () => void (await action()));
    await act(app.settled);
  }

  await waitFor(() => expect(navigation.isReady()).toBe(true));
  connectNavigationRef(navigation);
  await perform(() => experiments.client?.whenSettled());
  return { perform, navigation, top: () => navigation.getCurrentRoute() };
}
