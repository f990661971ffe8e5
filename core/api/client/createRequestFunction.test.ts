import { botDefence } from '@corvane/platform';
import { callsTo, phone } from '@corvane/platform/testing';
import { AccountType } from '../../domain/enums/payments';
import { fieldAt } from '../../rules/values/isRecord';
import { coreSelect } from '../../select/coreSelect';
import { authInit, logoutSuccess, saveLastSuccessfulTokenRetrievalTimeStamp } from '../../store/actions/auth';
import { type Visit, visitSandbox } from '../../testing/visitSandbox';
import { pause } from './pause';

const BANNER = 'GET /contentful/alert-banner-data';
const CARDS = 'GET /wallet/cards';
const BACK_END_HEADERS = [
  'authorization',
  'brandid',
  'channel-id',
  'corv-api-key',
  'corv-channel',
  'session-id',
  'x-bot-proof',
];

const withBotDefence = {
  getExtraHeaders: async () => JSON.parse(await botDefence.getHTTPHeaders()),
  processCaptcha: (data: unknown, status: number, url: string) =>
    botDefence.handleResponse(JSON.stringify(data), status, url),
};

const readBanner = ({ dispatch, endpoints }: Visit) => dispatch(endpoints.getAlertBanner.initiate());
const readCards = ({ dispatch, endpoints }: Visit) => dispatch(endpoints.getUserPaymentCards.initiate());

afterEach(() => jest.restoreAllMocks());

describe('headers', () => {
  test('are all sent to the back end, without a token for content, and not to other services', async () => {
    const visit = await visitSandbox({ config: withBotDefence });
    const { sandbox, dispatch, endpoints } = visit;
    await visit.signIn();
    await readCards(visit).unwrap();
    await dispatch(endpoints.getAssembledData.initiate({ isLoggedIn: true })).unwrap();
    await dispatch(endpoints.getSearchedPlaceSuggestions.initiate('main')).unwrap();
    await dispatch(endpoints.resetPassword.initiate({ email: 'alex@example.com' })).unwrap();

    const sentTo = (part: string) => {
      const request = sandbox.requests().find(({ url }) => url.includes(part));
      return request && BACK_END_HEADERS.filter((name) => name in request.headers);
    };
    expect(sentTo('/wallet/cards')).toEqual(BACK_END_HEADERS);
    expect(sentTo('/get-mobile-content-data')).toEqual(BACK_END_HEADERS.slice(1));
    expect(sentTo('/autocomplete')).toEqual([]);
    expect(sentTo('/change_password')).toEqual([]);
    expect(visit.actions.filter(saveLastSuccessfulTokenRetrievalTimeStamp.match)).toHaveLength(1);
  });

  test('failing hooks do not fail a request', async () => {
    const fail = () => {
      throw new Error('broken');
    };
    const visit = await visitSandbox({ config: { getExtraHeaders: async () => fail(), logOnResponse: fail } });
    expect((await readBanner(visit)).isSuccess).toBe(true);
  });
});

