/*
 * Checks pricing from the outside: a simulated customer sends bags to a running sandbox, and the
 * tests compare the tallies or refusals that come back. The first group covers menu prices, fees
 * and tips, the second offers, codes and certificates, the third bags that must be refused, and
 * the last test covers time slots. The expected amounts depend on the sandbox's menu and on its
 * clock, which starts at `NOON`. `toMatchObject` ignores extra fields of an object but compares
 * the length of arrays, so a list of one error or discount also proves that there is no second
 * one.
 */
import { BRANDS } from '../brand';
import type { Sandbox } from '../startSandbox';
import { customerOf, NOON, type ProductWish, selectedModifierGroup, withOffer } from '../testing/customerOf';

/**
 * 21:00 UTC is 15:00 in Chicago during standard time.
 */
const THREE_PM = '2031-03-05T21:00:00Z';
/**
 * The address has no coordinates, so `isInZone` must look up the street to measure the distance.
 */
const DELIVERY = { fulfillmentType: 'DELIVERY', deliveryAddress: { line1: '77 W Madison', city: 'Chicago' } };

let sandbox: Sandbox;

// Tests move the clock, change prices and stores, and apply promo codes, so each one needs a new
// sandbox. With a shared one, the results would depend on the order of the tests.
beforeEach(async () => {
  sandbox = await startSandbox({ now: NOON });
});

