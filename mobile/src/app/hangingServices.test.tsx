import { phone } from '@corvane/platform/testing';
import { act, screen, userEvent } from '@testing-library/react-native';
import { BURGER, priceBag, typeGuestDetails } from '../../testing/checkout';
import { holdTimers } from '../../testing/clock';
import { eventually, showApp } from '../../testing/showApp';
import { relaunch, startApp } from '../../testing/startApp';

const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;

/** What an order needs. The other services get no response in these tests. */
const NEEDED = [
  'POST /oidc',
  'GET /menu/products',
  'GET /order/PICKUP/timeslots',
  'GET /order/next-available-timeslot',
  'POST /bag/tally',
  'POST /payment',
  'POST /gateway',
  'POST /gift-card',
  'POST /order/submit',
];

let endOutage = () => {};

afterEach(() => {
  endOutage();
  jest.restoreAllMocks();
});

/** Starts the app with two burgers in the bag, and opens checkout. Members also have a deal for one of the burgers. */
async function openCheckoutDuringOutage(brand: (typeof BRANDS)[number], signedIn: boolean) {
  phone.permissions.location = 'granted';
  const earlier = await startApp({ brand, signedIn, restaurant: true });
  earlier.add(BURGER[brand], { quantity: 2 });
  if (signedIn) earlier.redeem('set-price');
  const { data: price } = await priceBag(earlier);
  // The stored menu is too old after 15 minutes.
  earlier.setNow(Date.now() + 16 * 60_000);
  const { faults, orders } = earlier.sandbox;
  for (const route of NEEDED) faults.add(route, { times: 999 });
  faults.add('', { isHeld: true, times: 999 });

  // Let the five seconds pass at once that the app waits for a call. A request's own timeout never passes here.
  const passFiveSeconds = holdTimers('Timeout', 5000);
  const clock = setInterval(passFiveSeconds, 50);
  endOutage = () => {
    clearInterval(clock);
    faults.clear();
  };
  const app = await showApp(await relaunch(brand));
  const user = userEvent.setup();
  async function press(name: string) {
    const control = () => screen.queryByTestId(name) ?? screen.queryByLabelText(name) ?? screen.getByText(name);
    await eventually(() => expect(control()).toBeEnabled());
    await user.press(control());
  }

  await eventually(() => screen.getByTestId('menu tab', { includeHiddenElements: true }));
  await app.navigate('BAG_STACK');
  await press('CheckoutButton');
  await eventually(() => expect(app.currentRoute()?.name).toBe('CHECKOUT'));
  if (!signedIn) act(() => typeGuestDetails(app));
  if (signedIn && brand === 'Nobix') await press('Drive-Thru');
  return { ...app, user, press, price, orders, faults };
}

test.each(BRANDS.flatMap((brand) => [true, false].map((signedIn) => ({ brand, signedIn }))))(
  '$brand takes an order at the right price while only the services respond that it needs (member: $signedIn)',
  async ({ brand, signedIn }) => {
    const app = await openCheckoutDuringOutage(brand, signedIn);
    await app.press('Pay with Google Pay');
    await eventually(() => expect(phone.alerts).toHaveLength(1));
    await act(async () => phone.alerts[0]?.buttons.at(-1)?.onPress?.());

    await eventually(() => expect(app.orders.placed()).toMatchObject([{ total: app.price?.total }]));
  },
);

test.each(BRANDS)('%s: late responses neither close a page of checkout nor change the order', async (brand) => {
  const app = await openCheckoutDuringOutage(brand, true);
  await app.press('payWithCreditCardButton');
  await eventually(() => expect(app.currentRoute()?.name).toBe('PAYMENT_MODAL'));
  const order = () => [
    app.currentRoute()?.name,
    app.read(app.select.bag.badgeCount),
    app.read(app.select.tally.totalAmount),
  ];
  const before = order();
  app.faults.clear();
  await app.idle();
  expect(order()).toEqual(before);

  await act(async () => app.navigationRef.current?.goBack());
  await eventually(() => expect(screen.getAllByTestId('payWithSavedCardButton')[0]).toHaveTextContent(/\*{4}/));
});

test('a Nobix member pays by gift card while their saved cards don’t load', async () => {
  const app = await openCheckoutDuringOutage('Nobix', true);
  await app.press('payWithGiftCard');
  await app.user.paste(await screen.findByPlaceholderText('Enter 16-Digit Card Number'), '6006490000000100');
  await app.user.paste(screen.getByPlaceholderText('Enter 4-Digit PIN'), '1234');
  await app.press('Add Gift Card - Add');
  await app.press('payWithGiftCardButton');

  await eventually(() => expect(app.orders.placed()).toMatchObject([{ total: app.price?.total }]));
});
