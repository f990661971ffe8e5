import { fireEvent, screen } from '@testing-library/react-native';
import { confirmAddress } from '../../../testing/checkout';
import { mountHeader } from '../../../testing/mountHeader';
import { type App, startApp } from '../../../testing/startApp';

const NIGHT = '2026-06-10T04:00:00-05:00';

const title = () => screen.getByTestId('Location Title');
const streetOf = ({ read, select }: App) => read(select.user.addressLine1);

it.each([
  ['Mervos', '1001', 'Pickup: '],
  ['Mervos', '1008', ''],
  ['Nobix', '3001', ''],
] as const)('the title of %s follows the choice of store %s and of an address', async (brand, store, prefix) => {
  const app = await startApp({ brand });
  const { perform } = await mountHeader(app);
  expect(title()).toHaveTextContent(/select a location/i);

  await perform(() => app.pickRestaurant(store));
  expect(title()).toHaveTextContent(`${prefix}${streetOf(app)}`);

  await perform(() => confirmAddress(app));
  expect(title()).toHaveTextContent('Delivery: 77 West Madison Street, Chicago, Illinois');
});

it('opens the store list and the app menu, and shows a back button instead of the logo on later pages', async () => {
  const { perform, navigation, top } = await mountHeader(await startApp());
  expect(screen.getByTestId('Brand Logo')).toBeOnTheScreen();

  await perform(() => fireEvent.press(title()));
  expect(top()?.name).toBe('LOCATIONS_STACK');
  await perform(navigation.goBack);
  await perform(() => fireEvent.press(screen.getByRole('button', { name: 'More options' })));
  expect(top()?.name).toBe('APP_MENU_SCREEN');
  await perform(navigation.goBack);

  await perform(() => navigation.navigate('SECOND'));
  expect(screen.queryByTestId('Brand Logo')).toBeNull();
  await perform(() => fireEvent.press(screen.getByRole('button', { name: /back/i })));
  expect(top()?.name).toBe('FIRST');
});

it.each(['Mervos', 'ZAQ'] as const)('%s shows a dot once the customer has deals', async (brand) => {
  const app = await startApp({ brand, restaurant: true });
  const { perform } = await mountHeader(app);
  expect(screen.queryByTestId('dealsIndicator')).toBeNull();

  await perform(() => app.signIn());
  expect(screen.getByTestId('dealsIndicator')).toBeOnTheScreen();
});

it("Nobix shows the customer's own picture instead of the icon and the dot, but not the default picture", async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: true, signedIn: true });
  const { perform, top } = await mountHeader(app);
  const takePicture = (profileAvatarUrl?: string) =>
    perform(() => app.dispatch(app.endpoints.updateUserInfo.initiate({ payload: { profileAvatarUrl } })));

  await takePicture(app.read(app.select.user.userDetails).defaultProfileAvatarUrl);
  expect(app.read(app.select.user.userDetails).profileAvatarUrl).toBeTruthy();
  expect(screen.queryByTestId('Header Profile Avatar')).toBeNull();
  expect(screen.getByTestId('dealsIndicator')).toBeOnTheScreen();

  await takePicture('https://example.com/alex.png');
  expect(screen.getByTestId('Header Profile Avatar')).toHaveProp('source', { uri: 'https://example.com/alex.png' });
  expect(screen.queryByTestId('dealsIndicator')).toBeNull();

  await perform(() => fireEvent.press(screen.getByRole('button', { name: 'More options' })));
  expect(top()?.name).toBe('APP_MENU_SCREEN');
});

describe('with the experiment on the title', () => {
  const startWith = (brand: App['brand'], restaurant: string, variant: string) =>
    startApp({
      brand,
      restaurant,
      now: NIGHT,
      before: ({ flags }) =>
        flags.setExperiments({
          location_selection_bar_style: { enabled: true, variables: { location_bar_style: variant } },
        }),
    });

  it.each([
    ['Mervos', '1003'],
    ['ZAQ', '2003'],
  ] as const)('%s calls a closed store closed, but not an open one or a delivery', async (brand, closedStore) => {
    const app = await startWith(brand, closedStore, 'variant2');
    const { perform } = await mountHeader(app);
    expect(screen.getByText('(CLOSED)')).toBeOnTheScreen();
    expect(title()).toHaveTextContent(`PICKUP: ${streetOf(app)}`);

    const closed = await app.until(app.select.user.store);
    await perform(() => app.pickRestaurant());
    expect(screen.queryByText('(CLOSED)')).toBeNull();

    await perform(() => confirmAddress(app));
    await perform(() => app.dispatch(app.core.pickStoreAction(closed)));
    expect(title()).toHaveTextContent(/^DELIVERY: 77 West Madison/);
    expect(screen.queryByText('(CLOSED)')).toBeNull();
  });

  it.each([
    ['Mervos', '1003', 'constructor'],
    ['Nobix', '3003', 'variant1'],
  ] as const)('%s keeps the plain title at %s under "%s"', async (brand, store, variant) => {
    const app = await startWith(brand, store, variant);
    await mountHeader(app);
    expect(title()).toHaveTextContent(new RegExp(`^(Pickup: )?${streetOf(app)}$`));
  });
});