describe('a bag is priced from the menu', () => {
  test('modifiers count for each unit, whatever price the app gave them', async () => {
    // Bacon is sent at 0.01, but `priceModifiers` takes the price from the menu, so 1.29 is
    // charged. Pickles at 0 stand for a part of the dish that the customer removed, which lowers
    // nothing.
    const modifierGroups = [
      selectedModifierGroup('comes-with', { 'with-roast-beef': 1, 'with-pickles': 0 }),
      { productId: 'add-toppings', modifiers: [{ productId: 'with-bacon', quantity: 2, price: 0.01 }] },
    ];
    const tally = await customerOf(sandbox, 'MERVOS').price([['hearth-classic', { quantity: 2, modifierGroups }]]);

    // 2 × (4.99 + 2 × 1.29), and 10.25 % of that
    expect(tally).toMatchObject({ subTotal: 15.14, tax: 1.55, total: 16.69, fees: [] });
    expect(tally.fulfillment?.pickupTime).toBe('2031-03-05T18:10:00.000Z');
    // `tipsFor` returns an empty object if tipping is off for the order option, so the field is
    // missing instead of being an empty list.
    expect(tally.tips).toBeUndefined();
  });

  // The first combo has no price of its own, so its children count in full. In the second, the
  // default children are already included and add 0. The corn dog has two valid prices:
  // `priceFromMenu` accepts the regular one that was sent but charges the lowest, 1.49.
  test.each([
    ['a combo costs its parts', 'MERVOS', 'hearth-classic-meal-medium', 9.07],
    ['a combo with a price of its own includes its parts', 'NOBIX', 'cruiser-combo-medium', 8.97],
    ['a promotion holds though the app sent the regular price', 'NOBIX', 'corn-dog', 1.49],
  ] as const)('%s', async (_title, brand, productId, subTotal) => {
    expect(await customerOf(sandbox, brand).price([productId])).toMatchObject({ subTotal });
  });

  // Free units belong to one group and go to its cheapest toppings first. With three toppings, two
  // are free and the remaining one adds 0.50, which makes 6.99 into 7.49. The cheddar is chosen in
  // another group, so the free units of `two-toppings-free` don't help it, and it adds 0.50, too.
  test.each([
    ['as it comes', [], 6.99],
    [
      'two toppings are free',
      [selectedModifierGroup('two-toppings-free', { 'with-bacon': 1, 'with-avocado': 1 })],
      6.99,
    ],
    [
      'a third topping costs',
      [selectedModifierGroup('two-toppings-free', { 'with-bacon': 1, 'with-avocado': 1, 'with-lettuce': 1 })],
      7.49,
    ],
    ['more of the cheese that comes with it costs', [selectedModifierGroup('add-cheese', { 'with-cheddar': 1 })], 7.49],
  ])('a group charges for its own: %s', async (_title, modifierGroups, subTotal) => {
    const stack: ProductWish = ['neighbors-stack', { modifierGroups }];
    expect(await customerOf(sandbox, 'MERVOS').price([stack])).toMatchObject({ subTotal });
  });

  test('a dearer side and an intensity add to a combo', async () => {
    // The children are sent with a price of 0 to show that the surcharges come from the menu. The
    // order matters, because each child is matched with the combo's slot at the same index.
    const childItems = [
      {
        productId: 'cruiser-burger',
        modifierGroups: [selectedModifierGroup('comes-with', { 'extra-cheese': 1, 'no-pickles': 1 })],
      },
      { productId: 'onion-hoops-large' },
      { productId: 'drive-in-cola-medium' },
    ].map((child) => ({ ...child, quantity: 1, price: 0 }));
    const tally = await customerOf(sandbox, 'NOBIX').price([['cruiser-combo-medium', { childItems }]]);

    // A child's price is only its difference from the slot's default item, so the large onion
    // hoops show 1.10 and the default items 0. Modifiers aren't part of it.
    expect(tally.items[0]?.childItems?.map(({ price }) => price)).toEqual([0, 1.1, 0]);
    // 8.97 for the combo, 1.10 for the larger side and 0.60 for the burger's modifiers.
    expect(tally.subTotal).toBe(10.67);
  });

  // The fees add 3.99 + 1.99 = 5.98 in New York and another 0.29, so 6.27, in Denver. That leaves
  // 11.97 and 11.87 for the burger with its tax, which differs between the cities.
  test.each([
    { locationId: '2017', city: 'New York', total: 17.95, fees: ['DELIVERY', 'SERVICE'] },
    { locationId: '2029', city: 'Denver', total: 18.14, fees: ['DELIVERY', 'SERVICE', 'RETAIL_DELIVERY'] },
  ])('a delivery in $city carries the fees of its state', async ({ locationId, city, total, fees }) => {
    // The bag's own address must replace the one in `DELIVERY`, so it comes after the spread. If
    // the street can't be found, `isInZone` compares the city with the restaurant's.
    const bag = { ...DELIVERY, locationId, deliveryAddress: { line1: '1 Unmapped Way', city } };
    const tally = await customerOf(sandbox, 'ZAQ').price(['rookie-burger'], bag);

    expect(tally.fees?.map(({ type }) => type)).toEqual(fees);
    expect(tally.total).toBe(total);
  });

  test('an express lane offers to round the total up to the next dollar', async () => {
    const { total, tips } = await customerOf(sandbox, 'NOBIX').price(['cruiser-burger'], { locationId: '3009' });

    // The total is 583 cents, and 100 - 83 leaves 17 cents. The express lane puts this tip before
    // the dollar presets, hence index 0.
    expect([total, tips?.[0]]).toMatchObject([5.83, { text: 'Keep the change', amount: 0.17 }]);
  });

  test('a delivery has an untaxed fee and tips from the subtotal', async () => {
    const tally = await customerOf(sandbox, 'ZAQ').price(['rookie-burger'], DELIVERY);

    // Tax is 10.25 percent of 10.99, which rounds to 1.13. If the fee were taxed as well, it would
    // be 1.54. The total is 10.99 + 1.13 + 3.99.
    expect(tally).toMatchObject({
      subTotal: 10.99,
      tax: 1.13,
      fees: [{ type: 'DELIVERY', amount: 3.99 }],
      total: 16.11,
    });
    // 10, 15 and 20 percent of 10.99, not of the total of 16.11. The last entry is the custom tip,
    // whose amount is 0 until the customer enters one.
    expect(tally.tips?.map(({ amount }) => amount)).toEqual([1.1, 1.65, 2.2, 0]);
    expect(tally.preselectedTip?.percent).toBe(15);
  });

  test.each(BRANDS)('everything that %s serves all day can be ordered as it comes', async (brand) => {
    // One bag with the whole menu would exceed the limits on items and on the total. Empty objects
    // remove them, because a missing limit counts as none.
    sandbox.catalog.changeStore(sandbox.catalog.storesOf(brand)[0]?.storeId ?? '', {
      orderLimits: {},
      additionalFeatures: {},
    });
    // Products with serving hours are left out, since the clock stands at noon and one product
    // that isn't served would refuse the whole bag.
    const ids = Object.values(sandbox.catalog.menuOf(brand).products)
      .filter(({ isSaleable, validityIntervals }) => isSaleable && validityIntervals?.length === 0)
      .map(({ id }) => id);

    // Only the number of items is compared. A refusal has no `items`, so it fails here, too.
    expect(await customerOf(sandbox, brand).price(ids)).toMatchObject({ items: { length: ids.length } });
  });
});

