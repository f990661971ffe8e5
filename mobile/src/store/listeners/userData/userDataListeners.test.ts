import { EMfaCodeSendAs, EUpdatingFlow } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { simulateNavigator } from '../../../../testing/simulateNavigator';
import { startApp } from '../../../../testing/startApp';

const { PROFILE, PROMPT } = EUpdatingFlow;

it.each([
  [PROMPT, true, 'ACCOUNT_THANK_YOU_MODAL'],
  [PROMPT, false, 'UPDATE_PROFILE_PROMPTS_STACK'],
  [PROFILE, true, 'UPDATE_PROFILE_PROMPTS_STACK'],
])(
  'a profile that was saved from the %s, with terms accepted %s, opens %s over the tabs',
  async (updatingFlow, isAccepted, top) => {
    const app = await startApp({ signedIn: true });
    const navigator = simulateNavigator('UPDATE_PROFILE_PROMPTS_STACK');
    const payload = { termsAndConditions: { isAccepted } };
    await app.dispatch(app.endpoints.updateUserInfo.initiate({ payload, meta: { updatingFlow } })).unwrap();
    expect(navigator.names()).toEqual(['APP_TABS', top]);
  },
);

it.each([
  { updatingFlow: PROFILE, isSaved: true, screens: 1, toasts: 1 },
  { updatingFlow: PROFILE, isSaved: false, screens: 1, toasts: 0 },
  { updatingFlow: undefined, isSaved: true, screens: 2, toasts: 0 },
])(
  'after a new number was confirmed in flow $updatingFlow and saved $isSaved, $toasts toasts are shown',
  async (row) => {
    const { dispatch, endpoints, sandbox, settled } = await startApp({ signedIn: true });
    const navigator = simulateNavigator('MFA_VERIFY_OTP');
    const phoneNumber = { countryCode: '1', number: '3125550177' };
    const customer = { firstName: 'Alex', lastName: 'Rivera', email: 'alex@example.com' };
    await dispatch(endpoints.mfaSendOtp.initiate({ customer, phoneNumber, type: EMfaCodeSendAs.SMS })).unwrap();

    function onSuccess() {
      if (!row.isSaved) sandbox.faults.add('', { status: 400, times: 9 });
      dispatch(endpoints.updateUserInfo.initiate({ payload: { phone: phoneNumber.number } }));
    }
    const payload = { phoneNumber, otp: sandbox.oneTimeCodes.sentTo(phoneNumber.number) ?? '' };
    dispatch(endpoints.mfaVerifyOtp.initiate({ payload, meta: { onSuccess, updatingFlow: row.updatingFlow } }));
    await settled();

    expect(navigator.names()).toHaveLength(row.screens);
    expect(phone.toasts).toMatchObject(
      Array(row.toasts).fill({ type: 'success', position: 'bottom', bottomOffset: 19 }),
    );
  },
);

it('a member’s favorites are also loaded if the app starts with an expired configuration', async () => {
  const app = await startApp({ signedIn: true });
  app.setNow(Date.now() + 31 * 60_000);
  const { read, select } = await app.restart();
  expect(read(select.favoriteItems.list)).not.toHaveLength(0);
});
