/*
 * Reloads the responses behind an open page with one property at a time set to null, or to an
 * object, and checks that nothing crashes. `PAGES` tells which routes to try on which page, and
 * `RELOADS` how to request each of them again. The property names come from a recorded response
 * without faults, so a new field is tested without a change here. Each route ends with another
 * reload without faults, which gives the next route a sound start.
 */
import { act, screen } from '@testing-library/react-native';
import { BURGER } from '../../testing/checkout';
import { takeCrashReports } from '../../testing/crashReports';
import { openScreen } from '../../testing/openScreen';

type Visitor = Awaited<ReturnType<typeof openScreen>>;
type Reload = (app: Visitor) => Promise<unknown>;

/**
 * `forceRefetch` sends the request even if RTK Query has the data in its cache, and `subscribe:
 * false` keeps the test from becoming a subscriber itself.
 */
const AFRESH = { forceRefetch: true, subscribe: false };
const REWARDS = 'GET /customer/account/rewards';
const getStoreId = ({ read, select }: Visitor) => read(select.user.storeId);

/** Refetches a response while the page that uses it is open. */
const RELOADS = {
  'GET /contentful/get-mobile-content-data': ({ dispatch, endpoints }) =>
    dispatch(endpoints.getAssembledData.initiate({ isLoggedIn: true }, AFRESH)),
  'GET /customer/account/preferences/favorite/items': ({ dispatch, endpoints }) =>
    dispatch(endpoints.getFavoriteItems.initiate()),
  'GET /menu/products'(app) {
    // The server wouldn't send an unchanged menu again.
    app.sandbox.catalog.setPrice('soft-pretzel', 2);
    return app.dispatch(app.endpoints.getMenuData.initiate({ locationId: getStoreId(app) }, AFRESH));
  },
  'GET /order/history': ({ dispatch, endpoints }) => dispatch(endpoints.getOrders.initiate()),
  'GET /stores': ({ dispatch, endpoints }) =>
    dispatch(endpoints.getStoreList.initiate({ lat: 41.88, long: -87.63 }, AFRESH)),
  'GET /stores/': (app) =>
    app.dispatch(app.endpoints.getStoreDetailsById.initiate({ locationId: getStoreId(app) }, AFRESH)),
  'POST /bag/tally': ({ dispatch, endpoints }) => dispatch(endpoints.postTally.initiate({})),
  'GET /wallet/cards': ({ dispatch, endpoints }) => dispatch(endpoints.getUserPaymentCards.initiate(undefined, AFRESH)),
  'GET /retrieveCustomerinfo': ({ dispatch, endpoints }) => dispatch(endpoints.getUserInfo.initiate(undefined, AFRESH)),
  'GET /customer/account/survey': ({ dispatch, endpoints }) =>
    dispatch(endpoints.getMyTeamsSurvey.initiate(undefined, AFRESH)),
  [REWARDS]: ({ dispatch, endpoints }) => dispatch(endpoints.getUserRewards.initiate(undefined, AFRESH)),
  [`${REWARDS}/catalog`]: ({ dispatch, endpoints }) =>
    dispatch(endpoints.getRewardsCatalog.initiate(undefined, AFRESH)),
  [`${REWARDS}/loyaltyProfile`]: ({ dispatch, endpoints }) =>
    dispatch(endpoints.getUserRewardsLoyaltyProfile.initiate(undefined, AFRESH)),
} satisfies Record<string, Reload>;

/**
 * Each route of `RELOADS` is listed once, under a single brand. A route that is added there is not
 * tested until a page here names it.
 */
