import { loadAs } from '../../testing/loadAs';
import { buildValues } from '../build/buildValues';
import { phone } from '../testing/phone';
import { createIdentityClient } from './createIdentityClient';
import { decodeToken } from './decodeToken';

const PARAMETERS = { scope: 'openid offline_access email profile', connection: 'test', audience: 'mobile-exp-api' };
const SIGN_UP = { ...PARAMETERS, additionalParameters: { screen_hint: 'signup' } };
const LONGER_THAN_A_TOKEN = 7200;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
});

afterEach(() => jest.useRealTimers());

const aClient = () => createIdentityClient({ domain: `${buildValues.AUTH0_DOMAIN}`, clientId: 'mervos' });

async function aSignedInClient() {
  const client = aClient();
  await client.saveCredentials(await client.authorize(PARAMETERS, { ephemeralSession: true }));
  return client;
}

test('a sign-in returns a token that the back end accepts, and is stored only in the secure storage', async () => {
  const { accessToken } = await (await aSignedInClient()).getCredentials(100);

  expect((await sandbox.accounts.ownerOfToken(accessToken))?.email).toBe('alex@example.com');
  expect(await aClient().hasValidCredentials(100)).toBe(true);
  expect(JSON.stringify([...phone.keyValues, ...phone.files])).not.toContain(accessToken);
});

/** Including the request of the sign-in. */
const tokenRequests = () => sandbox.requests('POST /oidc/token').length;
const nextTokenRequest = async (count: number) => {
  while (tokenRequests() < count) await new Promise(setImmediate);
};

test('a refresh token is sent only once, even if the renewal takes longer than any caller waits', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const client = await aSignedInClient();
  const before = tokenRequests();
  const renew = () => client.getCredentials(LONGER_THAN_A_TOKEN);
  sandbox.faults.add('POST /oidc/token', { isHeld: true });

  const impatient = Promise.allSettled([renew(), renew()]);
  await nextTokenRequest(before + 1);
  jest.advanceTimersByTime(10_000);
  expect(await impatient).toMatchObject([1, 2].map(() => ({ reason: { code: 'PROVIDER_UNREACHABLE' } })));

  // The provider's sign-out page couldn't load now, so it must not open.
  await client.clearSession();
  expect(sandbox.requests('GET /oidc/session/end')).toEqual([]);

  const later = renew();
  await new Promise(setImmediate);
  sandbox.faults.release();
  const renewed = await later;
  expect(await client.getCredentials()).toEqual(renewed);
  expect(tokenRequests()).toBe(before + 1);
});

test('a renewal without a response counts as lost after a minute', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const client = await aSignedInClient();
  const before = tokenRequests();
  sandbox.faults.add('POST /oidc/token', { isHeld: true });
  const lost = client.getCredentials(LONGER_THAN_A_TOKEN).catch(() => undefined);
  await nextTokenRequest(before + 1);
  jest.advanceTimersByTime(60_001);
  await lost;

  expect(await client.getCredentials(LONGER_THAN_A_TOKEN)).toHaveProperty('accessToken');
  expect(tokenRequests()).toBe(before + 2);
  sandbox.faults.release();
});

test('calls whose token was rejected share one renewal, even if some are rejected later', async () => {
  const client = await aSignedInClient();
  const before = tokenRequests();
  const { accessToken } = await client.getCredentials();
  const renew = () => client.getCredentials(0, accessToken);

  const [first, second] = await Promise.all([renew(), renew()]);
  expect([second, await renew()]).toEqual([first, first]);
  expect(first.accessToken).not.toBe(accessToken);
  expect(tokenRequests()).toBe(before + 1);
});

test('signing out during a renewal leaves no credentials', async () => {
  const client = await aSignedInClient();
  // The provider refuses the renewal if the sign-out reaches it first.
  const renewal = client.getCredentials(LONGER_THAN_A_TOKEN).catch(() => undefined);
  await Promise.all([renewal, client.clearCredentials(), client.clearSession()]);

  expect(await client.hasValidCredentials()).toBe(false);
  await expect(client.getCredentials()).rejects.toMatchObject({ code: 'NO_CREDENTIALS' });
});

test('signing out does not wait for a renewal without a response', async () => {
  const client = await aSignedInClient();
  sandbox.faults.add('POST /oidc/token', { isHeld: true });
  const renewal = client.getCredentials(LONGER_THAN_A_TOKEN);
  while (sandbox.faults.heldCount() === 0) await new Promise(setImmediate);

  await client.clearCredentials();
  expect(await client.hasValidCredentials()).toBe(false);

  sandbox.faults.release();
  await renewal;
  expect(await client.hasValidCredentials()).toBe(false);
});

test('a sign-up differs from a sign-in, and each e-mail address can sign up only once', async () => {
  phone.signInForm = { email: 'new@example.com', password: 'secret', firstName: 'Noa', lastName: 'Lind' };
  const { idToken = '' } = await aClient().authorize(SIGN_UP);

  expect(decodeToken(idToken)[`${buildValues.AUTH0_ANALYTICS}`]).toMatchObject({ event: 'account_creation' });
  await expect(aClient().authorize(SIGN_UP)).rejects.toThrow('emailAlreadyExists');
});

test.each([
  ['android', 'a.phone://id.example/android/a.phone/callback'],
  ['ios', 'an.iphone://id.example/ios/an.iphone/callback'],
])('on %s the page returns to the address that the provider’s own library registers', (PLATFORM_OS, address) => {
  const ids = { APP_ANDROID_BUNDLE_ID: 'a.phone', APP_BUNDLE_ID: 'an.iphone', APP_BUNDLE_ID_POSTFIX: '' };
  const keys = { ...ids, PLATFORM_OS, AUTH0_DOMAIN: 'id.example' };
  const session = loadAs<typeof import('./browserSession')>('Mervos', () => require('./browserSession'), keys);
  expect(session.getReturnUrl()).toBe(address);
});

test('closing the page cancels the sign-in', async () => {
  phone.signInForm = undefined;
  await expect(aClient().authorize(PARAMETERS)).rejects.toMatchObject({ code: 'USER_CANCELLED' });
});
