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
  test('the back end gets all of them, its content no token, and outside services none', async () => {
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
    ['the general time-out', { isHeld: true }, { apiCallTimeout: '50', apiCallRetries: 1 }, 'TIMEOUT_ERROR', 2],
    ['an unreadable answer', { status: 200, body: '<html>' }, {}, 'PARSING_ERROR', 4],
  ] as const)('%s', async (_, fault, config, status, timesSent) => {
    const visit = await visitSandbox({ config: { apiCallRetries: 3, ...config } });
    visit.sandbox.faults.add(BANNER, { ...fault, times: 9 });
    // On a busy machine a request can time out before the sandbox has seen it.
    const sent = jest.spyOn(globalThis, 'fetch');

    expect((await readBanner(visit)).error).toMatchObject({ status });
    expect(sent).toHaveBeenCalledTimes(timesSent);
  });

  test.each([
    ['plain words', 'Updated successfully', undefined, 1],
    ['a refusal', '{"success":false}', 400, 1],
    ["a hotel's sign-in page", '<!doctype html><title>Welcome</title>', 'PARSING_ERROR', 3],
  ])('%s after a change of which nobody reads the answer', async (_, body, status, timesSent) => {
    const visit = await visitSandbox({ config: { apiCallRetries: 2 } });
    await visit.signIn();
    visit.sandbox.faults.add('PATCH', { garbled: { body }, times: 9 });
    const { error } = await visit.dispatch(visit.endpoints.patchActivateOffer.initiate({ offerId: 'set-price' }));
    expect(fieldAt(error, 'status')).toBe(status);
    expect(visit.sandbox.requests('PATCH')).toHaveLength(timesSent);
  });

  test('what was being read when the phone fell asleep is read again after the return', async () => {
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
  ])('a purchase that lacked a token when the phone fell asleep, $minutes minutes later', async (sleep) => {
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
  });

  test('the waits grow by one delay each time, and a success ends them', async () => {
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
  ])('a $status to be repeated after "$retryAfter" is sent $timesSent times', async (row) => {
    const { status, retryAfter, timesSent } = row;
    const visit = await visitSandbox();
    visit.sandbox.faults.add(BANNER, { status, headers: { 'retry-after': retryAfter } });

    expect((await readBanner(visit)).isSuccess).toBe(timesSent > 1);
    expect(visit.sandbox.requests(BANNER)).toHaveLength(timesSent);
  });

  test('while a service is down, each further call is sent once, until one is answered', async () => {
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

  test('a call without an answer says nothing of the service: after a dead spot, calls are repeated as before', async () => {
    const visit = await visitSandbox({ config: { apiCallTimeout: '50', apiCallRetries: 1 } });
    visit.sandbox.faults.add(BANNER, { isHeld: true, times: 9 });
    const sent = jest.spyOn(globalThis, 'fetch');

    for (const timesSent of [2, 4]) {
      expect((await readBanner(visit)).error).toMatchObject({ status: 'TIMEOUT_ERROR' });
      expect(sent).toHaveBeenCalledTimes(timesSent);
    }
  });
});

describe('a challenge', () => {
  test('that is solved is followed by one repeat', async () => {
    const visit = await visitSandbox({ config: withBotDefence });
    visit.sandbox.faults.challenge();

    expect((await readBanner(visit)).isSuccess).toBe(true);
    expect(visit.statusesOf(BANNER)).toEqual([403, 200]);
  });

  test.each([
    ['is not solved', async () => 'false', [403]],
    ['cannot be shown', () => Promise.reject(new Error('no window')), [403]],
    ['comes again', async () => 'solved', [403, 403]],
  ])('that %s leaves the refusal', async (_, processCaptcha, statuses) => {
    const visit = await visitSandbox({ config: { processCaptcha } });
    visit.sandbox.faults.challenge();

    expect((await readBanner(visit)).error).toMatchObject({ status: 403 });
    expect(visit.statusesOf(BANNER)).toEqual(statuses);
  });
});

describe('a refused token', () => {
  test('is tried once more, and a success then signs nobody out', async () => {
    const visit = await visitSandbox();
    await visit.signIn();
    visit.sandbox.faults.add(CARDS, { status: 401 });

    expect((await readCards(visit)).isSuccess).toBe(true);
    expect(visit.getState().userData.isLoggedIn).toBe(true);
  });

  test('is renewed once for all calls when the provider has changed its keys', async () => {
    const visit = await visitSandbox();
    await visit.signIn();
    const renewals = () => visit.sandbox.requests('POST /oidc/token').length;
    const before = renewals();
    visit.sandbox.accounts.changeKeys();

    const answers = await Promise.all([readCards(visit), visit.dispatch(visit.endpoints.getOrders.initiate())]);
    expect(answers.map(({ error }) => error)).toEqual([undefined, undefined]);
    expect(renewals()).toBe(before + 1);
  });

  test('that the provider can’t renew now only fails the calls, until it can', async () => {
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
    ['refuses the small question', 403, true],
    ['gets too many calls', 429, true],
    ['fails at the small question', 500, true],
    ['can’t be reached by its gateway', 503, false],
  ])(
    'that the provider can’t renew, while the back end %s (%i), leaves guests able to order: %s',
    async (_, status, can) => {
      const visit = await visitSandbox();
      await visit.signIn();
      visit.sandbox.accounts.changeKeys();
      visit.sandbox.faults.add('POST /oidc/token', { status: 503, times: 9 });
      visit.sandbox.faults.add('GET /appVersion', { status, times: 9 });

      await readCards(visit);
      expect(coreSelect.user.canContinueAsGuest(visit.getState())).toBe(can);
    },
  );

  test('twice signs the customer out once, however many calls were refused, and opens the sign-in', async () => {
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

  test('that was missing signs out whoever seems signed in, and so leads on', async () => {
    const visit = await visitSandbox();
    await visit.signIn();
    phone.signInForm = undefined;
    // As from a provider that gives no refresh token.
    phone.secrets.set('credentials', JSON.stringify({ accessToken: 'old', expiresAt: 0 }));
    expect((await readCards(visit)).error).toMatchObject({ status: 401, isSignedOut: true });
    await visit.until(() => visit.actions.some(authInit.match));
    expect(visit.getState().userData.isLoggedIn).toBe(false);
  });

  test('of a guest signs nobody out', async () => {
    const visit = await visitSandbox();
    const { error } = await readCards(visit);
    expect(error).toMatchObject({ status: 401 });
    expect(error).not.toHaveProperty('isSignedOut');
    await visit.settled();
    expect(visit.actions.some(authInit.match)).toBe(false);
  });

  test.each([
    ['online fails as a refusal and signs out', true, 401],
    ['offline only fails the call', false, 'FETCH_ERROR'],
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

test('a mistake of ours in reading an answer only fails the call, and is not reported as the server’s', async () => {
  const visit = await visitSandbox();
  // Our readers call themselves for each level, and run out of stack.
  const body = '['.repeat(99_999) + ']'.repeat(99_999);
  for (const [status, error] of [[400, 400] as const, [200, 'PARSING_ERROR'] as const]) {
    visit.sandbox.faults.add(BANNER, { garbled: { status, body }, times: 4 });
    expect((await readBanner(visit)).error).toMatchObject({ status: error });
    visit.sandbox.faults.clear();
  }
  const reports = callsTo('monitoring').map((report) => JSON.stringify(report));
  expect(reports).toEqual([expect.stringMatching(/answer_reader_failed.*dropNullMembers/)]);
});

test('an id from outside cannot lead to another address', async () => {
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
