import { PriceType } from '../../domain/enums/pricing';
import type { BagLine, ChildLine, SelectedModifier } from '../../domain/records/bagLine';
import type { DiscountLine } from '../../domain/records/offer';
import { aBagLine } from '../../testing/builders';
import { getPromoBagItemHelper, getSplitBagItemsHelper, updateLineItemIdsForDiscountItems } from './discountLines';
import { convertChildItemsIntoDisplayItems } from './displayRows';
import { isChildItemsEqual, isItemEqual, serializeModifierGroups } from './lineEquality';
import { getItemWithNextLineIds, recalculateItemsLineIds } from './lineIds';
import { createProductsItems, decrementItemQuantity } from './lineQuantities';
import { type BagEditOptions, type BagLineEdit, modifyBagData } from './modifyBagData';
import { updateBagItemsPricesBasedOnPriceChangesItems } from './priceChanges';
import { restoreLinePositions } from './restoreLinePositions';

const one = (productId: string, fields?: Partial<SelectedModifier>) => ({
  productId,
  quantity: 1,
  price: 0,
  ...fields,
});
const topped = (...modifiers: SelectedModifier[]) => ({ modifierGroups: [{ productId: 'toppings', modifiers }] });
const child = (productId: string, sauce?: string): ChildLine => ({
  ...one(productId),
  ...(sauce && topped(one(sauce))),
});
const idsOf = (lines: { lineItemId?: number }[] = []) => lines.map(({ lineItemId }) => lineItemId);
const breakfast = [
  {
    Date: [{ dayOfTheWeek: ['MONDAY'], value: '2024-01-01/2024-12-31' }],
    Time: [{ dayOfTheWeek: ['MONDAY'], value: '06:00/10:59' }],
  },
];

describe('line ids', () => {
  test.each([
    [[], 101],
    [[101, 301, 201], 401],
    [[50], 101],
  ])('a new line after %j gets the id %i, and its items get the next ones', (ids, next) => {
    const inBag = ids.map((lineItemId) => ({ lineItemId }));
    const line = getItemWithNextLineIds(inBag, aBagLine({ childItems: [child('fries'), child('cola')] }));
    expect(idsOf([line, ...(line.childItems ?? [])])).toEqual([next, next + 1, next + 2]);
  });

  test('renumbered lines get no id of the other list', () => {
    expect(idsOf(recalculateItemsLineIds([aBagLine(), aBagLine()], [{ lineItemId: 201 }]))).toEqual([301, 401]);
  });
});

describe('equal lines', () => {
  test('are compared by a string that is sorted at every level', () => {
    const groups = [
      { productId: 'GB', modifiers: [one('PICKLE', { price: 0.5 })] },
      { productId: 'GA', modifiers: [one('SALT', { quantity: 2, sizeGroupId: 'L' }), one('ONION', { price: 1 })] },
    ];
    expect(serializeModifierGroups(groups)).toBe('[GA[ONION:1:1[],SALT:2:L:0[]]|GB[PICKLE:1:0.5[]]]');
  });

  test.each<[string, Partial<BagLine>, boolean, boolean?]>([
    ['another quantity and origin', { quantity: 3, listName: 'deals' }, true],
    ['another order and a removed modifier', topped(one('b'), one('c', { quantity: 0 }), one('a')), true],
    [
      "a removed modifier, whose group the other line doesn't name",
      {
        modifierGroups: [
          ...(topped(one('a'), one('b')).modifierGroups ?? []),
          { productId: 'RECIPE', modifiers: [one('tomato', { quantity: 0 })] },
        ],
      },
      false,
    ],
    ['another kind of price', { priceType: PriceType.PROMO }, false],
    ['more of a modifier', topped(one('a', { quantity: 2 }), one('b')), false],
    ['another nested choice', topped(one('a', topped(one('x'))), one('b')), false],
    ['an unpriced modifier', topped(one('a', { price: undefined }), one('b')), false],
    ['an unpriced modifier that counts as free', topped(one('a', { price: undefined }), one('b')), true, true],
  ])('with %s', (_, change, isEqual, updateModifierPriceIfUndefined = false) => {
    const line = aBagLine(topped(one('a'), one('b')));
    expect(isItemEqual(line, { ...line, ...change }, { updateModifierPriceIfUndefined })).toBe(isEqual);
  });

  test.each([
    ['other ids', [child('cola')], [{ ...child('cola'), lineItemId: 302 }], true, true],
    ['another order', [child('cola'), child('tea')], [child('tea'), child('cola')], true, false],
    ['one of two alike replaced', [child('cola'), child('cola')], [child('cola'), child('tea')], false, false],
    [
      'their sauces swapped',
      [child('wings', 'bbq'), child('strips', 'hot')],
      [child('wings', 'hot'), child('strips', 'bbq')],
      false,
      false,
    ],
  ])('combo children with %s', (_, first, second, loosely, strictly) => {
    expect(isChildItemsEqual(first, second)).toBe(loosely);
    expect(isChildItemsEqual(first, second, { childProductModifierItemsSupport: true })).toBe(strictly);
  });
});

