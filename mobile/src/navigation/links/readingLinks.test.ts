import type { MenuCategory, MenuProducts } from '@corvane/core';
import { callsTo } from '@corvane/platform/testing';
import { inEachBrand } from '../../../testing/inEachBrand';
import { getDeepLinkPathFromUri } from './getDeepLinkPathFromUri';
import { readContentTarget } from './readContentTarget';
import { readLink } from './readLink';

test.each([
  [undefined, null],
  ['https://mervos.example/menu/burgers/', 'menu/burgers'],
  ['mervos://open/promo-code?code=SAVE10', 'promo-code?code=SAVE10'],
  ['https://mervos.example/bag?from=https://ads.example/a&code=A', 'bag?from=https://ads.example/a&code=A'],
  ['https://mervos.example/deals//17?from=https://ads.example', 'deals/17?from=https://ads.example'],
  ['mervos:///menu/burgers', 'menu/burgers'],
  ['https://mervos.example/', ''],
  ['file:////etc/hosts', null],
])('the path of %s is %p', (uri, path) => {
  expect(getDeepLinkPathFromUri(uri)).toBe(path);
  expect(callsTo('crashReports')).toEqual([]);
});

test('a URL without a scheme has no path, and is reported unchanged', () => {
  expect(getDeepLinkPathFromUri('menu/burgers/')).toBeNull();
  expect(callsTo('crashReports')).toEqual([[new Error('Deeplink with incorrect schema: Deeplink:menu/burgers/')]]);
});

test.each([
  ['bag/?utm_source=mail#top', {}, { path: 'bag' }],
  ['menu/burgers?utm_source=a/b', {}, { path: 'menu/burgers', menuSegments: ['burgers'] }],
  ['locations/17?utm_source=mail', {}, { path: 'locations/17', locationId: '17' }],
  ['promo-code?code=SAVE%2010&x=1', { deals_id: 'd' }, { path: 'promo-code', codes: { promocode: 'SAVE 10' } }],
  ['promo-code?utm_source=mail&c=SAVE10', {}, { path: 'promo-code', codes: { promocode: 'SAVE10' } }],
  ['promo-code?code=', {}, { path: 'promo-code' }],
  ['rewards/r?x=1', { deals_id: 'd' }, { path: 'rewards/r', codes: { rewardId: 'r' } }],
  ['deals/first', { deals_id: 'd' }, { path: 'deals/first', codes: { dealId: 'first' } }],
  ['', { deals_id: 7 }, { path: '', codes: { dealId: '7' } }],
  ['products?x=1&category_id=c&item_id=42', {}, { path: 'products', productNavObj: { productId: '42' } }],
  ['products?category_id=c', { item_id: '42' }, { path: 'products', productNavObj: { categoryId: 'c' } }],
  [
    'products?x=%E0%A4%A',
    { item_id: '42', category_id: 'c' },
    { path: 'products', productNavObj: { productId: '42' } },
  ],
  ['bag?item_id=42&code=SAVE10', {}, { path: 'bag' }],
  [{ not: 'a text' }, { item_id: ['42'], deals_id: true }, { path: '' }],
])('the path %p with the parameters %p', ($deeplink_path, params, link) => {
  expect(readLink({ $deeplink_path, ...params })).toEqual(link);
});

test('the path of the URL is only used if the parameters contain none', () => {
  const uri = 'https://mervos.example/orders';
  expect([{ $deeplink_path: 'bag' }, { $deeplink_path: '' }, undefined].map((it) => readLink(it, uri).path)).toEqual([
    'bag',
    'orders',
    'orders',
  ]);
});

describe('a menu link', () => {
  const { Mervos, Nobix } = inEachBrand<typeof import('../../utils/menu/getMenuNavObj')>(() =>
    require('../../utils/menu/getMenuNavObj'),
  );

  const entry = (id: string, isVisible = true) => ({ id, nameInUrl: `the-${id}`, isVisible });
  const aCategory = (id: string, fields: Partial<MenuCategory>) => ({
    id,
    categoryId: id,
    categoryName: id,
    nameInUrl: id,
    ...fields,
  });
  const categories = [
    aCategory('burgers', { products: [entry('classic'), entry('meal'), entry('secret', false), entry('gone')] }),
    aCategory('sides', { products: [], subcategories: [{ name: 'Hot', products: [entry('fries')] }] }),
    aCategory('treats', { hasNestedCategories: true }),
    aCategory('shakes', { products: [entry('malt')] }),
  ];
  const products: MenuProducts = Object.fromEntries(
    ['classic', 'meal', 'secret', 'fries', 'malt'].map((id) => [id, { id, hasChildItems: id === 'meal' }]),
  );
  const list = (name: string, id: string) => ({ name, params: { category: { id } } });
  const page = (id: string, name = 'SINGLE_PRODUCT_DETAILS') => ({ name, params: { id } });

  test.each([
    ['burgers/the-classic', [list('PRODUCTS', 'burgers'), page('classic')]],
    ['burgers/the-meal', [list('PRODUCTS', 'burgers'), page('meal', 'COMBO_PRODUCT_DETAILS')]],
    ['sides/the-fries', [list('PRODUCTS', 'sides'), page('fries')]],
    ['treats/shakes/the-malt', [list('NESTED_MENU', 'treats'), list('PRODUCTS', 'shakes'), page('malt')]],
  ])('menu/%s', (path, pages) => {
    expect(Mervos.getMenuNavObj(products, categories, path.split('/'))).toMatchObject({ tab: 'MENU_STACK', pages });
  });

  test.each(['pizza', 'burgers/the-fries', 'burgers/the-gone', 'treats/pies', 'burgers/the-classic/the-meal'])(
    'menu/%s leads home',
    (path) => {
      expect(Mervos.getMenuNavObj(products, categories, path.split('/'))).toEqual({ tab: 'HOME_STACK' });
    },
  );

  test('opens a hidden product of Nobix, but doesn’t show it in the list below', () => {
    expect(Nobix.getMenuNavObj(products, categories, ['burgers', 'the-secret']).pages).toMatchObject([
      { params: { category: { products: [{ id: 'classic' }, { id: 'meal' }, { id: 'gone' }] } } },
      page('secret'),
    ]);
  });
});

