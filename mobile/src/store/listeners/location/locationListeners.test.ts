import { changeLocation } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { BURGER, confirmAddress, eventsNamed } from '../../../../testing/checkout';
import { startApp } from '../../../../testing/startApp';

it('reports if a restaurant that was picked in checkout sells nothing of the bag', async () => {
  const app = await startApp({ restaurant: true });
  app.dispatch(changeLocation());
  await app.settled();
  expect(eventsNamed('errors')).toMatchObject([{ category: 'Update Store Location Error' }]);

  app.add(BURGER.Mervos);
  app.dispatch(changeLocation());
  await app.settled();
  expect(eventsNamed('errors')).toHaveLength(1);
});

it('reports a failed place search, but not one that was answered from the cache', async () => {
  const app = await startApp();
  const search = (text: string) => app.dispatch(app.endpoints.getSearchedPlaceSuggestions.initiate(text));
  await search('Madison');
  await search('Madison');
  expect(eventsNamed('errors')).toEqual([]);

  phone.isOnline = false;
  await search('Prairie');
  expect(eventsNamed('errors')).toMatchObject([{ error_description_vendor: expect.stringContaining('FETCH_ERROR') }]);
});

it('Nobix shows the heads-up again after each sign-in and sign-out', async () => {
  const app = await startApp({ brand: 'Nobix' });
  const { setShowHeadsUpModal } = app.slices.app.actions;
  for (const change of [() => app.signIn(), () => app.dispatch(app.endpoints.logout.initiate())]) {
    app.dispatch(setShowHeadsUpModal(false));
    await change();
    expect(app.getState().app.headsUpModalHidden).toBe(false);
  }
});

it.each([
  ['Mervos', undefined, 'success', 'locations.deliveryLocationChanged'],
  ['Nobix', undefined, 'success', 'toast.deliveryAddressConfirmed'],
  ['Mervos', '5 Prairie Lane', 'error', 'locations.invalidDeliveryAddress'],
] as const)('%s answers an address changed to %s with just one toast, of %s', async (brand, street, type, key) => {
  const app = await startApp({ brand, restaurant: brand === 'Nobix' ? '3002' : '1002' });
  const { t } = jest.requireActual<typeof import('../../../locales/t')>('../../../locales/t');
  phone.toasts.length = 0;
  await confirmAddress(app, street);
  expect(phone.toasts).toMatchObject([{ type, text1: t(key) }]);
});

test('ZAQ’s sodium warning belongs to the chosen store, and is loaded again after a restart', async () => {
  const app = await startApp({ brand: 'ZAQ', restaurant: '2017' });
  const inNewYork = app.read(app.select.store.sodiumWarningData).area;

  await app.pickRestaurant('2041');
  const inPhiladelphia = app.read(app.select.store.sodiumWarningData).area;
  expect(inNewYork).toBeDefined();
  expect(inPhiladelphia).not.toBe(inNewYork);

  const restarted = await app.restart();
  await restarted.settled();
  expect(app.sandbox.requests('GET /contentful/get-sodium-warning')).toHaveLength(3);
});