describe('retries', () => {
  test.each([
    ['a server error', { status: 500 }, {}, 500, 4],
    ['a server error without a usable retry setting', { status: 500 }, { apiCallRetries: 'often' }, 500, 4],
    ['a server error with retries off', { status: 500 }, { apiCallRetries: '0' }, 500, 1],
    ['not found', { status: 404 }, {}, 404, 1],
    ['a restricted region', { status: 451, body: 'Geo restricted' }, {}, 451, 1],
    ['a broken connection', { breakOff: 'after' }, {}, 'FETCH_ERROR', 1],
    ['the general timeout', { isHeld: true }, { apiCallTimeout: '50', apiCallRetries: 1 }, 'TIMEOUT_ERROR', 2],
    ['an unreadable response', { status: 200, body: '<html>' }, {}, 'PARSING_ERROR', 4],
  ] as const)('%s', async (_, fault, config, status, timesSent) => {
    const visit = await visitSandbox({ config: { apiCallRetries: 3, ...config } });
    visit.sandbox.faults.add(BANNER, { ...fault, times: 9 });
    // Count the calls of `fetch`, because on a busy machine a request can time out before it reaches the sandbox.
    const sent = jest.spyOn(globalThis, 'fetch');

    expect((await readBanner(visit)).error).toMatchObject({ status });
    expect(sent).toHaveBeenCalledTimes(timesSent);
  });

  test.each([
    ['plain text', 'Updated successfully', undefined, 1],
    ['a reported failure', '{"success":false}', 400, 1],
    ['the login page of a public Wi-Fi', '<!doctype html><title>Welcome</title>', 'PARSING_ERROR', 3],
  ])('%s as the response to a change that only needs to be confirmed', async (_, body, status, timesSent) => {
    const visit = await visitSandbox({ config: { apiCallRetries: 2 } });
    await visit.signIn();
    visit.sandbox.faults.add('PATCH', { garbled: { body }, times: 9 });
    const { error } = await visit.dispatch(visit.endpoints.patchActivateOffer.initiate({ offerId: 'set-price' }));
    expect(fieldAt(error, 'status')).toBe(status);
    expect(visit.sandbox.requests('PATCH')).toHaveLength(timesSent);
  });

  test('a GET that is lost when the phone falls asleep is sent again when the customer comes back', async () => {
    const visit = await visitSandbox();
    visit.sandbox.faults.add(BANNER, { isHeld: true, breakOff: 'after' });
    const banner = readBanner(visit);
    while (!visit.sandbox.faults.heldCount()) await pause(5);
    phone.setAppState('background');
    phone.setAppState('active');
    visit.sandbox.faults.release();

    expect((await banner).isSuccess).toBe(true);
  });

  test.each([
    { minutes: 10, timesSent: 1 },
    { minutes: 180, timesSent: 0 },
  ])(
    'a purchase that waits for a token while the phone sleeps for $minutes minutes is sent $timesSent times',
    async (sleep) => {
      const visit = await visitSandbox();
      await visit.signIn();
      const credentials = JSON.parse(phone.secrets.get('credentials') ?? '');
      phone.secrets.set('credentials', JSON.stringify({ ...credentials, expiresAt: 0 }));
      visit.sandbox.faults.add('POST /oidc/token', { isHeld: true, breakOff: 'before' });
      const reload = { payments: [], giftCard: { number: '1' }, shownBalance: 0 };
      const purchase = visit.dispatch(visit.endpoints.reloadGiftCard.initiate(reload));
      while (!visit.sandbox.faults.heldCount()) await pause(5);
      phone.setAppState('background');
      jest.spyOn(Date, 'now').mockReturnValue(Date.now() + sleep.minutes * 60_000);
      phone.setAppState('active');
      visit.sandbox.faults.release();
      await purchase;

      expect(visit.sandbox.requests('POST /gift-card/reload')).toHaveLength(sleep.timesSent);
    },
  );

  test('the pauses grow by one delay each time, and a success ends them', async () => {
    const visit = await visitSandbox({ config: { apiCallRetries: 5, apiCallDelay: '37' } });
    visit.sandbox.faults.add(BANNER, { status: 503, times: 3 });
    const timers = jest.spyOn(globalThis, 'setTimeout');
    jest.spyOn(Math, 'random').mockReturnValue(0.5);

    expect((await readBanner(visit)).isSuccess).toBe(true);
    expect(timers.mock.calls.map(([, ms = 0]) => ms).filter((ms) => ms > 0 && ms % 37 === 0)).toEqual([37, 74, 111]);
  });

  test.each([
    { status: 429, retryAfter: '120', timesSent: 1 },
    { status: 429, retryAfter: '', timesSent: 1 },
    { status: 503, retryAfter: 'Wed, 10 Jun 2099 17:00:00 GMT', timesSent: 1 },
    { status: 503, retryAfter: '0', timesSent: 2 },
  ])('a request that fails with $status and retry-after "$retryAfter" is sent $timesSent times', async (row) => {
    const { status, retryAfter, timesSent } = row;
    const visit = await visitSandbox();
    visit.sandbox.faults.add(BANNER, { status, headers: { 'retry-after': retryAfter } });

    expect((await readBanner(visit)).isSuccess).toBe(timesSent > 1);
    expect(visit.sandbox.requests(BANNER)).toHaveLength(timesSent);
  });

  test('while a service is down, there are no retries until a call succeeds', async () => {
    const visit = await visitSandbox({ config: { apiCallRetries: 3 } });
    const timesSent = async () => {
      const before = visit.sandbox.requests(BANNER).length;
      await visit.dispatch(visit.endpoints.getAlertBanner.initiate(undefined, { forceRefetch: true }));
      return visit.sandbox.requests(BANNER).length - before;
    };
    visit.sandbox.faults.add(BANNER, { status: 503, times: 5 });

    expect([await timesSent(), await timesSent(), await timesSent()]).toEqual([4, 1, 1]);
    visit.sandbox.faults.add(BANNER, { status: 503 });
    expect(await timesSent()).toBe(2);
  });

  test('a service does not count as down if no response comes, so calls are still retried', async () => {
    const visit = await visitSandbox({ config: { apiCallTimeout: '50', apiCallRetries: 1 } });
    visit.sandbox.faults.add(BANNER, { isHeld: true, times: 9 });
    const sent = jest.spyOn(globalThis, 'fetch');

    for (const timesSent of [2, 4]) {
      expect((await readBanner(visit)).error).toMatchObject({ status: 'TIMEOUT_ERROR' });
      expect(sent).toHaveBeenCalledTimes(timesSent);
    }
  });
});

