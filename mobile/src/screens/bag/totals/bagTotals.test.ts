import { applyPromoCode, BURGER } from '../../../../testing/checkout';
import { startApp } from '../../../../testing/startApp';
import { BRAND_IDS } from '../../../config/brandIds';
import { calculateBagTotals, type TotalsFacts } from './bagTotals';

/** The lines' own promotional prices save 1.10. */
const BAG: TotalsFacts = {
  menuSubtotal: 20.1,
  lineSubtotal: 19,
  discountedPrice: '15.10',
  isDealFulfilled: true,
  isPromoCodeApplied: false,
  isPromoCodeExpired: false,
  isNewOms: true,
};

test.each<[keyof typeof BRAND_IDS, Partial<TotalsFacts>, total: number, discounts: number, promoShare: number]>([
  ['Mervos', {}, 14, 6.1, 0],
  ['Mervos', { isDealFulfilled: false }, 19, 1.1, 0],
  ['Mervos', { discountedPrice: '0.50' }, 0, 20.1, 0],
  ['ZAQ', { isPromoCodeApplied: true }, 14, 1.1, 5],
  ['Nobix', { isDealFulfilled: false }, 15.1, 5, 0],
  ['Nobix', { discountedPrice: 0 }, 0, 20.1, 0],
  ['Nobix', { discountedPrice: undefined }, 19, 1.1, 0],
  ['Nobix', { isPromoCodeExpired: true }, 19, 1.1, 0],
  ['Nobix', { isPromoCodeExpired: true, isNewOms: false }, 15.1, 5, 0],
])('%s with %j costs %d', (brand, facts, total, discounts, promoShare) => {
  expect(calculateBagTotals({ ...BAG, ...facts }, BRAND_IDS[brand])).toEqual({
    subtotal: 20.1,
    total,
    discounts,
    promoShare,
  });
});

test.each([
  ['Mervos', 'true', 4.99 + 3],
  ['Nobix', 'true', 5.29 + 3],
  ['Nobix', 'false', 5.29 + 3],
] as const)('%s (newer order system: %s) counts a deal that no screen has shown', async (brand, isNewOms, total) => {
  const app = await startApp({ brand, signedIn: true, restaurant: true });
  app.dispatch(app.slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value: isNewOms } }));
  const { bagTotals } = jest.requireActual<typeof import('./bagTotals')>('./bagTotals');

  app.add(BURGER[brand], { quantity: 2 });
  app.redeem('set-price');
  await app.settled();

  expect(app.read(bagTotals).total).toBe(total);
});

test.each([
  ['Mervos', 'woodland-melt', '1046', 3],
  ['ZAQ', 'red-card-burger', '2046', 10.99],
  ['Nobix', 'coastal-burger', '3046', 3],
] as const)('%s counts a deal, but no %s at a restaurant that lacks it', async (brand, missing, restaurant, total) => {
  const app = await startApp({ brand, signedIn: true, restaurant: true });
  const { bagTotals } = jest.requireActual<typeof import('./bagTotals')>('./bagTotals');
  app.add(BURGER[brand]);
  app.add(missing);
  app.redeem('set-price');
  await app.settled();
  await app.pickRestaurant(restaurant);

  expect(app.read(bagTotals).total).toBe(total);
});

test('a promo code that ends while the bag is not open lowers its total no longer', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
  const { bagTotals } = jest.requireActual<typeof import('./bagTotals')>('./bagTotals');
  app.sandbox.promoCodes.change('SAVE10', { endDateTime: '2026-06-11T12:00:00Z' });
  app.add(BURGER.Nobix, { quantity: 2 });
  await applyPromoCode(app, 'SAVE10');
  app.dispatch(app.core.getBagDiscount());
  await app.settled();
  expect(app.read(bagTotals).total).toBeLessThan(2 * 5.29);

  app.setNow('2026-06-13T12:00:00-05:00');
  expect(app.read(bagTotals).total).toBe(2 * 5.29);
});
