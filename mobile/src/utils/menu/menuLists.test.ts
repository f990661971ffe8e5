/*
 * Checks how menu lists are picked, renamed and reordered: the categories that an order touches,
 * the sections that an experiment names, and a category that is raised during its hours. The
 * helpers run on small literal menus, so each expected array can be traced by hand.
 */
import type { MenuCategory } from '@corvane/core';
import { aMenu } from '../../../testing/menuBuilders';
import { getOrderItemsCategories } from '../unused';
import { getOptimizelyDataList, getOptimizelySectionName, updateCategorySequence } from './experimentOrder';

afterEach(() => jest.useRealTimers());

test("an order's categories come once each", () => {
  const aCategory = (id: string, ...productIds: string[]): MenuCategory => ({
    id,
    categoryId: id,
    categoryName: id,
    products: productIds.map((productId) => ({ id: productId })),
  });
  const [drinks, mains] = [aCategory('drinks', 'cola'), aCategory('mains', 'burger', 'wrap')];
  const categories = [drinks, mains, aCategory('sides', 'fries')];
  const inMains = { categoryIds: ['mains'] };
  const products = aMenu({
    burger: inMains,
    wrap: inMains,
    cola: { categoryIds: ['drinks'] },
    fries: { categoryIds: ['sides'] },
  });
  // `fries` is only a child item, so `sides` stays out of the result. `gone` isn't on the menu and
  // is skipped, `cola` is found by its `id`, and `wrap` must not add `mains` again.
  const items = [
    { productId: 'burger', childItems: [{ productId: 'fries' }] },
    { productId: 'gone' },
    { id: 'cola' },
    { productId: 'wrap' },
  ];

  expect(getOrderItemsCategories(categories, categories, products, items)).toEqual([mains, drinks]);
});

test('an experiment orders and renames the items that it names; the others come first', () => {
  const items = ['a', 'b', 'c', 'd'].map((id) => ({ id, name: id }));
  // Compared as text, 10 would come before 2. The empty name must leave the name of `c` as it is.
  const entries = [
    { id: 'a', sequenceID: 10, name: 'Renamed' },
    { id: 'c', sequenceID: 2, name: '' },
  ];
  const renamed = getOptimizelySectionName(items, entries, 'id', 'name');
  expect(getOptimizelyDataList(renamed, entries, 'id').map(({ name }) => name)).toEqual(['b', 'd', 'c', 'Renamed']);
});

// Raising `d` from 4 to 2 pushes `b` and `c` to 3 and 4. Behind `favorites`, a requested 1 becomes
// 2. The end time no longer counts as in hours.
test.each([
  ['in its hours', 'first', '15:00', '16:00', 2, [1, 3, 4, 2, 5]],
  ['behind the favourites', 'favorites', '9:00', '16:00', 1, [1, 3, 4, 2, 5]],
  ['to a free place', 'first', '15:00', '16:00', 9, [1, 2, 3, 9, 5]],
  ['at the end of its hours', 'first', '14:00', '15:00', 2, [1, 2, 3, 4, 5]],
  ['in hours past midnight', 'first', '14:00', '02:00', 2, [1, 2, 3, 4, 5]],
])(
  'raising the fourth category at 15:00 in the store: %s',
  (_, firstId, startTime, endTime, elevatedSequenceID, expected) => {
    // In June, Chicago is five hours behind UTC, so it is 15:00 there.
    jest.useFakeTimers({ now: new Date('2026-06-01T20:00:00Z') });
    const entries = [firstId, 'b', 'c', 'd', 'e'].map((categoryId, at) => ({
      categoryId,
      sequenceID: at + 1,
      ...(at === 3 && { startTime, endTime, elevatedSequenceID }),
    }));
    expect(updateCategorySequence(entries, 'America/Chicago').map(({ sequenceID }) => sequenceID)).toEqual(expected);
  },
);
