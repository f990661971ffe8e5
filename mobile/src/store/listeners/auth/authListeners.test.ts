import { ECommunicationModalType, ELoginOptions, EPushState, textAt } from '@corvane/core';
import { sharePicture } from '@corvane/platform';
import { callsTo, phone } from '@corvane/platform/testing';
import type { View } from 'react-native';
import { applyPromoCode, BURGER, eventsNamed, priceBag } from '../../../../testing/checkout';
import { simulateNavigator } from '../../../../testing/simulateNavigator';
import { type App, startApp } from '../../../../testing/startApp';

const APPLY = 'POST /customer/rewards/apply';

const NEWCOMER = { email: 'kim@example.com', password: 'a long password', firstName: 'Kim', lastName: 'Lee' };

async function authenticate(app: App, loginOption: ELoginOptions) {
  const isSignUp = loginOption === ELoginOptions.SIGNUP;
  if (isSignUp) phone.signInForm = NEWCOMER;
  await app.dispatch(app.endpoints.getAuth.initiate({ loginOption, originalRoute: 'Home' })).unwrap();
  await app.until(() => callsTo('analytics', 'setUserProperties').length);
  await app.settled();
}

const contentRequests = ({ sandbox }: App) =>
  sandbox.requests('GET /contentful/get-mobile-content-data').map(({ query }) => query);

it('loads the content and favorites of the customer, and the content for guests after the sign-out', async () => {
  const app = await startApp({ restaurant: true, keys: { MPARTICLE_ENABLED: 'true' } });
  await authenticate(app, ELoginOptions.SIGNIN);
  expect(eventsNamed('login')).toMatchObject([{ is_logged_in: true }]);
  expect(app.read(app.select.favoriteItems.list)).not.toHaveLength(0);
  expect(callsTo('customerData', 'login')).toEqual([[{ customerId: app.read(app.select.user.customerId) }]]);
  app.dispatch(app.slices.communicationModals.actions.setShownSessionFlag({ flag: true }));
  await sharePicture({} as View, { fileName: 'receipt', title: 'Receipt' });

  await app.dispatch(app.endpoints.logout.initiate());
  await app.settled();

  expect(contentRequests(app)).toMatchObject(
    ['false', 'true', 'false'].map((isLoggedIn) => ({ isLoggedIn, locationId: '1001' })),
  );
  expect([callsTo('customerData', 'logout'), callsTo('messaging', 'logout')]).toEqual([[[]], [[]]]);
  expect([phone.hasWebData, phone.hasPictures, phone.cache.size]).toEqual([false, false, 0]);
  expect(app.read(app.select.communicationModals.NKV_shownSessionFlag)).toBe(false);
});

it('keeps the saved cards that checkout loads while the sign-in is still running', async () => {
  const app = await startApp();
  app.sandbox.faults.add('GET /retrieveCustomerinfo', { isHeld: true, times: 1 });
  const signIn = app.dispatch(app.endpoints.getAuth.initiate(undefined));
  await app.until(() => app.sandbox.faults.heldCount());
  await app.dispatch(app.endpoints.getUserPaymentCards.initiate());
  // Load the profile while the sign-in is still running, as some pages do. The saved cards must stay.
  await app.dispatch(app.endpoints.getUserInfo.initiate());
  app.sandbox.faults.release();
  await signIn;
  expect(app.read(app.select.user.creditCards)).not.toEqual([]);
});

it('shows the enrollment modal to a new ZAQ member, but not a second time', async () => {
  const app = await startApp({ brand: 'ZAQ', restaurant: true });
  const { showCommunicationModal, MODALS_ON_SIGNUP } = jest.requireActual<
    typeof import('../communicationModals/showCommunicationModal')
  >('../communicationModals/showCommunicationModal');
  const ask = (run: App) => run.dispatch(showCommunicationModal({ filterArr: MODALS_ON_SIGNUP }));
  const navigator = simulateNavigator();

  await authenticate(app, ELoginOptions.SIGNUP);
  ask(app);

  expect(navigator.routes()).toMatchObject([{}, { name: 'COMMUNICATION_MODAL', params: { modalId: 'enrollment' } }]);
  expect(callsTo('analytics', 'setUserProperties').at(-1)).toMatchObject([{ rewards_2: 'true' }]);

  const next = await app.restart();
  const nextNavigator = simulateNavigator();
  expect(next.read(next.select.communicationModals.NKV_shownSessionFlag)).toBe(false);
  ask(next);
  expect(nextNavigator.names()).toEqual(['APP_TABS']);
});

