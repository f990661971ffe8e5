/*
 * Supplies the disturbances that can hit a simulated customer, from a deep link or a failing
 * answer to a restart or a changed price. `EVENTS` maps a description to a function that takes the
 * `Visit`, draws its variant from `visit.chance` and resolves to a text for the log, empty if
 * there is nothing to add. Faults and the offline state outlast their event: `endTroubles` ends
 * both, and `startApp` ends the offline state.
 */
import { brand } from '../checkoutSteps';
import { burgerOf, setVisibility } from '../steps';
import { letTimePass, startApp, type Visit } from './visit';

const SITE = 'https://order.example';

const LINKS = `home for-you menu bag locations account profile orders account/orders account/rewards rewards deals
  rewards/set-price deals/set-price promo-code?code=SAVE10 promo-code?code=TREAT permissions/notification-prompt
  registration menu/burgers menu/slow-roasts menu/nowhere`.split(/\s+/);

/** Routes whose answers matter most, and any route. */
const ROUTES = ['POST /order/submit', 'POST /bag/tally', 'GET /menu', 'GET /stores', 'GET /customer', 'POST ', ''];

async function follow({ page, chance }: Visit) {
  const { storeId, productId } = burgerOf(brand());
  const places = [...LINKS, `?$locationId=${storeId}`, `?$locationId=${Number(storeId) + 1}`, `locations/${storeId}`];
  // The product link is listed twice, to give it more weight than the other places.
  const path = chance.oneOf([...places, `products?item_id=${productId}`, `products?item_id=${productId}`]);
  // A path that has a query already, such as `promo-code?code=SAVE10`, goes on with `&`, while
  // `home` gets a `?`.
  const link = `${SITE}/${path}${path.includes('?') ? '&' : '?'}utm_source=mail`;
  // Only the hash changes, so the link reaches the running app without a reload.
  await page.evaluate((link) => location.assign(`#link=${link}`), link);
  return link;
}

async function loseAnswers({ sandbox, chance }: Visit) {
  const fault = chance.oneOf([
    { breakOff: 'before' },
    { breakOff: 'after' },
    { isHeld: true },
    { delayMs: 2000 },
    { status: 500 },
    { status: 401 },
    { garbled: { status: 504 } },
  ] as const);
  const route = chance.oneOf(ROUTES);
  const times = chance.oneOf([1, 1, 5]);
  sandbox.faults.add(route, { ...fault, times });
  return `${JSON.stringify(fault)} for ${times} × "${route}"`;
}

async function sleep(visit: Visit) {
  const minutes = visit.chance.oneOf([1, 30, 200, 300]);
  // The page must be hidden before the clock moves, or the app would live through these minutes in
  // the foreground.
  await setVisibility(visit.page, 'hidden');
  await letTimePass(visit, minutes);
  await setVisibility(visit.page, 'visible');
  return `${minutes} minutes`;
}

async function changeRestaurant({ sandbox, chance }: Visit) {
  const { storeId, productId } = burgerOf(brand());
  const price = chance.oneOf([4, 6.5, 12]);
  sandbox.catalog.setPrice(productId, price, storeId);
  return `${productId} costs ${price}`;
}

/** What can happen to the customer at any moment. Each tells what it did. */
export const EVENTS: Record<string, (visit: Visit) => Promise<string>> = {
  'a link': follow,
  'an answer gets lost': loseAnswers,
  'the app restarts': async (visit) => {
    // Unloads the running app first, so that `startApp` loads a new document. That also brings the
    // network back.
    await visit.page.goto('about:blank');
    await startApp(visit);
    return '';
  },
  'time passes': async (visit) => {
    const minutes = visit.chance.oneOf([1, 10, 60, 180, 1440]);
    await letTimePass(visit, minutes);
    return `${minutes} minutes`;
  },
  'the app sleeps': sleep,
  'the network goes': async ({ context }) => {
    await context.setOffline(true);
    return '';
  },
  'a price changes': changeRestaurant,
};
