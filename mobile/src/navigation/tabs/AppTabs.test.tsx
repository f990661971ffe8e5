/*
 * Tests the tab bar inside the running app: names and badges for each brand, the Back button, and
 * the experiment that picks the landing page. Tabs are found by test IDs that end in " tab". The
 * visible badge and the spoken name are checked separately, because the app sets them through
 * different options.
 */
import { callsTo } from '@corvane/platform/testing';
import { act, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { openScreen } from '../../../testing/openScreen';
import { coldStart, eventually, showApp } from '../../../testing/showApp';
import { startApp } from '../../../testing/startApp';

/**
 * The label can sit in either prop. The result keeps the order on the screen, so comparing it also
 * checks the order of the tabs.
 */
const spokenNames = () =>
  screen.getAllByTestId(/ tab$/).map(({ props }) => props.accessibilityLabel ?? props['aria-label']);

/**
 * The pattern matches "9", "12" and "9+", but no tab name. `undefined` means that the tab shows no
 * badge.
 */
const badgeOf = (tab: string) => {
  const badge = within(screen.getByTestId(`${tab} tab`)).queryByText(/^\d+\+?$/);
  return badge ? String(badge.props.children) : undefined;
};

// The last column is the badge for 9 + 3 = 12 items, which Nobix shows as "9+". Nobix also calls
// its `rewards` tab "Deals", so the tab and its name need separate columns.
test.each([
  ['Mervos', 'deals', 'Deals', '21', 'hearth-classic', '12'],
  ['ZAQ', 'rewards', 'Rewards', '12', 'rookie-burger', '12'],
  ['Nobix', 'rewards', 'Deals', '18', 'cruiser-burger', '9+'],
] as const)(
  '%s: five tabs, whose badges count the %s and the bag',
  async (brand, offersTab, offersName, offers, product, twelve) => {
    const app = await showApp(await startApp({ brand, restaurant: true }));
    await app.started();
    expect(spokenNames()).toEqual(['Home', 'Menu', offersName, 'Orders', 'Bag']);
    expect([badgeOf(offersTab), badgeOf('bag')]).toEqual([undefined, undefined]);

    await act(() => app.signIn());
    // A modal can open after a sign-in and cover the tabs.
    await app.navigate('HOME_STACK');
    await act(() => app.add(product, { quantity: 9 }));
    await app.idle();
    expect([badgeOf(offersTab), badgeOf('bag')]).toEqual([offers, '9']);
    expect(spokenNames()).toEqual(['Home', 'Menu', `${offersName}, ${offers}`, 'Orders', 'Bag, 9']);
    // `at(-1)` takes the latest call, because earlier ones may have used another key. After the
    // logout, the key must be the app's own identifier again.
    expect(callsTo('marketingCloud', 'setContactKey').at(-1)).toEqual([app.read(app.select.user.customerId)]);

    await act(() => app.add(product, { quantity: 3 }));
    await app.idle();
    expect(badgeOf('bag')).toBe(twelve);

    // Without a chosen store, the bag's badge must go, although the customer is still signed in.
    await act(async () => app.dispatch(app.core.resetSelectedStore()));
    await eventually(() => expect(badgeOf('bag')).toBeUndefined());

    await act(async () => void (await app.dispatch(app.endpoints.logout.initiate())));
    expect(callsTo('marketingCloud', 'setContactKey').at(-1)).toEqual([app.core.APP_IDENTIFIER]);
  },
);

test.each(['menu tab', 'bag tab'])('Back leads from the %s to the page that was open in the home tab', async (tab) => {
  const app = await openScreen(
    'SINGLE_PRODUCT_DETAILS',
    { id: 'hearth-classic' },
    { stack: 'HOME_STACK', restaurant: true },
  );
  await app.press(tab);
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(app.currentRoute()?.name).toBe('SINGLE_PRODUCT_DETAILS');
});

describe('the landing experiment', () => {
  const landOnMenu = { landing_screen_experiment: { enabled: true, variables: { landingScreenVariant: 'MENU' } } };

  test.each([
    ['moves a customer who has not chosen a tab yet', undefined, 'MENU'],
    ['leaves one who has', 'BAG_STACK', 'BAG_SCREEN'],
  ])('%s', async (_, chosenTab, route) => {
    const app = await coldStart('Mervos', ({ flags, faults }) => {
      // When the delivery flag is in the Redux store, the experiments have arrived.
      flags.setExperiments({
        ...landOnMenu,
        enable_delivery_flag: { enabled: true, variables: { enable_delivery_variable: true } },
      });
      // Holds the answer back until `release`, so that the customer can choose a tab before the
      // experiments arrive.
      faults.add('GET /experiments', { isHeld: true });
    });
    await app.started();
    if (chosenTab) await app.navigate(chosenTab);

    app.sandbox.faults.release();
    // If the customer has chosen a tab, no page changes, so there is nothing on the screen to wait
    // for. Without this wait, the check below could pass before the experiment had any chance to
    // act.
    await eventually(() => expect(app.getState().checkout.deliveryEnabled).toBe(true));
    expect(app.currentRoute()?.name).toBe(route);
  });
});