it('shows the news to a ZAQ member once rewards, points and survey have loaded, which the app requests together', async () => {
  const before = ({ content }: App['sandbox']) => content.showModal('adhoc');
  const app = await startApp({ brand: 'ZAQ', before, restaurant: true });
  const navigator = simulateNavigator();
  const { faults } = app.sandbox;
  for (const path of ['rewards/loyaltyProfile', 'rewards', 'survey'])
    faults.add(`GET /customer/account/${path}`, { isHeld: true });
  const signIn = authenticate(app, ELoginOptions.SIGNIN);
  await app.until(() => faults.heldCount() === 3);
  expect(navigator.names()).toEqual(['APP_TABS']);

  faults.release();
  await signIn;
  expect(navigator.names()).toEqual(['APP_TABS', 'COMMUNICATION_MODAL']);
});

it("keeps a ZAQ guest's promo code for the member, unless the code is rejected or was replaced", async () => {
  const app = await startApp({ brand: 'ZAQ', restaurant: true });
  const code = () => app.read(app.select.bag.appliedPromoCode)?.promoCode;
  const total = async () => (await priceBag(app)).data?.total;
  async function signInAgain(guestCode: string) {
    await app.dispatch(app.endpoints.logout.initiate());
    await applyPromoCode(app, guestCode);
    await authenticate(app, ELoginOptions.SIGNIN);
  }
  app.add(BURGER.ZAQ);
  const fullPrice = await total();
  await applyPromoCode(app, 'ONTHEHOUSE');
  const reducedPrice = await total();
  expect(reducedPrice).toBeLessThan(1);

  await authenticate(app, ELoginOptions.SIGNIN);
  const serviceFailed = { status: 400, body: { message: 'Not now.', data: [{ code: 'EXTERNAL_ERR' }] } };
  for (const failure of [{ status: 503 }, { status: 429 }, serviceFailed]) {
    app.sandbox.faults.add(APPLY, failure);
    expect((await priceBag(app)).error).toBeTruthy();
  }
  expect([await total(), code()]).toEqual([reducedPrice, 'ONTHEHOUSE']);

  await signInAgain('ONTHEHOUSE');
  app.sandbox.promoCodes.change('ONTHEHOUSE', { isUsedUp: true });
  expect([await total(), code()]).toEqual([fullPrice, undefined]);
  expect(phone.toasts.map(({ text1 }) => text1)).toContain('This promo code is no longer available.');

  await signInAgain('SAVE10');
  await applyPromoCode(app, 'MEMBERS');
  const calls = app.sandbox.requests(APPLY).length;
  await priceBag(app);
  expect([code(), app.sandbox.requests(APPLY).length]).toEqual(['MEMBERS', calls]);
});

it("applies a guest's promo code again with the same device id, and keeps a code that the back end already has", async () => {
  const app = await startApp({ restaurant: true });
  const { dispatch, endpoints, getState, read, sandbox, select } = app;
  const { createPromoCodeRequest } =
    jest.requireActual<typeof import('../../createPromoCodeRequest')>('../../createPromoCodeRequest');
  app.add(BURGER.Mervos);
  await dispatch(endpoints.applyPromoCode.initiate(await createPromoCodeRequest('SAVE10', getState))).unwrap();
  await authenticate(app, ELoginOptions.SIGNIN);
  sandbox.faults.add(APPLY, { status: 400, body: { message: 'Promo code is already applied.' } });
  for (let time = 0; time < 2; time++) await priceBag(app);

  const [asGuest, ...asMember] = sandbox.requests(APPLY).map(({ body }) => body);
  expect(asMember).toEqual([asGuest]);
  expect(read(select.bag.appliedPromoCode)?.promoCode).toBe('SAVE10');
});

