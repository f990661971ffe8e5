import { AccountType, type ProfileChanges } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { type App, startApp } from '../../testing/startApp';
import { REFETCH_ONCE } from './listeners/refetchOptions';

type Change = {
  route: string;
  /** The request for the changed list. After a lost response, the app checks there whether the change was saved. */
  list: string;
  run: (app: App) => Promise<{ error?: unknown }>;
};

const FAVORITES = '/customer/account/preferences/favorite';
const WALLET = 'GET /wallet/cards';
const WORK_CARD = { cardToken: 'card-work', accountType: AccountType.CARD };
const FRIES = { productId: 'soft-pretzel', favHashCode: 'pretzel', quantity: 1 };
const firstDish = ({ getState }: App) => getState().favoriteItems.favoriteItems[0]?.favItemUuid ?? '';
const firstRestaurant = ({ getState }: App) => getState().favoriteLocations.locations[0]?.id ?? '';

function saveBankCard({ sandbox, dispatch, endpoints }: App) {
  const { sessionKey, cardToken } = sandbox.gateway.enterCard('378282246310005');
  const paymentCard = { cardToken, nickname: 'Travel', preferred: false };
  return dispatch(
    endpoints.addCardFiServ.initiate({
      payload: { sessionKey, account: { accountType: AccountType.CARD, paymentCard } },
    }),
  );
}

const CHANGES: Record<string, Change> = {
  'a saved gift card': {
    route: 'POST /wallet/cards',
    list: WALLET,
    run({ dispatch, endpoints }) {
      const account = { accountType: AccountType.GIFT_CARD, giftCard: { number: '6006490000000010', pin: '1234' } };
      return dispatch(endpoints.addCardFiServ.initiate({ payload: { account } }));
    },
  },
  'a saved card': { route: 'POST /wallet/cards', list: WALLET, run: saveBankCard },
  'a removed card': {
    route: 'DELETE /wallet/cards',
    list: WALLET,
    run: ({ dispatch, endpoints }) => dispatch(endpoints.removeUserPaymentCard.initiate(WORK_CARD)),
  },
  'a renamed card': {
    route: 'PUT /wallet/cards',
    list: WALLET,
    run: ({ dispatch, endpoints }) =>
      dispatch(endpoints.editUserPaymentCard.initiate({ ...WORK_CARD, cardName: 'Office' })),
  },
  'a new default card': {
    route: 'PUT /wallet/cards',
    list: WALLET,
    run: ({ dispatch, endpoints }) => dispatch(endpoints.makeDefaultUserPaymentCard.initiate(WORK_CARD)),
  },
  'a new favorite dish': {
    route: `POST ${FAVORITES}/item`,
    list: `GET ${FAVORITES}/items`,
    run: ({ dispatch, endpoints }) => dispatch(endpoints.saveFavoriteItem.initiate(FRIES)),
  },
  'a removed favorite dish': {
    route: `DELETE ${FAVORITES}/item`,
    list: `GET ${FAVORITES}/items`,
    run: (app) => app.dispatch(app.endpoints.removeFavoriteItem.initiate({ favItemUuid: firstDish(app) })),
  },
  'a new favorite restaurant': {
    route: 'POST /customer/add/preferences/favorite',
    list: `GET ${FAVORITES}/locations`,
    run: ({ dispatch, endpoints }) => dispatch(endpoints.saveFavoriteLocation.initiate({ location: { id: '3003' } })),
  },
  'a removed favorite restaurant': {
    route: 'DELETE /customer/remove/preferences/favorite',
    list: `GET ${FAVORITES}/locations`,
    run: (app) =>
      app.dispatch(app.endpoints.removeFavoriteLocation.initiate({ location: { id: firstRestaurant(app) } })),
  },
};

async function signedIn() {
  const app = await startApp({ brand: 'Nobix', signedIn: true });
  const { dispatch, endpoints } = app;
  await Promise.all([
    dispatch(endpoints.getUserPaymentCards.initiate(undefined, REFETCH_ONCE)),
    dispatch(endpoints.getFavoriteItems.initiate()),
    dispatch(endpoints.getFavoriteLocation.initiate()),
  ]);
  return app;
}

