/*
 * Checks that actions such as purchases, refunds and top-ups take effect exactly once, although
 * their responses get lost, delayed or falsified. A table describes each action by the request
 * that performs it, the request that proves it, and functions that run it and read its effect from
 * the app's state. The shared tests sign in to an app with a simulated back end, put faults on
 * those two requests, run the action several times and count what arrived. The tests after them
 * cover what a single action needs, such as old news that arrives after a cancellation, a phone
 * that was asleep, or a rejection that can't be believed.
 */
import { EOrderStatuses, EPaymentType, mapToErrorMessage } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { holdTimers } from '../../testing/clock';
import { type App, startApp } from '../../testing/startApp';
import { REFETCH_ONCE } from './listeners/refetchOptions';

/**
 * The tests call `run` several times with the same app and compare `effect` with `done` in
 * between. So `done` must differ from what a freshly signed-in customer sees, or a lost response
 * couldn't be told from a successful one.
 */
type Deed = {
  brand: 'ZAQ' | 'Nobix';
  /** The call that must take effect only once. */
  route: string;
  /** The call that tells the app whether the first one has taken effect. */
  evidence: string;
  /**
   * A failed call resolves too, with its error in the result, as dispatched RTK Query calls do.
   * That is why the tests read `error` and catch nothing.
   */
  run: (app: App) => Promise<{ error?: unknown }>;
  effect: (app: App) => unknown;
  done: unknown;
  /** True if a successful response is empty. */
  isSilent?: boolean;
};

type Account = ReturnType<App['sandbox']['accounts']['named']>;

/**
 * This has to be the customer whom `signedIn` signs in, because some tests change the points and
 * certificates of this account directly in the back end.
 */
const ALEX = 'alex@example.com';
const MAC = 'free-skillet-mac';
const GIFT_CARD = '6006490000000025';
const REWARDS = '/customer/account/rewards';

const pointsOf = ({ read, select }: App) => read(select.user.userRewards).receiptClaimNumberData?.earnedPointsAmount;
/**
 * The refund returns the first certificate, and its effect is read from the first one too. The
 * check therefore relies on the refund leaving the order of the list unchanged.
 */
const ownCertificate = ({ read, select }: App) => read(select.user.yourRewardsCertificates)[0];
const order = ({ read, select }: App) => read(select.order.list)[0];

/**
 * A lookup in `DEEDS` may be undefined for the type checker, as the top-up tests show with their
 * optional calls. The tests that need only the purchase use this constant without such checks.
 */
const PURCHASE: Deed = {
  brand: 'ZAQ',
  route: `POST ${REWARDS}/${MAC}`,
  evidence: `GET ${REWARDS}/catalog`,
  run: ({ dispatch, endpoints }) => dispatch(endpoints.purchaseCertificate.initiate({ payload: { rewardCode: MAC } })),
  // Gives undefined while the catalog has no entry with this code, which also counts as "not
  // done".
  effect: ({ read, select }) =>
    read(select.rewardsCatalog.availableCertificates).find(({ code }) => code === MAC)?.status,
  done: 'CERT_ACTIVE',
};

/**
 * The keys are the titles of the shared tests, but later tests also look up two of them by their
 * text. The type accepts any string, so the compiler won't notice if a key is renamed in one place
 * only.
 */