it('attributes a sign-up to the link that led to it', async () => {
  const app = await startApp({ brand: 'ZAQ', restaurant: true });
  const params = { '~referring_link': 'https://links.example/summer' };
  app.dispatch(app.slices.deeplink.actions.setDeeplinkData({ params }));

  await authenticate(app, ELoginOptions.SIGNUP);

  const registration = callsTo('attribution', 'logEvent').find(([event]) => event === 'COMPLETE_REGISTRATION');
  expect(registration?.at(-1)).toMatchObject({
    customData: { developer_identity: app.read(app.select.user.customerId), http_referrer: params['~referring_link'] },
  });
});

it.each([
  { pressed: ELoginOptions.SIGNIN, form: { ...NEWCOMER, screen: 'signup' }, event: 'sign_up', registrations: 1 },
  {
    pressed: ELoginOptions.SIGNUP,
    form: { email: 'alex@example.com', password: 'sandbox', screen: 'signin' },
    event: 'login',
    registrations: 0,
  },
])('reports what the customer did on the provider’s page: $event after the button for "$pressed"', async (row) => {
  const app = await startApp();
  phone.signInForm = row.form;
  await app.dispatch(app.endpoints.getAuth.initiate({ loginOption: row.pressed }));
  await app.settled();
  expect(eventsNamed(row.event)).toHaveLength(1);
  const attributed = callsTo('attribution', 'logEvent').filter(([event]) => event === 'COMPLETE_REGISTRATION');
  expect(attributed).toHaveLength(row.registrations);
});

it('delays a modal while there is no navigator', async () => {
  const app = await startApp({ brand: 'ZAQ', restaurant: true });
  await authenticate(app, ELoginOptions.SIGNUP);
  expect(app.read(app.select.communicationModals.NKV_data)).toMatchObject({ shownSessionFlag: false });
  expect(app.read(app.select.communicationModals.NKV_customerModals)).toEqual({});
});

it.each([
  { option: ELoginOptions.SIGNUP, location: 'denied', push: 1, os: 'ios', stack: ['SHARE_LOCATION'] },
  { option: ELoginOptions.SIGNUP, location: 'granted', push: -1, os: 'ios', stack: ['REWARDS_PUSH_MODAL'] },
  { option: ELoginOptions.SIGNIN, location: 'denied', push: 0, os: 'ios', stack: ['APP_MENU_SCREEN'] },
  { option: ELoginOptions.SIGNIN, location: 'denied', push: 0, os: 'android', stack: ['REWARDS_PUSH_MODAL'] },
] as const)('Nobix after $option on $os, location $location, push $push, shows $stack', async (row) => {
  const app = await startApp({ brand: 'Nobix', keys: { PLATFORM_OS: row.os } });
  phone.permissions.location = row.location;
  phone.pushStatus = row.push;
  const navigator = simulateNavigator('APP_MENU_SCREEN');

  await authenticate(app, row.option);

  expect(navigator.names()).toEqual(['APP_TABS', ...row.stack]);
  expect(app.read(app.select.user.pushState)).toBe(row.push === 1 ? EPushState.ENABLED : undefined);
  expect(contentRequests(app)).toEqual([]);
});

it.each([
  { push: 1, os: 'ios', state: EPushState.DISABLED },
  // The system prompts again after the next sign-in, so the stored choice is reset.
  { push: 0, os: 'android', state: undefined },
] as const)(
  'with the notifications turned off, permission $push on $os, their state is $state after the next sign-in',
  async (row) => {
    const app = await startApp({ brand: 'Nobix', signedIn: true, keys: { PLATFORM_OS: row.os } });
    phone.pushStatus = row.push;
    app.dispatch(app.core.setPushState(EPushState.DISABLED));
    await app.dispatch(app.endpoints.logout.initiate());
    await authenticate(app, ELoginOptions.SIGNIN);
    expect(app.read(app.select.user.pushState)).toBe(row.state);
  },
);

