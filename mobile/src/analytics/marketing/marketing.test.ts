/*
 * Tests when geofencing and messaging start, whom they are told about, and what a campaign can
 * open. `startApp` loads the modules for a brand and build, sets the flags and renders the hooks
 * together, as in the app. The tests then look at the recorded calls to the services instead of
 * the hooks' results. Flags, consent and sign-in each have to be settled before the calls are
 * compared, so the helpers wait after each step.
 */
import { callsTo, phone } from '@corvane/platform/testing';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { loadAs } from '../../../../testing/loadAs';
import type { Brand } from '../../../../testing/setBuild';
import { setSavedConsent, waitForAnalyticsEvents } from '../../../testing/analytics';
import { getCampaignTarget } from './followCampaign';

type Modules = typeof import('./index') &
  typeof import('../experiments/useOptimizelyDecision') &
  typeof import('../useIdentifyCustomer') &
  typeof import('../../../testing/createExperimentApp') &
  Pick<typeof import('@corvane/platform'), 'campaignPresses'> &
  Pick<typeof import('@corvane/core'), 'saveConsent' | 'setAsksForConsent'>;

/**
 * The modules are required inside a function, so that `loadAs` can set the brand and the build's
 * keys first. Constants that depend on them are evaluated while a module loads.
 */
const load = (): Modules => ({
  ...require('./index'),
  ...require('../experiments/useOptimizelyDecision'),
  ...require('../useIdentifyCustomer'),
  ...require('../../../testing/createExperimentApp'),
  ...require('@corvane/core'),
  campaignPresses: require('@corvane/platform').campaignPresses,
});

async function startApp({ brand = 'Mervos' as Brand, keys = {}, enabled = true, asksForConsent = false } = {}) {
  const modules = loadAs(brand, load, { PLATFORM_OS: 'ios', RADAR_PUBLISHABLE_KEY: 'key', ...keys });
  // The variables stay true even with `enabled: false`, which shows that a flag that is off
  // ignores its variables.
  (await startSandbox()).flags.setExperiments({
    radar_geofencing_flag: { enabled, variables: { radar_enabled: true } },
    moengage_flag: { enabled, variables: { moengage_enabled: true } },
    moengage_cards_flag: { enabled, variables: { moengage_cards_enabled: true } },
  });
  const { useIdentifyCustomer, useRadar, useMoengage, useMoengageCards, useExperimentDecision } = modules;
  const app = modules.createExperimentApp({ showOptimizelyEnabled: false });
  // Removes a saved answer, so that the customer counts as not having answered yet.
  if (asksForConsent) phone.keyValues.clear();
  modules.setAsksForConsent(asksForConsent);
  const { result } = await renderHook(
    () => {
      // `useRadar` runs first, because its result tells `useIdentifyCustomer` whether geofencing
      // is on.
      useIdentifyCustomer({ isGeofencing: useRadar() });
      useMoengage();
      useMoengageCards();
      return useExperimentDecision('moengage_flag');
    },
    { wrapper: app.wrapper },
  );
  // At the first start, experiments are turned on after the first render.
  await act(waitForAnalyticsEvents);
  await act(() => app.setRemoteFlags({ showOptimizelyEnabled: true }));
  // Before the client is ready, each flag has its default, false, and a test that expects no calls
  // would pass for the wrong reason.
  await waitFor(() => expect(result.current.isReady).toBe(true), { timeout: 10_000 });
  await act(waitForAnalyticsEvents);

  const signIn = async () => {
    await act(() => app.signIn().then(app.settled));
    await act(waitForAnalyticsEvents);
  };
  return { ...modules.campaignPresses, saveConsent: modules.saveConsent, signIn };
}

/**
 * A set, so neither the order of the calls nor their number matters. Tests that need these use
 * `callsTo`.
 */
const operationsOf = (name: string) =>
  new Set((globalThis.serviceCalls ?? []).filter(({ service }) => service === name).map(({ operation }) => operation));

const PERMISSION = ['requestForegroundPermission'];
const GEOFENCING = ['start', 'setUserId', 'setMetadata', ...PERMISSION];
const MESSAGING = ['start', 'startCards'];

