import { EOrderOption } from '../domain/enums/orders';
import type { MenuCategory } from '../domain/records/menu';
import { aState } from '../testing/aState';
import { aBagLine, aProduct, aStore, productsOf } from '../testing/builders';
import { coreSelect } from './coreSelect';
import { createServedMenuSelectors } from './servedMenu';

const { menu, product } = coreSelect;
const served = createServedMenuSelectors(() => new Date().toISOString());
const category = (id: string, fields?: Partial<MenuCategory>) => ({ id, categoryId: id, categoryName: id, ...fields });
const idsOf = (records: { id?: string }[]) => records.map(({ id }) => id);
const salty = (id: string, value: string) =>
  aProduct({ id, nutritionData: { nutritionalFacts: [{ name: 'Sodium (mg)', value }] } });

afterEach(() => jest.useRealTimers());

test('categories list only products of the menu, and are available only with an available one', () => {
  const entries = [{ id: 'out', isVisible: true }, { id: 'gone', isVisible: true }, { id: 'burger' }];
  const state = aState({
    menu: {
      products: productsOf(aProduct(), aProduct({ id: 'out', isAvailable: false })),
      categories: [
        category('mains', {
          isAvailable: true,
          products: entries,
          subcategories: [{ name: 'Hot', products: entries }],
        }),
        category('sides', { isAvailable: true, products: entries.slice(0, 2) }),
        category('dips', { isNestedCategory: true, parentCategoryId: 'sides' }),
      ],
    },
  });

  expect(idsOf(menu.categoriesProducts(state))).toEqual(['out', 'burger', 'out']);
  expect(idsOf(menu.categoriesAvailable(state))).toEqual(['mains']);
  expect(idsOf(served.categoriesByParentIdFiltered('sides')(state))).toEqual(['dips']);
  expect(served.menuListFilteredInvisibleItems(state)).toMatchObject([
    { id: 'mains', products: [{ id: 'out' }], subcategories: [{ products: [{ id: 'out' }] }] },
    { id: 'sides' },
  ]);
});

describe('breakfast, served until 10:59', () => {
  const dayOfTheWeek = ['MONDAY'];
  const validityIntervals = [
    { Date: [{ dayOfTheWeek, value: '2024-01-01/2024-12-31' }], Time: [{ dayOfTheWeek, value: '06:00/10:59' }] },
  ];
  const slices = {
    userData: { store: aStore() },
    menu: { categories: [category('breakfast', { validityIntervals }), category('mains')] },
  };

  beforeEach(() => jest.useFakeTimers({ now: new Date('2024-06-03T10:58:30-05:00') }));

  test('disappears from the menu in time, and until then the menu stays the same object', () => {
    const state = aState(slices);
    const morning = served.menuListFilteredInvisibleItems(state);
    expect(idsOf(morning)).toEqual(['breakfast', 'mains']);

    jest.advanceTimersByTime(60_000);
    expect(served.menuListFilteredInvisibleItems(state)).toBe(morning);

    jest.advanceTimersByTime(60_000);
    expect(idsOf(served.menuListFilteredInvisibleItems(state))).toEqual(['mains']);
  });

  test.each([
    ['a later pickup', '2024-06-03T12:00:00-05:00', {}],
    ['time slots in a zone further east', '2024-06-03T10:58:30-05:00', { timezone: 'America/New_York' }],
  ])('is not offered with %s', (_, time, slots) => {
    const state = aState({ ...slices, checkout: { timeslots: { [EOrderOption.PICKUP]: slots } } });
    expect(idsOf(createServedMenuSelectors(() => time).menuList(state))).toEqual(['mains']);
  });
});

test('sizes have the name of their group or their own, and the prices of the given list, not of an earlier one', () => {
  const state = aState({ menu: { sizeGroups: { L: { name: 'Large' } } } });
  const sizes = (defaultPrice: number, size = 'L') => [aProduct({ size, defaultPrice })];

  expect(menu.sizeGroupNames(sizes(5))(state)).toEqual([{ id: 'burger', size: 'L', sizeGroupName: 'Large', price: 5 }]);
  expect(menu.sizeGroupNames(sizes(5))).toBe(menu.sizeGroupNames(sizes(5)));
  expect(menu.sizeGroupNames(sizes(6))(state)).toMatchObject([{ price: 6 }]);
  expect(menu.sizeGroupNames(sizes(6, '9999'))(state)).toMatchObject([{ sizeGroupName: 'Burger' }]);
});