it.each([
  [false, []],
  [true, [{ type: 'success', text1: expect.stringContaining('Alex') }]],
])('Nobix greets the customer by name only if the onboarding was shown before (%s)', async (isSeen, toasts) => {
  const app = await startApp({ brand: 'Nobix' });
  app.dispatch(app.slices.app.actions.setIsOnboardingShown(isSeen));
  await authenticate(app, ELoginOptions.SIGNIN);
  expect(phone.toasts).toMatchObject(toasts);
});

it('asks a customer without a phone number to complete the profile', async () => {
  const app = await startApp({ before: ({ flags }) => flags.setRemoteConfig({ promptProfileUpdateEnabled: true }) });
  const navigator = simulateNavigator();
  await authenticate(app, ELoginOptions.SIGNUP);
  expect(navigator.names()).toEqual(['APP_TABS', 'UPDATE_PROFILE_PROMPTS_STACK']);
});

it.each([
  ['Mervos', 'UPDATE_PROFILE_PROMPTS_STACK'],
  ['ZAQ', 'COMMUNICATION_MODAL'],
  ['Nobix', 'SHARE_LOCATION'],
] as const)('%s: %s is only shown after a running payment', async (brand, prompt) => {
  const app = await startApp({
    brand,
    restaurant: true,
    before: ({ flags }) => flags.setRemoteConfig({ promptProfileUpdateEnabled: brand === 'Mervos' }),
  });
  const navigator = simulateNavigator();
  phone.signInForm = NEWCOMER;
  const { setStage } = app.slices.payment.actions;
  app.dispatch(setStage('paying'));
  await app.dispatch(app.endpoints.getAuth.initiate({ loginOption: ELoginOptions.SIGNUP, originalRoute: 'Home' }));
  await app.settled();
  expect(navigator.names()).toEqual(['APP_TABS']);

  app.dispatch(setStage(undefined));
  await app.until(() => navigator.names().includes(prompt));
});

describe('the messages after a sign-in are shown one after the other', () => {
  it('at ZAQ: a message first, then what the profile lacks', async () => {
    const app = await startApp({
      brand: 'ZAQ',
      restaurant: true,
      before: ({ flags }) => flags.setRemoteConfig({ promptProfileUpdateEnabled: true }),
    });
    const navigator = simulateNavigator();
    await authenticate(app, ELoginOptions.SIGNUP);
    expect(navigator.names()).toEqual(['APP_TABS', 'COMMUNICATION_MODAL']);

    navigator.goBack();
    await app.until(() => navigator.names().length > 1);
    expect(navigator.names()).toEqual(['APP_TABS', 'UPDATE_PROFILE_PROMPTS_STACK']);
  });

  it('at Nobix: first the location, then notifications', async () => {
    const app = await startApp({ brand: 'Nobix', keys: { PLATFORM_OS: 'ios' } });
    phone.permissions.location = 'denied';
    phone.pushStatus = -1;
    const navigator = simulateNavigator('APP_MENU_SCREEN');
    await authenticate(app, ELoginOptions.SIGNUP);
    expect(navigator.names()).toEqual(['APP_TABS', 'SHARE_LOCATION']);

    navigator.goBack();
    await app.until(() => navigator.names().length > 1);
    expect(navigator.names()).toEqual(['APP_TABS', 'REWARDS_PUSH_MODAL']);
  });

  it('and a message that was never in front is shown later', async () => {
    const app = await startApp({ brand: 'ZAQ', restaurant: true });
    const navigator = simulateNavigator('CHECKOUT_STACK');
    await authenticate(app, ELoginOptions.SIGNUP);
    expect(navigator.names()).toEqual(['APP_TABS', 'CHECKOUT_STACK']);
    expect(app.read(app.select.communicationModals.NKV_customerModals)).toEqual({});

    await app.dispatch(app.endpoints.logout.initiate());
    navigator.goBack();
    await app.settled();
    expect(navigator.names()).toEqual(['APP_TABS']);
  });
});

