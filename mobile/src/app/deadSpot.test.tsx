import { EPickUpOptions } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { BURGER } from '../../testing/checkout';
import { openBag } from '../../testing/openBag';
import { openCheckout } from '../../testing/openCheckout';
import { agreeToWalletSheet } from '../../testing/payments';
import { eventually, showApp } from '../../testing/showApp';
import { type App, startApp } from '../../testing/startApp';

const TWO = '2026-06-10T14:00:00-05:00';

/** Places where the phone says that it is connected, but the server can't be reached. */
const DEAD_SPOTS = [
  { place: 'where no server responds', fault: { breakOff: 'before' } },
  { place: 'behind a hotel’s login page', fault: { status: 200, body: '<html>Enter your room number</html>' } },
] as const;

const VISITS = (['Mervos', 'ZAQ', 'Nobix'] as const).flatMap((brand) => DEAD_SPOTS.map((spot) => ({ brand, ...spot })));

/** From now on, every call fails. The member's token has expired, so each call needs a new token first. */
function enterDeadSpot({ sandbox }: App, fault: (typeof DEAD_SPOTS)[number]['fault']) {
  const credentials = JSON.parse(phone.secrets.get('credentials') ?? '');
  phone.secrets.set('credentials', JSON.stringify({ ...credentials, expiresAt: 0 }));
  sandbox.faults.add('', { ...fault, times: 999 });
}

test.each(VISITS)('$brand: a start $place doesn’t ask a member to sign out', async ({ brand, fault }) => {
  const run = await startApp({ brand, signedIn: true, restaurant: true });
  run.add(BURGER[brand]);
  await run.settled();
  // The stored menu and configuration are too old after an hour.
  run.setNow(Date.now() + 60 * 60_000);
  enterDeadSpot(run, fault);
  const app = await showApp(await run.restart());
  await eventually(() => screen.getByText(/There seems to be a connection issue/));

  // Here, Nobix shows an error page instead of its tabs, because loading has failed.
  for (const tab of brand === 'Nobix' ? [] : ['MENU_STACK', 'BAG_STACK']) {
    await app.navigate(tab);
    await eventually(() => screen.getByText('Unable to get the menu for this store.'));
  }
  expect(screen.queryAllByText('Sign Out', { includeHiddenElements: true })).toEqual([]);
});

test.each(VISITS)('$brand: a checkout that is opened $place shows a connection error', async ({ brand, fault }) => {
  const app = await openBag({ brand, signedIn: true }, (started) => started.add(BURGER[brand]));
  enterDeadSpot(app, fault);
  await app.press('Checkout Now');
  await eventually(() => screen.getByText(/could not connect/));
  expect(screen.queryByText('Sign Out')).toBeNull();
});

test.each(VISITS)('$brand: a customer who pays $place stays signed in, and can retry', async ({ brand, fault }) => {
  const app = await openCheckout({ brand });
  const chooseOption = app.slices.checkout.actions.setOptionForPickUp(EPickUpOptions.DRIVE_THROUGH);
  await act(async () => void app.dispatch(chooseOption));
  phone.alerts.length = 0;
  enterDeadSpot(app, fault);
  await app.press('Pay with Google Pay');
  await agreeToWalletSheet(app);
  const said = [screen.queryByText(/could not connect/)?.children, phone.toasts.at(-1)?.text1].join();
  expect(said).toMatch(/could not connect, so your order was not placed/);
  expect(phone.alerts).toEqual([]);
  if (app.currentRoute()?.name === 'CHECKOUT_ERROR_MODAL') await app.goBack();

  await act(async () => void app.dispatch(app.core.setFulfillmentTimeAction(TWO)));
  await app.idle();
  expect(screen.getByText('Network Error')).toBeOnTheScreen();
  expect(screen.queryByText('Sign Out')).toBeNull();
  app.sandbox.faults.clear();
  await app.press(/^(try again|refresh)$/i);
  expect(app.read(app.select.tally.hasCurrentPrice)).toBe(true);
});
