import { ELoginOptions } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import { killApp } from '../../../../testing/killApp';
import { showApp } from '../../../../testing/showApp';
import { type App, type AppOptions, startApp } from '../../../../testing/startApp';

const MINUTE = 60_000;

/** This may happen when the customer leaves the sign-in page to look for a code in their e-mails. */
async function endDuringSignIn(visit: AppOptions = {}) {
  const app = await startApp({ restaurant: true, ...visit });
  app.dispatch(app.slices.deferredPromoCode.actions.setDeferredPromoCode({ code: 'MEMBERS' }));
  await app.save();
  phone.endsAppDuring = 'sign-in';
  void app.dispatch(app.endpoints.getAuth.initiate({ loginOption: ELoginOptions.SIGNIN, originalRoute: 'Home' }));
  await app.until(() => phone.initialLink);
  await killApp(app);
  phone.endsAppDuring = undefined;
  return app;
}

async function start(app: App) {
  const next = await showApp(await app.restart());
  await next.started();
  return next;
}

const exchanges = ({ sandbox }: App) =>
  sandbox.requests('POST /oidc/token').filter(({ url }) => url.endsWith('/token')).length;

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: the sign-in is completed when the sign-in page returns to the app, even after a restart, and only once',
  async (brand) => {
    const ended = await endDuringSignIn({ brand });
    const secrets = JSON.parse(phone.secrets.get('pendingSignIn') ?? '{}');
    const app = await start(ended);
    const { promoCode } = app.read(app.select.bag.appliedPromoCode) ?? {};
    expect([app.read(app.select.user.name), promoCode]).toEqual(['Alex', 'MEMBERS']);

    const code = new URL(phone.initialLink ?? '').searchParams.get('code');
    const inTheClear = JSON.stringify([...phone.files, ...phone.keyValues, globalThis.serviceCalls, app.actions]);
    for (const secret of [code, secrets.codeVerifier, secrets.state]) expect(inTheClear).not.toContain(secret);
    expect(phone.secrets.has('pendingSignIn')).toBe(false);

    await act(async () => void (await app.dispatch(app.endpoints.logout.initiate())));
    const next = await start(ended);
    expect([next.read(next.select.user.isLoggedIn), exchanges(ended)]).toEqual([false, 1]);
  },
);

test.each([
  ['comes from somebody else', () => (phone.initialLink = `${phone.initialLink}`.replace(/state=\w+/, 'state=other'))],
  ['comes too late', (app: App) => app.setNow(Date.now() + 10 * MINUTE)],
  ['is no return', () => (phone.initialLink = 'https://links.example/menu')],
])('no customer is signed in if the sign-in page returns and %s', async (_, arrange) => {
  const ended = await endDuringSignIn();
  arrange(ended);
  const app = await start(ended);
  expect([app.read(app.select.user.isLoggedIn), exchanges(ended)]).toEqual([false, 0]);
  expect(phone.toasts.filter(({ type }) => type === 'error')).toEqual([]);
});
