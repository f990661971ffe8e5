/*
 * Runs the bag's selectors for several brands on small hand-made states, because the same bag
 * gives different lines, subtotals, discounts and suggestions in each brand. The first tests cover
 * lines, counts and subtotals. The two groups after them each share a few offers and lines, and
 * their cases replace only the part of the bag that matters.
 */
import { EOfferType, type Offer, PriceType, RedemptionType, toAppliedOffer } from '@corvane/core';
import { aBagLine, anOffer, aState, aStore, type StateChanges } from '@corvane/core/testing';
import { aComboItem, aMenu } from '../../../testing/menuBuilders';
import { selectInEachBrand, switchedOn } from '../../../testing/selectInEachBrand';

const brands = selectInEachBrand();
const { Mervos, ZAQ, Nobix } = brands;

const NEW_SYSTEM = switchedOn('newOMSMigrationFlagEnabled');
const EVERYWHERE = { locationRestrictions: { isAllLocations: true }, isRedeemableOnline: true };

const withOffers = (...offers: Offer[]) => ({ store: aStore(), userRewards: { yourRewards: { offers } } });
const menuIds = (...ids: string[]) => ids.map((menuId) => ({ menuId }));

test('only ZAQ’s lines contain their serving hours, and no combo item contains the product page’s metadata', () => {
  // The line has both kinds of extra data, so one state shows what each brand keeps.
  // `toStrictEqual` also fails on a key whose value is `undefined`, so the selector must leave the
  // key out.
  const line = aBagLine({ categoryValidity: [], childItems: [aComboItem('fries', { metadata: {} })] });
  const state = aState({ bag: { items: [line] } });

  expect(Mervos.bag.items(state)).toStrictEqual([aBagLine({ childItems: [aComboItem('fries')] })]);
  expect(ZAQ.bag.items(state)).toStrictEqual([aBagLine({ categoryValidity: [], childItems: [aComboItem('fries')] })]);
  // With no removed lines, `validBagItems` must return the very same array, not an equal copy.
  expect(Mervos.bag.validBagItems(state)).toBe(Mervos.bag.items(state));
});

test('a removed line doesn’t count in the badge and the subtotal; the sizes of a product share one count', () => {
  const products = aMenu({ small: { relatedProducts: ['large'] }, large: { relatedProducts: ['small'] }, pie: 2 });
  const items = [
    aBagLine({ productId: 'small' }),
    aBagLine({ lineItemId: 201, productId: 'large', quantity: 2 }),
    aBagLine({ lineItemId: 301, productId: 'pie' }),
  ];
  const state = aState({ bag: { items, itemsIdsToRemove: [301] }, menu: { products } });
  const { bag } = Mervos;

  // The bag has 1 + 2 + 1 = 4 units. Without the removed pie, 3 units are left, and they cost
  // 15.00.
  expect([bag.itemsCount(state), bag.badgeCount(state), bag.subtotals()(state)]).toEqual([4, 3, '15.00']);
  // One small and two large make 3 for both sizes. The pie still counts here, because this map is
  // built from `items`, which keeps removed lines.
  expect(bag.combinedRelatedProductsCountMap(state)).toEqual({ small: 3, large: 3, pie: 1 });
  expect(['pie', 'small'].map((id) => bag.lineItemIdToRemoveByProductId(id)(state))).toEqual([301, undefined]);
});

