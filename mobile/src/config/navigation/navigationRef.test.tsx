import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { createModalOptions } from './modalOptions';
import { goBack, isScreenHasInStack, navigationRef } from './navigationRef';
import type { RouteParams } from './routeParams';
import { EAppRoutes, EModalScreens } from './routes';

const Stack = createStackNavigator<RouteParams>();
const Blank = () => null;

beforeAll(() => jest.useFakeTimers());

test('code outside the screens can open and close a stack, and does nothing until the container has mounted', async () => {
  goBack();
  expect(isScreenHasInStack(EModalScreens.CHECKOUT)).toBe(false);

  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={EAppRoutes.APP_TABS} component={Blank} />
        <Stack.Screen name={EAppRoutes.CHECKOUT_STACK} component={Blank} options={createModalOptions('#000000')} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.current?.navigate(EAppRoutes.CHECKOUT_STACK, { screen: EModalScreens.CHECKOUT }));
  expect([EModalScreens.CHECKOUT, EModalScreens.LOCATIONS].map(isScreenHasInStack)).toEqual([true, false]);

  await act(goBack);
  expect(isScreenHasInStack(EModalScreens.CHECKOUT)).toBe(false);
});