describe('offers', () => {
  const twice = (productId: string): [string, object] => [productId, { quantity: 2 }];

  // The last column is the discount in dollars, and 0 means that the bag doesn't meet the offer's
  // conditions. For example, the set price of 3.00 takes 2.29 off one burger at 5.29 and leaves
  // the second alone. On the whole order, 1.59 is 15 percent of two such burgers, 10.58, while a
  // single burger stays below the minimum.
  test.each([
    ['a set price holds for one unit', 'set-price', [twice('cruiser-burger')], 2.29],
    ['an amount comes off the cheapest', 'amount-off', ['chili-hot-rod', 'main-street-dog'], 1],
    [
      'a percentage rounds for each unit, up to its limit',
      'percent-off',
      [twice('fudge-sundae'), 'cookie-pileup'],
      3.18,
    ],
    ['a price for two needs two', 'pair', ['glovebox-wrap'], 0],
    ['a price for two', 'pair', ['glovebox-wrap', twice('spark-plug-wrap')], 0.98],
    ['a free side needs its burger', 'get-free', ['potato-pops-large'], 0],
    ['a free side', 'get-free', ['potato-pops-large', 'bacon-roadster'], 2.99],
    ['a burger cannot pay for itself', 'get-percent-off', ['luau-burger'], 0],
    ['the cheaper burger is the second', 'get-percent-off', ['luau-burger', 'redline-burger'], 2.99],
    ['an item of a combo', 'combo-item', ['double-cruiser-combo-medium'], 1],
    ['a combo as a whole', 'get-same-combo', [twice('back-seat-dog')], 5.57],
    ['every step must be bought', 'three-steps', [twice('club-convertible'), 'strawberry-sundae'], 0],
    ['three steps', 'three-steps', ['club-convertible', 'iced-coffee-small', 'strawberry-sundae'], 3.19],
    ['without steps, anything else pays', 'get-with-anything', ['movie-popcorn', 'soft-serve-cone'], 1.99],
    ['without steps, something must pay', 'get-with-anything', ['movie-popcorn'], 0],
    ['the free item does not count as spend', 'with-spend', ['chicken-pebbles-small', 'bacon-roadster'], 0],
    ['below the minimum', 'whole-order', ['cruiser-burger'], 0],
    ['on the whole order', 'whole-order', [twice('cruiser-burger')], 1.59],
    ['a sale does not take the order below the minimum', 'whole-order', [twice('corn-dog'), 'double-cruiser'], 1.47],
  ])('%s', async (_title, id, wishes, amount) => {
    const { discounts } = await customerOf(sandbox, 'NOBIX').price(wishes, withOffer(`nobix-alex-${id}`));
    // A usable offer that finds nothing to discount isn't refused. It stays in the list with an
    // amount of 0 and without success.
    expect(discounts).toMatchObject([{ code: `nobix-alex-${id}`, amount, applied: { success: amount > 0 } }]);
  });

  // 6.58 is 2 × 3.29, so one purchase discounts two of the three shortcakes. 5.97 is 3 × 1.99, so
  // the fourth potato keeps its full price.
  test.each([
    ['one purchase earns two rewards', 'get-two', ['whole-smokehouse', ['berry-shortcake', { quantity: 3 }]], 6.58],
    ['two from one list must be two', 'buy-two', ['harbor-press', 'brisket-mac'], 0],
    ['up to three', 'up-to-three', [['loaded-potato', { quantity: 4 }]], 5.97],
    ['a combo without a price of its own is worth its items', 'get-same-combo', [twice('little-rooster-meal')], 4.87],
    ['a purchase is needed', 'with-purchase', ['pretzel-knots'], 0],
  ] as [string, string, ProductWish[], number][])('%s', async (_title, id, wishes, amount) => {
    const { discounts } = await customerOf(sandbox, 'MERVOS').price(wishes, withOffer(`mervos-alex-${id}`));
    expect(discounts).toMatchObject([{ amount }]);
  });

  test('a deal discounts as many dishes as the bag pays for', async () => {
    // Puts all dishes into a single step, so that any one of them fulfils it.
    const steps = (...ids: string[]) => [{ menuIds: ids.map((menuId) => ({ menuId })) }];
    // Three dishes are on both lists, so each can be either the purchase or the reward, but not
    // both at once. The price of 0 makes a reward free, and the restriction demands a purchase
    // that costs more than its reward.
    const applicability = {
      price: 0,
      buyIds: steps('mini-ham', 'hearth-classic', 'woodland-melt'),
      getIds: steps('mini-ham', 'hearth-classic', 'woodland-melt', 'cheddar-hearth'),
      getRestrictions: { getItemValueIsLessThanBuyItemValue: true },
    };
    sandbox.offers.change('MERVOS', 'alex@example.com', 'get-free', { applicability });
    const bag = ['mini-ham', 'hearth-classic', 'woodland-melt', 'cheddar-hearth'];

    // The cheddar-hearth needs the woodland-melt as its purchase, so the mini-ham must use the hearth-classic.
    const { discounts } = await customerOf(sandbox, 'MERVOS').price(bag, withOffer('mervos-alex-get-free'));
    // The hearth-classic costs 4.99 and can't pay for the cheddar-hearth at 5.79. If the mini-ham
    // took the woodland-melt as its purchase, only 1.89 would come off.
    expect(discounts).toMatchObject([{ amount: 1.89 + 5.79 }]);
  });

  test('a code can waive the fees, and ZAQ does not mention one that gives nothing', async () => {
    const guest = customerOf(sandbox, 'ZAQ', null);
    // The fee stays on the bill at 3.99, and the waiver appears as a discount on an item named
    // `DELIVERY`. The total is therefore 10.99 + 1.13.
    expect(await guest.price(['rookie-burger'], { ...DELIVERY, ...withOffer('code-nofees') })).toMatchObject({
      fees: [{ amount: 3.99 }],
      discounts: [{ amount: 3.99, appliedItems: [{ menuItemId: 'DELIVERY' }] }],
      total: 12.12,
    });
    // Comparing the keys proves that `discounts` is absent and not just empty. The `total` key
    // shows that the bag was priced and not refused.
    expect(
      Object.keys(await guest.price(['rookie-burger'], withOffer('code-fiveoff'))).filter((key) =>
        /^(total|discounts)$/.test(key),
      ),
    ).toEqual(['total']);
  });

  test('automatic discounts must be named and keep their hours, a code works on the rest, and tax on what is left', async () => {
    const guest = customerOf(sandbox, 'NOBIX', null);
    const wishes = [twice('blue-comet-slush-small'), 'cruiser-burger'];
    const { discounts } = withOffer('code-save10');
    const automatic = sandbox.offers
      .automaticOf('NOBIX')
      .map(({ userOfferId }) => ({ type: 'AUTO_DISCOUNT', code: userOfferId }));
    // Keeps the other fields of the code's `discounts` and replaces only the list of named
    // discounts.
    const asking = (discountDetails: object[]) => ({ discounts: { ...discounts, discountDetails } });
    // At noon, the named automatic discounts aren't running. They are ignored without an error,
    // unlike a code that can't be used.
    expect(await guest.price(wishes, asking(automatic))).toMatchObject({ subTotal: 9.67, discounts: [] });

    sandbox.clock.set(THREE_PM);
    // The discounts are running now, but this bag doesn't name them.
    expect(await guest.price(wishes)).toMatchObject({ discounts: [] });
    // Two slushes lose 1.09 each, which leaves 9.67 - 2.18 = 7.49. The code takes 10 percent of
    // that, 0.75, and not of 9.67. Tax on the remaining 6.74 is 0.69, so the total is 7.43.
    expect(await guest.price(wishes, asking([...discounts.discountDetails, ...automatic]))).toMatchObject({
      subTotal: 9.67,
      discounts: [
        { promocode: 'SAVE10', type: 'PROMO_CODE', amount: 0.75 },
        { type: 'AUTO_DISCOUNT', amount: 2.18, appliedItems: [{ lineItemId: 101, quantity: 2, amount: 1.09 }] },
      ],
      tax: 0.69,
      total: 7.43,
    });
  });

  test('the best offer is the applied promo code, unless one of the customer’s own saves more', async () => {
    const alex = customerOf(sandbox, 'ZAQ');
    // Names no code, so the sandbox must remember which one was applied.
    const best = { discounts: { discountType: 'BEST_OFFER' } };
    await alex.promo('apply', 'SAVE10');
    expect(await alex.price(['home-turf-burger'], best)).toMatchObject({ discounts: [{ amount: 1.15 }] });
    // For this burger, the customer's own set price saves more than 10 percent.
    // `codeOrBetterOffer` picks it and also stores it, which the last step of this test needs.
    expect(await alex.price(['rookie-burger'], best)).toMatchObject({ discounts: [{ code: 'zaq-alex-set-price' }] });

    await alex.promo('remove', 'SAVE10');
    // Without an applied code, a request for the best offer gets none, even though the customer
    // still holds the set price.
    expect(await alex.price(['rookie-burger'], best)).toMatchObject({ discounts: [] });
    // This request has no `discounts` at all, so `requestedOffers` falls back to the better offer
    // that was stored earlier. Removing the code didn't delete it.
    expect(await alex.price(['rookie-burger'])).toMatchObject({ discounts: [{ code: 'zaq-alex-set-price' }] });
  });

  test('a certificate also counts beside a promo code that only gives points', async () => {
    sandbox.certificates.give('ZAQ', 'alex@example.com', 'free-fudge-brownie', 60);
    const alex = customerOf(sandbox, 'ZAQ');
    await alex.promo('apply', 'PTS100');
    const best = { discounts: { discountType: 'BEST_OFFER' } };
    // A code that only gives points saves 0, so the customer's other offers aren't tried, but
    // `fittingCertificates` still runs. The certificate pays for the whole brownie, so nothing is
    // left to tax, while the subtotal keeps the menu price.
    expect(await alex.price(['fudge-brownie'], best)).toMatchObject({ subTotal: 4.99, tax: 0 });
  });

  // These codes fail when they are applied, before a bag is priced. The customer is a guest, which
  // the code for members needs in order to fail.
  test.each([
    ['NOPE', 'LA_Promo_code_is_invalid.'],
    ['EXPIRED', 'LA_Promo_code_has_expired.'],
    ['SOLDOUT', 'LA_Promo_code_threshold_has_been_reached.'],
    ['LOCAL', 'LA_This_location_is_not_accepting_this_promo_code.'],
    ['MEMBERS', 'LA_Promo_code_is_invalid_for_guest.'],
  ])('the code %s is refused', async (code, reasonCode) => {
    expect(await customerOf(sandbox, 'NOBIX', null).promo('apply', code, '3003')).toMatchObject({
      data: { errors: [{ reasonCode }] },
    });
  });

  // For NOBIX, 2 × 5.29 + 3.49 = 14.07 becomes 3 + 5.29 + 2.49 = 10.78. Its line of two burgers is
  // split, because only one unit gets the set price. MERVOS keeps such a line whole and reports
  // one discountable unit, so 16.77 falls by 4.99 - 3 = 1.99. The totals are strings, but the
  // prices of the items are numbers.
  test.each([
    [
      'NOBIX',
      [twice('cruiser-burger'), 'cheese-dippers'],
      { subTotal: '14.07', discountedPrice: '10.78' },
      [
        {
          lineItemId: 101,
          quantity: 1,
          discountedPrice: 3,
          discountableQuantity: 1,
          offers: [{ code: 'nobix-alex-set-price' }],
        },
        { lineItemId: 101, quantity: 1, discountedPrice: 5.29, discountableQuantity: 0 },
        { lineItemId: 201, price: 3.49, discountedPrice: 2.49, offers: [{ code: 'dippers-all-day' }] },
      ],
    ],
    [
      'MERVOS',
      [twice('hearth-classic'), 'garden-turkey'],
      { subTotal: '16.77', discountedPrice: '14.78' },
      [{ quantity: 2, discountedPrice: 3, discountableQuantity: 1 }, { discountableQuantity: 0 }],
    ],
  ] as const)('the discount of a %s bag', async (brand, wishes, totals, items) => {
    const alex = customerOf(sandbox, brand);
    const fulfillment = { locationId: brand === 'NOBIX' ? '3001' : '1001', pickupDateAndTime: NOON };
    // The request sends a subtotal of 0.00 and names only the set price. The answer has its own
    // subtotal and, for NOBIX, includes the automatic discount on the dippers.
    const answer = await alex.call('POST /customer/account/discount', {
      offers: [{ id: `${brand.toLowerCase()}-alex-set-price` }],
      order: { subTotal: '0.00', items: alex.linesOf([...wishes]), fulfillment },
    });
    expect(answer).toMatchObject({ ...totals, items });
  });
});