// The line has two units at its own price of 3, which makes 6.00, while the menu's price of 5
// makes 10.00. The Nobix rows never ask for menu prices, so there the offer or the order system
// makes the difference.
test.each([
  ['Mervos', 'its own price', {}, true, false, '6.00'],
  ['Mervos', 'the menu’s when asked', {}, false, true, '10.00'],
  ['Nobix', 'its own price while no offer covers it', {}, false, false, '6.00'],
  ['Nobix', 'the menu’s under an offer', {}, true, false, '10.00'],
  ['Nobix', 'the menu’s under the newer order system', NEW_SYSTEM, false, false, '10.00'],
] as const)(
  '%s calculates the subtotal of a happy-hour line as %s',
  (brand, _, remoteConfig, isCovered, atMenuPrices, subtotal) => {
    const line = aBagLine({ price: 3, quantity: 2, priceType: PriceType.HAPPY_HOUR });
    // The discount lists the line in both cases. Only its `offers` differ.
    const discount = { items: [{ ...line, offers: isCovered ? [anOffer()] : [] }] };
    const state = aState({ bag: { items: [line], discount }, menu: { products: aMenu({ burger: 5 }) }, remoteConfig });

    expect(brands[brand].bag.subtotals(atMenuPrices)(state)).toBe(subtotal);
  },
);

describe('the discounts in Nobix’s price request', () => {
  // The request shows `writtenName` as the name and `posDiscountId` as `externalProductId`, so
  // these values differ from the deal's other fields.
  const deal = anOffer({
    ...EVERYWHERE,
    userOfferId: 'deal',
    name: 'Deal',
    writtenName: '<b>Deal</b>',
    posDiscountId: 'pos',
  });
  // This offer gets into the request without being in `appliedDiscounts`. Its `code` differs from
  // its ids, to show that the request contains `drinks` and not `HAPPY`.
  const drinks = anOffer({
    ...EVERYWHERE,
    id: 'drinks',
    userOfferId: 'drinks',
    code: 'HAPPY',
    redemptionType: RedemptionType.NOT_REQUIRED,
    applicability: { eligibleIds: menuIds('cola') },
  });
  const cola = (lineItemId: number) => aBagLine({ lineItemId, productId: 'cola', priceType: PriceType.HAPPY_HOUR });
  // The back end's view of the first cola: one unit is discounted, by an offer whose `code` equals
  // the deal's `userOfferId`.
  const covered = { ...cola(101), discountableQuantity: 1, offers: [{ ...deal, code: 'deal' }] };
  const named = (lineItemId: number) => ({ lineItemId, menuItemId: 'cola', quantity: 1 });

  const detailsOf = (bag: StateChanges['bag'], remoteConfig = {}) =>
    Nobix.bag.extendedAppliedDiscountsForTally(
      aState({
        userData: withOffers(deal, drinks),
        bag: {
          items: [101, 201, 301].map(cola),
          appliedDiscounts: [toAppliedOffer(deal)],
          discount: { items: [covered] },
          ...bag,
        },
        remoteConfig,
      }),
    )?.discountDetails;

  test('contain the lines for the older order system, and each line belongs to one discount only', () => {
    expect(detailsOf({})).toMatchObject([
      { type: 'OFFER_REWARD', code: 'deal', name: '<b>Deal</b>', externalProductId: 'pos', appliedItems: [named(101)] },
      { type: 'AUTO_DISCOUNT', code: 'drinks', appliedItems: [named(201), named(301)] },
    ]);
  });

  // The promo code has the same ids as the applied deal, so it changes the type of the deal's
  // entry instead of adding another one. In the last row, `promoCode` goes before `code`: the
  // request contains `HELD`, not `x`.
  test.each<[string, Partial<Offer> | undefined, object]>([
    ['a deal', undefined, { type: 'OFFER_CODE' }],
    ['a typed code', { code: 'TYPED' }, { type: 'PROMO_CODE', promocode: 'TYPED' }],
    ['a code from the rewards', { code: 'x', promoCode: 'HELD' }, { type: 'PROMO_CODE', promocode: 'HELD' }],
  ])('contain %s without lines for the newer one', (_, code, entry) => {
    expect(detailsOf({ appliedPromoCode: code && { ...deal, ...code } }, NEW_SYSTEM)).toEqual([
      { code: 'deal', name: '<b>Deal</b>', externalProductId: 'pos', ...entry },
      { type: 'AUTO_DISCOUNT', code: 'drinks', name: drinks.name },
    ]);
  });

  test.each(['drinks', 'HAPPY'])('contain the automatic discount that the back end calls %s', (code) => {
    // The offer in the line keeps the deal's other fields, but its `code` is the automatic
    // discount's id or its code. Both must come out as `drinks`.
    const discount = { items: [{ ...covered, offers: [{ ...deal, code }] }] };
    expect(detailsOf({ items: [cola(101)], appliedDiscounts: [], discount }, NEW_SYSTEM)).toMatchObject([
      { type: 'AUTO_DISCOUNT', code: 'drinks' },
    ]);
  });

  test('contain a deal on the whole order, which isn’t visible in the lines', () => {
    // No line names an offer and the two prices are equal, so neither shows a saving.
    // `isSavingUnknown` is set, and the deal must stay in the request.
    const discount = { items: [cola(101)], discountedPrice: '5.00', subTotal: '5.00', isSavingUnknown: true };
    expect(detailsOf({ items: [aBagLine()], discount }, NEW_SYSTEM)).toMatchObject([{ code: 'deal' }]);
  });

  test('don’t contain a deal that applies to nothing, or only at another restaurant', () => {
    // This replaces the whole `locationRestrictions`, so `isAllLocations` is gone and only
    // restaurant 2 is left.
    const elsewhere = toAppliedOffer({ ...deal, locationRestrictions: { locations: [{ id: '2' }] } });

    expect(detailsOf({ items: [aBagLine()], discount: {} })).toBeUndefined();
    expect(
      detailsOf({ items: [aBagLine()], discount: { subTotal: '5.00', discountedPrice: '5.00' } }, NEW_SYSTEM),
    ).toBeUndefined();
    // The back end's line isn't involved here, but the bag's own line still names the deal, and
    // even so no discount may be listed.
    expect(detailsOf({ items: [covered], appliedDiscounts: [elsewhere] })).toBeUndefined();
  });
});

