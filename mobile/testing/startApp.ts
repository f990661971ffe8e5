import type { NewBagLine } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { cleanup, configure } from '@testing-library/react-native';
import type { Brand } from '../../testing/setBuild';
import { runClockFrom } from './clock';
import { takeCrashReports } from './crashReports';
import { launch, type Run } from './launch';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

export type AppOptions = {
  brand?: Brand;
  /** Build values: `{ PLATFORM_OS: 'ios' }`. */
  keys?: Record<string, string>;
  now?: string;
  /** True is Alex, who has cards, offers and orders; a text is another customer's e-mail address. */
  signedIn?: boolean | string;
  /** True is the brand's nearest restaurant, which never closes; a text is another one's id. */
  restaurant?: boolean | string;
  /** Arranges the servers before the app asks them anything. */
  before?: (sandbox: Sandbox) => void;
};

/** A Wednesday, between breakfast and happy hour in Chicago. */
export const NOON = '2026-06-10T12:00:00-05:00';

const NEAREST_RESTAURANT: Record<Brand, string> = { Mervos: '1001', ZAQ: '2001', Nobix: '3001' };

let currentRun: Run | undefined;

// Answers come from a real server, on a machine that may be busy.
configure({ asyncUtilTimeout: 10_000 });

// A started app runs in real time: transitions end and the store's batched updates arrive between a test's steps.
// React's warning about updates outside `act` would then only tell how busy the machine is.
// Turning IS_REACT_ACT_ENVIRONMENT off instead makes React warn while a synchronous `act` is being awaited.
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
  // The app survives these, so a test would otherwise pass over them.
  expect(takeCrashReports()).toEqual([]);
});

/** Starts the app anew on the same phone and servers, and loads nothing. */
export async function relaunch(brand: Brand = 'Mervos', keys?: Record<string, string>): Promise<Run> {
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

  /** The content and the offers, as the screens ask for them. */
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

    /** Through the identity provider's page. */
    async signIn(email = 'alex@example.com') {
      phone.signInForm = { email, password: 'sandbox' };
      await dispatch(endpoints.getAuth.initiate(undefined)).unwrap();
      await settled();
      await loadContentAndOffers();
    },

    /** For pickup; ends when its menu is there. */
    async pickRestaurant(locationId = NEAREST_RESTAURANT[brand]) {
      await dispatch(endpoints.getStoreDetailsById.initiate({ locationId }, afresh)).unwrap();
      await settled();
      await loadContentAndOffers();
    },

    /** Adds a product or a combo with its default choices, as a tile's button does. */
    add(id: string, fields: Partial<NewBagLine> = {}) {
      const productId = sandbox.answers.idInApp(id);
      const product = read(select.menu.products)[productId];
      if (!product) throw new Error(`The menu has no "${productId}"`);
      const { price, type: priceType } = core.getLowestPrice(product, read(select.menu.isHappyHour));
      const line = { productId, price, priceType, quantity: 1, ...fields };
      dispatch(fields.modifierGroups || fields.childItems ? core.addToBag(line) : core.addToBagQuick(line));
    },

    /** Puts one of the customer's offers into the bag: 'set-price'. */
    redeem(offerId: string) {
      const offer = read(select.user.yourRewardsOffers).find(({ id }) => id === sandbox.answers.idInApp(offerId));
      if (!offer) throw new Error(`The customer has no offer "${offerId}"`);
      dispatch(core.addOfferToBagAction(core.toAppliedOffer(offer)));
    },

    /** The bag in short: "101: 2 hearth-classic". */
    lines: () =>
      read(select.bag.items).map(({ lineItemId, quantity, productId }) => `${lineItemId}: ${quantity} ${productId}`),

    /** Moves the phone's clock and the servers'. */
    setNow(instant: string | number) {
      jest.setSystemTime(new Date(instant));
      sandbox.clock.set(instant);
    },
  };
}

export type App = Awaited<ReturnType<typeof open>> & { restart: () => Promise<App> };

async function openRestartable(sandbox: Sandbox, visit: AppOptions): Promise<App> {
  function restart() {
    // The customer starts it, also after having left it.
    phone.appState = 'active';
    phone.setSuspended(false);
    return openRestartable(sandbox, visit);
  }
  return { ...(await open(sandbox, visit)), restart };
}

/**
 * The app's real store against a fresh sandbox, with the remote and the application configuration loaded.
 * It loads the app's modules afresh, so take what you test from `jest.requireActual` afterwards, not from an import.
 */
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
