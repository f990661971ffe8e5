import { pickStoreAction } from '@corvane/core';
import { aStore } from '@corvane/core/testing';
import { callsTo, phone } from '@corvane/platform/testing';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { waitForAnalyticsEvents } from '../../../testing/analytics';
import { createExperimentApp } from '../../../testing/createExperimentApp';
import { useExperimentClient } from './ExperimentContext';
import type { FlagDescriptor } from './FlagDescriptor';
import {
  KETCH_CONSENT_FLAG,
  OPTIMIZELY_LOCATION_DATA_EXPIRY_INTERVAL,
  OPTIMIZELY_TOP_PICKS_FLAG,
  SOFT_NOTIFICATION_FLAG,
} from './flags';
import { useOptimizely } from './useOptimizely';
import { useOptimizelyDecision } from './useOptimizelyDecision';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeEach(async () => {
  sandbox = await startSandbox();
});
afterEach(() => jest.restoreAllMocks());

/** Waits until the flags have arrived. */
async function showReaderOf(flag: FlagDescriptor, app = createExperimentApp()) {
  const mounted = jest.fn();
  const view = await renderHook(
    () => {
      useEffect(() => void mounted(), []);
      return { value: useOptimizelyDecision(flag), client: useExperimentClient(), ...useOptimizely() };
    },
    { wrapper: app.wrapper },
  );
  await act(async () => view.result.current.client?.whenSettled());
  return { ...view, mounted };
}

const picks = (value: unknown, enabled = true) => ({ enabled, variables: { top_picks_variable: value } });
const NO_PICKS = { products: [] };

test.each([
  ['its variable', OPTIMIZELY_TOP_PICKS_FLAG, picks({ products: ['a'] }), { products: ['a'] }],
  ['the default when it is not enabled', OPTIMIZELY_TOP_PICKS_FLAG, picks({ products: ['a'] }, false), NO_PICKS],
  ['the default when it is unknown', OPTIMIZELY_TOP_PICKS_FLAG, undefined, NO_PICKS],
  ['the default when its variable is missing', OPTIMIZELY_TOP_PICKS_FLAG, { enabled: true }, NO_PICKS],
  ['the default when its variable is of another kind', OPTIMIZELY_TOP_PICKS_FLAG, picks(null), NO_PICKS],
  [
    'all variables when it names none',
    SOFT_NOTIFICATION_FLAG,
    { enabled: true, variables: { minimumAppVersion: '9' } },
    { minimumAppVersion: '9' },
  ],
  [
    'a number as text',
    OPTIMIZELY_LOCATION_DATA_EXPIRY_INTERVAL,
    { enabled: true, variables: { location_data_expiry_interval_variable: 60 } },
    '60',
  ],
])('a flag yields %s', async (_, flag: FlagDescriptor, served, value) => {
  if (served) sandbox.flags.setExperiments({ [flag.flagKey]: served });
  const { result } = await showReaderOf(flag);

  expect(result.current.client?.isReady()).toBe(true);
  expect(result.current.value).toEqual(value);
  expect(result.current.getFlagDecision(flag)).toEqual(value);
});

test('flags have their defaults while the service can’t be reached', async () => {
  phone.isOnline = false;
  const { result } = await showReaderOf(KETCH_CONSENT_FLAG);
  expect(result.current.value).toBe(false);
});

test('the remote configuration turns experiments on and off without remounting the screens', async () => {
  const app = createExperimentApp({ showOptimizelyEnabled: false });
  const { result, mounted } = await showReaderOf(KETCH_CONSENT_FLAG, app);
  result.current.handleEventTrack('checkout_click');
  expect(result.current.value).toBe(false);
  expect(callsTo('experiments')).toEqual([]);

  await act(() => app.setRemoteFlags({ showOptimizelyEnabled: true }));
  await waitFor(() => expect(result.current.value).toBe(true), { timeout: 10_000 });

  const { client } = result.current;
  const close = client && jest.spyOn(client, 'close');
  await act(() => app.setRemoteFlags({ showOptimizelyEnabled: false }));
  expect(result.current.value).toBe(false);
  expect(close).toHaveBeenCalled();
  expect(mounted).toHaveBeenCalledTimes(1);
});

test('a conversion contains the current attributes, and a change keeps equal flag values identical', async () => {
  sandbox.flags.setExperiments({ top_picks_flag: picks({ products: ['a'] }) });
  const app = createExperimentApp();
  const { result } = await showReaderOf(OPTIMIZELY_TOP_PICKS_FLAG, app);
  const { value, handleAttributesTrack, handleEventTrack } = result.current;

  handleEventTrack('checkout_click');
  // Not through `handleAttributesTrack`, but the next event must contain the new store anyway.
  await act(async () => void app.dispatch(pickStoreAction(aStore({ storeId: '1001' }))));
  handleEventTrack('atb_click');
  await act(() => handleAttributesTrack({ location_selection: '1234', fulfillment_method: 'pickup' }));
  handleEventTrack('pdp_view', { item_name: 'Burger' });
  await act(() => handleAttributesTrack({ fulfillment_method: 'pickup', payment_method: 'gift card' }));
  handleEventTrack('purchase_event');

  const guest = {
    DEVICE: 'android',
    IDP_CUSTOMER_ID: 'Guest',
    authentication_status: 'guest',
    store_number: 0,
    APP_VERSION: expect.any(String),
  };
  expect(callsTo('experiments', 'track').map(([event, , attributes, tags]) => [event, attributes, tags])).toEqual([
    ['checkout_click', guest, undefined],
    ['atb_click', { ...guest, store_number: '1001' }, undefined],
    ['pdp_view', { ...guest, store_number: '1234' }, { item_name: 'Burger' }],
    [
      'purchase_event',
      { ...guest, store_number: '1234', fulfillment_method: 'pickup', payment_method: 'gift card' },
      undefined,
    ],
  ]);
  expect(result.current.value).toBe(value);
});

test('a decision is logged once until the next return to the foreground, and only if this is turned on', async () => {
  const app = createExperimentApp();
  const { result } = await showReaderOf(KETCH_CONSENT_FLAG, app);
  const decideTwice = async () => {
    result.current.getFlagDecision(KETCH_CONSENT_FLAG);
    result.current.getFlagDecision(KETCH_CONSENT_FLAG);
    await waitForAnalyticsEvents();
    return callsTo('analytics', 'logEvent');
  };
  expect(await decideTwice()).toEqual([]);

  await act(() =>
    app.setRemoteFlags({
      showOptimizelyEnabled: true,
      enableOptimizelyNotificationEvents: true,
      showQuantumMetric: true,
    }),
  );
  const params = {
    decisionEventDispatched: true,
    enabled: true,
    optimizely_flag_key: 'ketch_consent_flag',
    optimizely_rule_key: 'everyone',
    optimizely_variation_key: 'on',
  };
  expect(await decideTwice()).toEqual([['optimizely_decision', params]]);
  expect(callsTo('sessionReplay')).toEqual([[574, JSON.stringify(params)]]);

  await act(() => phone.setAppState('background'));
  await act(() => phone.setAppState('active'));
  expect(await decideTwice()).toHaveLength(2);
});