const DEEDS: Record<string, Deed> = {
  'a purchase with points': PURCHASE,
  'a refund of points': {
    brand: 'ZAQ',
    route: `DELETE ${REWARDS}`,
    evidence: `GET ${REWARDS}`,
    run: (app) => app.dispatch(app.endpoints.returnCertificate.initiate(ownCertificate(app)?.number ?? '')),
    effect: (app) => ownCertificate(app)?.status,
    done: 'PENDING_CANCELLATION',
    isSilent: true,
  },
  'a check-in': {
    brand: 'ZAQ',
    route: 'POST /customer/account/checkin',
    evidence: `GET ${REWARDS}/loyaltyProfile`,
    run: ({ dispatch, endpoints }) => dispatch(endpoints.userCheckIn.initiate({ checkInDate: 'today' })),
    effect: ({ read, select }) => read(select.user.lastCheckInDate),
    done: 'today',
  },
  'a claimed receipt': {
    brand: 'ZAQ',
    route: 'POST /customer/activities/claimpoints',
    evidence: `GET ${REWARDS}/loyaltyProfile`,
    run: ({ dispatch, endpoints }) =>
      dispatch(endpoints.postReceiptClaimNumber.initiate({ claimNumber: '2001-260609-12-2000' })),
    effect: pointsOf,
    done: '200',
  },
  'a reload of a gift card': {
    brand: 'Nobix',
    route: 'POST /gift-card/reload',
    evidence: 'GET /wallet/cards',
    // The card holds 25 and the payment adds 10, so the balance must end at 35. A second payment
    // would show as 45. Each attempt passes the same shown balance of 25.
    run: ({ dispatch, endpoints }) =>
      dispatch(
        endpoints.reloadGiftCard.initiate({
          customerId: '',
          'corv-channel': 'MOBAND',
          payments: [{ paymentType: EPaymentType.WALLET, cardToken: 'card-everyday', amount: 10 }],
          giftCard: { number: GIFT_CARD },
          purchaseInfo: {},
          shownBalance: 25,
        }),
      ),
    effect: ({ read, select }) => read(select.payment.giftCardByCardNumber(GIFT_CARD))?.balanceValue,
    done: 35,
  },
  'a cancellation': {
    brand: 'Nobix',
    route: 'POST /order/cancel',
    evidence: 'GET /orderinfo',
    // Needs the loaded order list: without an order, `String` would turn the missing number into
    // the text "undefined" and send that.
    run: (app) => app.dispatch(app.endpoints.cancelOrder.initiate({ orderId: String(order(app)?.confirmationNumber) })),
    effect: (app) => order(app)?.orderStatus,
    done: EOrderStatuses.CANCELLED,
  },
};

async function signedIn(brand: Deed['brand']) {
  const app = await startApp({
    brand,
    signedIn: true,
    // The order must exist before the app starts and loads its list, because it is the one that
    // gets cancelled. It is given to the same brand's account whichever brand is tested, as only
    // that brand's tests cancel an order.
    before: (sandbox) => sandbox.orders.give('NOBIX', ALEX, { orderStatus: EOrderStatuses.PAID }),
  });
  phone.permissions.location = 'granted';
  // `run` and `effect` take the certificate, the order and the balances from the app's state, so
  // these have to be loaded before a test begins.
  await loadPages(app, brand);
  return app;
}

/**
 * Loads the lists in which the effects appear. One test calls this again after a lost response to
 * let the app discover the effect by itself, so the second round must ask the back end instead of
 * reading the cache.
 */
const loadPages = ({ dispatch, endpoints }: App, brand: Deed['brand']) =>
  Promise.all([
    dispatch(endpoints.getOrders.initiate()),
    dispatch(endpoints.getUserPaymentCards.initiate(undefined, REFETCH_ONCE)),
    ...(brand === 'ZAQ'
      ? [
          dispatch(endpoints.getRewardsCatalog.initiate(undefined, REFETCH_ONCE)),
          dispatch(endpoints.getUserRewardsLoyaltyProfile.initiate(undefined, REFETCH_ONCE)),
        ]
      : []),
  ]);

/**
 * In all of these cases the back end has carried out the call, and only what the app receives
 * differs. `breakOff: 'after'` drops the response, `isHeld` keeps it back until it is released,
 * and `garbled` replaces its status or body.
 */
const ANSWERS = {
  lost: { breakOff: 'after' },
  late: { isHeld: true },
  'a 504': { garbled: { status: 504 } },
  'a 408': { garbled: { status: 408 } },
  empty: { garbled: {} },
  unreadable: { garbled: { body: '<html>' } },
} as const;

const TIME_LIMIT = 20_000;

afterEach(() => jest.restoreAllMocks());