it('shows the campaign that is valid now, even if another one comes first in the list', async () => {
  const campaign = (heading: string, month: string) => ({
    id: ECommunicationModalType.AdHoc,
    heading,
    priority: 99,
    dateRange: { startDate: `2026-${month}-01T00:00`, endDate: `2026-${month}-28T00:00` },
  });
  const items = [campaign('May is over', '05'), campaign('June is here', '06')];
  const before = ({ content }: App['sandbox']) => content.set({ communicationModals: { items } });
  const app = await startApp({ brand: 'ZAQ', before, restaurant: true });
  const navigator = simulateNavigator();

  await authenticate(app, ELoginOptions.SIGNIN);
  const [, message] = navigator.routes();
  const modalId = textAt(message, 'params', 'modalId');
  expect(app.read(app.select.communicationModals.NKV_getCommunicationModalById(modalId))?.heading).toBe('June is here');
});

it("after a sign-out, closes the customer's pages with everything that was typed there", async () => {
  const app = await startApp({ signedIn: true });
  const navigator = simulateNavigator('CHECKOUT_STACK', 'ACCOUNT_STACK', 'EDIT_CREDIT_CARD');
  await app.dispatch(app.endpoints.logout.initiate());
  expect(navigator.names()).toEqual(['APP_TABS', 'CHECKOUT_STACK']);
});

it.each([
  ['Mervos', 'GET /retrieveCustomerinfo'],
  ['ZAQ', 'GET /retrieveCustomerinfo'],
  ['ZAQ', 'GET /customer/account/rewards'],
  ['Nobix', 'GET /retrieveCustomerinfo'],
] as const)('%s: a sign-out during %s stops the remaining steps after the sign-in', async (brand, route) => {
  const before = ({ flags }: App['sandbox']) => flags.setRemoteConfig({ promptProfileUpdateEnabled: true });
  const app = await startApp({ brand, before, restaurant: true, keys: { MPARTICLE_ENABLED: 'true' } });
  const navigator = simulateNavigator();
  phone.signInForm = NEWCOMER;
  app.sandbox.faults.add(route, { isHeld: true });
  const signIn = app.dispatch(app.endpoints.getAuth.initiate({ loginOption: ELoginOptions.SIGNUP }));
  await app.until(() => app.sandbox.faults.heldCount());

  await app.dispatch(app.endpoints.logout.initiate());
  app.sandbox.faults.release();
  await signIn;
  await app.settled();

  expect(navigator.names()).toEqual(['APP_TABS']);
  expect(callsTo('customerData', 'login')).toEqual([]);
  expect(app.read(app.select.user.userDetails).firstName).toBeUndefined();
});

it.each([
  { problem: 'an address that is taken', form: { ...NEWCOMER, email: 'alex@example.com' }, toast: /already in use/ },
  { problem: 'a provider that is down', form: NEWCOMER, fault: 'POST /oidc/token', toast: /technical difficulties/ },
  { problem: 'a closed page', form: undefined },
])('if a sign-up fails with $problem, the toast is $toast', async ({ form, fault, toast }) => {
  const app = await startApp();
  phone.signInForm = form;
  if (fault) app.sandbox.faults.add(fault, { status: 503 });
  await app.dispatch(app.endpoints.getAuth.initiate({ loginOption: ELoginOptions.SIGNUP }));
  expect(phone.toasts).toMatchObject(toast ? [{ type: 'error', text1: expect.stringMatching(toast) }] : []);
});

it('tells the customer if the phone has no browser for the sign-in or sign-out', async () => {
  const app = await startApp();
  const signIn = () =>
    app.dispatch(app.endpoints.getAuth.initiate({ loginOption: ELoginOptions.SIGNIN, originalRoute: 'Home' }));
  phone.hasBrowser = false;
  await signIn();
  const toast = { type: 'error', text1: expect.stringContaining('browser') };
  expect(phone.toasts).toMatchObject([toast]);

  phone.hasBrowser = true;
  await signIn();
  phone.hasBrowser = false;
  await app.dispatch(app.endpoints.logout.initiate());
  expect(phone.toasts).toMatchObject([toast, toast]);
  expect(app.read(app.select.user.isLoggedIn)).toBe(false);
});