describe('editing a line', () => {
  const line = (lineItemId: number, productId: string, quantity?: number) => ({
    lineItemId,
    productId,
    price: 5,
    quantity,
  });
  const bag = {
    items: [aBagLine(line(101, 'burger', 2)), aBagLine(line(201, 'fries', 3)), aBagLine(line(301, 'burger', 4))],
    unavailableItems: [aBagLine(line(401, 'shake', 5))],
  };
  const summary = (lines: BagLine[]) => lines.map((l) => `${l.lineItemId} ${l.productId} ${l.quantity}`).join(', ');
  const repaired = { isUnavailableItem: true };

  test.each<[string, BagLineEdit, BagEditOptions, string, string]>([
    ['into something new', line(201, 'salad'), {}, '101 burger 2, 201 salad 3, 301 burger 4', '401 shake 5'],
    ['into another line', line(201, 'burger'), {}, '101 burger 5, 301 burger 4', '401 shake 5'],
    ['only in quantity', line(301, 'burger', 1), {}, '101 burger 2, 201 fries 3, 301 burger 1', '401 shake 5'],
    ['that is gone', line(901, 'salad'), {}, '101 burger 2, 201 fries 3, 301 burger 4', '401 shake 5'],
    ['back to orderable', line(401, 'tea'), repaired, '101 burger 2, 201 fries 3, 301 burger 4, 401 tea 5', ''],
    ['back into another line', line(401, 'fries'), repaired, '101 burger 2, 201 fries 8, 301 burger 4', ''],
    [
      'that stays unavailable',
      line(401, 'fries'),
      { ...repaired, isStillUnavailable: true },
      '101 burger 2, 201 fries 3, 301 burger 4',
      '401 fries 5',
    ],
  ])('%s', (_, edit, options, items, unavailable) => {
    const edited = modifyBagData(bag, edit, options);
    expect([summary(edited.items), summary(edited.unavailableItems)]).toEqual([items, unavailable]);
  });

  test.each([
    ['itself', 101],
    ['another line', 201],
  ])('that still equals %s lists the removed modifiers of both', (_, lineItemId) => {
    const without = (id: string) => topped(one('egg'), one(id, { quantity: 0 }));
    const items = [aBagLine({ ...line(101, 'burger'), ...without('onion') }), aBagLine(line(201, 'fries'))];
    const edit = { ...line(lineItemId, 'burger'), ...without('bacon') };

    const [edited] = modifyBagData({ items, unavailableItems: [] }, edit, {}).items;
    expect(edited?.modifierGroups).toEqual(
      topped(one('egg'), one('onion', { quantity: 0 }), one('bacon', { quantity: 0 })).modifierGroups,
    );
  });

  test('that equals another line leaves only the ingredients as usual that came with both', () => {
    const usualWith = (...ids: string[]) => ({
      usualIngredients: { burger: ids.map((id) => ({ id, name: id, hasAmounts: false })) },
    });
    const items = [aBagLine({ ...line(101, 'burger'), ...usualWith('bun', 'cheese') }), aBagLine(line(201, 'fries'))];
    const edit = { ...line(201, 'burger'), ...usualWith('bun') };

    const [merged] = modifyBagData({ items, unavailableItems: [] }, edit, {}).items;
    expect(merged).toMatchObject(usualWith('bun'));
  });

  test('keeps its list and position, but not its old choices', () => {
    const origin = { categoryValidity: breakfast, listName: 'Breakfast', displayName: 'Muffin', index: 0 };
    const old = aBagLine({ ...origin, ...topped(one('egg')), priceType: PriceType.PROMO });
    const edit = { ...line(101, 'muffin'), childItems: [child('tea')] };

    expect(modifyBagData({ items: [old], unavailableItems: [] }, edit, {}).items).toEqual([
      { ...origin, ...line(101, 'muffin', 1), childItems: [{ ...child('tea'), lineItemId: 102 }] },
    ]);
  });
});

