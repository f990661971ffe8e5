import { aProduct, productsOf } from '@corvane/core/testing';
import { callsTo } from '@corvane/platform/testing';
import { mParticleAddToCart, mParticleMultipleAddToCart, mParticlePurchase, mParticleReorder } from './commerceEvents';
import { getProductPrice } from './getProductPrice';
import { mParticleEnrollment, mParticleLogin, mParticleLogout } from './identityEvents';

const sent = () => callsTo('customerData', 'logCommerceEvent').map(([event]) => event);
const extras = (price: number | undefined, quantity: number) => [
  { productId: 'extras', modifiers: [{ productId: 'cheese', price, quantity }] },
];
const MAIN = { storeId: '1', storeName: 'Main' };
const menu = productsOf(aProduct({ defaultPrice: 6 }));
const burger = { lineItemId: 101, productId: 'burger', description: 'Ordered burger', price: 5, quantity: 2 };
const gone = { lineItemId: 201, productId: 'gone', description: 'Pie', price: 2, quantity: 1 };

test.each([
  ['a line with modifiers', { price: 4.99, modifierGroups: extras(0.5, 2) }, 5.99],
  ['a modifier without a price', { price: 4.99, modifierGroups: extras(undefined, 1) }, 4.99],
  [
    'a combo priced by its parts',
    { price: 0, childItems: [{ price: 4.99, modifierGroups: extras(0.5, 2) }, { price: 1.29 }] },
    7.28,
  ],
  [
    'a combo inside a combo',
    { price: 0, childItems: [{ price: 0.1 }, { price: 0, childItems: [{ price: 0.2 }] }] },
    0.3,
  ],
  [
    'a combo with a price of its own and a dearer side',
    { price: 8, childItems: [{ price: 0, modifierGroups: extras(0.5, 2) }, { price: 1.1 }] },
    10.1,
  ],
])('the price of %s', (_, line, price) => {
  expect(getProductPrice(line)).toBe(price);
});

test('events are logged while the service knows the customer', async () => {
  await mParticleLogin('c1');
  await mParticleEnrollment({ event: 'account_login' });
  await mParticleEnrollment({ event: 'account_creation' });
  await mParticleLogout();

  const calls = (globalThis.serviceCalls ?? []).filter(({ operation }) => operation !== 'setUserAttribute');
  expect(calls.map(({ operation, args }) => args[0] ?? operation)).toEqual([
    { customerId: 'c1' },
    'Login',
    'Completed enrollment form',
    'Logout',
    'logout',
  ]);
  expect(callsTo('customerData', 'setUserAttribute')[0]).toEqual(['ga4_app_instance_id', expect.any(String)]);
});

test('the price of a single addition is rounded to cents, but not the prices of several ones', async () => {
  await mParticleAddToCart({ displayName: 'Burger', productId: 'burger', price: 3.456, quantity: 2 }, MAIN);
  await mParticleMultipleAddToCart([{ productId: 'burger', price: 3.456 }], MAIN);

  expect(sent()).toMatchObject([
    { action: 'addToCart', products: [{ name: 'Burger', sku: 'burger', price: 3.46, quantity: 2 }] },
    { products: [{ name: '', price: 3.456, quantity: 1 }], attributes: { store_id: '1', store_name: 'Main' } },
  ]);
});

test("a reorder is logged with today's prices, and a purchase with the paid prices", async () => {
  await mParticleReorder([burger, gone], menu, MAIN);
  await mParticlePurchase({ orderId: 7, total: 23.4, order: { items: [burger, gone] }, allProducts: menu });

  expect(sent()).toMatchObject([
    {
      products: [
        { name: 'Ordered burger', price: 6 },
        { name: 'Pie', price: 2 },
      ],
      attributes: { reordering_flag: 'true' },
    },
    {
      action: 'purchase',
      products: [{ name: 'Burger', price: 5, quantity: 2 }, { name: '' }],
      transaction: { id: '7', revenue: '23.40' },
    },
  ]);
});
