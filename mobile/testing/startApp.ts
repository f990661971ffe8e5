import type { NewBagLine } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { cleanup, configure } from '@testing-library/react-native';
import type { Brand } from '../../testing/setBuild';
import { runClockFrom } from './clock';
import { takeCrashReports } from './crashReports';
import { type LaunchedApp, launch } from './launch';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

export type AppOptions = {
  brand?: Brand;
  /** Replace the brand's own build-time settings: `{ PLATFORM_OS: 'ios' }`. */
  keys?: Record<string, string>;
  now?: string;
  /** True signs in the sample customer Alex. A string is another customer's e-mail address. */
  signedIn?: boolean | string;
  /** True selects a nearby restaurant that never closes. A string is a restaurant's id. */
  restaurant?: boolean | string;
  /** Prepares the sandbox before the app sends its first request. */
  before?: (sandbox: Sandbox) => void;
};

/** Noon in Chicago, on a Wednesday. Breakfast is over, and the happy hour hasn't begun. */
export const NOON = '2026-06-10T12:00:00-05:00';

const NEAREST_RESTAURANT: Record<Brand, string> = { Mervos: '1001', ZAQ: '2001', Nobix: '3001' };

let currentRun: LaunchedApp | undefined;

// The sandbox can respond slowly on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

// A started app also updates outside `act`. Turning off IS_REACT_ACT_ENVIRONMENT would cause another warning.
const UPDATE_OUTSIDE_ACT = 'An update to %s inside a test was not wrapped in act';
const { error } = console;
console.error = (...args) => {
  if (!(currentRun && String(args[0]).startsWith(UPDATE_OUTSIDE_ACT))) error(...args);
};

async function quitCurrentRun() {
  cleanup();
  await currentRun?.quit();
  currentRun = undefined;
}

afterEach(async () => {
  await quitCurrentRun();
  jest.useRealTimers();
  // The app survives errors in its components and listeners, so look for crash reports.
  expect(takeCrashReports()).toEqual([]);
});

/** Doesn't render the app. API calls wait until `showApp` or `getFirebaseConfig` loads the remote configuration. */
export async function relaunch(brand: Brand = 'Mervos', keys?: Record<string, string>): Promise<LaunchedApp> {
  await quitCurrentRun();
  currentRun = await launch(brand, keys);
  return currentRun;
}

async function open(sandbox: Sandbox, { brand = 'Mervos', keys }: AppOptions) {
  const run = await relaunch(brand, keys);
  const { core, dispatch, endpoints, read, select, settled } = run;
  const afresh = { forceRefetch: true, subscribe: false };

  dispatch(core.getFirebaseConfig());
  dispatch(
    core.refreshApplicationConfig({ platform: keys?.PLATFORM_OS === 'ios' ? 'ios' : 'android', version: '5.2.0' }),
  );
  await settled();

  async function loadContentAndOffers() {
    const isLoggedIn = read(select.user.isLoggedIn);
    dispatch(endpoints.getAssembledData.initiate({ locationId: read(select.user.storeId), isLoggedIn }, afresh));
    if (isLoggedIn || brand === 'Nobix') dispatch(endpoints.getUserRewards.initiate(undefined, afresh));
    await settled();
  }

  return {
    ...run,
    brand,
    sandbox,

    /** Uses the identity provider's sign-in page. */
    async signIn(email = 'alex@example.com') {
      phone.signInForm = { email, password: 'sandbox' };
      await dispatch(endpoints.getAuth.initiate(undefined)).unwrap();
      await settled();
      await loadContentAndOffers();
    },

    /** Selects a restaurant for pickup, and waits for its menu. */
    async pickRestaurant(locationId = NEAREST_RESTAURANT[brand]) {
      await dispatch(endpoints.getStoreDetailsById.initiate({ locationId }, afresh)).unwrap();
      await settled();
      await loadContentAndOffers();
    },

    /** Adds a product or a combo, with its default choices unless `fields` contains others. */
    add(id: string, fields: Partial<NewBagLine> = {}) {
      const productId = sandbox.answers.idInApp(id);
      const product = read(select.menu.products)[productId];
      if (!product) throw new Error(`The menu has no "${productId}"`);
      const { price, type: priceType } = core.getLowestPrice(product, read(select.menu.isHappyHour));
      const line = { productId, price, priceType, quantity: 1, ...fields };
      dispatch(fields.modifierGroups || fields.childItems ? core.addToBag(line) : core.addToBagQuick(line));
    },

    /** For example, `redeem('set-price')`. */
    redeem(offerId: string) {
      const offer = read(select.user.yourRewardsOffers).find(({ id }) => id === sandbox.answers.idInApp(offerId));
      if (!offer) throw new Error(`The customer has no offer "${offerId}"`);
      dispatch(core.addOfferToBagAction(core.toAppliedOffer(offer)));
    },

    /** Such as "101: 2 hearth-classic", with the line's id and quantity. */
    lines: () =>
      read(select.bag.items).map(({ lineItemId, quantity, productId }) => `${lineItemId}: ${quantity} ${productId}`),

    /** Also sets the sandbox's clock. */
    setNow(instant: string | number) {
      jest.setSystemTime(new Date(instant));
      sandbox.clock.set(instant);
    },
  };
}

export type App = Awaited<ReturnType<typeof open>> & { restart: () => Promise<App> };

async function openRestartable(sandbox: Sandbox, visit: AppOptions): Promise<App> {
  function restart() {
    // The previous run may have ended in the background.
    phone.appState = 'active';
    phone.setSuspended(false);
    return openRestartable(sandbox, visit);
  }
  return { ...(await open(sandbox, visit)), restart };
}

/** Doesn't render the app. Reloads all modules, so get them by `jest.requireActual`, not by `import`. */
export async function startApp(visit: AppOptions = {}): Promise<App> {
  const { now = NOON, signedIn, restaurant, before } = visit;
  await quitCurrentRun();
  runClockFrom(now);
  const sandbox = await startSandbox({ now });
  before?.(sandbox);

  const app = await openRestartable(sandbox, visit);
  if (signedIn) await app.signIn(signedIn === true ? undefined : signedIn);
  if (restaurant) await app.pickRestaurant(restaurant === true ? undefined : restaurant);
  return app;
}