describe('refusals', () => {
  const because = (reasonCode: string, more = {}) => ({ data: { errors: [{ reasonCode, ...more }] } });
  const later = (requestedDateTime: string) => ({ isAsap: false, requestedDateTime, locationId: '1003' });
  const badTime = { code: 'INVALID_PICKUP_TIME' };
  // The refusals that `storeRefusal` makes share this reason code, so these cases don't tell a
  // closed restaurant from an address that is too far away. Only the message differs.
  const closed = because('LOCATION_FACILITY_VALIDATION_ERROR_CODE');
  const badOffer = because('OFFER_VALIDATION_ERROR');

  // Each case changes one thing about a bag that is otherwise fine, so that nothing else can cause
  // the refusal. The times are in UTC: 05:00 is 23:00 of the previous day in Chicago, and 15:00 is
  // 9:00 in the morning.
  test.each([
    ['a time that has passed', later('2031-03-05T17:45:00Z'), badTime],
    ['a time after closing', later('2031-03-06T05:00:00Z'), badTime],
    ['a morning on which a holiday opens late', { ...later('2031-03-06T15:00:00Z'), locationId: '1005' }, badTime],
    ['a day of a closure', { ...later('2031-03-08T18:00:00Z'), locationId: '1010' }, badTime],
    ['a closed restaurant', { locationId: '1006' }, closed],
    ['an offline restaurant', { locationId: '1013' }, closed],
    ['a delivery from a restaurant that makes none', { ...DELIVERY, locationId: '1007' }, closed],
    ['a delivery from too far away', { ...DELIVERY, locationId: '1016' }, closed],
    ['a pickup where they only deliver', { locationId: '1011' }, closed],
    ['a code outside its hours', withOffer('code-evening'), badOffer],
    ['an ended offer', withOffer('mervos-alex-expired'), badOffer],
    ['an offer for the counter', withOffer('mervos-alex-in-store'), badOffer],
    ['an offer of another customer', withOffer('mervos-sam-set-price'), badOffer],
    ['an offer of another restaurant', { ...withOffer('mervos-alex-one-store'), locationId: '1003' }, badOffer],
    ['an unknown field', { coupon: 'x' }, { code: 'INVALID_REQUEST' }],
  ])('%s', async (_title, change, refusal) => {
    expect(await customerOf(sandbox, 'MERVOS').price(['hearth-classic'], change)).toMatchObject(refusal);
  });

  test('everything that has changed about a bag is listed', async () => {
    const alex = customerOf(sandbox, 'MERVOS');
    // The price rises at one restaurant, but the bag still asks for 2.19.
    sandbox.catalog.setPrice('apple-hand-pie', 2.49, '1001');
    sandbox.catalog.setUnavailable('with-bacon');
    const bacon = { modifierGroups: [selectedModifierGroup('add-toppings', { 'with-bacon': 1 })] };

    // `priceFromMenu` collects its problems instead of stopping at the first, and they keep the
    // order of the bag. A changed price names its product inside `products`, the other two in
    // `productId`. A missing modifier has a different reason code from a missing dish.
    expect(await alex.price(['apple-hand-pie', 'early-bird-croissant', ['hearth-classic', bacon]])).toMatchObject({
      data: {
        errors: [
          {
            reasonCode: 'PRICE_CHANGE_ERROR_CODE',
            products: [{ productId: 'apple-hand-pie', actualPrice: 2.49, requestedPrice: 2.19 }],
          },
          { reasonCode: 'PRODUCT_AVAILABILITY_EXCEPTION_CODE', productId: 'early-bird-croissant' },
          { reasonCode: 'ITEMS_OR_MODIFIERS_ARE_FAILED', productId: 'with-bacon' },
        ],
      },
    });
  });

  // The first three cases fail in `priceFromMenu`: a group below its minimum, a group above its
  // maximum, and a combo whose slots are empty. The other two pass it. Nine portions of wings also
  // pass `checkQuantities`, so it is their total that is refused, with a code of its own.
  test.each([
    ['wings without a sauce', 'bone-in-wings-6', { modifierGroups: [] }, because('ITEMS_OR_MODIFIERS_ARE_FAILED')],
    [
      'three sauces',
      'bone-in-wings-6',
      {
        modifierGroups: [
          selectedModifierGroup('sauce', { 'honey-ember-RG': 1, 'penalty-box-RG': 1, 'sudden-death-RG': 1 }),
        ],
      },
      because('ITEMS_OR_MODIFIERS_ARE_FAILED'),
    ],
    ['a bundle without its parts', 'kickoff-bundle', { childItems: [] }, because('ITEMS_OR_MODIFIERS_ARE_FAILED')],
    ['too many of one product', 'fudge-brownie', { quantity: 21 }, because('ORDER_MAX_VALUE_VALIDATION_ERROR_CODE')],
    ['too high a total', 'bone-in-wings-20', { quantity: 9 }, { code: 'EXCEEDED_MAX_ORDER_AMOUNT' }],
  ])('%s', async (_title, productId, change, refusal) => {
    expect(await customerOf(sandbox, 'ZAQ').price([[productId, change]])).toMatchObject(refusal);
  });

  // Both are valid choices, so that each case below has exactly one mistake.
  const twoSides = selectedModifierGroup('two-sides', { 'with-baked-beans': 1, 'with-roast-carrots': 1 });
  const oneDip = selectedModifierGroup('dip', { 'with-garlic-mayo': 1 });
  // Minimums are checked for each group alone, so a dip from `more-dips` doesn't fill `dip`. The
  // salad is a valid side, but it has a required choice of its own, which the recursion in
  // `priceModifiers` finds. For the relishes, an explicit choice replaces the default units, so
  // one relish counts as 1 and not as the usual two.
  test.each([
    ['one side of two', 'carvers-plate', [selectedModifierGroup('two-sides', { 'with-baked-beans': 1 }), oneDip]],
    [
      'a salad without its dressing',
      'carvers-plate',
      [selectedModifierGroup('two-sides', { 'with-baked-beans': 1, 'with-garden-salad': 1 }), oneDip],
    ],
    [
      'a dip from another group',
      'carvers-plate',
      [twoSides, selectedModifierGroup('more-dips', { 'with-garlic-mayo': 1 })],
    ],
    ['one relish left of two', 'neighbors-stack', [selectedModifierGroup('two-relishes', { 'with-slaw': 1 })]],
  ])('%s', async (_title, productId, modifierGroups) => {
    expect(await customerOf(sandbox, 'MERVOS').price([[productId, { modifierGroups }]])).toMatchObject(
      because('ITEMS_OR_MODIFIERS_ARE_FAILED'),
    );
  });
});