test.each([
  ['large', { image: 'large.png' }],
  ['small', { image: 'large.png' }],
  ['tea', { id: 'tea', displayName: 'Tea', image: 'tea.png' }],
  ['unknown', {}],
])('the image of %s', (id, image) => {
  const state = aState({
    menu: {
      products: productsOf(aProduct({ id: 'small', relatedProducts: ['medium', 'large'] }), aProduct({ id: 'tea' })),
      images: { large: { image: 'large.png' } },
      categories: [category('drinks', { products: [{ id: 'tea', displayName: 'Tea', image: 'tea.png' }] })],
    },
  });
  expect(product.imageById(id)(state)).toEqual(image);
});

test.each([
  [1, undefined, true],
  [0, undefined, false],
  [1, false, false],
])('a required choice with %i by default (saleable: %p) allows a quick add: %p', (defaultQuantity, isSaleable, can) => {
  const modifiers = [
    { productGroupId: 'g', minQuantity: 1, modifierItems: [{ modifierProductId: 'a', defaultQuantity }] },
  ];
  const state = aState({ menu: { products: productsOf(aProduct({ isSaleable, modifiers })) } });
  expect(product.isQuickAddToBagAvailable('burger')(state)).toBe(can);
});

test('a condiment offered with two products is listed once', () => {
  const condiments = [
    { productGroupId: 'g', modifierItems: [{ modifierProductId: 'salt' }, { modifierProductId: '?' }] },
  ];
  const products = productsOf(
    aProduct({ condiments }),
    aProduct({ id: 'fries', condiments }),
    aProduct({ id: 'salt' }),
  );
  expect(idsOf(product.condimentsByIds(['burger', 'fries'])(aState({ menu: { products } })))).toEqual(['salt']);
});

describe('sodium', () => {
  const modifiers = [{ productGroupId: 'g', modifierItems: [{ modifierProductId: 'cheese', defaultQuantity: 2 }] }];
  const burger = { ...salty('burger', '1,000 mg'), modifiers };
  const products = productsOf(burger, salty('cheese', '100'), salty('bacon', '175.9'), salty('dip', 'low'));
  const state = aState({ menu: { products } });

  test('of the chosen modifiers replaces that of the defaults', () => {
    const selection = [
      { productId: 'g', modifiers: ['bacon', 'dip', '?'].map((productId) => ({ productId, quantity: 2 })) },
    ];
    expect(product.sodiumContentWithSelectedModifiersById('burger', selection)(state)).toBe(1150);
  });

  test('of a category changes with its products, even if the title stays the same', () => {
    expect(product.categoryProductsSodiumContent([{ title: 'Mains', data: [] }])(state)).toEqual([]);
    const facts = product.categoryProductsSodiumContent([{ title: 'Mains', data: [[{ id: 'burger' }, null]] }])(state);
    expect(facts.map((fact) => fact?.value)).toEqual(['1,000 mg', undefined]);
  });
});

test('only optional, priced modifiers get an action code, in copies of the lines', () => {
  const modifierItems = [
    { modifierProductId: 'optional', defaultQuantity: 0, minQuantity: 0, price: 1 },
    { modifierProductId: 'free', defaultQuantity: 0, minQuantity: 0, price: 0 },
    { modifierProductId: 'included', defaultQuantity: 1, minQuantity: 0, price: 1 },
    { modifierProductId: 'required', defaultQuantity: 0, minQuantity: 1, price: 1 },
  ];
  const modifiers = modifierItems.map(({ modifierProductId }) =>
    Object.freeze({ productId: modifierProductId, quantity: 1 }),
  );
  const burger = aBagLine({ modifierGroups: [{ productId: 'g', modifiers }] });
  const state = aState({
    menu: { products: productsOf(aProduct({ modifiers: [{ productGroupId: 'g', modifierItems }] })) },
  });

  const [line, meal] = product.checkAndAddActionCode([burger, aBagLine({ productId: 'meal', childItems: [burger] })])(
    state,
  );

  for (const marked of [line, meal?.childItems?.[0]]) {
    const codes = marked?.modifierGroups?.[0]?.modifiers?.map(({ actionCode }) => actionCode);
    expect(codes).toEqual(['ADD', undefined, undefined, undefined]);
  }
});
