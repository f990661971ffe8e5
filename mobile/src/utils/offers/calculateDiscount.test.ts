/*
 * Checks bag pricing from converted lines to final totals: the applied offer, the automatic
 * discounts on the units it leaves, and the merging and renumbering of lines. Most tests build
 * lines with `linesOf`, price them with `price` and compare the compact text from `written`. The
 * brand import comes first because imports run in order, and the modules below it may read the
 * brand while they load.
 */
import '../../../../testing/asNobix';
import { type BagLine, EOfferType, type OfferApplicability, type OfferKind, PriceType } from '@corvane/core';
import { aBagLine, anOffer } from '@corvane/core/testing';
import { loadAs } from '../../../../testing/loadAs';
import { aChoice, aComboItem, aMenu, aSelection } from '../../../testing/menuBuilders';
import { calculateBagDiscountHelper } from './calculateDiscount';
import { convertToDiscountBagItems } from './discountLines';

const products = aMenu({ X: 4, Y: 6, Z: 3.49, dime: 0.1 });
const ids = (...menuIds: string[]) => menuIds.map((menuId) => ({ menuId }));
const offer = (type: OfferKind, applicability: OfferApplicability) => anOffer({ type, applicability });
const percentOff = (percent: number, terms: OfferApplicability = {}) =>
  offer(EOfferType.PERCENT, { percent, ...terms });
const buyYGetX = (type: OfferKind, terms: OfferApplicability) =>
  offer(type, { buyIds: [{ menuIds: ids('Y') }], getIds: [{ menuIds: ids('X') }], ...terms });

const linesOf = (quantities: Record<string, number>) =>
  Object.entries(quantities).map(([productId, quantity], at) =>
    aBagLine({ lineItemId: at * 100 + 101, productId, quantity }),
  );

/**
 * The default subtotal fits three X and one Y: 3 × 4 + 6 = 18. It isn't derived from `lines`, so a
 * test that checks the total of another bag must pass its own or reckon from 18.
 */
const price = (lines: BagLine[], bag: Partial<Parameters<typeof calculateBagDiscountHelper>[0]> = {}) =>
  calculateBagDiscountHelper({ allBagItems: convertToDiscountBagItems(lines), products, subTotal: '18.00', ...bag });

/**
 * `trim` removes the space that a line without a `priceType` would leave at the end.
 */
const written = (lines?: BagLine[]) =>
  lines?.map((line) =>
    `${line.productId} ${line.lineItemId} x${line.quantity} ${line.price} ${line.priceType ?? ''}`.trim(),
  );

test('half off at most two of three units splits their line and leaves the bag at menu prices', () => {
  const appliedDiscount = percentOff(50, { eligibleIds: ids('X'), maxRecurrence: 2 });
  const { bagItems, items, ...totals } = price(linesOf({ X: 3, Y: 1 }), { appliedDiscount });

  expect(written(bagItems)).toEqual(['X 101 x2 4', 'X 301 x1 4', 'Y 401 x1 6']);
  expect(written(items)).toEqual(['X 101 x2 2']);
  expect(items?.[0]).toMatchObject({ menuId: 'X', discountableQuantity: 2, offers: [appliedDiscount] });
  expect(totals).toEqual({ discountedPrice: '14.00', subTotal: '18.00' });
});

// Each total is 18 minus the saving. Three X for 10 instead of 12 save 2. One Y earns only one X,
// so the free X saves 4, and an X for 0.99 saves 3.01. Taking 9 off Y saves just its price of 6,
// because a deal price never drops below 0.
test.each([
  ['no products named: the cheapest of the bag', percentOff(50, { maxRecurrence: 1 }), '16.00'],
  ['a limit of 0: every unit', percentOff(50, { maxRecurrence: 0 }), '9.00'],
  [
    'an amount above the price: free, not less',
    offer(EOfferType.FIXED_AMOUNT, { price: 9, eligibleIds: ids('Y') }),
    '12.00',
  ],
  ['three for 10', offer(EOfferType.SET_PRICE, { price: 10, buyCount: 3, eligibleIds: ids('X') }), '16.00'],
  ['buy Y, get X free', buyYGetX(EOfferType.BUY_X_GET_Y_PERCENT, { percent: 100 }), '14.00'],
  ['buy Y, get 1.50 off X', buyYGetX(EOfferType.BUY_X_GET_Y_FIXED, { price: 1.5 }), '16.50'],
  ['buy Y, get X for 0.99', buyYGetX(EOfferType.BUY_X_GET_Y_SET_PRICE, { price: 0.99 }), '14.99'],
])('three X at 4 and a Y at 6, %s', (_, appliedDiscount, total) => {
  expect(price(linesOf({ X: 3, Y: 1 }), { appliedDiscount }).discountedPrice).toBe(total);
});

