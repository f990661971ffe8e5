import { callsTo } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import { storeConsent } from '../../testing/analytics';
import { coldStart, eventually, showApp } from '../../testing/showApp';
import { startApp } from '../../testing/startApp';

const on = (variable: string) => ({ enabled: true, variables: { [variable]: true } });

const MARKETING_FLAGS = {
  radar_geofencing_flag: on('radar_enabled'),
  moengage_flag: on('moengage_enabled'),
  moengage_cards_flag: on('moengage_cards_enabled'),
  rokt_configuration_flag: on('rokt_enabled'),
};

const SERVICES = {
  analytics: ['feedback', 'sessionReplay'],
  behavioral_advertising: ['attribution', 'customerData', 'geofencing', 'placements'],
  personalization: ['messaging'],
};

/** They tell a service nothing about the customer. */
const HARMLESS = ['disableTracking', 'setConsent', 'requestForegroundPermission'];

const isTold = (name: string) =>
  globalThis.serviceCalls?.some(({ service, operation }) => service === name && !HARMLESS.includes(operation));

test.each(Object.entries(SERVICES))('with %s refused, %j learn nothing of a visit', async (purpose, refused) => {
  storeConsent({ [purpose]: false });
  const app = await showApp(
    await startApp({
      keys: { PLATFORM_OS: 'ios' },
      signedIn: true,
      restaurant: true,
      before: ({ flags }) => flags.setExperiments(MARKETING_FLAGS),
    }),
  );
  await app.started();
  await act(() => app.add('hearth-classic'));
  await act(() => app.dispatch(app.core.updateUserCurrentGeolocation()));
  await app.navigate('BAG_STACK');
  await app.idle();

  const services = Object.values(SERVICES).flat();
  await eventually(() => expect(services.filter((service) => !isTold(service))).toEqual(refused));
});

test('a campaign reaches its screen from another tab and from under a modal, and opens no second menu', async () => {
  const app = await coldStart('Mervos', ({ flags }) => flags.setExperiments(MARKETING_FLAGS));
  const { campaignPresses } = jest.requireActual<typeof import('@corvane/platform')>('@corvane/platform');
  await app.started();
  await eventually(() => expect(callsTo('messaging', 'start')).not.toHaveLength(0));

  async function follow(pairs: Record<string, string>) {
    await act(() => campaignPresses.customAction.emit(pairs));
    await app.idle();
    const tabs = app.navigationRef.current?.getRootState()?.routes.at(-1)?.state;
    const stack = tabs?.routes[tabs.index ?? 0]?.state?.routes.map(({ name }) => name);
    return [...(app.rootRoutes() ?? []), ...(stack ?? [])];
  }

  await app.navigate('ORDERS_STACK');
  const product = { product_category: 'single_product_details', product_id: 'hearth-classic' };
  expect(await follow(product)).toEqual(['APP_TABS', 'HOME', 'SINGLE_PRODUCT_DETAILS']);

  await app.navigate('MENU_STACK');
  await app.navigate('PRODUCTS', { category: app.read(app.select.menu.categories).at(-1) });
  await app.navigate('APP_MENU_SCREEN');
  expect(await follow({ category_id: 'slow-roasts' })).toEqual(['APP_TABS', 'MENU', 'PRODUCTS']);
  expect(app.currentRoute()?.params).toMatchObject({ category: { categoryId: 'slow-roasts' } });

  await app.navigate('DEAL_STACK');
  await app.navigate('DEAL_DETAILS', { id: 'set-price' });
  expect(await follow({ campaign_type: 'deals' })).toEqual(['APP_TABS', 'DEALS_LIST']);
});