describe('a bot challenge', () => {
  test('that is solved is followed by one retry', async () => {
    const visit = await visitSandbox({ config: withBotDefence });
    visit.sandbox.faults.challenge();

    expect((await readBanner(visit)).isSuccess).toBe(true);
    expect(visit.statusesOf(BANNER)).toEqual([403, 200]);
  });

  test.each([
    ['is not solved', async () => 'false', [403]],
    ['cannot be shown', () => Promise.reject(new Error('no window')), [403]],
    ['is repeated', async () => 'solved', [403, 403]],
  ])('that %s fails the call with 403', async (_, processCaptcha, statuses) => {
    const visit = await visitSandbox({ config: { processCaptcha } });
    visit.sandbox.faults.challenge();

    expect((await readBanner(visit)).error).toMatchObject({ status: 403 });
    expect(visit.statusesOf(BANNER)).toEqual(statuses);
  });
});

describe('a rejected token', () => {
  test('is sent again, and after a success the customer stays signed in', async () => {
    const visit = await visitSandbox();
    await visit.signIn();
    visit.sandbox.faults.add(CARDS, { status: 401 });

    expect((await readCards(visit)).isSuccess).toBe(true);
    expect(visit.getState().userData.isLoggedIn).toBe(true);
  });

  test('is renewed once for all calls after the identity provider has changed its keys', async () => {
    const visit = await visitSandbox();
    await visit.signIn();
    const renewals = () => visit.sandbox.requests('POST /oidc/token').length;
    const before = renewals();
    visit.sandbox.accounts.changeKeys();

    const answers = await Promise.all([readCards(visit), visit.dispatch(visit.endpoints.getOrders.initiate())]);
    expect(answers.map(({ error }) => error)).toEqual([undefined, undefined]);
    expect(renewals()).toBe(before + 1);
  });

  test('fails the calls while the identity provider is down, but the customer stays signed in', async () => {
    const visit = await visitSandbox();
    await visit.signIn();
    const isNamed = () => coreSelect.user.isSignInUnconfirmed(visit.getState());
    visit.sandbox.accounts.changeKeys();
    visit.sandbox.faults.add('POST /oidc/token', { status: 503, times: 9 });

    const { error } = await readCards(visit);
    expect(error).toMatchObject({ isUnsent: true, isSignInUnconfirmed: true });
    expect([visit.getState().userData.isLoggedIn, isNamed()]).toEqual([true, true]);

    visit.sandbox.faults.clear();
    expect((await readCards(visit)).isSuccess).toBe(true);
    expect(isNamed()).toBe(false);
  });

  test.each([
    ['rejects the check', 403, true],
    ['gets too many requests', 429, true],
    ['fails during the check', 500, true],
    ['can’t be reached by the gateway', 503, false],
  ])('cannot be renewed while the back end %s (%i): ordering as a guest is offered: %s', async (_, status, can) => {
    const visit = await visitSandbox();
    await visit.signIn();
    visit.sandbox.accounts.changeKeys();
    visit.sandbox.faults.add('POST /oidc/token', { status: 503, times: 9 });
    visit.sandbox.faults.add('GET /appVersion', { status, times: 9 });

    await readCards(visit);
    expect(coreSelect.user.canContinueAsGuest(visit.getState())).toBe(can);
  });

  test('that is rejected again after its renewal signs the customer out once for all calls, and opens the sign-in', async () => {
    const visit = await visitSandbox();
    await visit.signIn();
    phone.signInForm = undefined;
    visit.sandbox.faults.add(CARDS, { status: 401, times: 2 });
    visit.sandbox.faults.add(BANNER, { status: 401, times: 2 });

    const results = await Promise.all([readCards(visit), readBanner(visit)]);
    await visit.until(() => visit.actions.some(authInit.match));
    await visit.settled();

    expect(results[1].error).toMatchObject({ status: 401, isSignedOut: true });
    expect(visit.actions.filter(logoutSuccess.match)).toHaveLength(1);
    expect(visit.getState().userData.isLoggedIn).toBe(false);
    expect(phone.secrets.has('credentials')).toBe(false);
  });

  test('that is expired and can’t be renewed signs the customer out', async () => {
    const visit = await visitSandbox();
    await visit.signIn();
    phone.signInForm = undefined;
    // Some providers send no refresh token.
    phone.secrets.set('credentials', JSON.stringify({ accessToken: 'old', expiresAt: 0 }));
    expect((await readCards(visit)).error).toMatchObject({ status: 401, isSignedOut: true });
    await visit.until(() => visit.actions.some(authInit.match));
    expect(visit.getState().userData.isLoggedIn).toBe(false);
  });

  test('is no reason for a sign-out if the customer is a guest', async () => {
    const visit = await visitSandbox();
    const { error } = await readCards(visit);
    expect(error).toMatchObject({ status: 401 });
    expect(error).not.toHaveProperty('isSignedOut');
    await visit.settled();
    expect(visit.actions.some(authInit.match)).toBe(false);
  });

  test.each([
    ['the phone is online signs the customer out', true, 401],
    ['the phone is offline only fails the call', false, 'FETCH_ERROR'],
  ])('that cannot be renewed while %s', async (_, isOnline, status) => {
    const visit = await visitSandbox();
    await visit.signIn();
    phone.secrets.set('credentials', JSON.stringify({ accessToken: 'old', refreshToken: 'spent', expiresAt: 0 }));
    Object.assign(phone, { isOnline, signInForm: undefined });

    expect((await readBanner(visit)).error).toMatchObject({ status });
    if (isOnline) await visit.until(() => visit.actions.some(authInit.match));
    await visit.settled();

    expect(visit.sandbox.requests(BANNER)).toEqual([]);
    expect(visit.getState().userData.isLoggedIn).toBe(!isOnline);
  });
});

