import { createHash } from 'node:crypto';
import {
  ActionCodes,
  type FavoriteItem,
  generateUniqueHash,
  getProductHashBase,
  isInFavorites,
  type MenuCategory,
} from '@corvane/core';
import { aChoice, aComboItem, aGroup, aMenu, aModifier, aSelection, SOLD_OUT } from '../../../testing/menuBuilders';
import { collectFilledChildGroups } from '../product/childSlots';
import { transformFavoriteListData } from './favoriteList';
import { createFavoriteItemPayload, preparePayloadForFavourite } from './favoritePayload';
import { transformFavoriteItemToBagItemPayload } from './favoriteToBag';
import { fitToMenu } from './fitToMenu';

const aFavorite = (fields: Partial<FavoriteItem>): FavoriteItem => ({
  productId: 'burger',
  favHashCode: '',
  quantity: 1,
  ...fields,
});

describe('the identity of a favourite', () => {
  const seven = aChoice('7', { quantity: 2 });
  const configuration = {
    productId: '100',
    modifierGroups: aSelection('g', seven, '12'),
    childItems: [aComboItem('55')],
  };

  test.each([
    [configuration, '100_12:1_55:1_7:2'],
    [{ ...configuration, modifierGroups: [...aSelection('a', '12'), ...aSelection('b', seven)] }, '100_12:1_55:1_7:2'],
    [{ productId: '1', modifierGroups: aSelection('g', aChoice('2', { quantity: 0 })) }, '1_2:0'],
    [
      {
        productId: '9',
        childItems: [
          null,
          aComboItem('5', { modifierGroups: aSelection('g', aChoice('4', { modifierGroups: aSelection('h', '3') })) }),
        ],
      },
      '3:1_4:1_5:1_9',
    ],
    [{ productId: 'z_B', modifierGroups: aSelection('g', 'y_a') }, 'B_a:1_y_z'],
  ])('%j', (parts, text) => {
    expect(getProductHashBase(parts)).toBe(text);
  });

  test('is found among the saved favourites by its SHA-256, unless it was removed', () => {
    const favHashCode = createHash('sha256').update('100_12:1_55:1_7:2').digest('hex');
    const saved = aFavorite({ productId: '100', favHashCode, isFavorite: true });
    expect(generateUniqueHash(configuration)).toBe(favHashCode);
    expect(isInFavorites(configuration, [saved])).toBe(true);
    expect(isInFavorites(configuration, [{ ...saved, isFavorite: false }])).toBe(false);
    expect(isInFavorites({ productId: '100' }, [saved])).toBe(false);
  });
});

test('a favourite is sent without prices, and without the lists that are empty', () => {
  const dip = aChoice('dip', { price: 1, modifierGroups: aSelection('size', aChoice('large', { price: 2 })) });
  const wings = { productId: 'wings', displayName: 'Wings', price: 9, quantity: 2 };
  const input = preparePayloadForFavourite({ ...wings, modifierGroups: aSelection('extras', dip), childItems: [] });
  const large = aChoice('large', { modifierGroups: [] });

  expect(
    createFavoriteItemPayload({ ...input, favHashCode: 'hash', customerFavLabel: 'Wings', isAddedToFavorites: false }),
  ).toStrictEqual({
    isAddedToFavorites: false,
    productId: 'wings',
    favHashCode: 'hash',
    quantity: 2,
    customerFavLabel: 'Wings',
    modifierGroups: aSelection('extras', aChoice('dip', { modifierGroups: aSelection('size', large) })),
  });
});

describe('the list of favourites', () => {
  const products = aMenu({
    burger: {},
    bacon: SOLD_OUT,
    waffle: { categoryIds: ['breakfast'] },
    coffee: { categoryIds: ['breakfast', 'drinks'] },
  });
  const validityIntervals = [
    {
      Date: [{ dayOfTheWeek: ['MONDAY'], value: '2026-01-01/2027-01-01' }],
      Time: [{ dayOfTheWeek: ['MONDAY'], value: '06:00/11:00' }],
    },
  ];
  const categories: MenuCategory[] = [
    { id: 'breakfast', categoryId: 'breakfast', categoryName: 'Breakfast', validityIntervals },
  ];
  const [MORNING, EVENING] = ['2026-06-01T08:00', '2026-06-01T19:00'];
  const labelsOf = (...[favorites, menu, time, checksValidity]: [FavoriteItem[], typeof products, string, boolean]) =>
    transformFavoriteListData(favorites, menu, categories, time, 'America/Chicago', checksValidity).map(
      ({ customerFavLabel, id }) => customerFavLabel ?? id,
    );

  test('puts the newest first, and those with a sold-out part last', () => {
    const bacon = (quantity: number) => aSelection('top', aChoice('bacon', { quantity }));
    const favorites = [
      aFavorite({ customerFavLabel: 'bacon', createdDate: '2026-05', modifierGroups: bacon(1) }),
      aFavorite({ customerFavLabel: 'just saved' }),
      aFavorite({ customerFavLabel: 'old', createdDate: '2026-01', modifierGroups: bacon(0) }),
      aFavorite({ customerFavLabel: 'as old', createdDate: '2026-01' }),
      aFavorite({ customerFavLabel: 'new', createdDate: '2026-02', modifierGroups: aSelection('top', 'off the menu') }),
      aFavorite({
        customerFavLabel: 'bacon combo',
        createdDate: '2026-06',
        childItems: [aComboItem('burger', { modifierGroups: bacon(1) })],
      }),
    ];
    expect(labelsOf(favorites, products, MORNING, false)).toEqual([
      'just saved',
      'new',
      'as old',
      'old',
      'bacon combo',
      'bacon',
    ]);
  });

  test('changes with the menu and the time of day, even if the favourites stay the same', () => {
    const favorites = [aFavorite({ productId: 'coffee' }), aFavorite({ productId: 'waffle' })];
    expect(labelsOf(favorites, products, MORNING, true)).toEqual(['waffle', 'coffee']);
    expect(labelsOf(favorites, products, EVENING, true)).toEqual(['coffee', 'waffle']);
    expect(labelsOf(favorites, products, EVENING, false)).toEqual(['waffle', 'coffee']);
    expect(labelsOf(favorites, aMenu({ coffee: {} }), EVENING, false)).toEqual(['coffee', 'waffle']);
  });
});

