/*
 * Tests the bag's totals at two levels. The first table gives `calculateBagTotals` plain facts;
 * the other tests start an app, fill the bag, redeem an offer or promo code, wait until the app
 * has settled and read the `bagTotals` selector. They load that selector after `startApp` has
 * received the brand. Most set the remote flag for the newer order system before they add
 * anything, so that both systems are held to the same totals.
 */
import { applyPromoCode, BURGER, sellOut } from '../../../../testing/checkout';
import { aChoice, aSelection } from '../../../../testing/menuBuilders';
import { startApp } from '../../../../testing/startApp';
import { BRAND_IDS } from '../../../config/brandIds';
import { calculateBagTotals, type TotalsFacts } from './bagTotals';

/** The lines' promotional prices save $1.10. */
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
  // In each row, total, discounts and promo share add up to the subtotal, as in 14 + 1.1 + 5 =
  // 20.1. The comparison is exact, so the results must be rounded: in floating point, 20.1 - 19 is
  // slightly more than 1.1.
  expect(calculateBagTotals({ ...BAG, ...facts }, BRAND_IDS[brand])).toEqual({
    subtotal: 20.1,
    total,
    discounts,
    promoShare,
  });
});

// Two Nobix burgers cost 2 × 5.29 = 10.58 without a deal. The expected 5.29 + 3 = 8.29 means that
// the deal's price applies to one of them and the other stays at full price.
test.each([
  ['Mervos', 'true', 4.99 + 3],
  ['Nobix', 'true', 5.29 + 3],
  ['Nobix', 'false', 5.29 + 3],
] as const)('%s (newer order system: %s) counts a deal that no screen has shown', async (brand, isNewOms, total) => {
  const app = await startApp({ brand, signedIn: true, restaurant: true });
  app.dispatch(app.slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value: isNewOms } }));
  const { bagTotals } = jest.requireActual<typeof import('./bagTotals')>('./bagTotals');

  // No screen is opened here, so the deal has to reach the total through the store alone.
  app.add(BURGER[brand], { quantity: 2 });
  app.redeem('set-price');
  await app.settled();

  expect(app.read(bagTotals).total).toBe(total);
});

describe.each([
  ['Mervos', 'woodland-melt', '1046'],
  ['ZAQ', 'red-card-burger', '2046'],
  ['Nobix', 'coastal-burger', '3046'],
] as const)('%s, at a restaurant that lacks the %s', (brand, missing, restaurant) => {
  test.each([
    { offer: 'set-price', isNewOms: 'true' },
    { offer: 'set-price', isNewOms: 'false' },
    { offer: 'whole-order', isNewOms: 'true' },
    { offer: 'whole-order', isNewOms: 'false' },
  ])('counts the others with the deal, as without it: $offer, newer order system: $isNewOms', async (row) => {
    const app = await startApp({ brand, signedIn: true, restaurant: true });
    app.dispatch(
      app.slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value: row.isNewOms } }),
    );
    const { bagTotals } = jest.requireActual<typeof import('./bagTotals')>('./bagTotals');
    app.add(BURGER[brand], { quantity: 4 });
    app.add(missing);
    app.redeem(row.offer);
    await app.settled();
    await app.pickRestaurant(restaurant);
    // Read while the missing dish is still in the bag and not yet marked for removal.
    const { subtotal, total } = app.read(bagTotals);

    // Marking the dish must change neither figure, which shows that it had already been left out
    // of both.
    const removed = app.read(app.select.bag.items).filter(({ productId }) => productId === missing);
    app.dispatch(app.slices.bag.actions.markItemsToRemove(removed.map(({ lineItemId }) => lineItemId)));
    await app.settled();
    expect({ subtotal, total }).toEqual({ subtotal: app.read(bagTotals).subtotal, total: app.read(bagTotals).total });
    // `ZAQ` loads the discount only when the bag is opened.
    if (brand !== 'ZAQ') expect(total).toBeLessThan(subtotal);
  });
});

// The last column is what the burgers alone lack. One Nobix burger at 5.29 and 4.71 make 10; two
// Mervos burgers at 4.99 and 5.02 make 15.
test.each([
  ['Mervos', 'woodland-melt', 2, 'true', '5.02'],
  ['Nobix', 'coastal-burger', 1, 'true', '4.71'],
  ['Nobix', 'coastal-burger', 1, 'false', '4.71'],
] as const)('%s: a %s that has sold out reaches no minimum', async (brand, dish, burgers, isNewOms, missing) => {
  const app = await startApp({ brand, signedIn: true, restaurant: true });
  app.dispatch(app.slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value: isNewOms } }));
  const { bagTotals } = jest.requireActual<typeof import('./bagTotals')>('./bagTotals');
  app.add(BURGER[brand], { quantity: burgers });
  app.add(dish);
  app.redeem('whole-order');
  await app.settled();
  // A function, because the totals and the deal's message must be read again after each change.
  const seen = () => ({
    ...app.read(bagTotals),
    says: app.select.bag.getDealAlert(app.getState(), 'whole-order').message,
  });
  // First proves that the deal works with the dish. Without this, the zero discount further down
  // could have another cause.
  expect(seen()).toMatchObject({ discounts: expect.any(Number), says: undefined });
  expect(seen().discounts).toBeGreaterThan(0);

  await sellOut(app, dish);
  await app.settled();
  const before = seen();
  expect(before).toMatchObject({ discounts: 0, says: `Only $${missing} more needed to use this deal.` });

  // The dish was added second, so its line is the second one. The fallback 0 is there for the type
  // checker.
  const [, soldOut] = app.read(app.select.bag.items);
  app.dispatch(app.slices.bag.actions.markItemsToRemove([soldOut?.lineItemId ?? 0]));
  await app.settled();
  // A dish that has sold out no longer counts, so marking its line for removal must leave the
  // totals and the message alone.
  expect(seen()).toEqual(before);
});