const PAGES = {
  Mervos: [
    ['LOCATIONS', ['GET /stores']],
    ['PROFILE', ['GET /retrieveCustomerinfo']],
  ],
  ZAQ: [
    ['USER_REWARDS', [REWARDS, `${REWARDS}/catalog`, `${REWARDS}/loyaltyProfile`]],
    ['MY_TEAMS', ['GET /customer/account/survey']],
  ],
  Nobix: [
    ['HOME', ['GET /contentful/get-mobile-content-data', 'GET /customer/account/preferences/favorite/items']],
    ['MENU', ['GET /menu/products']],
    ['ORDERS_SUMMARY', ['GET /order/history']],
    ['CHECKOUT', ['POST /bag/tally', 'GET /stores/', 'GET /wallet/cards']],
  ],
} as const;

/** Content editors can make mistakes in these responses, so the test also replaces fields by objects. */
const hasEditors = (route: string) => /^GET \/(contentful|customer\/account\/(rewards|survey))/.test(route);

/** At any depth. Leaves out ids that are used as property names: they contain a hyphen or a digit. */
function getPropertyNames(value: unknown): string[] {
  // `typeof null` is 'object' too, so null needs its own check before `Object.keys`.
  if (typeof value !== 'object' || value === null) return [];
  // The filter only drops the name, not what is below it: `{ items: [{ id: 1 }], 'a-1': { price: 2
  // } }` gives items, id and price.
  const own = Array.isArray(value) ? [] : Object.keys(value).filter((name) => /^[a-z]+$/i.test(name));
  return [...own, ...Object.values(value).flatMap(getPropertyNames)];
}

/** Records the latest response of each route. Returns a function that finds one by the start of its route. */
function recordResponses() {
  // Keeps the real function, because the mock would otherwise call itself.
  const { fetch } = globalThis;
  const texts = new Map<string, string>();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const response = await fetch(input, init);
    // Makes the path comparable to the routes above: both /api/stores and /api-v3/stores become
    // /stores.
    const path = new URL(String(input)).pathname.replace(/^\/api(-v3)?/, '');
    // A body can be read only once, so the recorder reads a clone and leaves the response itself
    // to the app.
    texts.set(`${init?.method ?? 'GET'} ${path}`, await response.clone().text());
    return response;
  });
  return (routeStart: string): unknown =>
    JSON.parse([...texts].find(([route]) => route.startsWith(routeStart))?.[1] ?? '');
}

// Entries without an id have no React key, either. React would log an error for each of them.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
// Also puts the real `fetch` back, so that the next brand doesn't record through the mock of this
// one.
afterEach(() => jest.restoreAllMocks());

// Every property costs at least one reload, which is why the test has a limit of 300,000 ms, or
// five minutes.
test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: no page crashes if any property is null, or if an editor’s string is an object',
  async (brand) => {
    const app = await openScreen('HOME', undefined, {
      brand,
      signedIn: true,
      restaurant: true,
      arrange: ({ add }) => add(BURGER[brand]),
    });
    const getResponse = recordResponses();

    for (const [page, routes] of PAGES[brand]) {
      await app.open(page, undefined);
      for (const route of routes) {
        const reload = () => act(async () => void (await RELOADS[route](app)));
        await reload();
        const members = new Set(getPropertyNames(getResponse(route)));
        // An error response has few properties. The loop below would then test almost nothing and
        // still pass.
        expect(members.size).toBeGreaterThan(3);

        // A property of a rewards response gives two faults, null and object, while one of 'GET
        // /stores' gives only the null.
        const faults = [...members].flatMap((member) => [
          { nullMember: member },
          ...(hasEditors(route) ? [{ recordMember: member }] : []),
        ]);
        for (const fault of faults) {
          app.sandbox.faults.add(route, { ...fault, times: 9 });
          await reload();
          // The page, route and fault are the same on both sides. They are there so that a failure
          // names them next to the crash reports.
          expect([page, route, fault, takeCrashReports()]).toEqual([page, route, fault, []]);
          // Removes what is left of the fault, so that the next reload has only its own.
          app.sandbox.faults.clear();
        }
        await reload();
      }
    }
    expect(screen.queryByText(/technical difficulties/)).toBeNull();
  },
  300_000,
);