describe.each(Object.entries(DEEDS))('%s', (_, { brand, route, evidence, run, effect, done, isSilent }) => {
  // An empty response is the normal success of a silent call, so it is no fault there. With six
  // actions and six faults, this leaves 6 × 6 − 1 = 35 cases.
  const answers = Object.entries(ANSWERS).filter(([name]) => !(isSilent && name === 'empty'));

  test.each(answers)('takes effect once if its response is %s, even after several attempts', async (name, fault) => {
    const app = await signedIn(brand);
    const { sandbox } = app;
    sandbox.faults.add(route, fault);
    // While the evidence can't be read, the app must neither claim success nor send the action
    // again. Nine failures leave room for repeated reads during two attempts, and `clear` drops
    // the unused ones.
    sandbox.faults.add(evidence, { status: 503, times: 9 });

    // Has to come before `run`, so that the timer which the call starts is already under the
    // test's control.
    const runOut = holdTimers('Timeout', TIME_LIMIT);
    const running = run(app);
    // Waits until the response is being held, which means that the back end has dealt with the
    // call. If the time ran out earlier, the test might cover a call that never arrived.
    if (name === 'late') {
      await app.until(() => sandbox.faults.heldCount());
      await runOut();
    }
    expect(mapToErrorMessage((await running).error)).toMatch(/may have gone through\. Please try again/);
    expect(effect(app)).not.toEqual(done);
    // The second attempt can't read the evidence either. It has to end with the same message and
    // without another request, which the count at the end confirms.
    expect(mapToErrorMessage((await run(app)).error)).toMatch(/may have gone through\. Please try again/);

    sandbox.faults.clear();
    // Now the evidence is readable and shows the effect of the first attempt. The third attempt
    // reports success without sending anything, so the count stays at one.
    expect((await run(app)).error).toBeUndefined();
    expect(effect(app)).toEqual(done);
    expect(sandbox.requests(route)).toHaveLength(1);
  });

  // Here the pages already contain the effect when the customer presses again. An app that
  // compared the evidence only with its current pages would see no change and repeat the action,
  // so it has to remember how things stood before the first attempt.
  test('isn’t repeated if the app’s pages already show its effect', async () => {
    const app = await signedIn(brand);
    app.sandbox.faults.add(route, { breakOff: 'after' });
    app.sandbox.faults.add(evidence, { status: 503, times: 9 });
    await run(app);
    app.sandbox.faults.clear();
    await loadPages(app, brand);

    expect((await run(app)).error).toBeUndefined();
    expect(app.sandbox.requests(route)).toHaveLength(1);
  });

  test('that never reached the back end can be repeated', async () => {
    const app = await signedIn(brand);
    // A fault without `times` affects one request, so the second attempt gets through without
    // `clear`. The evidence stays readable, which is why the message can say for certain that the
    // action failed.
    app.sandbox.faults.add(route, { breakOff: 'before' });

    expect(mapToErrorMessage((await run(app)).error)).toMatch(/didn’t go through\. Please try again/);
    expect((await run(app)).error).toBeUndefined();
    expect(effect(app)).toEqual(done);
  });
});

test.each([
  { news: 'GET /order/history', read: ({ dispatch, endpoints }: App) => dispatch(endpoints.getOrders.initiate()) },
  {
    news: 'GET /orderinfo',
    read: (app: App) =>
      app.dispatch(app.endpoints.getOrderInfo.initiate({ orderId: String(order(app)?.orderId) }, REFETCH_ONCE)),
  },
])('$news that was requested before a cancellation doesn’t restore the order', async ({ news, read }) => {
  const app = await signedIn('Nobix');
  // The response to this read dates from before the cancellation but is delivered after it. If the
  // app simply stored it, the order would appear as paid again.
  app.sandbox.faults.add(news, { isHeld: true });
  const reading = read(app);
  await app.until(() => app.sandbox.faults.heldCount());

  await DEEDS['a cancellation']?.run(app);
  app.sandbox.faults.release();
  // Without this wait, the check could run before the outdated response has reached the state, and
  // would pass for the wrong reason.
  await reading;

  expect(order(app)?.orderStatus).toBe(EOrderStatuses.CANCELLED);
});

