import { callsTo, phone } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import type { Brand } from '../../../testing/setBuild';
import { openScreen } from '../../testing/openScreen';
import { priceOnButton } from '../../testing/productPage';
import { eventually } from '../../testing/showApp';
import type { Target } from '../store/openPage';

const MESSAGES = { moengage_flag: { enabled: true, variables: { moengage_enabled: true } } };

async function openApp(brand: Brand) {
  const app = await openScreen('HOME', undefined, {
    brand,
    signedIn: true,
    restaurant: true,
    before: ({ flags }) => flags.setExperiments(MESSAGES),
  });
  const { openPage } = jest.requireActual<typeof import('../store/openPage')>('../store/openPage');
  const { campaignPresses } = jest.requireActual<typeof import('@corvane/platform')>('@corvane/platform');

  async function after(event: () => unknown) {
    await act(async () => void event());
    await app.idle();
  }
  return {
    ...app,
    after,
    openTarget: (target: Target) => after(() => app.dispatch(openPage(target))),
    followLink: (path: string) => after(() => phone.openLink(`app://open/${path}`)),
    async followCampaign(pairs: Record<string, string>) {
      await eventually(() => expect(callsTo('messaging', 'start')).not.toEqual([]));
      await after(() => campaignPresses.customAction.emit(pairs));
    },
  };
}

const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;

type TestedApp = Awaited<ReturnType<typeof openApp>>;

/** "DEAL_DETAILS < DEALS_LIST": the page that a target opens, and what Back leads to. A single dish adds its price. */
async function wayOf(app: TestedApp, target: Target) {
  await app.openTarget(target);
  const page = app.currentRoute()?.name;
  const shown = page === 'SINGLE_PRODUCT_DETAILS' ? priceOnButton() : undefined;
  await app.goBack();
  return [page, '<', app.currentRoute()?.name, shown].filter(Boolean).join(' ');
}

const SAMPLES: Record<
  Brand,
  { halfBuilt: string; dish: string; price: number; combo: string; offers: Target; way: string }
> = {
  Mervos: {
    halfBuilt: 'cheddar-hearth',
    dish: 'hearth-classic',
    price: 4.99,
    combo: 'hearth-classic-meal-medium',
    offers: { tab: 'DEAL_STACK', pages: [{ name: 'DEAL_DETAILS', params: { id: 'set-price' } }] },
    way: 'DEAL_DETAILS < DEALS_LIST',
  },
  ZAQ: {
    halfBuilt: 'rookie-burger',
    dish: 'stadium-nachos',
    price: 9.99,
    combo: 'kickoff-bundle',
    offers: { tab: 'REWARDS_STACK', pages: [{ name: 'TORCHING_ROSTER' }] },
    way: 'TORCHING_ROSTER < USER_REWARDS',
  },
  Nobix: {
    halfBuilt: 'cruiser-burger',
    dish: 'garage-burger',
    price: 5.99,
    combo: 'cruiser-combo-medium',
    offers: { tab: 'REWARDS_STACK', pages: [{ name: 'YOUR_REWARDS_LIST' }] },
    way: 'YOUR_REWARDS_LIST < USER_REWARDS',
  },
};

test.each(BRANDS)('%s: every target is a fresh page on a first screen', async (brand) => {
  const app = await openApp(brand);
  const { halfBuilt, dish, price, combo, offers, way } = SAMPLES[brand];

  const situations = {
    HOME: () => app.open('HOME', undefined),
    async MENU() {
      await app.open('MENU', undefined);
      await app.open('SINGLE_PRODUCT_DETAILS', { id: halfBuilt, quantity: 3 });
    },
    async BAG_SCREEN() {
      await act(async () => app.add(halfBuilt));
      await app.open('BAG_SCREEN', undefined);
      await app.open('PRODUCT_SINGLE_MODIFY', { id: halfBuilt, lineItemId: 101, quantity: 3 });
    },
  };
  for (const [first, arrange] of Object.entries(situations)) {
    async function wayFrom(target: Target) {
      await arrange();
      return wayOf(app, target);
    }
    expect(await wayFrom(offers)).toBe(way);
    expect(await wayFrom({ product: dish })).toBe(`SINGLE_PRODUCT_DETAILS < ${first} ${price}`);
    expect(await wayFrom({ product: combo })).toBe(`COMBO_PRODUCT_DETAILS < ${first}`);
    expect(await wayFrom({ over: 'SETTINGS_STACK' })).toBe(`SETTINGS < ${first}`);
  }
});

describe.each(BRANDS)('%s: a tab that was never opened has its first screen beneath', (brand) => {
  const { dish, price, combo, offers, way } = SAMPLES[brand];

  test.each<[string, Target, string]>([
    ['an offer page', offers, way],
    ['a dish', { product: dish }, `SINGLE_PRODUCT_DETAILS < MENU ${price}`],
    ['a combo', { product: combo }, 'COMBO_PRODUCT_DETAILS < MENU'],
  ])('%s', async (_, target, expected) => {
    const app = await openApp(brand);
    await app.open('ORDERS_SUMMARY', undefined);
    expect(await wayOf(app, target)).toBe(expected);
  });
});

test('campaigns and links wait while an order is being paid', async () => {
  const app = await openApp('Mervos');
  const { setStage } = app.slices.payment.actions;
  const hearth = { product_category: 'combo_product_details', product_id: 'hearth-classic' };

  for (const [follow, page] of [
    [() => app.followCampaign(hearth), 'SINGLE_PRODUCT_DETAILS'],
    [() => app.followLink('orders'), 'ORDERS_SUMMARY'],
    [() => app.followLink('?$locationId=1002'), 'MENU'],
  ] as const) {
    await app.open('HOME', undefined);
    await app.after(() => app.dispatch(setStage('paying')));
    await follow();
    expect([app.currentRoute()?.name, app.read(app.select.user.storeId)]).toEqual(['HOME', '1001']);
    await app.after(() => app.dispatch(setStage(undefined)));
    expect(app.currentRoute()?.name).toBe(page);
  }
  expect(app.read(app.select.user.storeId)).toBe('1002');
});

test.each([
  ['Mervos', ['1002', '1003'], 'meals/hearth-classic-meal-medium'],
  ['ZAQ', ['2002', '2003'], 'bundles/kickoff-bundle'],
  ['Nobix', ['3002', '3003'], 'combos/cruiser-combo-medium'],
] as const)('%s: a menu link waits for the menu until the customer leaves', async (brand, stores, path) => {
  const app = await openApp(brand);
  async function followWithoutMenu(storeId: string) {
    app.sandbox.faults.add('GET /menu/products', { isHeld: true });
    await act(async () => phone.openLink(`app://open/?$locationId=${storeId}`));
    await eventually(() => expect(app.sandbox.faults.heldCount()).toBe(1));
    await act(async () => phone.openLink(`app://open/menu/${path}`));
    expect([app.read(app.select.user.storeId), app.currentRoute()?.name]).toEqual([storeId, 'MENU']);
  }

  await followWithoutMenu(stores[0]);
  await app.after(app.sandbox.faults.release);
  expect(app.currentRoute()?.name).toBe('COMBO_PRODUCT_DETAILS');
  await app.goBack();
  expect(app.currentRoute()?.name).toBe('PRODUCTS');

  await followWithoutMenu(stores[1]);
  await app.navigate('BAG_STACK');
  await app.after(app.sandbox.faults.release);
  expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
  await app.navigate('MENU_STACK');
  await app.idle();
  expect(app.currentRoute()?.name).toBe('MENU');
});