describe.each(Object.entries(CHANGES))('%s', (_, { route, list, run }) => {
  test.each([
    ['whose answer is lost', { breakOff: 'after' }],
    ['that was repeated and refused', { garbled: { status: 404, body: '{"message":"Already done."}' } }],
  ] as const)('%s is found in the list', async (_name, fault) => {
    const app = await signedIn();
    app.sandbox.faults.add(route, fault);

    expect((await run(app)).error).toBeUndefined();
    expect(app.sandbox.requests(route)).toHaveLength(1);
  });

  test('that couldn’t be checked succeeds at the next press', async () => {
    const app = await signedIn();
    app.sandbox.faults.add(route, { breakOff: 'after' });
    app.sandbox.faults.add(list, { status: 503, times: 99 });
    expect((await run(app)).error).toBeDefined();

    app.sandbox.faults.clear();
    expect((await run(app)).error).toBeUndefined();
  });

  test('that is finally rejected fails', async () => {
    const app = await signedIn();
    app.sandbox.faults.add(route, { status: 400 });
    expect((await run(app)).error).toMatchObject({ status: 400 });
  });
});

test.each([404, 204])(
  'if there is no response for the first card, it is found, although a %i had meant that there is no wallet',
  async (status) => {
    const app = await startApp({ brand: 'Nobix', signedIn: 'sam@example.com' });
    app.sandbox.faults.add(WALLET, { status });
    await app.dispatch(app.endpoints.getUserPaymentCards.initiate(undefined, REFETCH_ONCE));
    app.sandbox.faults.add('POST /wallet/cards', { breakOff: 'after' });
    expect((await saveBankCard(app)).error).toBeUndefined();
  },
);

describe('points at ZAQ', () => {
  const CLAIM = 'POST /customer/activities/claimpoints';
  const CHECK_IN = 'POST /customer/account/checkin';
  const checkIn = ({ dispatch, endpoints }: App) => dispatch(endpoints.userCheckIn.initiate({ checkInDate: 'today' }));
  const claim = ({ dispatch, endpoints }: App, claimNumber = '2001-260609-12-2000') =>
    dispatch(endpoints.postReceiptClaimNumber.initiate({ claimNumber }));

  async function signedInAtRestaurant() {
    const app = await startApp({ brand: 'ZAQ', signedIn: true });
    phone.permissions.location = 'granted';
    await app.dispatch(app.endpoints.getUserRewardsLoyaltyProfile.initiate(undefined, REFETCH_ONCE));
    return app;
  }

  test.each([
    ['a check-in', CHECK_IN, checkIn],
    ['a receipt', CLAIM, claim],
  ] as const)('that %s has earned count, even if its repetition was rejected', async (_, route, run) => {
    const app = await signedInAtRestaurant();
    app.sandbox.faults.add(route, { garbled: { status: 400, body: '{"message":"Already done."}' } });
    expect((await run(app)).error).toBeUndefined();
    expect(await run(app)).toMatchObject({ error: { status: 400 } });
  });

  test('are loaded once during a check-in', async () => {
    const app = await signedInAtRestaurant();
    const outcomes = await Promise.all([checkIn(app), checkIn(app)]);
    expect(outcomes.map(({ error }) => error)).toEqual([undefined, undefined]);
    expect(app.sandbox.requests(CHECK_IN)).toHaveLength(1);
  });

  test('of a check-in don’t count as those of a receipt that never arrived', async () => {
    const app = await signedInAtRestaurant();
    app.sandbox.faults.add(CLAIM, { breakOff: 'before' });
    expect((await claim(app)).error).toBeDefined();
    await checkIn(app);
    expect((await claim(app)).data?.pointsInfo).toEqual({ balanceAmount: 200 });
  });

  test('of an order don’t make a rejected receipt look accepted', async () => {
    const app = await signedInAtRestaurant();
    app.sandbox.points.change('ZAQ', 'alex@example.com', { balance: 5000 });
    expect(await claim(app, 'wrong')).toMatchObject({ error: { status: 400 } });
  });
});

test('a name, a picture and a choice that are saved at the same time are all kept', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true });
  const { sandbox, dispatch, endpoints } = app;
  const save = (payload: ProfileChanges) => dispatch(endpoints.updateUserInfo.initiate({ payload })).unwrap();
  const uri = sandbox.catalog.picture('icon', '🍔');

  const [{ profileAvatarUrl }] = await Promise.all([
    dispatch(endpoints.uploadProfileAvatar.initiate({ payload: { uri } })).unwrap(),
    save({ firstName: 'Alexa' }),
    save({ zipCode: '60601' }),
  ]);

  const all = { firstName: 'Alexa', profileAvatarUrl, preferences: { postalCode: '60601' } };
  expect(app.getState().userData.userDetails).toMatchObject(all);
  expect(await dispatch(endpoints.getUserInfo.initiate(undefined, REFETCH_ONCE)).unwrap()).toMatchObject(all);
});