describe('discounted lines', () => {
  const discounted = (discountableQuantity: number, id = 'deal') => ({ offers: [{ id }], discountableQuantity });

  test.each<[string, Partial<DiscountLine>, number | undefined, number[]]>([
    ['one unit', discounted(1), 201, [201]],
    ['two units', discounted(2), undefined, [201]],
    ['one child', { childItems: [child('tea'), { ...child('fries'), ...discounted(1) }] }, 201, [201]],
    ['nothing', discounted(0), undefined, []],
  ])('the lines discounted by a deal on %s', (_, fields, single, all) => {
    const lines = [aBagLine(), { ...aBagLine({ lineItemId: 201 }), ...fields }];
    expect(getPromoBagItemHelper(lines, true)).toBe(single);
    expect(getPromoBagItemHelper(lines, true, true)).toEqual(all);
    expect(getPromoBagItemHelper(lines, false, true)).toBeUndefined();
  });

  test('the promo line keeps one unit, and a new line below gets the others', () => {
    const promo = aBagLine({ lineItemId: 201, quantity: 3 });
    const lines = [aBagLine(), promo, aBagLine({ lineItemId: 301 })];
    expect(getSplitBagItemsHelper(lines, lines, promo)).toEqual([
      aBagLine(),
      aBagLine({ lineItemId: 201 }),
      aBagLine({ lineItemId: 401, quantity: 2 }),
      aBagLine({ lineItemId: 301 }),
    ]);
  });

  test('the parts of a line with different offers get ids above all reserved ones', () => {
    const lines = [
      { ...aBagLine(), ...discounted(1, 'a') },
      { ...aBagLine({ quantity: 2 }), ...discounted(1, 'a') },
      { ...aBagLine({ childItems: [child('tea')] }), ...discounted(1, 'b') },
      aBagLine({ lineItemId: 201 }),
    ];
    const renumbered = updateLineItemIdsForDiscountItems(lines, [301]);
    expect(idsOf(renumbered)).toEqual([401, 101, 501, 201]);
    expect(idsOf(renumbered[2]?.childItems)).toEqual([502]);
  });

  test('if the full-price unit keeps its id in the bag, discounted units get other ids', () => {
    const lines = [
      { ...aBagLine({ quantity: 2 }), ...discounted(2), discountedPrice: '3' },
      { ...aBagLine(), ...discounted(1), discountedPrice: '3' },
      aBagLine(),
    ];
    expect(idsOf(updateLineItemIdsForDiscountItems(lines, [], [aBagLine({ quantity: 4 })]))).toEqual([201, 501, 101]);
  });
});

describe('lines keep their places in the bag, although a discount returns them in another order', () => {
  const tea = (lineItemId: number) => aBagLine({ lineItemId, productId: 'tea' });
  const burger = (lineItemId: number, price?: number) => aBagLine({ lineItemId, ...(price && { price }) });
  const cheeseburger = (lineItemId: number) => aBagLine({ lineItemId, ...topped(one('cheese')) });

  test.each<[string, bag: BagLine[], marked: BagLine[], rewritten: BagLine[], ids: number[]]>([
    [
      'and the parts of a split line stay together, the discounted one first',
      [tea(101), burger(201), cheeseburger(301)],
      [],
      [burger(401, 3), cheeseburger(301), burger(201), tea(101)],
      [101, 401, 201, 301],
    ],
    [
      'and a new part stands next to its own line, not next to an equal line that is marked for removal',
      [burger(101), tea(201), burger(301)],
      [burger(101)],
      [burger(401, 3), burger(301), tea(201)],
      [101, 201, 401, 301],
    ],
    [
      'also if each has a new id, which another line had before',
      [cheeseburger(101), tea(201), burger(301)],
      [],
      [burger(101, 3), burger(201), tea(301), cheeseburger(401)],
      [401, 301, 101, 201],
    ],
  ])('%s', (_, bag, marked, rewritten, ids) => {
    expect(idsOf(restoreLinePositions(marked, rewritten, bag))).toEqual(ids);
  });
});

test('quantities stop at 1, changed prices replace the old ones, and a product is listed once for each unit', () => {
  const lines = [aBagLine(), aBagLine({ lineItemId: 201, productId: 'tea', quantity: 2 })];
  const changes = [{ productId: 'tea', actualPrice: 1.25 }];

  expect(decrementItemQuantity(lines, 101)).toEqual(lines);
  expect(updateBagItemsPricesBasedOnPriceChangesItems(changes, lines).map(({ price }) => price)).toEqual([5, 1.25]);
  expect(createProductsItems(['tea', 'gone', 'burger'], lines)).toEqual(['tea', 'tea', 'burger']);
});

test('an item of a combo is shown with its full name, or with name and size, above its modifiers and their total prices', () => {
  const modifiers = [{ string: 'Syrup', price: 0.5, quantity: 3, productId: 'syrup' }];
  const tea = { productId: 'tea', name: 'Large Tea', parentName: 'Tea', sizeGroupName: 'Large', modifiers };

  expect(convertChildItemsIntoDisplayItems([tea], 'Meal', true)).toMatchObject([
    { string: 'Tea', sizeGroupName: 'Large', parentItemName: 'Meal', topLevelRow: true },
    { string: 'Syrup', price: 1.5, parentItemName: 'Large Tea', topLevelRow: false },
  ]);
  expect(convertChildItemsIntoDisplayItems([tea], 'Meal')[0]?.string).toBe('Large Tea');
});
