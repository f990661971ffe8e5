import { callsTo } from '@corvane/platform/testing';
import { eventsNamed } from '../../testing/checkout';
import { openScreen } from '../../testing/openScreen';
import { agreeToWalletSheet } from '../../testing/payments';

/** Both the list and the product's page log a view. */
const UP_TO_CHECKOUT = ['select_item', 'view_item', 'view_item', 'add_to_cart', 'cta_click', 'begin_checkout'];
const FUNNEL = [...UP_TO_CHECKOUT, 'add_contact_info', 'payment_method', 'purchase'];

const namesSentTo = (service: string, operation: string) => callsTo(service, operation).map(([name]) => String(name));

// Nobix logs the price of the food as `value`, and the other brands log the paid amount.
test.each([
  { brand: 'Mervos', category: 'Slow Roasts', dish: 'Hearth Classic', price: 4.99, value: 11, reportsMethod: true },
  { brand: 'ZAQ', category: 'Burgers', dish: 'Rookie Burger', price: 10.99, value: 25.22, reportsMethod: true },
  { brand: 'Nobix', category: 'Burgers', dish: 'Cruiser Burger', price: 5.29, value: 10.58, reportsMethod: false },
] as const)('$brand reports each step from the menu to the purchase once', async (row) => {
  const app = await openScreen('MENU', undefined, { brand: row.brand, signedIn: true, restaurant: true });

  await app.press(row.category);
  await app.press(row.dish);
  await app.press('Increase quantity');
  await app.press(/^(Add to Bag|PDP Add to Bag)( - |$)/i);
  await app.press('bag tab');
  await app.press('CheckoutButton');
  if (row.brand === 'Nobix') await app.press('Carry-Out');
  await app.press('Pay with Google Pay');
  await agreeToWalletSheet(app);

  const steps = FUNNEL.filter((name) => row.reportsMethod || name !== 'payment_method');
  expect(namesSentTo('analytics', 'logEvent').filter((name) => FUNNEL.includes(name))).toEqual(steps);
  expect(namesSentTo('experiments', 'track')).toEqual([
    'plp_click',
    'pdp_click',
    'pdp_view',
    'atb_click',
    'checkout_click',
    'purchase_event',
  ]);
  expect(callsTo('customerData', 'logCommerceEvent').flat()).toMatchObject(
    ['viewDetail', 'addToCart', 'checkout', 'purchase'].map((action) => ({ action, products: [{ name: row.dish }] })),
  );
  const two = { price: row.price, quantity: 2 };
  if (row.brand !== 'Nobix') {
    // The customer has deals for this dish, but hasn't used any of them.
    expect(eventsNamed('purchase')).toMatchObject([{ items: [{ promotion: [{ promotion_name: undefined }] }] }]);
    expect(callsTo('analytics', 'setUserProperties').at(-1)).toMatchObject([{ payment_type: 'GOOGLE_PAY' }]);
  }
  for (const name of ['add_to_cart', 'begin_checkout', 'purchase']) {
    expect(eventsNamed(name)).toMatchObject([{ items: [two] }]);
  }
  expect(callsTo('customerData', 'logCommerceEvent').flat().slice(1)).toMatchObject(Array(3).fill({ products: [two] }));
  expect(eventsNamed('purchase')).toMatchObject([
    { transaction_id: app.sandbox.orders.placed()[0]?.orderId, value: row.value, items: [{ item_name: row.dish }] },
  ]);
  expect(JSON.stringify(callsTo('analytics', 'logEvent'))).not.toMatch(/undefined|NaN|alex@example/);
});
