/*
 * Opens the support page as Nobix with analytics consent refused, presses the feedback link and
 * checks the calls that reached the feedback service.
 */
import { callsTo } from '@corvane/platform/testing';
import { setSavedConsent } from '../../../../testing/analytics';
import { openScreen } from '../../../../testing/openScreen';

test('the feedback page opens also for a customer who allows the service no events', async () => {
  const app = await openScreen('SUPPORT_INFO_STACK', undefined, {
    brand: 'Nobix',
    before: () => setSavedConsent({ analytics: false }),
  });
  await app.press('Order Ahead Feedback');
  // Registering and presenting are each expected once, while `engage`, which would send an event,
  // must stay at zero.
  const calls = ['register', 'presentMessageCenter', 'engage'].map((name) => callsTo('feedback', name).length);
  expect(calls).toEqual([1, 1, 0]);
});