test('a bug in the app’s parsers only fails the call, and is not reported as a server error', async () => {
  const visit = await visitSandbox();
  // The parsers are recursive, so a body with so many levels overflows the stack.
  const body = '['.repeat(99_999) + ']'.repeat(99_999);
  for (const [status, error] of [[400, 400] as const, [200, 'PARSING_ERROR'] as const]) {
    visit.sandbox.faults.add(BANNER, { garbled: { status, body }, times: 4 });
    expect((await readBanner(visit)).error).toMatchObject({ status: error });
    visit.sandbox.faults.clear();
  }
  const reports = callsTo('monitoring').map((report) => JSON.stringify(report));
  expect(reports).toEqual([expect.stringMatching(/answer_reader_failed.*dropNullMembers/)]);
});

test('an id from outside cannot lead to another endpoint', async () => {
  const { sandbox, dispatch, endpoints } = await visitSandbox();
  for (const locationId of ['../wallet/cards?x=#', '..']) {
    expect((await dispatch(endpoints.getStoreDetailsById.initiate({ locationId }))).isError).toBe(true);
  }
  expect(sandbox.requests().map(({ url }) => url)).toEqual([
    '/api/stores/..%2Fwallet%2Fcards%3Fx%3D%23/details?brand=MERVOS',
  ]);
});

test('no token, card number, key or position reaches a log', async () => {
  const addresses: string[] = [];
  const config = {
    googleApiKey: 'maps-secret',
    logOnResponse: (_data: unknown, _status: number, url: string) => addresses.push(url),
  };
  const visit = await visitSandbox({ config });
  const { sandbox, dispatch, endpoints } = visit;
  phone.permissions.location = 'granted';
  const cardToken = '6006491234567890';
  await visit.signIn();
  const { accessToken, idToken, refreshToken } = JSON.parse(phone.secrets.get('credentials') ?? '');
  phone.signInForm = undefined;

  await dispatch(endpoints.getStoreList.initiate({ lat: 41.8837, long: -87.6324 })).unwrap();
  await dispatch(endpoints.getPlaceLocationDetails.initiate({ latitude: 41.8837, longitude: -87.6324 }));
  sandbox.faults.add('DELETE /wallet', { status: 200, body: `<p>${cardToken} of ${accessToken}`, times: 9 });
  await dispatch(endpoints.removeUserPaymentCard.initiate({ cardToken, accountType: AccountType.GIFT_CARD }));
  sandbox.faults.clear();
  sandbox.faults.add('DELETE /wallet', { status: 401, times: 2 });
  await dispatch(endpoints.removeUserPaymentCard.initiate({ cardToken, accountType: AccountType.GIFT_CARD }));
  await visit.until(() => visit.actions.some(authInit.match));
  await visit.settled();

  const crashes = callsTo('crashReports').flatMap((parts) => parts.map((part) => `${part} ${fieldAt(part, 'stack')}`));
  const logs = JSON.stringify([addresses, callsTo('monitoring'), crashes]);
  expect(logs).toContain('unreadable_answer');
  expect(logs).toMatch(/USER_LOGGED_OUT_BY_SYSTEM.*\/wallet\/cards\/\*\*\*/);
  for (const secret of [accessToken, idToken, refreshToken, cardToken, 'maps-secret', '41.88', '87.63']) {
    expect(logs).not.toContain(secret);
  }
  expect(JSON.stringify(visit.actions.map(({ meta }) => meta))).not.toContain(accessToken);
});
