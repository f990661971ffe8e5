import { callsTo, phone } from '@corvane/platform/testing';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { loadAs } from '../../../../testing/loadAs';
import type { Brand } from '../../../../testing/setBuild';
import { sendsSettled, storeConsent } from '../../../testing/analytics';

type Modules = typeof import('./index') &
  typeof import('../experiments/useOptimizelyDecision') &
  typeof import('../../config/navigation/navigationRef') &
  typeof import('../../../testing/createExperimentApp') &
  Pick<typeof import('@corvane/platform'), 'campaignPresses'>;

const load = (): Modules => ({
  ...require('./index'),
  ...require('../experiments/useOptimizelyDecision'),
  ...require('../../config/navigation/navigationRef'),
  ...require('../../../testing/createExperimentApp'),
  campaignPresses: require('@corvane/platform').campaignPresses,
});

async function startApp({ brand = 'Mervos' as Brand, keys = {}, enabled = true } = {}) {
  const modules = loadAs(brand, load, { PLATFORM_OS: 'ios', RADAR_PUBLISHABLE_KEY: 'key', ...keys });
  (await startSandbox()).flags.setExperiments({
    radar_geofencing_flag: { enabled, variables: { radar_enabled: true } },
    moengage_flag: { enabled, variables: { moengage_enabled: true } },
    moengage_cards_flag: { enabled, variables: { moengage_cards_enabled: true } },
  });
  const navigate = jest.fn();
  Object.assign(modules.navigationRef, { current: { navigate } });

  const { useRadar, useMoengage, useMoengageCards, useExperimentDecision } = modules;
  const app = modules.createExperimentApp();
  const { result } = await renderHook(
    () => {
      useRadar();
      useMoengage();
      useMoengageCards();
      return useExperimentDecision('moengage_flag');
    },
    { wrapper: app.wrapper },
  );
  await waitFor(() => expect(result.current.isReady).toBe(true), { timeout: 10_000 });
  await act(sendsSettled);

  const signIn = async () => {
    await act(() => app.signIn().then(app.settled));
    await act(sendsSettled);
  };
  return { ...modules.campaignPresses, navigate, signIn };
}

const operationsOf = (name: string) =>
  new Set((globalThis.serviceCalls ?? []).filter(({ service }) => service === name).map(({ operation }) => operation));

const PERMISSION = ['requestForegroundPermission'];
const GEOFENCING = ['start', ...PERMISSION];
const MESSAGING = ['start', 'startCards'];

test.each([
  ['everything is allowed', {}, GEOFENCING, MESSAGING],
  ['the flags are off', { enabled: false }, [], []],
  ['on Android', { keys: { PLATFORM_OS: 'android' } }, [], MESSAGING],
  ['the build has no geofencing key', { keys: { RADAR_PUBLISHABLE_KEY: '' } }, PERMISSION, MESSAGING],
  ['the brand has no geofencing', { brand: 'ZAQ' as const }, PERMISSION, MESSAGING],
])('what starts for a guest: %s', async (_, build, geofencing, messaging) => {
  await startApp(build);
  expect(operationsOf('geofencing')).toEqual(new Set(geofencing));
  expect(operationsOf('messaging')).toEqual(new Set(messaging));
});

test('a service whose purpose is refused learns nothing of the customer; the other does', async () => {
  storeConsent({ personalization: false });
  await (await startApp()).signIn();
  expect(callsTo('messaging')).toEqual([]);
  const [id] = callsTo('geofencing', 'setUserId').flat();
  expect(callsTo('geofencing', 'setMetadata')).toEqual([[{ mParticleCustomerId: id, salesforceContactKey: id }]]);

  phone.reset();
  storeConsent({ behavioral_advertising: false });
  await (await startApp()).signIn();
  expect(operationsOf('geofencing')).toEqual(new Set(PERMISSION));
  expect(callsTo('messaging', 'setUser').at(-1)).toMatchObject([{ id, email: 'alex@example.com' }]);
});

test('a consent record that cannot be read starts nothing', async () => {
  phone.keyValues.set('consent', '{');
  await startApp();
  expect([...callsTo('geofencing'), ...callsTo('messaging')]).toEqual([]);
});

test('a campaign leads to a product, a category, the deals or a link, and to no other route', async () => {
  const { customAction, click, navigate } = await startApp();
  customAction.emit({ product_category: 'single_product_details', product_id: 'burger', category_id: 'mains' });
  customAction.emit({ product_id: 'burger', category_id: 'mains' });
  customAction.emit({ campaign_type: 'Deals' });
  customAction.emit({ product_category: 'remove_account', product_id: 'burger' });
  click.emit({ type: 'rich_landing', url: 'https://example.com/page' });
  click.emit({ type: 'deep_linking', url: 'https://example.com/link' });

  expect(navigate.mock.calls).toMatchObject([
    ['SINGLE_PRODUCT_DETAILS', { id: 'burger' }],
    ['MENU_STACK', { screen: 'MENU', params: { productNavObj: { categoryId: 'mains' } } }],
    ['DEAL_STACK', { screen: 'DEALS_LIST' }],
  ]);
  expect(callsTo('attribution', 'openLink')).toEqual([['https://example.com/link']]);
});

test("without deals a campaign opens the rewards: a guest's, and after signing in only the member's", async () => {
  const { customAction, navigate, signIn } = await startApp({ brand: 'ZAQ' });
  customAction.emit({ campaign_type: 'deals' });
  await signIn();
  customAction.emit({ campaign_type: 'deals' });

  expect(navigate.mock.calls).toMatchObject(
    ['GUEST_USER_REWARDS', 'USER_REWARDS'].map((screen) => [
      'REWARDS_STACK',
      { screen, params: { activeTab: 'REWARDS' } },
    ]),
  );
});