test.each(['true', 'false'])(
  'Nobix (newer order system: %s) applies no deal to a dish that has sold out',
  async (isNewOms) => {
    const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
    app.dispatch(app.slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value: isNewOms } }));
    const { bagTotals } = jest.requireActual<typeof import('./bagTotals')>('./bagTotals');
    // The cheaper dish is the one that sells out, so a deal that still picked it would show up in
    // the result.
    const [cheaper, dearer] = ['main-street-dog', 'chili-hot-rod'];
    app.add(cheaper);
    app.add(dearer);
    app.redeem('amount-off');
    await app.settled();

    await sellOut(app, cheaper);
    await app.settled();
    // The subtotal is the dearer dish alone, and the deal takes 1 off it: 3.99 - 1 = 2.99. The
    // next check shows that the other dish is still in the bag and is merely not counted.
    expect(app.read(bagTotals)).toMatchObject({ subtotal: 3.99, discounts: 1, total: 2.99 });
    expect(app.read(app.select.bag.items).map(({ productId }) => productId)).toEqual([cheaper, dearer]);
  },
);

test.each(['true', 'false'])(
  'Nobix (newer order system: %s) counts nothing for a free combo while another dish needs a change',
  async (isNewOms) => {
    const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
    app.dispatch(app.slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value: isNewOms } }));
    const { bagTotals } = jest.requireActual<typeof import('./bagTotals')>('./bagTotals');
    app.add('back-seat-dog', { quantity: 2 });
    app.add(BURGER.Nobix, { modifierGroups: aSelection('make-it-yours', aChoice('add-bacon', { price: 1.1 })) });
    app.redeem('get-same-combo');
    await app.settled();
    // Noted while the deal is in effect and before the bacon sells out.
    const { total } = app.read(bagTotals);

    // This affects the burger, not the combos. The total must stay the same; it would rise if the
    // free combo were charged again.
    await sellOut(app, 'add-bacon');
    await app.settled();
    expect(app.read(bagTotals).total).toBe(total);
  },
);

// The expected totals are the combo's price plus 3 for the burger under the deal, so 14.07 for
// Mervos and 13.97 for Nobix.
test.each([
  // Restaurant 1046 lists this combo's drink before its side. This must not change the total.
  ['Mervos', 'true', 'turkey-trail-club-meal-medium', '1046', 11.07 + 3],
  ['Nobix', 'false', 'bacon-roadster-combo-medium', '3002', 10.97 + 3],
] as const)(
  '%s (newer order system: %s) calculates the deal again when the next restaurant’s menu has loaded',
  async (brand, isNewOms, combo, restaurant, total) => {
    const app = await startApp({ brand, signedIn: true, restaurant: true });
    app.dispatch(app.slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value: isNewOms } }));
    const { bagTotals } = jest.requireActual<typeof import('./bagTotals')>('./bagTotals');
    app.add(combo);
    app.add(BURGER[brand]);
    app.redeem('set-price');
    await app.settled();
    // The deal was redeemed and settled at the first restaurant, so the total has to be worked out
    // again from the new menu.
    await app.pickRestaurant(restaurant);

    expect(app.read(bagTotals).total).toBe(total);
  },
);

test('a promo code that expires while the bag is closed no longer lowers the total', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
  const { bagTotals } = jest.requireActual<typeof import('./bagTotals')>('./bagTotals');
  app.sandbox.promoCodes.change('SAVE10', { endDateTime: '2026-06-11T12:00:00Z' });
  app.add(BURGER.Nobix, { quantity: 2 });
  await applyPromoCode(app, 'SAVE10');
  // Requested by hand, because no bag screen is open to do it.
  app.dispatch(app.core.getBagDiscount());
  await app.settled();
  // First makes sure that the code lowers the price of two burgers, 10.58. Otherwise the last
  // check would prove nothing.
  expect(app.read(bagTotals).total).toBeLessThan(2 * 5.29);

  // Moves the clock more than two days past the code's end. Nothing is dispatched afterwards, so a
  // selector that cached its result by state alone would still return the lower total.
  app.setNow('2026-06-13T12:00:00-05:00');
  expect(app.read(bagTotals).total).toBe(2 * 5.29);
});