// One X is fewer than `buyCount`, so the bag is priced without the offer's terms. The result then
// has no `items` or totals, and both units are free for the automatic 25 percent.
test(`"two for 5" doesn't discount a single unit, which can still get automatic discounts`, () => {
  const appliedDiscount = offer(EOfferType.SET_PRICE, { price: 5, buyCount: 2, eligibleIds: ids('X') });
  const { bagItems, ...discount } = price(linesOf({ X: 1, Y: 1 }), {
    appliedDiscount,
    autoDiscounts: [percentOff(25)],
  });

  expect(discount).toEqual({});
  expect(written(bagItems)).toEqual(['X 101 x1 3 HAPPY_HOUR', 'Y 201 x1 4.5 HAPPY_HOUR']);
});

// Half of 3.49 is 1.745, which lies between two whole cents.
test.each([
  [false, '1.75'],
  [true, '1.74'],
])('half of 3.49 where the store rounds down: %s', (locationDiscountDown, total) => {
  const bag = { appliedDiscount: percentOff(50), subTotal: '3.49', locationDiscountDown };
  expect(price(linesOf({ Z: 1 }), bag).discountedPrice).toBe(total);
});

// In floating point, 3 × 0.1 is slightly more than 0.3, so the remainder is a tiny negative
// number, which `toFixed` alone would write as "-0.00".
test('a bag that is free costs 0.00, without a minus sign', () => {
  expect(price(linesOf({ dime: 3 }), { appliedDiscount: percentOff(100), subTotal: '0.30' }).discountedPrice).toBe(
    '0.00',
  );
});

// The reserved id 250 blocks the whole hundred from 200 to 299. The X units therefore get 101, 301
// and 401, and Y gets 501. The old price of 1 and its `priceType` must not survive from an earlier
// calculation.
test("without an offer, the lines get their menu prices, and ids that aren't reserved", () => {
  const left = { price: 1, priceType: PriceType.HAPPY_HOUR, categoryValidity: [], udpRecommendationId: 'r' };
  const lines = [aBagLine({ productId: 'X', quantity: 3, ...left }), aBagLine({ lineItemId: 201, productId: 'Y' })];

  expect(price(lines, { reservedIds: [250] })).toEqual({
    bagItems: [
      { lineItemId: 101, productId: 'X', quantity: 3, price: 4, modifierGroups: [] },
      { lineItemId: 501, productId: 'Y', quantity: 1, price: 6, modifierGroups: [] },
    ],
  });
});

// The first and third lines merge although the plain X stands between them, and the result keeps
// the id of the first unit. Different modifiers still keep lines apart.
test('units of the same food are merged, even if their ids, prices and lists differ', () => {
  const withCheese = (lineItemId: number, cheesePrice: number, listName: string) =>
    aBagLine({
      lineItemId,
      productId: 'X',
      listName,
      modifierGroups: aSelection('top', aChoice('cheese', { price: cheesePrice })),
    });
  const lines = [withCheese(101, 1, 'Menu'), aBagLine({ lineItemId: 201, productId: 'X' }), withCheese(301, 2, 'Home')];

  expect(written(price(lines).bagItems)).toEqual(['X 101 x2 4', 'X 201 x1 4']);
});

// Without a menu price, `gone` sorts behind all priced units, so the single discount goes to Y.
// With no limit, `gone` is discounted too but adds nothing to the saving: only the 3 off Y counts,
// and 18 becomes 15.
test('a product that left the menu keeps its price, is discounted last and saves nothing', () => {
  const lines = linesOf({ gone: 1, Y: 1 });
  const one = price(lines, { appliedDiscount: percentOff(50, { maxRecurrence: 1 }) });
  expect(written(one.bagItems)).toEqual(['Y 201 x1 6', 'gone 101 x1 5']);
  expect(price(lines, { appliedDiscount: percentOff(50) }).discountedPrice).toBe('15.00');
});