test('a purchase that the browser has repeated counts as successful, even if the repetition was rejected', async () => {
  const app = await signedIn('ZAQ');
  // The back end carries out the purchase, but the app receives a rejection, as if it belonged to
  // a second copy of the request. The app has to consult the catalog before it believes the
  // rejection.
  app.sandbox.faults.add(PURCHASE.route, { garbled: { status: 400, body: '{"message":"Not enough points."}' } });

  expect((await PURCHASE.run(app)).error).toBeUndefined();
  expect(PURCHASE.effect(app)).toBe(PURCHASE.done);
});

test('a purchase isn’t sent hours later if the phone was asleep', async () => {
  const app = await signedIn('ZAQ');
  // The purchase reads the catalog before it sends anything. Holding this read stops it at a point
  // where no points have been spent yet.
  app.sandbox.faults.add(PURCHASE.evidence, { isHeld: true, breakOff: 'after' });
  const purchase = PURCHASE.run(app);
  await app.until(() => app.sandbox.faults.heldCount());
  phone.setAppState('background');
  // The clock moves on by 3 × 60 × 60,000 ms, or three hours, while the app is in the background.
  // When the read then fails, the purchase must give up as unsent instead of trying again.
  app.setNow(Date.now() + 3 * 60 * 60_000);
  phone.setAppState('active');
  app.sandbox.faults.release();

  expect((await purchase).error).toMatchObject({ isUnsent: true });
  expect(app.sandbox.requests(PURCHASE.route)).toHaveLength(0);
});

test('a purchase only counts as successful if it was, whatever the catalog says and the customer had before', async () => {
  const app = await signedIn('ZAQ');
  const { sandbox } = app;
  const balance = () => sandbox.points.balanceOf(sandbox.accounts.named('ZAQ', ALEX));
  const before = balance();
  // The customer now owns a certificate with the same code that this purchase didn't create. Its
  // presence in the catalog must not make the next, failed attempt look successful.
  sandbox.certificates.give('ZAQ', ALEX, MAC, 60);

  sandbox.faults.add(PURCHASE.route, { breakOff: 'before' });
  expect(mapToErrorMessage((await PURCHASE.run(app)).error)).toMatch(/didn’t go through/);

  sandbox.faults.add(PURCHASE.evidence, { nullMember: 'certificateNumber', times: 99 });
  sandbox.faults.add(PURCHASE.route, { breakOff: 'after' });
  expect((await PURCHASE.run(app)).error).toBeUndefined();
  // One purchase costs 400 points and the given certificate none. The failed attempt must not cost
  // anything either, so a difference of 800 would mean that the customer paid twice.
  expect(balance()).toBe(before - 400);
});

test.each([
  {
    news: 'it has come through late',
    timesSent: 1,
    // Buys directly in the back end, so this isn't counted as a request. The next press finds the
    // certificate and sends nothing, which leaves only the rejected request.
    change: ({ certificates }: App['sandbox'], account: Account) => void certificates.buy(account, MAC),
  },
  {
    news: 'other points were spent',
    timesSent: 2,
    // The balance falls by 450, more than the price of 400, but no certificate appears. Fewer
    // points alone don't prove a purchase, so it has to be sent again.
    change: ({ points }: App['sandbox'], account: Account) =>
      points.change('ZAQ', ALEX, { balance: points.balanceOf(account) - 450 }),
  },
  {
    news: 'other points were spent, and its own answer is lost,',
    timesSent: 2,
    change({ faults, points }: App['sandbox'], account: Account) {
      // Seen from the first press, the balance ends up 50 + 400 = 450 lower, which isn't the
      // price. Only a comparison with the balance at the second press gives exactly 400.
      points.change('ZAQ', ALEX, { balance: points.balanceOf(account) - 50 });
      faults.add(PURCHASE.route, { breakOff: 'after' });
      // Hide all certificate numbers, as if the lists were stale. Only the spent points prove the purchase then.
      faults.add(PURCHASE.evidence, { nullMember: 'certificateNumber', times: 99 });
      faults.add(`GET ${REWARDS}`, { nullMember: 'number', times: 99 });
    },
  },
])('a rejected purchase is sent $timesSent times in all if $news by the next press', async ({ timesSent, change }) => {
  const app = await signedIn('ZAQ');
  const { sandbox } = app;
  // A plain `status` rejects the call without carrying it out, unlike `garbled`, which only
  // changes the answer.
  sandbox.faults.add(PURCHASE.route, { status: 429 });
  expect((await PURCHASE.run(app)).error).toMatchObject({ status: 429 });
  change(sandbox, sandbox.accounts.named('ZAQ', ALEX));

  expect((await PURCHASE.run(app)).error).toBeUndefined();
  expect(PURCHASE.effect(app)).toBe(PURCHASE.done);
  expect(sandbox.requests(PURCHASE.route)).toHaveLength(timesSent);
});

