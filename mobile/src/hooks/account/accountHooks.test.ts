import { AccountType, EMfaCodeSendAs, EPhoneCountryCode, ESource_Type, EUpdatingFlow } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { EToastTypes } from '@corvane/ui-kit';
import { appHooks, FIRST_SCREEN, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { startApp } from '../../../testing/startApp';

const { ERROR, SUCCESS } = EToastTypes;

/** Returns the toasts since the last call of this function. */
const newToasts = () => phone.toasts.splice(0).map(({ type, text1 }) => [type, text1]);

async function asAlex(brand: 'Mervos' | 'Nobix' = 'Mervos') {
  const app = await startApp({ brand, signedIn: true });
  newToasts();
  return app;
}

test('the sign-in starts only once, shares its state with all uses of the hook, and doesn’t start in the background', async () => {
  const app = await startApp();
  const { useAuthorization } = appHooks();
  const { result, perform } = await renderHookOnScreen(app, () => ({
    button: useAuthorization(),
    other: useAuthorization(),
  }));

  phone.appState = 'background';
  expect(result.current.button.getAuth()).toBeUndefined();

  phone.appState = 'active';
  const calls = await perform(() => Promise.all([result.current.button.getAuth(), result.current.other.getAuth()]));
  expect(calls).toEqual([{ data: expect.anything() }, undefined]);
  expect([result.current.other.isSuccess, app.read(app.select.user.isLoggedIn)]).toEqual([true, true]);
});

describe('saved cards', () => {
  const card = { cardToken: 'card-work', accountType: AccountType.CARD };

  test.each([
    ['Mervos', []],
    ['Nobix', [[SUCCESS, expect.any(String)]]],
  ] as const)('%s renames and removes a card, and shows the toasts', async (brand, afterRenaming) => {
    const app = await asAlex(brand);
    const { useEditPaymentCard, useRemovePaymentCard } = appHooks();
    const { result, perform } = await renderHookOnScreen(app, () => ({
      ...useEditPaymentCard(),
      ...useRemovePaymentCard(),
    }));
    await perform(() => app.dispatch(app.endpoints.getUserPaymentCards.initiate()));

    await perform(() => result.current.editCardHandler({ ...card, cardName: 'Office' }));
    expect(app.sandbox.requests('PUT /wallet/cards')).toMatchObject([{ body: { nickname: 'Office' } }]);
    expect(newToasts()).toEqual(afterRenaming);

    await perform(() => result.current.removePaymentCard(card));
    expect(newToasts()).toEqual([[SUCCESS, expect.stringMatching(/removed/i)]]);
  });

  test('a failure is shown, and a card that no longer exists counts as removed', async () => {
    const app = await asAlex('Nobix');
    const { useEditPaymentCard, useRemovePaymentCard } = appHooks();
    const { result, perform } = await renderHookOnScreen(app, () => ({
      ...useEditPaymentCard(),
      ...useRemovePaymentCard(),
    }));

    for (const accountType of [AccountType.CARD, AccountType.GIFT_CARD]) {
      const unknown = { cardToken: 'no-such-card', accountType };
      await perform(() => result.current.editCardHandler({ ...unknown, cardName: 'Office' }));
      await perform(() => result.current.removePaymentCard(unknown));
      expect(newToasts().map(([kind]) => kind)).toEqual([ERROR, SUCCESS]);
    }
  });
});

describe('the code for a new phone number', () => {
  const customer = { firstName: 'Alex', lastName: 'Kim', email: 'alex@example.com' };
  const phoneNumber = { countryCode: EPhoneCountryCode.US, number: '3125550142' };
  const request = { customer, phoneNumber, type: EMfaCodeSendAs.SMS };
  const changes = { zipCode: '60602', birthDate: '05-17' };
  const params = { ...customer, changes, phoneNumber: '3125550142' };

  test.each([
    ['PROFILE', 'ACCOUNT_STACK', { screen: 'MFA_VERIFY_OTP', params }],
    ['UPDATE_PROFILE_FORMS', 'UPDATE_PROFILE_PROMPTS_STACK', { screen: 'MFA_VERIFY', params }],
    ['EDIT_CUSTOMER_INFO', 'ACCOUNT_STACK', { screen: 'MFA_VERIFY_OTP', params }],
    ['MFA_VERIFY_OTP', 'MFA_VERIFY_OTP', undefined],
  ])('that is sent from %s is entered on %s', async (screenName, name, expected) => {
    const { result, perform, top } = await renderHookOnScreen(await asAlex(), appHooks().useMfaOtpCalls, {
      screenName,
    });
    await perform(() => result.current.mfaSendOtp(request, changes));
    expect([top()?.name, top()?.params]).toEqual([name, expected]);
  });

  test.each([{ status: 500 }, { status: 200, body: { success: false } }])(
    'that couldn’t be sent causes an error, and no code screen opens: %j',
    async (answer) => {
      const app = await asAlex();
      const { result, perform, top } = await renderHookOnScreen(app, appHooks().useMfaOtpCalls, {
        screenName: 'PROFILE',
      });
      app.sandbox.faults.add('POST /notification/mfa-send-otp', answer);

      await perform(() => result.current.mfaSendOtp(request, changes));
      expect([top()?.name, newToasts()]).toEqual(['PROFILE', [[ERROR, expect.stringMatching(/\w+ \w+/)]]]);
    },
  );

  test('marks the screen if it is wrong, and continues if it is right', async () => {
    const app = await asAlex();
    const { result, perform, top } = await renderHookOnScreen(app, appHooks().useMfaOtpCalls);
    const onSuccess = jest.fn();
    const verify = (otp = '') =>
      perform(() => result.current.mfaVerifyOtp({ payload: { phoneNumber, otp }, meta: { onSuccess } }));
    await perform(() => result.current.mfaSendOtp(request));

    await verify('wrong');
    expect([top()?.params, onSuccess.mock.calls.length]).toEqual([{ isErrorVerifyOtp: true }, 0]);
    await verify(app.sandbox.oneTimeCodes.sentTo(phoneNumber.number));
    expect([result.current.errorVerify, onSuccess.mock.calls.length]).toEqual([undefined, 1]);
  });
});

test('the avatar is uploaded and removed; a failure doesn’t look like a success', async () => {
  const app = await asAlex();
  const { result, perform } = await renderHookOnScreen(app, appHooks().useProfileAvatar);
  const avatar = () => app.read(app.select.user.userDetails).profileAvatarUrl;
  const upload = () =>
    perform(() =>
      result.current.uploadProfileAvatar({
        payload: { uri: app.sandbox.catalog.picture('icon', '🍔') },
        meta: ESource_Type.CAMERA,
      }),
    );

  app.sandbox.faults.add('POST /customer/account/avatar', { status: 400 });
  await upload();
  expect(result.current.isError).toBe(true);
  await upload();
  expect(avatar()).toContain('/avatars/');
  await perform(() => result.current.removeProfileAvatar());
  expect(avatar()).not.toContain('/avatars/');
  expect(newToasts().map(([kind]) => kind)).toEqual([ERROR, SUCCESS, SUCCESS]);
});

describe('saving the profile', () => {
  const payload = { firstName: 'Robin' };

  test('changes the details of the next order, and a failure changes nothing', async () => {
    const app = await asAlex();
    const { result, perform, top } = await renderHookOnScreen(app, appHooks().useUpdateUserInfo);
    const meta = { toastMessage: { key: 'favorite.addedToFavorite' } };
    const customer = () => app.read(app.select.order.orderBody).orderData;

    app.sandbox.faults.add('PUT /customerInfo', { status: 400 });
    await perform(() => result.current.postUserInfo({ payload, meta }));
    expect(newToasts()).toEqual([[ERROR, expect.stringMatching(/\w+ \w+/)]]);
    expect(customer().firstName).not.toBe('Robin');

    await perform(() => result.current.postUserInfo({ payload, meta }));
    expect(customer()).toMatchObject({ firstName: 'Robin', phoneNumber: expect.stringMatching(/^\d{10}$/) });
    expect([top()?.name, newToasts()]).toEqual(['VISITED', [[SUCCESS, 'Added to Favorite Items']]]);
  });

  test.each([
    ['closes the profile', undefined, 'PROFILE', FIRST_SCREEN],
    ['stays in the prompts', EUpdatingFlow.PROMPT, 'UPDATE_PROFILE_FORMS', 'UPDATE_PROFILE_FORMS'],
    ['stays in checkout’s details', EUpdatingFlow.PROFILE, 'EDIT_CUSTOMER_INFO', 'EDIT_CUSTOMER_INFO'],
  ])('at Nobix %s', async (_, updatingFlow, screenName, inFront) => {
    const app = await asAlex('Nobix');
    const { result, perform, top } = await renderHookOnScreen(app, appHooks().useUpdateUserInfo, { screenName });
    await perform(() => result.current.postUserInfo({ payload, meta: { updatingFlow } }, screenName));
    expect([result.current.isError, top()?.name]).toEqual([false, inFront]);
  });

  test('at Nobix closes no other screen if its own is already closed', async () => {
    const { result, perform, cover, goBack, routeNames } = await renderHookOnScreen(
      await asAlex('Nobix'),
      appHooks().useUpdateUserInfo,
    );
    const { postUserInfo } = result.current;
    await goBack();
    await cover();

    await perform(() => postUserInfo({ payload }));
    expect(routeNames()).toHaveLength(2);
  });
});

test('after a sign-out, no message is shown about the last customer’s changes', async () => {
  const app = await asAlex('Nobix');
  const hooks = appHooks();
  const { result, perform } = await renderHookOnScreen(app, () => ({
    ...hooks.useUpdateUserInfo(),
    ...hooks.useMfaOtpCalls(),
    ...hooks.useProfileAvatar(),
    ...hooks.useEditPaymentCard(),
    ...hooks.useRemovePaymentCard(),
    heart: hooks.useFavoriteItem(),
    stores: hooks.useFavoriteLocation(),
  }));
  await perform(() => app.dispatch(app.endpoints.getUserPaymentCards.initiate()));
  const { current } = result;
  const dish = { productId: 'hearth-classic', favHashCode: 'classic', quantity: 1, isAddedToFavorites: false };
  const phoneNumber = { countryCode: EPhoneCountryCode.US, number: '3125550142' };
  const onSuccess = jest.fn();
  const changes = [
    () => current.postUserInfo({ payload: { firstName: 'Robin' } }),
    () => current.mfaSendOtp({ customer: {}, phoneNumber, type: EMfaCodeSendAs.SMS }),
    () => current.mfaVerifyOtp({ payload: { phoneNumber, otp: '123456' }, meta: { onSuccess } }),
    () => current.removeProfileAvatar(),
    () => current.editCardHandler({ cardToken: 'card-work', accountType: AccountType.CARD, cardName: 'Office' }),
    () => current.removePaymentCard({ cardToken: 'no-such-card', accountType: AccountType.GIFT_CARD }),
    () => current.heart.onToggleFavorite(dish),
    () => current.stores.removeFavoriteLocation('1002'),
  ];
  app.sandbox.faults.add('', { isHeld: true, times: changes.length });

  await perform(async () => {
    const ends = Promise.all(changes.map((change) => change()));
    await app.until(() => app.sandbox.faults.heldCount() === changes.length);
    await app.dispatch(app.endpoints.logout.initiate());
    app.sandbox.faults.release();
    await ends;
  });

  expect([newToasts(), onSuccess.mock.calls]).toEqual([[], []]);
  expect([result.current.heart.showAddErrorToast, result.current.stores.error]).toEqual([false, undefined]);
});
