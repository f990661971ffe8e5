/*
 * Checks over HTTP what the sandbox answers about restaurants, menus, recommendations, app
 * versions, addresses, pictures and pages. Requests to the back end go through `call`, or through
 * `answerOf` for parsed JSON, while `askMaps` addresses the maps service with its key in the
 * query. Several tests also change the catalog or the app version directly on the `sandbox` object
 * between requests, so the order of their steps matters.
 */
import { buildValues } from '@corvane/platform';
import { z } from 'zod';
import { BRANDS, type Brand } from './brand';
import { canDraw } from './pictures/drawPicture';
import { PICTURE_LAYOUTS } from './pictures/pictureUrl';
import type { Sandbox } from './startSandbox';

/**
 * Also sent as the time at which the app loaded its menu, so the cache test compares against the
 * sandbox's starting time.
 */
const NOW = '2031-03-05T18:00:00.000Z';
const AT_THE_PHONE = 'lat=41.8837&long=-87.6324&radius=50&limit=10';

let sandbox: Sandbox;

// A fresh sandbox for each test keeps closed stores, changed prices and sold-out products from
// leaking into the next one.
beforeEach(async () => {
  sandbox = await startSandbox({ now: NOW });
});

type Options = { brand?: Brand; body?: unknown; headers?: Record<string, string> };

/**
 * `path` is resolved against `/api/`: `stores` becomes `/api/stores`, but a leading slash, as in
 * `/pictures/icon`, starts at the host's root. A body turns the request into a POST. The headers
 * in `options` come last, so they can replace the defaults.
 */
const call = (path: string, { brand = 'MERVOS', body, headers }: Options = {}) =>
  sandboxFetch(new URL(path, `${sandbox.url}/api/`).href, {
    method: body ? 'POST' : 'GET',
    body: body ? JSON.stringify(body) : undefined,
    headers: {
      brandId: brand,
      'channel-id': 'MOBILE',
      'CORV-API-KEY': 'sandbox',
      'Session-Id': 'phone',
      ...(body ? { 'content-type': 'application/json' } : {}),
      ...headers,
    },
  });

/**
 * Doesn't look at the status, so a refusal with a JSON body is returned like any other answer.
 */
const answerOf = async (path: string, options?: Options) => (await call(path, options)).json();

const askMaps = async (service: string, query: string, key = 'sandbox') =>
  (await sandboxFetch(`${sandbox.url}/maps/api/${service}/json?key=${key}&${query}`)).json();

test.each(BRANDS)('the nearest %s never closes and delivers to the phone; pages hold the others', async (brand) => {
  const search = (page: number) => answerOf(`stores?brand=${brand}&${AT_THE_PHONE}&page=${page}`, { brand });
  const [first, second] = [await search(0), await search(1)];
  const [nearest] = first.locations;
  // Both pages are joined before the check, so the order must also hold across the page boundary.
  const distances = [...first.locations, ...second.locations].map((store) => store.contactDetails.distance);

  expect(nearest).toMatchObject({ facilityStatus: 'OPEN', orderAheadAvailable: true, exceptions: [] });
  // `toMatchObject` compares array lengths too, so there must be exactly seven entries.
  expect(nearest.locationHours).toMatchObject(Array(7).fill({ isTwentyFourHourService: true }));
  // `sort` works in place. Without the copy, the array would be compared with itself and the check
  // would always pass.
  expect(distances).toEqual([...distances].sort((one, other) => one - other));
  expect(distances).toHaveLength(first.metadata.totalElements);
  expect([first.metadata.isLastPage, second.metadata.isLastPage]).toEqual([false, true]);

  const deliverer = async () =>
    (await answerOf('delivery-location?latitude=41.8837&longitude=-87.6324', { brand })).storePickUpLocation.id;
  expect(await deliverer()).toBe(nearest.storeId);
  sandbox.catalog.closeStore(nearest.storeId);
  // Relies on the next nearest store having the next id: if 1001 closes, 1002 must deliver.
  expect(await deliverer()).toBe(String(Number(nearest.storeId) + 1));
});

