import { EProductKind, type MenuCategory } from '@corvane/core';
import { aBagLine, anOffer } from '@corvane/core/testing';
import { aChoice, aComboItem, aMenu, aSelection } from '../../../testing/menuBuilders';
import { getProductDataFiller, type ProductDataContext, type ProductDataLine } from './getProductDataFiller';
import { getCategoryAndProductProperties } from './itemProperties';
import { getCompleteProductItem, getPromotionName } from './promotionName';

const slot = (displayName: string) => ({ displayName, products: [] });
const products = aMenu({
  small: { size: 'S', relatedProducts: ['combo'] },
  combo: { size: 'L', relatedProducts: ['small'], childProducts: ['Sides', 'Side', 'Side', 'Drink'].map(slot) },
  burger: { defaultPrice: 5, promoPrice: 4.5, happyHourPrice: 4 },
  fries: { size: 'S', categoryIds: ['sides'] },
  cola: { size: 'L' },
  Ranch: { productKind: EProductKind.SAUCE },
  bbq: { productKind: EProductKind.ADD_SAUCES },
  Mild: { productKind: EProductKind.SAUCE },
  Bacon: { productKind: EProductKind.ADD_TOPPINGS },
});
const categories: MenuCategory[] = [
  { id: '1', categoryId: 'sides', categoryName: 'Sides' },
  {
    id: '2',
    categoryId: 'meals',
    categoryName: 'Meals',
    subcategories: [
      { name: 'Combos', products: [{ id: 'small', displayName: 'Small combo' }] },
      { name: 'Sodas', products: [{ id: 'cola' }] },
    ],
  },
];
const sizeGroups = { S: { name: 'Small' }, L: { name: 'Large' } };

const dataOf = (line: ProductDataLine, context: Partial<ProductDataContext> = {}) =>
  getProductDataFiller({ categories, products, sizeGroups, isLoggedIn: true, ...context })(line);

test('a combo is logged with its side, drink, sizes and chosen modifiers', () => {
  const line = {
    productId: 'combo',
    price: 9,
    quantity: 2,
    listName: 'Menu',
    index: 3,
    selectedChildProducts: ['burger', 'fries', 'small', 'cola'].map((id) => aComboItem(id)),
    selectedModifiers: aSelection('g', 'Ranch', 'Bacon', 'bbq', aChoice('Mild', { quantity: 0 })),
    selectedCondiments: [{ displayName: 'Salt' }, { displayName: 'Ketchup' }],
  };
  expect(dataOf(line)).toEqual({
    id: 'combo',
    name: 'combo',
    categoryName: 'Meals',
    comboSize: 'Large',
    price: 9,
    quantity: 2,
    sideName: 'fries',
    sideSize: 'Small',
    sideCategory: 'Sides',
    drinkName: 'cola',
    drinkSize: 'Large',
    drinkCategory: 'Sodas',
    sauces: 'bbq, Ranch',
    toppings: 'Bacon',
    condiments: 'Salt, Ketchup',
    listName: 'Menu',
    index: 3,
    isLoggedIn: true,
  });
  expect(dataOf({ productId: 'combo', quantity: 0, selectedChildProducts: [null] })).toMatchObject({
    comboSize: '',
    sideName: '',
    quantity: 1,
    price: 0,
  });
});

test.each([
  ['combo', { item_id: 'small', item_name: 'Small combo', item_category: 'Meals', item_variant: 'L' }],
  ['cola', { item_id: 'cola', item_category: 'Meals', item_variant: 'L' }],
])('a product is found under any of its sizes, and in each subcategory: %s', (id, properties) => {
  expect(getCategoryAndProductProperties({ productId: id }, { categories, products })).toMatchObject(properties);
});

describe('the promotion of two burgers at 4.50', () => {
  const priced = (amount: number) => [
    { code: 'C', name: 'Priced', promocode: 'SAVE', appliedItems: [{ lineItemId: 101, amount }] },
  ];
  const inBag = (offerId: string, price = 3.3) => ({
    items: [{ ...aBagLine({ price }), offers: [anOffer({ id: offerId })] }],
  });
  const context = {
    appliedPromoCode: anOffer({ id: 'promo', name: 'Promo' }),
    appliedDiscounts: [anOffer({ id: 'deal', name: 'Deal' })],
    productAutoDiscountMap: { burger: anOffer({ id: 'auto', name: 'Auto' }) },
  };

  test.each([
    ['the pricing result first', priced(2), { discount: inBag('deal') }, [2, 'C', 'Priced', 'SAVE']],
    [
      "the bag's amount when that result has none",
      priced(0),
      { discount: inBag('deal') },
      [1.2, 'C', 'Priced', 'SAVE'],
    ],
    ['the promo code', [], { discount: inBag('promo') }, [1.2, 'promo', 'Promo', undefined]],
    ['a deal', [], { discount: inBag('deal') }, [1.2, 'deal', 'Deal', undefined]],
    ['an offer that is not applied', [], { discount: inBag('other') }, [1.2, 'auto', 'Auto', undefined]],
    ["the menu's promotion", [], {}, [0.5, 'auto', 'Auto', undefined]],
    ['happy hour', [], { isHappyHour: true }, [1, 'auto', 'Auto', undefined]],
  ])('%s', (_, tallyDiscounts, bag, expected) => {
    const data = dataOf({ ...aBagLine({ price: 4.5, quantity: 2 }), tallyDiscounts }, { ...context, ...bag });
    expect([data.discount, data.promotionId, data.promotionName, data.coupon]).toEqual(expected);
  });
});

test('the name of a promotion is the last offer’s for the first size, or else the name of a two-for-one product', () => {
  const offerOn = (menuId: string, name: string) => anOffer({ name, applicability: { eligibleIds: [{ menuId }] } });
  const offers = [offerOn('small', 'First'), offerOn('small', 'Last'), offerOn('cola', 'Other')];
  expect(getPromotionName(offers, getCompleteProductItem(products, 'combo'))).toBe('Last');
  expect(getPromotionName(offers, { id: 'wings', bogoType: 'BOGO', parentName: 'Wings' })).toBe('Wings');
  expect(getPromotionName(offers, { id: 'wings', parentName: 'Wings' })).toBeUndefined();
});