const BURGERS = { tab: 'MENU_STACK', params: { productNavObj: { categoryId: '12' } } };
const GAMES = { tab: 'REWARDS_STACK', params: { activeTab: 'PLAY' } };

test.each([
  ['MENU_STACK', { screen: 'MENU' }, { tab: 'MENU_STACK' }],
  [
    'DEAL_STACK',
    { screen: 'DEAL_DETAILS', params: { id: 'free-fries' } },
    { tab: 'DEAL_STACK', pages: [{ name: 'DEAL_DETAILS', params: { id: 'free-fries' } }] },
  ],
  ['APP_TABS', { screen: 'ORDERS_STACK' }, { tab: 'ORDERS_STACK' }],
  ['SINGLE_PRODUCT_DETAILS', { id: 'burger' }, { product: 'burger' }],
  ['SINGLE_PRODUCT_DETAILS', {}, undefined],
  [
    'MENU_STACK',
    { screen: 'COMBO_PRODUCT_DETAILS', params: { id: 7, category: { categoryId: '12' } } },
    { product: '7' },
  ],
  // Several stacks have these screens.
  ['MENU', undefined, { tab: 'MENU_STACK' }],
  ['DEALS_LIST', undefined, { tab: 'DEAL_STACK' }],
  [
    'DEAL_DETAILS',
    { id: 'free-fries' },
    { tab: 'DEAL_STACK', pages: [{ name: 'DEAL_DETAILS', params: { id: 'free-fries' } }] },
  ],
  ['LOCATIONS', undefined, { over: 'LOCATIONS_STACK', params: { screen: 'LOCATIONS' } }],
  ['ORDERS_STACK', { screen: 'MENU' }, undefined],
  [
    'ORDER_DETAILS',
    { orderId: '17' },
    { tab: 'ORDERS_STACK', pages: [{ name: 'ORDER_DETAILS', params: { orderId: '17' } }] },
  ],
  [
    'ORDERS_STACK',
    { screen: 'ORDER_DETAILS', orderId: 17 },
    { tab: 'ORDERS_STACK', pages: [{ name: 'ORDER_DETAILS', params: { orderId: '17' } }] },
  ],
  ['OFFER_DETAILS', { cardId: 4 }, { over: 'OFFER_DETAILS', params: { cardId: '4' } }],
  ['PRODUCTS', { category: { categoryId: 12 } }, BURGERS],
  ['MENU_STACK', { screen: 'PRODUCTS', params: { category: { categoryId: '12' } } }, BURGERS],
  [
    'APP_TABS',
    { screen: 'MENU_STACK', params: { screen: 'MENU', params: { category: { categoryId: '12' } } } },
    BURGERS,
  ],
  ['MENU_STACK', { screen: 'MENU', params: { productNavObj: { categoryId: 12 } } }, BURGERS],
  ['MENU_STACK', { screen: 'MENU', params: { productNavObj: { productId: 7 } } }, { product: '7' }],
  ['PRODUCTS', {}, undefined],
  ['REWARDS_STACK', { screen: 'USER_REWARDS', params: { activeTab: 'PLAY' } }, GAMES],
  ['APP_TABS', { screen: 'REWARDS_STACK', params: { screen: 'PLAY' } }, GAMES],
  ['ACCOUNT_STACK', { screen: 'ADD_CARD', params: { from: 'wallet' } }, undefined],
  ['REWARD_DETAILS', { selector: 'all' }, { over: 'REWARD_DETAILS' }],
  ['NOWHERE', undefined, undefined],
])('the back end’s %s with %j opens the right page, or none', (name, params, target) => {
  expect(readContentTarget(name, params)).toEqual(target);
});

test('a page of another brand isn’t opened, whatever name the content uses', () => {
  const readers = inEachBrand<typeof import('./readContentTarget')>(() => require('./readContentTarget'));
  const brandsWith = (name: string, screen?: string) =>
    Object.entries(readers).flatMap(([brand, reader]) => (reader.readContentTarget(name, { screen }) ? brand : []));

  expect(brandsWith('REWARDS_ROSTER')).toEqual(['ZAQ']);
  expect(brandsWith('ACCOUNT_STACK', 'MY_TEAMS')).toEqual(['ZAQ']);
  expect(brandsWith('YOUR_REWARDS_LIST')).toEqual(['ZAQ', 'Nobix']);
  expect(brandsWith('CHECKOUT_STACK', 'PAYMENTS_SCREEN')).toEqual(['ZAQ', 'Nobix']);
  expect(brandsWith('SHEERID_WEBVIEW')).toEqual(['Nobix']);
  expect(brandsWith('SUPPORT_INFO_STACK')).toEqual(['Nobix']);
  expect(brandsWith('PROFILE')).toEqual(['Mervos', 'ZAQ', 'Nobix']);
});