test('a menu is sent again only for another restaurant or after a change', async () => {
  const menu = (storeId: string, etag = '') =>
    call(`menu/products?brand=MERVOS&locationId=${storeId}`, { headers: { 'If-None-Match': etag } });
  const staleCaches = async () =>
    (await answerOf('clearCache', { body: { platform: 'ios', menu: { loadedAt: NOW } } })).cachesToClear;
  // Fetched before the changes below, because it stands for the menu that the app already holds.
  const etag = (await menu('1001')).headers.get('etag') ?? '';

  // The same tag gives 304 for its own restaurant but 200 for another, so a tag can't be valid for
  // two restaurants.
  expect([(await menu('1001', etag)).status, (await menu('1002', etag)).status]).toEqual([304, 200]);
  expect(await staleCaches()).toEqual([]);

  // The price changes without naming a restaurant, but the fries sell out at 1001 alone. That is
  // why 1002 must still report nothing unavailable.
  sandbox.catalog.setPrice('hearth-classic', 5.49);
  sandbox.catalog.setUnavailable('corkscrew-fries-medium', '1001');

  // Sends the old tag again. A 304 has no body, so `json()` would throw if the change went
  // unnoticed.
  expect((await (await menu('1001', etag)).json()).products['hearth-classic'].defaultPrice).toBe(5.49);
  expect(await staleCaches()).toEqual(['menu']);
  const unavailableAt = async (storeId: string) =>
    (await answerOf(`menu/unavailableMenuItems?brandId=MERVOS&channelId=WEBOA&locationId=${storeId}`))
      .itemUnavailabilityList;
  expect([await unavailableAt('1001'), await unavailableAt('1002')]).toEqual([
    [{ itemId: 'corkscrew-fries-medium' }],
    [],
  ]);
});

test('recommendations leave out what is sold out, and what is in the bag in any size', async () => {
  sandbox.catalog.setUnavailable('molten-cheese-bites');
  const body = { customerSegmentationGroup: 'PC', section: 'cart', numberOfRecomendations: 2 };

  const answer = await answerOf('recommendation?brandId=MERVOS&locationId=1001&channelId=MOBILE&menuTypeId=ALLDAY', {
    body: { ...body, items: ['corkscrew-fries-large'] },
  });

  // The bag holds large fries, so no fries of another size may appear. Two products are still
  // returned, as requested, so skipped ones don't use up places.
  expect(answer.recommendedItems).toEqual(['mocha-malt-shake-medium', 'apple-hand-pie']);
});

test('the version check gives the outcome and the configuration that were asked for', async () => {
  // A function, because the same request is repeated after each change to the sandbox.
  const check = () => call('appVersion?version=1.0.0&platform=ios');
  expect(await (await check()).json()).toMatchObject({ UPDATE_REQUIRED: false });

  sandbox.appVersion.setOutcome('updateRequired');
  sandbox.appVersion.setConfig({ enableOA: false });
  expect(await (await check()).json()).toMatchObject({ UPDATE_REQUIRED: true, config: { enableOA: false } });

  sandbox.appVersion.setOutcome('regionRefused');
  const refused = await check();
  // The refusal's body is a bare JSON string instead of an object. The exact status code is left
  // open.
  expect([refused.ok, await refused.json()]).toEqual([false, 'Geo restricted']);
});

test('a typed address leads through suggestions and details to the delivery check', async () => {
  // Each request uses what the one before it returned: the prediction's `place_id` leads to the
  // coordinates, and these to the delivery check.
  async function deliveryTo(typed: string) {
    const { predictions } = await askMaps('place/autocomplete', `types=address&components=country:us&input=${typed}`);
    const { result } = await askMaps('place/details', `fields=geometry&place_id=${predictions[0].place_id}`);
    const { lat, lng } = result.geometry.location;
    const { isInDeliveryZone } = await answerOf(`delivery-location?latitude=${lat}&longitude=${lng}`);
    return [result.formatted_address, isInDeliveryZone];
  }

  expect(await deliveryTo('77 w madis')).toEqual(['77 West Madison Street, Chicago, IL 60602, USA', true]);
  // An address outside the zone is a normal answer with `false`, not an error.
  expect(await deliveryTo('5 prairie ln')).toEqual(['5 Prairie Lane, Galena, IL 61036, USA', false]);
});