describe('the suggested deal', () => {
  // Two units from the eligible products fulfil such a deal, so a single one begins it.
  const twoOf = (id: string, ...eligible: string[]) =>
    anOffer({
      ...EVERYWHERE,
      id,
      type: EOfferType.SET_PRICE,
      applicability: { buyCount: 2, eligibleIds: menuIds(...eligible) },
    });
  const [mains, sides] = [twoOf('mains', 'burger', 'wrap'), twoOf('sides', 'fries', 'rings')];
  const fries = aBagLine({ lineItemId: 201, productId: 'fries' });
  // The combo's own id is in neither deal. Only the fries inside can begin one.
  const combo = aBagLine({ lineItemId: 301, productId: 'combo', childItems: [aComboItem('fries')] });

  test.each<[string, keyof typeof brands, StateChanges['bag'], [string, number] | undefined]>([
    ['builds on the cheapest line that has begun one', 'Mervos', { items: [aBagLine(), fries] }, ['sides', 201]],
    ['is none that is fulfilled', 'Mervos', { items: [aBagLine(), { ...fries, quantity: 2 }] }, ['mains', 101]],
    ['does not count a removed line', 'Mervos', { items: [fries], itemsIdsToRemove: [201] }, undefined],
    [
      'waits while another is applied',
      'Mervos',
      { items: [fries], appliedDiscounts: [toAppliedOffer(mains)] },
      undefined,
    ],
    ['looks into combos for ZAQ', 'ZAQ', { items: [combo] }, ['sides', 301]],
    ['does not for Mervos', 'Mervos', { items: [combo] }, undefined],
  ])('%s', (_, brand, bag, expected) => {
    const slots = { childProducts: [{ products: [{ id: 'fries' }] }] };
    const products = aMenu({ burger: 5, wrap: 4, fries: 2, rings: 3, combo: { defaultPrice: 8, ...slots } });
    const suggestion = brands[brand].bag.autoSuggestion('1')(
      aState({ bag, menu: { products }, userData: withOffers(mains, sides) }),
    );

    expect(suggestion && [suggestion.offer.id, suggestion.suggestedLineItemId]).toEqual(expected);
  });
});
