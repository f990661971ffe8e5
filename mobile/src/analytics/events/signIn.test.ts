import { callsTo } from '@corvane/platform/testing';
import { waitForAnalyticsEvents } from '../../../testing/analytics';
import { logAuth, logLoginSuccess, logLogoutSuccess } from './signIn';

test('signing up sets the properties of the customer, and signing out resets them', async () => {
  const user = { user_id: 'c1', store_number: '1', fulfillment_type: 'PICKUP' };
  logLoginSuccess(user, { isSignUp: true, isTierMember: true });
  logLogoutSuccess('c1');
  await waitForAnalyticsEvents();

  expect(callsTo('analytics', 'logEvent')).toMatchObject([
    ['sign_up', { attempt: 'SUCCESS', event_category: 'Sign-Up', is_logged_in: true }],
    ['logout', { is_logged_in: false }],
  ]);
  const unset = { store_number: '', payment_method: '', fulfillment_type: '', payment_type: '' };
  expect(callsTo('analytics', 'setUserProperties').flat()).toEqual([
    { ...unset, is_logged_in: 'true', user_id: 'c1', rewards_2: 'true', store_number: '1', fulfillment_type: 'PICKUP' },
    { ...unset, is_logged_in: 'false', user_id: '', status: 'false' },
  ]);
  expect(callsTo('analytics', 'setUserId')).toEqual([['c1'], [null]]);
});

test('the claim of the ID token contains the name of the event', () => {
  logAuth({ event: 'account_login', method: 'email', page_title: 'theirs' }, 'Checkout');
  logAuth({ method: 'email' }, 'Checkout');

  expect(callsTo('analytics')).toEqual([['account_login', { method: 'email', page_title: 'Checkout' }]]);
});
