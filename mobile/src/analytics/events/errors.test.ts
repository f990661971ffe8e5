import { createTestStore } from '@corvane/core/testing';
import { callsTo } from '@corvane/platform/testing';
import { isRejected } from '@reduxjs/toolkit';
import { logActivateRewardError, logDisplayRewardError, logSignInErrorEvent } from './errors';

const sent = () => callsTo('analytics', 'logEvent').map(([, params]) => params);

test.each([
  [{ error: 'denied', error_description: 'Blocked' }, 'Blocked', 'denied'],
  [new Error('Closed'), 'Closed', 'Closed'],
  [{ message: 'Refused', error: { accessToken: 'secret' } }, 'Refused', 'Refused'],
  [undefined, '', ''],
])('only the messages of the sign-in error %j are logged', (error, description, vendorText) => {
  logSignInErrorEvent(error);
  expect(sent()).toEqual([
    { error_category: 'Sign In Error', error_description: description, error_description_vendor: vendorText },
  ]);
});

test("only the error of a rejected call's action is logged, and never the request with its token", async () => {
  await startSandbox();
  const app = createTestStore();
  await app.signIn();
  await app.dispatch(
    app.endpoints.purchaseCertificate.initiate({ payload: { rewardCode: 'none', rewardName: 'None' } }),
  );
  await app.settled();
  const refusal = app.actions.findLast(isRejected);

  logActivateRewardError(refusal);

  expect(refusal?.payload).toHaveProperty('status');
  expect(sent()).toMatchObject([{ error_description_vendor: JSON.stringify(refusal?.payload) }]);
});

test('an error that can’t be converted to JSON doesn’t make the caller fail', () => {
  const circular: Record<string, unknown> = {};
  circular.cause = circular;
  expect(() => logDisplayRewardError(circular)).not.toThrow();
});