// The helper returns early for such an offer, so the lines keep their own price of 5 instead of
// the menu's 4, and the automatic discount isn't applied either.
test('an offer of an unknown kind leaves the lines as they are', () => {
  const bag = { appliedDiscount: anOffer(), autoDiscounts: [percentOff(50)] };
  expect(written(price(linesOf({ X: 2 }), bag).bagItems)).toEqual(['X 101 x2 5']);
});

describe('automatic discounts', () => {
  const freeX = buyYGetX(EOfferType.BUY_X_GET_Y_PERCENT, { percent: 100 });

  // X is free and saves 4, and Y at half price saves 3, so 10 becomes 3. In `bagItems`, X still
  // has its menu price, because the deal's price is only in `items`.
  test('apply to the unit that pays for a deal, but never to the unit that gets it', () => {
    const bag = { appliedDiscount: freeX, autoDiscounts: [percentOff(50)], subTotal: '10.00' };
    const { bagItems, discountedPrice } = price(linesOf({ X: 1, Y: 1 }), bag);
    expect(written(bagItems)).toEqual(['X 101 x1 4', 'Y 201 x1 3 HAPPY_HOUR']);
    expect(discountedPrice).toBe('3.00');
  });

  // No Y is in the bag, so the deal falls away. As an automatic discount, `freeX` is skipped
  // because of its type, which leaves 25 percent off both X.
  test('apply without the deal while one of its steps is missing, if they are of a simple type', () => {
    const result = price(linesOf({ X: 2 }), { appliedDiscount: freeX, autoDiscounts: [freeX, percentOff(25)] });
    expect(Object.keys(result)).toEqual(['bagItems']);
    expect(written(result.bagItems)).toEqual(['X 101 x2 3 HAPPY_HOUR']);
  });

  // The first discount takes one X at 2 and removes it from the pool, so the second finds two at
  // 3. Lines with different prices must not merge.
  test('on the same product: the second applies to the units that the first leaves, at its own price', () => {
    const autoDiscounts = [
      percentOff(50, { eligibleIds: ids('X'), maxRecurrence: 1 }),
      percentOff(25, { eligibleIds: ids('X') }),
    ];
    expect(written(price(linesOf({ X: 3, Y: 1 }), { autoDiscounts }).bagItems)).toEqual([
      'X 101 x1 2 HAPPY_HOUR',
      'X 201 x2 3 HAPPY_HOUR',
      'Y 401 x1 6',
    ]);
  });
});

test('discount lines number their modifiers from the line, and name their products for the back end only', () => {
  const nested = aChoice('dip', { modifierGroups: aSelection('size', 'small', 'large') });
  const line = aBagLine({
    lineItemId: 201,
    modifierGroups: [...aSelection('top', 'cheese'), ...aSelection('side', nested)],
    childItems: [aComboItem('fries', { lineItemId: 202, modifierGroups: aSelection('salt', 'salt') })],
  });
  const [onPhone] = convertToDiscountBagItems([line]);
  expect(onPhone).toMatchObject({
    menuId: 'burger',
    modifierGroups: [
      { description: 'description', modifiers: [{ lineItemId: 20100 }] },
      {
        modifiers: [
          { lineItemId: 20110, modifierGroups: [{ modifiers: [{ lineItemId: 2011000 }, { lineItemId: 2011001 }] }] },
        ],
      },
    ],
    childItems: [{ menuId: 'fries', modifierGroups: [{ modifiers: [{ lineItemId: 20200 }] }] }],
  });
  expect(onPhone).not.toHaveProperty('modifierGroups.0.modifiers.0.menuId');

  // The import at the top was loaded for this suite's brand, so the other brand needs its own load
  // of the module.
  const asMervos = loadAs<typeof import('./discountLines')>('Mervos', () => require('./discountLines'));
  expect(asMervos.convertToDiscountBagItems([line])).toHaveProperty('0.modifierGroups.0.modifiers.0.menuId', 'cheese');
});
