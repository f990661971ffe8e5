import { createIdentityClient } from '@corvane/platform';
import { callsTo, phone } from '@corvane/platform/testing';
import { ELoginOptions } from '../../domain/enums/account';
import { coreSelect } from '../../select/coreSelect';
import { aCoreConfig } from '../../testing/aCoreConfig';
import { createTestStore } from '../../testing/createTestStore';
import { visitSandbox } from '../../testing/visitSandbox';
import { removeOldCredentialsOnFirstLaunch } from './credentials';

const logged = () => JSON.stringify(callsTo('monitoring'));

afterEach(() => jest.restoreAllMocks());

test('a sign-up opens the sign-up page, is reported, and stores the profile', async () => {
  const logOnSignIn = { accountCreation: jest.fn(), onFailure: jest.fn() };
  const { dispatch, endpoints, getState } = await visitSandbox({
    config: { logOnSignIn, shouldLogAccountCreationOnSignUp: true },
  });
  phone.signInForm = { email: 'noa@example.com', password: 'secret', firstName: 'Noa', lastName: 'Lind' };

  await dispatch(endpoints.getAuth.initiate({ loginOption: ELoginOptions.SIGNUP, originalRoute: 'BAG' })).unwrap();

  expect(getState().userData).toMatchObject({ isLoggedIn: true, userDetails: { firstName: 'Noa', phones: [] } });
  expect(logOnSignIn.accountCreation).toHaveBeenCalledWith('BAG');
  expect(logOnSignIn.onFailure).not.toHaveBeenCalled();
  expect(logged()).toMatch(/isAccessTokenValid":true.*USER_SIGN_UP/);
});

test.each([
  {
    when: 'the page is closed',
    form: undefined,
    error: { code: 'USER_CANCELLED' },
    isLogged: false,
    isLoggedIn: false,
  },
  {
    when: 'the provider is down',
    fault: 'POST /oidc/token',
    error: { status: 'CUSTOM_ERROR' },
    isLogged: true,
    isLoggedIn: false,
  },
  {
    when: 'the profile cannot be loaded',
    fault: 'GET /retrieveCustomerinfo',
    error: { status: 404 },
    isLogged: false,
    isLoggedIn: true,
  },
])('a sign-in fails when $when', async ({ fault, error, isLogged, isLoggedIn }) => {
  const logOnSignIn = { accountCreation: jest.fn(), onFailure: jest.fn() };
  const { sandbox, dispatch, endpoints, getState, settled } = await visitSandbox({ config: { logOnSignIn } });
  if (fault) sandbox.faults.add(fault, { status: 404, body: { error: 'server_error' } });
  else phone.signInForm = undefined;

  await dispatch(endpoints.getAuth.initiate({ originalRoute: 'HOME' }));
  await settled();

  expect(logOnSignIn.onFailure).toHaveBeenCalledWith(false, expect.objectContaining(error), 'HOME');
  expect(logged().includes('AUTH_ERROR')).toBe(isLogged);
  expect(getState().userData.isLoggedIn).toBe(isLoggedIn);
});

test('a sign-in loads the profile again as often as the customer chooses to try again', async () => {
  const offerToReadProfileAgain = jest.fn(async () => true);
  const { sandbox, dispatch, endpoints } = await visitSandbox({ config: { offerToReadProfileAgain } });
  sandbox.faults.add('GET /retrieveCustomerinfo', { status: 404, times: 2 });

  const { userData } = await dispatch(endpoints.getAuth.initiate(undefined)).unwrap();
  expect([userData.firstName, offerToReadProfileAgain.mock.calls.length]).toEqual(['Alex', 2]);
});

test('the check at the app’s start loads the profile only if the customer is still signed in', async () => {
  const { dispatch, endpoints, signIn } = await visitSandbox();
  expect(await dispatch(endpoints.checkAuth.initiate()).unwrap()).toBe(false);
  await signIn();

  const restarted = createTestStore();
  expect(await restarted.dispatch(restarted.endpoints.checkAuth.initiate()).unwrap()).toBe(true);
  await restarted.settled();
  expect(restarted.getState().userData.userDetails.firstName).toBe('Alex');
});

test.each([
  ['are cleared on iOS', true, false],
  ['stay on Android', false, true],
])('credentials from an earlier installation %s', async (_, isOnIos, areKept) => {
  await (await visitSandbox()).signIn();
  const identity = createIdentityClient({ domain: aCoreConfig().auth0Domain, clientId: aCoreConfig().auth0ClientId });

  await removeOldCredentialsOnFirstLaunch(createTestStore(), identity, isOnIos);
  expect(phone.secrets.has('credentials')).toBe(areKept);
});

describe.each(['logout', 'deleteAccount'] as const)('%s', (name) => {
  test('removes all data of the customer, and ignores responses that arrive later', async () => {
    const analytics = jest.fn();
    const { sandbox, dispatch, endpoints, getState, signIn, settled, until } = await visitSandbox({
      config: { logOnLogout: { analytics } },
    });
    const { userData } = await signIn();
    await dispatch(endpoints.getUserInfo.initiate()).unwrap();
    await dispatch(endpoints.getOrders.initiate()).unwrap();
    for (const route of ['GET /wallet/cards', 'GET /order/history']) sandbox.faults.add(route, { isHeld: true });
    const late = [dispatch(endpoints.getUserPaymentCards.initiate()), dispatch(endpoints.getOrders.initiate())];
    await until(() => sandbox.requests('GET /wallet/cards').length && sandbox.requests('GET /order/history')[1]);

    await dispatch(endpoints[name].initiate()).unwrap();
    sandbox.faults.release();
    await Promise.all(late);
    await settled();
    expect(getState().userData.userDetails.creditCards).toBeUndefined();
    expect(coreSelect.order.list(getState())).toEqual([]);
    expect(analytics.mock.calls).toEqual(name === 'logout' ? [[userData.customerId, 'Logout']] : []);

    await signIn('sam@example.com');
    expect((await dispatch(endpoints.getUserInfo.initiate()).unwrap()).firstName).toBe('Sam');
  });

  test('removes the customer’s data before the identity provider responds', async () => {
    const { sandbox, dispatch, endpoints, getState, signIn, until } = await visitSandbox();
    await signIn();
    sandbox.faults.add('GET /oidc/session/end', { isHeld: true });

    const leaving = dispatch(endpoints[name].initiate());
    await until(() => sandbox.faults.heldCount());
    expect(getState().userData.isLoggedIn).toBe(false);
    expect(getState().userData.userDetails.firstName).toBeUndefined();
    expect(phone.secrets.has('credentials')).toBe(false);

    sandbox.faults.release();
    await leaving.unwrap();
  });

  test('signs out even if the credentials cannot be cleared, and fails then', async () => {
    const { dispatch, endpoints, getState, signIn } = await visitSandbox();
    const { customerId } = (await signIn()).userData;
    await dispatch(endpoints.getOrders.initiate()).unwrap();
    jest.spyOn(phone.secrets, 'delete').mockImplementation(() => {
      throw new Error('The keystore is locked');
    });

    expect((await dispatch(endpoints[name].initiate())).error).toMatchObject({ message: 'The keystore is locked' });
    expect(getState().userData.isLoggedIn).toBe(false);
    expect(getState().userData.authorizedUsers).toEqual(name === 'logout' ? [customerId] : []);
    expect(coreSelect.order.list(getState())).toEqual([]);
    expect(logged()).toContain('CLEAR_CREDENTIALS_ERROR');
  });
});

test('if guests have rewards, a visible list is refetched for the guest after a sign-out', async () => {
  const { sandbox, dispatch, endpoints, signIn, settled } = await visitSandbox({
    config: { shouldFetchGuestRewardsOnLogout: true },
  });
  await signIn();
  await dispatch(endpoints.getUserRewards.initiate()).unwrap();

  await dispatch(endpoints.logout.initiate()).unwrap();
  await settled();
  const reads = sandbox.requests('GET /customer/account/rewards');
  expect(reads.map(({ headers }) => 'authorization' in headers)).toEqual([true, false]);
});

test('rewards and profile changes that arrive after a sign-out are ignored', async () => {
  const { sandbox, dispatch, endpoints, getState, signIn, settled, until } = await visitSandbox({
    config: { shouldFetchGuestRewardsOnLogout: true },
  });
  await signIn();
  const routes = ['PUT /customerInfo', 'GET /customer/account/rewards'];
  for (const route of routes) sandbox.faults.add(route, { isHeld: true });
  const late = [
    dispatch(endpoints.updateUserInfo.initiate({ payload: {} })),
    dispatch(endpoints.getUserRewards.initiate(undefined, { subscribe: false })),
  ];
  await until(() => routes.every((route) => sandbox.requests(route).length));

  await dispatch(endpoints.logout.initiate()).unwrap();
  sandbox.faults.release();
  await Promise.all(late);
  await settled();
  expect(getState().userData.userDetails.firstName).toBeUndefined();
  expect(JSON.stringify(getState().userData.userRewards)).not.toContain('alex');
});