test.each([
  ['address=Denver, CO', 'OK'],
  ['address=10036', 'OK'],
  ['address=Atlantis', 'ZERO_RESULTS'],
  ['latlng=41.8837,-87.6324', 'OK'],
  ['latlng=0,0', 'ZERO_RESULTS'],
  ['components=postal_code:30301|country:US', 'OK'],
  ['components=postal_code:00000', 'ZERO_RESULTS'],
])('geocoding %s gives %s, with the right key only', async (query, status) => {
  expect((await askMaps('geocode', query)).status).toBe(status);
  // `status` is a field in the JSON body, not the HTTP status. Queries without results are denied
  // as well, so a wrong key can't be mistaken for an unknown place.
  expect((await askMaps('geocode', query, 'wrong key')).status).toBe('REQUEST_DENIED');
});

// Paths with a leading slash leave `/api/` but still carry the back end's headers, which is how
// its key reaches the maps service. In the picture path, `%2F` keeps the URL parser from resolving
// the `..` before the request is sent.
test.each([
  ['a search without a position', 'stores?brand=MERVOS&lat=&long=&radius=50&limit=10', 400],
  ['an unknown field', `stores?brand=MERVOS&${AT_THE_PHONE}&sort=name`, 400],
  ["another brand's restaurant", 'stores/2001/details?brand=MERVOS', 404],
  ['the menu of an unknown restaurant', 'menu/products?brand=MERVOS&locationId=9', 404],
  ["the back end's key at the maps service", '/maps/api/geocode/json?key=sandbox&address=Denver', 400],
  ['a picture outside the set', '/pictures/icon/FFFFFF/..%2Fpackage.png', 400],
  ['a picture that does not exist', '/pictures/icon/FFFFFF/abc.png', 404],
])('%s is refused', async (_, path, status) => {
  expect((await call(path)).status).toBe(status);
});

test('every picture that menus and content name can be drawn', async () => {
  const paths = (brand: Brand) => [
    `menu/products?brand=${brand}`,
    'menu/images',
    `stores?brand=${brand}&${AT_THE_PHONE}`,
    ...[true, false].map((flag) => `contentful/get-mobile-content-data?brandId=${brand}&isLoggedIn=${flag}`),
    'contentful/location-promo-info',
    'contentful/location-service-details',
    'guestRewardsScreenContent',
  ];
  const answers = await Promise.all(BRANDS.flatMap((brand) => paths(brand).map((path) => answerOf(path, { brand }))));
  // Searching the serialized answers finds addresses at any depth. `[^"]` stops a match at the end
  // of its JSON string.
  const addresses = [...new Set(JSON.stringify(answers).match(/http[^"]+\.png/g))];
  // For a path ending in `icon/FFFFFF/a_b.png`, the parts are the matched text, `icon` and `a_b`.
  // An address of another form gives an empty array, whose missing layout makes `parse` below
  // throw.
  const parts = addresses.map((address) => /(\w+)\/\w+\/([^/]+)\.png$/.exec(address) ?? []);

  const undrawable = parts.filter(
    ([, layout, codes = '']) => !canDraw(z.enum(PICTURE_LAYOUTS).parse(layout), codes.split('_')),
  );
  // Comparing the addresses instead of a count makes a failure show which pictures are affected.
  expect(undrawable.map(([address]) => address)).toEqual([]);

  // Drawing all pictures would take too long. One for each arrangement shows whether the emoji fit.
  const samples = new Map(parts.map(([, layout, codes], index) => [`${layout}${codes?.split('_').length}`, index]));
  // Later pictures replace earlier ones with the same layout and number of codes, so the last of
  // each arrangement is drawn. The indexes fit `addresses` because `parts` keeps its order.
  for (const index of samples.values()) {
    const picture = await sandboxFetch(addresses[index] ?? '');
    expect([picture.status, picture.headers.get('content-type')]).toEqual([200, 'image/png']);
  }
  // More arrangements than layouts means that at least one layout occurs with different numbers of
  // codes. This also fails if no addresses were found, when the checks above would pass without
  // testing anything.
  expect(samples.size).toBeGreaterThan(PICTURE_LAYOUTS.length);
});

test('every page that the build names is there', async () => {
  const pages = Object.values(buildValues).filter((value) => String(value).includes('/pages/'));
  const statuses = await Promise.all(pages.map(async (page) => (await sandboxFetch(String(page))).status));

  // The sets also differ if no page was found, so an empty list can't pass.
  expect(new Set(statuses)).toEqual(new Set([200]));
});