// On iOS, the location permission is requested even if the build has no key or the brand has no
// geofencing, but not if the flag is off. Messaging doesn't depend on the platform or the
// geofencing key. A guest has no id, so `setUser` isn't among the messaging calls.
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

test('nothing starts until the customer has answered, and each change of the answer applies at once', async () => {
  const { saveConsent } = await startApp({ asksForConsent: true });
  // The flags are on and ready here, so only the missing answer holds the services back.
  expect([...callsTo('geofencing'), ...callsTo('messaging')]).toEqual([]);

  // Answers for both purposes at once: geofencing depends on behavioral advertising, and messaging
  // on personalization.
  async function answer(isAllowed: boolean) {
    await act(() => saveConsent({ purposes: { behavioral_advertising: isAllowed, personalization: isAllowed } }));
    await act(waitForAnalyticsEvents);
  }
  await answer(true);
  expect(operationsOf('geofencing')).toEqual(new Set(GEOFENCING));
  expect(operationsOf('messaging')).toEqual(new Set(MESSAGING));
  // The hooks stay mounted, so the refusal has to stop geofencing without a restart.
  await answer(false);
  expect(callsTo('geofencing', 'stop')).toHaveLength(1);
});

test('a service that the customer refuses isn’t told who they are, but the other one is', async () => {
  setSavedConsent({ personalization: false });
  await (await startApp()).signIn();
  expect(callsTo('messaging')).toEqual([]);
  // Takes the last id, because `setUserId` is also called for a guest, before the sign-in.
  const id = callsTo('geofencing', 'setUserId').at(-1)?.[0];
  const keys = { mParticleCustomerId: id, salesforceContactKey: id };
  // The service may remember the last customer, so it is first told that nobody is signed in.
  expect(callsTo('geofencing', 'setMetadata')).toEqual([[{}], [keys]]);

  // Forgets the first run's calls, and then refuses the other purpose. `id` is kept on purpose:
  // messaging must get the same one as geofencing did.
  phone.reset();
  setSavedConsent({ behavioral_advertising: false });
  await (await startApp()).signIn();
  expect(operationsOf('geofencing')).toEqual(new Set(PERMISSION));
  expect(callsTo('messaging', 'setUser').at(-1)).toMatchObject([{ id, email: 'alex@example.com' }]);
});

test('a consent record that cannot be read counts as a refusal', async () => {
  // A lone brace isn't valid JSON, so parsing the record fails.
  phone.keyValues.set('consent', '{');
  await startApp();
  expect([operationsOf('geofencing'), callsTo('messaging')]).toEqual([new Set(PERMISSION), []]);
});

test('a campaign can only open a product, a category or the offers', () => {
  // Has both a product and a category. With a matching `product_category`, the product wins; with
  // "remove_account", the category "mains" opens instead. Without a category, the last case opens
  // nothing.
  const hearth = { product_category: 'single_product_details', product_id: 'hearth-classic', category_id: 'mains' };
  const mains = { tab: 'MENU_STACK', params: { productNavObj: { categoryId: 'mains' } } };

  expect(
    [
      hearth,
      { ...hearth, product_category: 'remove_account' },
      { campaign_type: 'Deals' },
      { product_category: 'remove_account', product_id: 'hearth-classic' },
    ].map((pairs) => getCampaignTarget(pairs, { hasDeals: true })),
  ).toEqual([{ product: 'hearth-classic' }, mains, { tab: 'DEAL_STACK' }, undefined]);
  // "Deals" and "deals" both work, because the type is compared in upper case. Brands without
  // deals open the rewards.
  expect(getCampaignTarget({ campaign_type: 'deals' }, { hasDeals: false })).toEqual({ tab: 'REWARDS_STACK' });
});

test("a campaign's link goes through the link service", async () => {
  const { click } = await startApp();
  // The first press has a link but another type, so only the second one reaches the link service.
  click.emit({ type: 'rich_landing', url: 'https://example.com/page' });
  click.emit({ type: 'deep_linking', url: 'https://example.com/link' });
  expect(callsTo('attribution', 'openLink')).toEqual([['https://example.com/link']]);
});
