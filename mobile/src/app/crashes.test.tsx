import { EOrderStatuses, orderParseSuccess } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { addListener } from '@reduxjs/toolkit';
import { act, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { takeCrashReports } from '../../testing/crashReports';
import { openScreen } from '../../testing/openScreen';
import { openOrders } from '../../testing/orders';
import { eventually } from '../../testing/showApp';
import { startApp } from '../../testing/startApp';

const APOLOGY = /technical difficulties/;

// React and the listener middleware also log these errors to the console.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test('a screen that throws is reported and can be closed, and the tabs still work', async () => {
  const app = await openScreen('MENU', undefined);
  // This modal throws if it has no parameters.
  await app.navigate('CHECKOUT_ERROR_MODAL');
  expect(screen.getByText(APOLOGY)).toBeOnTheScreen();
  await app.idle();
  expect(takeCrashReports()).toEqual([expect.stringMatching(/render_failure.*CHECKOUT_ERROR_MODAL/s)]);

  await app.press('Close');
  expect(app.currentRoute()?.name).toBe('MENU');
});

test.each(['Try again', 'menu tab'])(
  '%s opens the first screen of the tab, if a page can’t be rendered',
  async (way) => {
    const app = await openScreen('HOME', undefined);
    // A list of products throws if it has no category.
    await app.navigate('MENU_STACK', { state: { routes: [{ name: 'MENU' }, { name: 'PRODUCTS' }] } });
    expect(screen.getByText(APOLOGY)).toBeOnTheScreen();
    await app.idle();
    expect(takeCrashReports()).toEqual([expect.stringMatching(/render_failure.*MENU_STACK/s)]);

    await app.press(way);
    expect(app.currentRoute()?.name).toBe('MENU');
    expect(screen.queryByText(APOLOGY)).toBeNull();
  },
);

test('an order that can’t be rendered is reported and left out, and the others stay', async () => {
  const app = await openOrders([{}]);
  // Add the damaged order to the store, because the app repairs those from the back end.
  const order = {
    orderId: '2',
    confirmationNumber: '2',
    orderStatus: EOrderStatuses.FULFILLED,
    items: [null as never],
  };
  const placed = { order, orderData: {} as never, payments: [], tallyOriginal: {} as never };
  await act(async () => void app.dispatch(orderParseSuccess(placed)));
  await app.idle();
  expect(takeCrashReports()).toContainEqual(expect.stringMatching(/render_failure.*"place":"order"/s));
  expect(screen.getByTestId('Order 2 Container')).toBeOnTheScreen();
  expect(screen.queryByText(APOLOGY)).toBeNull();
});

test('a retry after a crash of the whole app deletes the menu, and keeps the bag and the sign-in', async () => {
  const app = await startApp({ signedIn: true, restaurant: true });
  app.add('hearth-classic');
  await app.settled();
  const { AppErrorBoundary } = jest.requireActual<typeof import('./AppErrorBoundary')>('./AppErrorBoundary');
  const hasMenu = (run: typeof app) => 'hearth-classic' in run.read(run.select.menu.products);
  function ChokesOnTheMenu() {
    'use no memo';
    if (hasMenu(app)) throw new Error('A damaged menu');
    return <Text>Up again</Text>;
  }

  app.render(<ChokesOnTheMenu />, AppErrorBoundary);
  await eventually(() => expect(takeCrashReports()).toEqual([expect.stringContaining('A damaged menu')]));
  expect(phone.isSplashHidden).toBe(true);

  await userEvent.press(screen.getByText('Try again'));
  await eventually(() => screen.getByText('Up again'));

  const restarted = await app.restart();
  expect(hasMenu(restarted)).toBe(false);
  expect(restarted.lines()).toEqual(['101: 1 hearth-classic']);
  expect(restarted.read(restarted.select.user.isLoggedIn)).toBe(true);
});

test('a listener that throws is reported', async () => {
  const { dispatch } = await startApp();
  dispatch(addListener({ type: 'test/poke', effect: () => Promise.reject(new Error('A broken effect')) }));
  dispatch({ type: 'test/poke' });
  await eventually(() => expect(takeCrashReports()).toEqual([expect.stringContaining('A broken effect')]));
});
