import { keyValueStorage } from '@corvane/platform';
import { callsTo, phone } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import { waitForAnalyticsEvents } from '../../../testing/analytics';
import { coldStart, eventually } from '../../../testing/showApp';
import { applyConsentUpdate } from './applyConsentUpdate';

const engagements = () =>
  callsTo('analytics', 'logEvent').flatMap(([name, params]) =>
    name === 'cookie_banner' ? Object.values(params ?? {}) : [],
  );
const replayOrders = () => ['resume', 'stop'].filter((order) => callsTo('sessionReplay', order).length > 0);

test.each([
  [{ analytics: true, behavioral_advertising: true, personalization: true }, ['Accept All'], ['resume']],
  [{ analytics: false, essential_services: true }, ['Reject Non-Essential'], ['stop']],
  [{ analytics: true, personalization: false }, [], ['resume']],
  [undefined, [], []],
])('the purposes %j are stored, reported as %j, and tell session replay to %j', async (purposes, events, orders) => {
  await applyConsentUpdate({ purposes });
  await waitForAnalyticsEvents();
  expect(phone.keyValues.get('consent')).toBe(JSON.stringify({ purposes }));
  expect([engagements(), replayOrders()]).toEqual([events, orders]);
});

test('a refusal that can’t be saved still stops the recording, and is logged', async () => {
  jest.spyOn(keyValueStorage, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  await applyConsentUpdate({ purposes: { analytics: false } });
  await waitForAnalyticsEvents();
  expect([engagements(), replayOrders()]).toEqual([[], ['stop']]);
  expect(String(callsTo('crashReports', 'recordError'))).toContain('The disk is full');
});

test('the service starts with the brand’s codes when its flag arrives, and the open screen stays', async () => {
  const app = await coldStart('ZAQ', ({ faults }) => faults.add('GET /experiments', { isHeld: true }), {
    PLATFORM_OS: 'ios',
  });
  await app.started();
  await app.navigate('LOCATIONS_STACK');
  const openScreen = app.currentRoute()?.key;
  expect(callsTo('consent')).toEqual([]);

  app.sandbox.faults.release();
  await eventually(() => expect(phone.alerts).toHaveLength(1));
  await act(async () => phone.pressAlertButton('Accept All'));

  expect(callsTo('consent', 'start')).toEqual([
    [{ organizationCode: 'zaquintar', propertyCode: 'zaq_ios', identities: { ios_id: expect.any(String) } }],
  ]);
  await eventually(() => expect(engagements()).toEqual(['Accept All']));
  expect(app.currentRoute()?.key).toBe(openScreen);
});

test('if the consent service has no question, the other services start', async () => {
  await (await coldStart('ZAQ', () => phone.keyValues.set('consentService.answered', 'true'))).started();

  await eventually(() => expect(callsTo('sessionReplay', 'start')).toHaveLength(1));
  expect([callsTo('consent', 'start').length, phone.alerts]).toEqual([1, []]);
});