test('a favourite is added to the bag as one unit, and each modifier has the price of its product', () => {
  const onions = (price: number) => [
    aGroup('top', [aModifier('onions', { modifierItems: [aModifier('extra', { price })] })]),
  ];
  const products = aMenu({
    combo: { defaultPrice: 9, modifiers: onions(0.3), childProducts: [{ products: [{ id: 'burger', price: 4 }] }] },
    burger: { modifiers: onions(0.6) },
    extra: 7,
    bacon: 1.25,
  });
  const modifierGroups = aSelection('top', 'extra', 'bacon');
  const favorite = aFavorite({
    productId: 'combo',
    quantity: 3,
    modifierGroups,
    childItems: [aComboItem('burger', { modifierGroups })],
  });
  const pricedAt = (price: number) => aSelection('top', aChoice('extra', { price }), aChoice('bacon', { price: 1.25 }));

  expect(
    transformFavoriteItemToBagItemPayload(favorite, products, collectFilledChildGroups(products.combo, products), 2),
  ).toEqual({
    productId: 'combo',
    displayName: 'combo',
    price: 9,
    quantity: 1,
    listName: 'Favorite Items',
    categoryValidity: [],
    modifierGroups: pricedAt(0.3),
    childItems: [aComboItem('burger', { price: 4, modifierGroups: pricedAt(0.6) })],
    index: 2,
  });
});

describe('a dish that has changed', () => {
  const bacon = aModifier('bacon', { price: 1.25 });
  const noOnions = aModifier('no-onions', { actionCodes: [ActionCodes.NO] });
  const products = aMenu({
    combo: { childProducts: [{ products: [{ id: 'burger', price: 4 }] }, { products: [{ id: 'fries', price: 2 }] }] },
    burger: { modifiers: [aGroup('top', [bacon]), aGroup('bun', [aModifier('brioche')], { minQuantity: 1 })] },
    fries: { modifiers: [aGroup('top', [aModifier('onions', { modifierItems: [noOnions] })])] },
    cheese: 1,
    cola: 2,
  });
  const slots = collectFilledChildGroups(products.combo, products);
  const bun = aSelection('bun', 'brioche');

  test.each([
    ['as it was', { modifierGroups: [...aSelection('top', 'bacon'), ...bun] }, true],
    ['cheese is served, but not on it', { modifierGroups: [...aSelection('top', 'bacon', 'cheese'), ...bun] }, false],
    [
      'cheese was taken off',
      { modifierGroups: [...aSelection('top', aChoice('cheese', { quantity: 0 })), ...bun] },
      true,
    ],
    [
      'onions, which it no longer has, were taken off',
      { modifierGroups: [...aSelection('top', 'no-onions'), ...bun] },
      true,
    ],
    ['it takes a choice of bun now', { modifierGroups: aSelection('top', 'bacon') }, false],
    [
      'a combo as it was',
      { productId: 'combo', childItems: [aComboItem('burger', { modifierGroups: bun }), aComboItem('fries')] },
      true,
    ],
    [
      'a combo without its cola',
      { productId: 'combo', childItems: [aComboItem('burger', { modifierGroups: bun }), aComboItem('cola')] },
      false,
    ],
  ])('%s', (_why, fields, isAsSaved) => {
    const saved = transformFavoriteItemToBagItemPayload(aFavorite(fields), products, slots);
    const fitted = fitToMenu(saved, products, slots);
    expect(fitted.isAsSaved).toBe(isAsSaved);
    expect(JSON.stringify(fitted.line)).not.toMatch(/"cheese","quantity":1|cola/);
  });
});