test.each([400, 409, 429])(
  'if the repeated top-up of a gift card was rejected with %i, the next press doesn’t pay again',
  async (status) => {
    const app = await signedIn('Nobix');
    const reload = DEEDS['a reload of a gift card'];
    const body = '{"message":"This card is being reloaded."}';
    // The card has been topped up despite this answer, and the single failure of the evidence
    // keeps the app from noticing. It can only show the message it received, and must look again
    // at the next press.
    app.sandbox.faults.add(reload?.route ?? '', { garbled: { status, body } });
    app.sandbox.faults.add(reload?.evidence ?? '', { status: 503 });
    expect(mapToErrorMessage((await reload?.run(app))?.error)).toBe('This card is being reloaded.');

    expect((await reload?.run(app))?.error).toBeUndefined();
    expect(reload?.effect(app)).toBe(reload?.done);
    expect(app.sandbox.requests(reload?.route)).toHaveLength(1);
  },
);

test('a top-up that got no response and was then rejected isn’t paid again before its outcome is known', async () => {
  const app = await signedIn('Nobix');
  const { faults, requests } = app.sandbox;
  const { route = '', evidence = '', run, effect, done } = DEEDS['a reload of a gift card'] ?? {};
  faults.add(route, { breakOff: 'before' });
  await run?.(app);
  faults.add(route, { isHeld: true, garbled: { status: 400, body: '{"message":"This card has been reloaded."}' } });
  const secondTry = run?.(app);
  // This attempt may read the cards before it pays. The failure is added only once the payment is
  // being held, so that it hits the read that follows the rejection.
  await app.until(() => faults.heldCount());
  faults.add(evidence, { status: 503 });
  faults.release();
  await secondTry;

  expect((await run?.(app))?.error).toBeUndefined();
  expect(effect?.(app)).toBe(done);
  // Counts the request that broke off before it arrived and the one that paid. The third press
  // sends none.
  expect(requests(route)).toHaveLength(2);
});

test.each([
  { answer: 'turned away', triesBefore: 0, status: 409 },
  { answer: 'declined after one without an answer', triesBefore: 1, status: 402 },
])('a top-up that was $answer, but arrives late, isn’t paid again', async ({ triesBefore, status }) => {
  const app = await signedIn('Nobix');
  const { faults, requests } = app.sandbox;
  const { route = '', evidence = '', run, effect, done } = DEEDS['a reload of a gift card'] ?? {};
  // Repeats the balance of 25 from before the top-up, as if the payment hadn't been booked yet,
  // although the back end already has 35.
  const unchanged = JSON.stringify({ giftCards: [{ number: GIFT_CARD, balance: { value: 25 } }] });
  if (triesBefore) {
    faults.add(route, { breakOff: 'before' });
    await run?.(app);
  }
  faults.add(route, { garbled: { status, body: '{"message":"Please wait."}' } });
  // Without an earlier try, one outdated read follows the rejection. After an unanswered try, the
  // next press also reads the cards before it pays, so 1 + 1 = 2 reads have to show the old
  // balance.
  faults.add(evidence, { garbled: { body: unchanged }, times: 1 + triesBefore });
  expect(mapToErrorMessage((await run?.(app))?.error)).toBe('Please wait.');

  expect((await run?.(app))?.error).toBeUndefined();
  expect(effect?.(app)).toBe(done);
  expect(requests(route)).toHaveLength(1 + triesBefore);
});