test('time slots follow the hours past midnight and leave out a full one, which pricing refuses', async () => {
  const alex = customerOf(sandbox, 'ZAQ');
  // 06:20 UTC is 00:20 in Chicago, so the day has changed, but the restaurant is still open with
  // the hours of the evening before.
  sandbox.clock.set('2031-03-08T06:20:00Z');
  sandbox.timeSlots.fill('2031-03-08T06:45:00Z');

  const { PICKUP } = await alex.call('GET /order/PICKUP/timeslots?locationId=2003');
  // The full slot at 06:45 is skipped, so 07:00 comes first. It is the last one of the night, and
  // the next is at 17:00, after the restaurant has opened again.
  expect(PICKUP.times.slice(0, 2)).toEqual(['2031-03-08T07:00:00.000Z', '2031-03-08T17:00:00.000Z']);
  expect(await alex.call('GET /order/next-available-timeslot?locationId=2003&fulfillmentType=PICKUP')).toEqual({
    time: PICKUP.times[0],
  });
  // With `isAsap` off, `handOverTime` passes the requested time to `timeSlots.accept`. This proves
  // that a slot missing from the list can't be ordered by naming it.
  const full = { locationId: '2003', isAsap: false, requestedDateTime: '2031-03-08T06:45:00Z' };
  expect(await alex.price(['rookie-burger'], full)).toMatchObject({ code: 'INVALID_PICKUP_TIME' });
});
