/*
 * Checks the sample catalog for internal consistency, first for two menus of each brand and then
 * for one fixed instant. The menu tests gather ids of faulty entries and expect an empty list, so
 * that a failure prints the culprits. They read one shared catalog, while the date test creates
 * its own with a fixed clock.
 */
import type { ChildSlotEntry, MenuProduct, ModifierItem } from '@corvane/core/domain';
import { BRANDS } from '../brand';
import { createClock } from '../clock';
import { sum, toCents } from '../money';
import { createCatalog } from './catalog';
import { SHORTAGES } from './samples/shortages';

/**
 * The tests share this catalog, so they must only read it. A call such as `setPrice` would stay in
 * effect for the tests that follow.
 */
const catalog = createCatalog('http://sandbox', createClock());

/**
 * Returns the items of the groups and, right after each item, the items nested in it. It goes one
 * level deep: items nested further down are not returned.
 */
const itemsOf = ({ modifiers = [], condiments = [] }: MenuProduct): ModifierItem[] =>
  [...modifiers, ...condiments]
    .flatMap(({ modifierItems = [] }) => modifierItems)
    .flatMap((item) => [item, ...(item.modifierItems ?? [])]);

/**
 * An entry of a combo slot can stand for several products. Such an entry is replaced by its
 * products, and an entry without `products` counts as a product itself.
 */
const opened = (entries: ChildSlotEntry[]) => entries.flatMap((entry) => entry.products ?? [entry]);

/**
 * The ids are '1046', '2046' and '3046', by position in `BRANDS`. `menuOf` accepts an unknown id
 * and returns the usual products, so a wrong id here would test the same products twice without
 * failing.
 */
const MENUS = BRANDS.flatMap((brand, index) => [
  { brand, sold: 'nearly everywhere', storeId: undefined },
  { brand, sold: 'at one restaurant', storeId: `${index + 1}046` },
]);

describe.each(MENUS)('the sample menu of $brand that is sold $sold', ({ brand, storeId }) => {
  const menu = catalog.menuOf(brand, storeId);
  const products = Object.values(menu.products);
  const listed = menu.categories
    .flatMap((category) => [category, ...(category.subcategories ?? [])])
    .flatMap((list) => list.products ?? []);

  test('names only products, groups, sizes and categories that it holds', () => {
    const productIds = [
      ...[...listed, ...menu.topPicks.flatMap((picks) => picks.products)].map(({ id }) => id),
      ...menu.badges.flatMap(({ itemType, itemIds }) => (itemType === 'Products' ? itemIds : [])),
      ...products.flatMap((product) => [
        ...(product.relatedProducts ?? []),
        ...(product.upgradeProducts ?? []),
        ...Object.values(product.relatedItems ?? {}),
        ...itemsOf(product).map((item) => item.modifierProductId),
        ...(product.childProducts ?? []).flatMap((slot) => opened(slot.products).map(({ id }) => id)),
      ]),
    ];
    const groupIds = products.flatMap(({ modifiers = [], childProducts = [] }) => [
      ...modifiers.map((group) => group.productGroupId),
      ...childProducts.flatMap((slot) => slot.products.flatMap(({ groupId }) => groupId ?? [])),
    ]);
    const categoryIds = menu.categories.map(({ categoryId }) => categoryId);

    expect([
      ...productIds.filter((id) => !menu.products[id] || !catalog.imagesOf(brand)[id]),
      ...groupIds.filter((id) => !menu.productGroups[id]),
      ...products.map(({ size = '' }) => size).filter((size) => !menu.sizeGroups[size]),
      ...products.flatMap((product) => product.categoryIds ?? []).filter((id) => !categoryIds.includes(id)),
    ]).toEqual([]);
  });

  test('offers no choice twice in one group, and no group twice in one product', () => {
    const isFaulty = (ids: string[]) => new Set(ids).size < ids.length;
    // Each group is checked by itself, because the same item may occur in two groups of a product.
    // Nested items count as part of their group.
    const faulty = products.filter(
      ({ id, modifiers = [] }) =>
        isFaulty(modifiers.map(({ productGroupId }) => productGroupId)) ||
        modifiers.some((group) => isFaulty(itemsOf({ id, modifiers: [group] }).map((item) => item.modifierProductId))),
    );
    expect(faulty.map(({ id }) => id)).toEqual([]);
  });

  test('sells each combo for less than its parts, at the price of its default entries', () => {
    const combos = products.filter((product) => product.hasChildItems);
    // Without this line, a menu that has no combos would pass, because the loop would check
    // nothing.
    expect(combos).not.toEqual([]);
    for (const { childProducts = [], defaultPrice } of combos) {
      const defaults = childProducts.flatMap((slot) =>
        opened(slot.products).filter(({ id }) => id === slot.defaultProductId),
      );
      const together = sum(defaults, ({ price }) => toCents(price));

      // Each slot must contribute one default entry. Otherwise, the sums below would compare
      // incomplete combos.
      expect(defaults).toHaveLength(childProducts.length);
      expect(childProducts[0]?.isEntree).toBe(true);
      expect(together).toBeLessThan(sum(defaults, ({ id }) => toCents(menu.products[id]?.defaultPrice)));
      // At Nobix, the combo itself carries the sum of its default entries. Elsewhere its own price
      // is 0, and the entries carry the whole price.
      expect(toCents(defaultPrice)).toBe(brand === 'NOBIX' ? together : 0);
    }
  });

  test('is complete but for some products at the restaurant that has sold out', () => {
    const unavailableAt = (index: number) =>
      Object.values(catalog.menuOf(brand, catalog.storesOf(brand)[index]?.storeId).products).filter(
        (product) => !product.isAvailable,
      );
    // The positions in `storesOf` matter here: the first restaurant has everything, and the fourth
    // has sold out. The expected count is one below the number of entries in `SHORTAGES`.
    expect([unavailableAt(0).length, unavailableAt(3).length]).toEqual([0, SHORTAGES[brand].length - 1]);
  });
});

test("holidays and closures follow the clock, in each restaurant's own zone", () => {
  // At this instant it is 22:00 on 4 March in Chicago, but already 5 March in UTC. The holiday
  // expected below is therefore the day after the local date.
  const lateEveningInChicago = createCatalog('', createClock('2031-03-05T04:00:00Z'));

  expect(lateEveningInChicago.storeOf('MERVOS', '1005').services?.at(-1)).toMatchObject({
    effectiveDateRange: { from: '2031-03-05T00:00:00-06:00', to: '2031-03-05T23:59:59-06:00' },
    hours: [{ dayOfWeek: 'Wednesday' }],
  });
  expect(lateEveningInChicago.storeOf('MERVOS', '1010').exceptions).toEqual([
    { temporaryCloseDate: '2031-03-06T15:00:00-06:00', reOpenDate: '2031-03-08T12:00:00-06:00' },
  ]);
});
